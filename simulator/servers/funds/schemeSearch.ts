import { noClient, rows } from './gateway';
import { orderRules, type Scheme } from './schemes';
import { type Fields, type FundsCall, schemeOf } from './state';

const matches = (wanted: unknown, value: string) =>
  !wanted || String(wanted).toLowerCase() === value.toLowerCase();

/** Both searches: what isn't named isn't asked for. */
export function search({ state }: FundsCall, data: Fields) {
  const isOffer = data.TransactionType === 'NFO';
  const name = String(data.SchemeName ?? '').toLowerCase();
  return rows(
    state.schemes.filter(
      scheme =>
        (scheme.SchemeCategory === 'NFO') === isOffer &&
        scheme.SCM_SCHEME_NAME.toLowerCase().includes(name) &&
        matches(data.SchemeCode, scheme.SchemeCode) &&
        matches(data.SCM_AMC_CD, scheme.SCM_AMC_CD ?? '') &&
        matches(data.SCM_TYPE_OF_FUND, scheme.SCM_TYPE_OF_FUND) &&
        matches(data.IsMarivelSIP, scheme.IsMarivelSIP) &&
        matches(data.IsMarivelSWP, scheme.IsMarivelSWP) &&
        isOfCategory(data.Category, scheme),
    ),
  );
}

/** A category is the scheme's own or, in the older search, its type. */
const isOfCategory = (wanted: unknown, scheme: Scheme) =>
  matches(wanted, scheme.SchemeCategory ?? '') ||
  matches(wanted === 'Hybrid' ? 'Balanced' : wanted, scheme.SCM_TYPE_OF_FUND);

const named = ({ state }: FundsCall, { SchemeCode }: Fields) =>
  String(SchemeCode ?? '')
    .split(',')
    .map(code => schemeOf(state, code))
    .filter(scheme => scheme !== undefined);

export const details = (call: FundsCall, data: Fields) => rows(named(call, data));

export const rules = (call: FundsCall, data: Fields) => rows(named(call, data).map(orderRules));

/** The schemes of a house that can receive transfers from one of them. */
export const transferTargets = ({ state }: FundsCall, data: Fields) =>
  rows(
    state.schemes
      .filter(one => one.SCM_AMC_CD === data.SCM_AMC_CD && one.SchemeCode !== data.SchemeCode)
      .map(orderRules),
  );

export function availableTransactions(call: FundsCall, data: Fields) {
  const [scheme] = named(call, data);
  if (!scheme) return noClient;
  const isLocked = scheme.SchemeCategory === 'ELSS' ? 'no' : 'yes';
  return rows([
    {
      PurchaseAllowed: scheme.PurchaseAllowed,
      SIPAllowed: scheme.SIPAllowed,
      SCM_RED_AVAILABLE: 'yes',
      SCM_STP_AVAILABLE: isLocked,
      SCM_SWITCH_OUT_AVAILABLE: isLocked,
      SCM_SWP_AVAILABLE: isLocked,
    },
  ]);
}
