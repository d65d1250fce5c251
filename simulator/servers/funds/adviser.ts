import { createDecipheriv } from 'node:crypto';
import settings from '../../../settings/simulator/Zelmarquin.json';
import { addDays, dayOf, formatDay } from '../../../src/common/kolkata';
import { runOf } from './plans';
import { assetClass, orderRules, type Scheme } from './schemes';
import type { ClientState, Fields, FundsCall } from './state';

/** Opens a single field for the adviser's platform. */
function decipher(value: unknown): string {
  const key = Buffer.alloc(16);
  key.write(settings.adviserPassPhrase);
  const cipher = createDecipheriv('aes-128-cbc', key, key);
  return cipher.update(String(value), 'base64', 'utf8') + cipher.final('utf8');
}

/** The adviser answers with a text of JSON inside JSON. */
const adviser =
  (answer: (client: ClientState, data: Fields, call: FundsCall) => object) =>
  (call: FundsCall, data: Fields) => {
    const isKnown = data.username === settings.adviserUser && data.pwd === settings.adviserPassword;
    const client = isKnown && call.state.byClient[decipher(data.Client_Code)];
    return JSON.stringify(client ? answer(client, data, call) : { err_desc: 'Not authorised' });
  };

/** Shares in per cent for each risk profile: large companies, other companies, bonds, short-term bonds. */
export const modelShares: Record<string, [number, number, number, number]> = {
  'Risk Averse': [0, 0, 70, 30],
  Conservative: [15, 5, 65, 15],
  Balanced: [35, 15, 40, 10],
  Growth: [45, 25, 25, 5],
  Aggressive: [50, 40, 10, 0],
};

const parts = [
  { asset_type: 'Equity', scheme_category: 'Large cap' },
  { asset_type: 'Equity', scheme_category: 'Multi cap' },
  { asset_type: 'Debt', scheme_category: 'Corporate bond' },
  { asset_type: 'Debt', scheme_category: 'Short duration' },
];

export const allocation = adviser(() => ({
  Data: Object.entries(modelShares).flatMap(([risk_profile_name, shares]) =>
    parts.map((part, index) => ({ risk_profile_name, ...part, weightage: shares[index] })),
  ),
}));

/** A fund for every part of the model portfolio, each with its share of the amount. */
function suggestions(client: ClientState, data: Fields, { state, now }: FundsCall) {
  const isSip = (data.Goal_Type ?? data.SubType) === '2';
  const amount = data.Investor_Changed_Amount ?? data.InvAmount ?? data.SIPInvAmount;
  const shares = modelShares[String(data.Risk_Profile_Name)] ?? [35, 15, 40, 10];
  const rows = parts.map(({ scheme_category }, index) => {
    const scheme = state.schemes.find(one => one.SchemeCategory === scheme_category);
    const txnamount = (Number(amount) * (shares[index] ?? 0)) / 100;
    return scheme && txnamount > 0 ? [adviceOf(client, scheme, { txnamount, isSip, now })] : [];
  });
  return { err_desc: 'Success', RBDetails: rows.flat() };
}

function adviceOf(
  { holdings }: ClientState,
  scheme: Scheme,
  { txnamount, isSip = false, now }: { txnamount: number; isSip?: boolean; now: Date },
) {
  const rules = orderRules(scheme);
  const sameHouse = holdings.filter(one => one.scheme.SCM_AMC_CD === scheme.SCM_AMC_CD);
  const held = holdings.find(one => one.scheme === scheme);
  return {
    txntype: isSip ? 'STARTSIP' : 'Purchase',
    schemeid: scheme.SchemeCode,
    scheme_name: scheme.SCM_SCHEME_NAME,
    category: scheme.SchemeCategory,
    asset_type: assetClass(scheme),
    amfi_code: scheme.Amficode,
    value_research_rating: scheme.ValueResearchRating,
    txnamount: txnamount.toFixed(2),
    folioid: held?.folios[0]?.number ?? '0',
    amcfolio: sameHouse.flatMap(one => one.folios.map(folio => folio.number)).join(','),
    min_amt: '1000',
    ...(isSip && {
      sip_start_date: formatDay(`${addDays(dayOf(now), 31).slice(0, 8)}05`, 'DD MMM YYYY'),
      sipdates: rules.SipStartDates.split('|')[0],
      sipmonths: '60',
      sip_mn_amt: '500',
      sip_mn_ins: '12',
    }),
  };
}

/** What would bring the holdings back to the model: more of the first, less of the second, another plan. */
function rebalancingPlan({ holdings, plans, ...client }: ClientState, now: Date) {
  const advise = (index: number, txnamount: number, isSip?: boolean) => {
    const holding = holdings[index];
    const all = { ...client, holdings, plans };
    return holding ? [adviceOf(all, holding.scheme, { txnamount, isSip, now })] : [];
  };
  const [firstSip] = plans.filter(plan => plan.SIPType === 'SIP');
  const outdated = firstSip?.SIPStatus === 'Ongoing' ? [firstSip] : [];
  return {
    err_desc: 'Success',
    RBDetails: [
      ...advise(0, 50_000),
      ...advise(1, 100_000).map(row => ({ ...row, txntype: 'Redemption', selltype: 'Partial' })),
      ...advise(2, 2500, true),
      ...outdated.map(plan => {
        const { scheme, RequestID, Amount, StartDate } = plan;
        const { EndDate, NoOfInstallment, PendingInstallment } = runOf(plan, now);
        return {
          txntype: 'StopSIP',
          schemeid: scheme.SchemeCode,
          scheme_name: scheme.SCM_SCHEME_NAME,
          category: scheme.SchemeCategory,
          asset_type: assetClass(scheme),
          amfi_code: scheme.Amficode,
          SIPDetails: [
            {
              requestid: RequestID,
              amount: Amount,
              txnamount: Amount,
              startdate: StartDate,
              enddate: EndDate,
              noofinstallments: NoOfInstallment,
              pendinginstallments: PendingInstallment,
            },
          ],
        };
      }),
    ],
  };
}

export const modelPortfolio = adviser(suggestions);

export const rebalancing = adviser((client, data, call) =>
  data.Type === '1' ? rebalancingPlan(client, call.now) : suggestions(client, data, call),
);
