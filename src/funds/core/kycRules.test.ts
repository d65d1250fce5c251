import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { NON_KYC_USER_MSG } from './failureTexts';
import { judgedKyc } from './kycRules';

beforeEach(() => void vi.useFakeTimers({ now: new Date('2026-03-20T09:00:00+05:30') }));
afterEach(() => void vi.useRealTimers());

type Reply = Partial<
  Record<'ERROR_MSG' | 'APP_UPDT_STATUS' | 'APP_STATUS' | 'APP_ENTRYDT' | 'APP_UPDT_RMKS', string>
>;

test("the agency's codes decide whether a customer may go on", () => {
  const verified = { isKyc: true, transAllowed: true, errMsg: null };
  const unknown = { isKyc: false, transAllowed: true, errMsg: null, kycNA: true };
  const refused = (errMsg: string) => ({ isKyc: false, transAllowed: false, errMsg });
  const cases: [Reply, object][] = [
    [{ APP_UPDT_STATUS: '105', APP_STATUS: '005' }, unknown],
    [{ APP_UPDT_STATUS: '101', APP_STATUS: '002' }, verified],
    [{ APP_UPDT_STATUS: '101', APP_STATUS: '011', APP_ENTRYDT: '06-03-2026 10:11' }, verified],
    [
      { APP_UPDT_STATUS: '101', APP_STATUS: '011', APP_ENTRYDT: '05-03-2026' },
      refused(NON_KYC_USER_MSG),
    ],
    [{ APP_UPDT_STATUS: '007', APP_STATUS: '999' }, verified],
    [{ APP_UPDT_STATUS: '006', APP_UPDT_RMKS: 'On hold' }, refused('On hold')],
    [{ APP_STATUS: '001' }, verified],
    [{ APP_STATUS: '001', APP_ENTRYDT: '31-02-2026' }, refused(NON_KYC_USER_MSG)],
    [{ APP_STATUS: '005' }, unknown],
    [{ APP_STATUS: '999' }, refused('PAN format is Invalid')],
    [{ APP_STATUS: '008' }, refused(NON_KYC_USER_MSG)],
    [{ APP_STATUS: '002', ERROR_MSG: 'Wrong PAN' }, refused('Wrong PAN')],
  ];
  for (const [reply, status] of cases) {
    expect(judgedKyc(name => reply[name as keyof Reply]).status, JSON.stringify(reply)).toEqual(
      status,
    );
  }
});
