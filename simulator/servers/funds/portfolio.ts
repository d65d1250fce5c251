import { dayOf } from '../../../src/common/kolkata';
import { RiskProfileArr } from '../../../src/funds/core/riskProfiles';
import { modelShares } from './adviser';
import { noClient, refusal, rows } from './gateway';
import { fundPrices, returnOver, tradingDays } from './prices';
import { assetClass } from './schemes';
import {
  clientOf,
  dayText,
  type Fields,
  type Folio,
  type FundsCall,
  type Holding,
  schemeOf,
} from './state';

const rupees = (value: number) => Math.round(value * 100) / 100;

const worthOf = ({ scheme, folios }: Holding) =>
  folios.reduce((value, { units }) => value + units * scheme.LatestNAV, 0);

/** What has become of each rupee: every holding is two years old. */
const growthOf = ({ scheme }: Holding, now: Date) =>
  (1 + returnOver(fundPrices(scheme, now), tradingDays(24)) / 100) ** 2;
const eachYear = (growth: number) => rupees((Math.sqrt(growth) - 1) * 100);

export const costOf = (holding: Holding, now: Date) =>
  rupees(worthOf(holding) / growthOf(holding, now));

/** The rows come flat: level 0 is a scheme, level 1 one of its folios. */
export function portfolio(call: FundsCall, data: Fields) {
  const client = clientOf(call, data);
  if (!client) return noClient;
  if (client.holdings.length === 0) return rows([]);
  const total = client.holdings.reduce((sum, holding) => sum + worthOf(holding), 0);
  const invested = client.holdings.reduce((sum, holding) => sum + costOf(holding, call.now), 0);
  const summary = {
    GrandTotal: rupees(total),
    PortfolioInvestment: rupees(invested),
    PortfolioAnnualReturn: eachYear(total / invested),
  };
  const classes = [...new Set(client.holdings.map(one => assetClass(one.scheme)))];
  return rows([
    {
      PortfolioSummary: [summary],
      AssetWiseSummary: classes.map(AssetClassName => ({
        AssetClassName,
        CurrentFundValueTotal: rupees(
          client.holdings
            .filter(one => assetClass(one.scheme) === AssetClassName)
            .reduce((sum, one) => sum + worthOf(one), 0),
        ),
      })),
      Portfoliodetails: client.holdings.flatMap(one => holdingRows(one, call.now)),
    },
  ]);
}

function holdingRows(holding: Holding, now: Date) {
  const { scheme, folios } = holding;
  const units = folios.reduce((sum, folio) => sum + folio.units, 0);
  const growth = growthOf(holding, now);
  const row = (
    PortfolioLevel: number,
    { number: FolioNo, units: held, pending = 0, isBranded }: Folio,
  ) => {
    const value = held * scheme.LatestNAV;
    return {
      PortfolioLevel,
      SchemeCode: scheme.SchemeCode,
      SchemeName: scheme.SCM_SCHEME_NAME,
      SCM_AMC_CD: scheme.SCM_AMC_CD,
      Category: scheme.SCM_TYPE_OF_FUND,
      FolioNo,
      CurrentUnits: String(rupees(held)),
      CurrentValue: String(rupees(value)),
      LatestNAV: String(scheme.LatestNAV),
      InvestmentAmount: String(rupees(value / growth)),
      GainLoss: String(rupees(value - value / growth)),
      AbsoluteReturn: rupees((growth - 1) * 100),
      AnnualisedReturn: eachYear(growth),
      UnSettledUnits: String(rupees(pending)),
      UnSettledAmount: String(rupees(pending * scheme.LatestNAV)),
      FundOption: 'Growth',
      IsDividend: 0,
      DividendOption: 'P',
      MarivelSIP: isBranded ? 'Yes' : 'No',
    };
  };
  return [row(0, { number: '', ...folios[0], units }), ...folios.map(folio => row(1, folio))];
}

/** How long units were held: a quarter of them came within the last year. */
export function capitalGain(call: FundsCall, { SchemeCode, FolioNo, Units, Amount }: Fields) {
  const scheme = schemeOf(call.state, SchemeCode);
  if (!scheme) return refusal('404', 'The scheme is unknown');
  const units = Number(Units) || Number(Amount) / scheme.LatestNAV;
  const recent = rupees(units / 4);
  return rows([
    {
      SchemeName: scheme.SCM_SCHEME_NAME,
      FolioNo,
      Units: rupees(units),
      ShortTerm: recent,
      LongTerm: rupees(units - recent),
    },
  ]);
}

export function wealthProfile({ state }: FundsCall, { MWIClientCode }: Fields) {
  const { profile } = state;
  if (!profile) return rows([]);
  return rows([
    {
      MWIClientCode,
      ProfileName: profile.name,
      AgreedProfile: profile.name,
      ProfileExpiryDate: dayText(profile.made),
    },
  ]);
}

export const retailProfile = ({ state: { profile } }: FundsCall) => ({
  Response: {
    ProfileDesc: profile?.name ?? 'NA',
    RiskprofileDate: profile ? dayOf(profile.made) : 'NA',
  },
});

/** The bolder the answers, the more the profile risks. Answers are counted from 1. */
function profileFor(answers: number[]): string {
  const boldness = answers.reduce((sum, answer) => sum + answer - 1, 0) / (answers.length * 2);
  const names = Object.keys(modelShares);
  return names[Math.min(Math.floor(boldness * names.length), names.length - 1)] ?? 'Balanced';
}

export function saveRetailProfile({ state, now, tell }: FundsCall, data: Fields) {
  const { ManualProfile = ' ', ProfileData } = Object(data.IBResponse);
  const selOptions: number[] = ProfileData?.Answers?.SelectedOption ?? [];
  if (!ManualProfile.trim() && selOptions.length === 0) {
    return { Response: { ProfileStatus: { riskprofile: 'RPND' } } };
  }
  const name = ManualProfile.trim() || profileFor(selOptions);
  state.profile = { made: now, name };
  tell(`Risk profile: ${name}`);
  if (ManualProfile.trim()) return { ProfileMsg: 'Saved' };
  return { Response: { ProfileStatus: { riskprofile: name, selOptions } } };
}

/** A client who picks a profile sends the answers that stand for it. */
export function saveWealthProfile({ state, now, tell }: FundsCall, data: Fields) {
  const set = data.QuestionSet as { Answers: { AnswerCode: string }[] }[] | undefined;
  const answers = set?.map(({ Answers }) => Number(Answers[0]?.AnswerCode));
  if (!answers?.every(Boolean)) return refusal('400', 'The answers are missing');
  const picked = RiskProfileArr.find(({ answerIndexArr }) =>
    answerIndexArr.every((place, index) => answers[index] === place + 1),
  );
  const name = picked?.label ?? profileFor(answers);
  state.profile = { made: now, name };
  tell(`Risk profile: ${name}`);
  return rows([{ ProfileName: name }]);
}

export const questions = () =>
  rows([
    {
      QuestionSetCode: 'W1',
      QuestionSet: [
        ['How long do you want to stay invested?', 'Up to 3 years', '3 to 7 years', 'Longer'],
        ['What matters most to you?', 'Safety', 'Balance', 'Growth'],
        ['Your portfolio falls by 15%. What do you do?', 'Sell', 'Wait', 'Buy more'],
        ['How experienced are you with funds?', 'Not at all', 'Somewhat', 'Very'],
        ['How steady is your income?', 'Steady', 'Varies', 'Unsure'],
      ].map(([question, ...answers], index) => ({
        QuestionCode: String(index + 1),
        QuestionDesc: question,
        Answers: answers.map((answer, place) => ({
          AnswerCode: String(place + 1),
          AnswerDesc: answer,
        })),
      })),
    },
  ]);
