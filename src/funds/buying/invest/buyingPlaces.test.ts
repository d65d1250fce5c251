/*
 * Checks what a fund asks of a purchase at the places of `buyingPlaces`, and which folios it can
 * go into. The order services are mocked, so `rulesOf` merges known answers, while `folioChoices`
 * works on holdings made up in the test.
 */
import { expect, test, vi } from 'vitest';
import { type PortfolioHolding, readScheme } from '../../core/records';
import { buyingPlaces, folioChoices, rulesOf } from './buyingPlaces';

vi.mock('../../core/services/schemes', () => {
  // Vitest hoists this mock above the imports, so the factory builds its helper inside itself.
  const answer = (rules: object) => async (code: string) =>
    code.startsWith('BAD')
      ? { ended: 'refused', text: `No ${Object.keys(rules)[0]}` }
      : { ended: 'done', result: { SCM_PUR_MULTIPLES_AMT: 100, ...rules } };
  return {
    fetchBuyOrderValidation: answer({ SCM_MIN_PURCHASE_AMT: 5000 }),
    fetchSIPOrderValidation: answer({ SCM_SIP_FREQ: 'M' }),
  };
});

const fund = (fields: object) => readScheme({ SchemeCode: 'QRV1', SCM_AMC_CD: 'QRV', ...fields });

test('a fund is asked for the rules of every way in which it can be bought', async () => {
  const both = { PurchaseAllowed: true, SIPAllowed: true };
  const rules = (fields: object, place: keyof typeof buyingPlaces = 'dashboard') =>
    rulesOf(fund(fields), buyingPlaces[place]);
  expect(await rules(both)).toMatchObject({
    result: { SCM_MIN_PURCHASE_AMT: 5000, SCM_SIP_FREQ: 'M', SCM_PUR_MULTIPLES_AMT: 100 },
  });
  // Without rules for a purchase, a SIP can have any whole amount.
  const sipRules = { SCM_SIP_FREQ: 'M', SCM_PUR_MULTIPLES_AMT: 1 };
  // The service answers with 100 here too, but `rulesOf` puts 1 over it when SIP is the sole
  // method.
  expect(await rules({ SIPAllowed: true })).toMatchObject({ result: sipRules });
  expect(await rules({ ...both, invType: 'SIP' }, 'holdings')).toEqual({
    ended: 'done',
    result: sipRules,
  });
  expect(await rules({ ...both, SchemeCode: 'BAD' })).toMatchObject({ ended: 'refused' });
  expect(await rules({})).toMatchObject({ text: expect.stringContaining('not allowed') });
  expect(await rules({ SIPAllowed: true }, 'newOffers')).toMatchObject({
    text: 'Purchase Not allowed',
  });
  // A new offer returns before either service is asked, hence no rules at all.
  expect(await rules(both, 'newOffers')).toEqual({ ended: 'done', result: {} });
});

test('a fund can be bought into the folios that the client has with its house', () => {
  const holding = (SchemeCode: string, MarivelSIP: string, ...folios: string[]) => ({
    SchemeCode,
    SCM_AMC_CD: SchemeCode.slice(0, 3),
    MarivelSIP,
    FolioData: folios.map(FolioNo => ({ SchemeCode, FolioNo })),
  });
  const held: PortfolioHolding[] = [
    holding('QRV1', 'No', '11', '12'),
    holding('QRV2', 'Yes', '13'),
    holding('QRV3', 'No', '12', '14'),
    holding('ALD1', 'No', '21'),
  ];
  const foliosFor = (place: keyof typeof buyingPlaces, SchemeCode = 'QRV1') =>
    folioChoices(buyingPlaces[place].sharedFolios?.(fund({ SchemeCode }), held) ?? []).map(
      ({ value }) => value,
    );
  // QRV2 drops out as its `MarivelSIP` is "Yes", ALD1 as it is of another house; folio 12, held in
  // two schemes, comes once.
  expect(foliosFor('fundList')).toEqual(['11', '12', '14']);
  // The fund's own holding decides: QRV1 has "No", so the whole house counts, even QRV2 with folio
  // 13.
  expect(foliosFor('holdings')).toEqual(['11', '12', '13', '14']);
  expect(foliosFor('holdings', 'QRV2')).toEqual([]);
  expect(foliosFor('dashboard')).toEqual([]);
});
