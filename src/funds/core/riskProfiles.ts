import type { MfImageName } from '../kit/pictures/mfImages';

export interface RiskProfileKind {
  label: string;
  eventLabel: string;
  definition: string;
  summary: string;
  detail: string;
  image: MfImageName;
  /** For each question, the answer that stands for this profile when it is picked directly. */
  answerIndexArr: number[];
}

const profile = (
  label: string,
  image: MfImageName,
  definition: string,
  answerIndexArr: number[],
  detail: string,
): RiskProfileKind => ({
  label,
  eventLabel: label.toLowerCase().replace(' ', '_'),
  definition,
  summary: definition,
  detail,
  image,
  answerIndexArr,
});

export const RiskProfileArr: RiskProfileKind[] = [
  profile(
    'Risk Averse',
    'RiskAverse',
    'You prefer preservation of capital over higher returns',
    [0, 0, 0, 0, 0],
    'You want your savings to stay whole, whatever the markets do. You accept returns close to those of deposits in exchange for very small swings in value.',
  ),
  profile(
    'Conservative',
    'ConservativeRisk',
    'You prefer modest return with minimal volatility',
    [0, 0, 0, 1, 0],
    'You look for steady income and a little growth. You can bear small, short dips, and expect returns somewhat above those of deposits.',
  ),
  profile(
    'Balanced',
    'BalancedRiskProfile',
    'You are willing to accept a moderate level of risk and return',
    [0, 1, 0, 2, 0],
    'You want your money to grow without large surprises. You accept that its value falls in some years, and expect moderate returns over three to five years.',
  ),
  profile(
    'Growth',
    'GrowthRisk',
    'You can tolerate higher volatility for higher long-term gains',
    [0, 1, 2, 2, 0],
    'You invest for the long run and put growth before stability. You stay invested through weak markets, and expect returns well above inflation over five years and more.',
  ),
  profile(
    'Aggressive',
    'AggressiveRisk',
    'You can tolerate higher volatility for potential higher returns',
    [2, 1, 2, 2, 0],
    'You aim for the highest growth and take large swings in stride. Most of your money goes into shares, and you leave it there for seven years and more.',
  ),
];

export interface RiskQuestion {
  QuestionCode: string;
  QuestionDesc: string;
  Answers: { AnswerCode: string; AnswerDesc: string }[];
}

const question = (
  code: number,
  description: string,
  ...answers: [string, string, string, string?]
): RiskQuestion => ({
  QuestionCode: String(code),
  QuestionDesc: description,
  Answers: answers
    .filter(answer => answer !== undefined)
    .map((answer, index) => ({ AnswerCode: String(index + 1), AnswerDesc: answer })),
});

/** The questions that retail customers answer. Wealth customers get theirs from the server. */
export const RetailRiskProfileQuestions: RiskQuestion[] = [
  question(
    1,
    'What is your total annual income before taxes?',
    'Below ₹10 lakh',
    '₹10 lakh to ₹25 lakh',
    'Above ₹25 lakh',
  ),
  question(
    2,
    'How much of your income do you generally save?',
    'Below 10%',
    '10% to 25%',
    'Above 25%',
  ),
  question(
    3,
    'Your portfolio has gained 10% in a few weeks. What would you do?',
    'Sell my investments',
    'Hold my investments',
    'Buy more',
  ),
  question(
    4,
    'How much of your principal could you accept to lose to reach the returns you expect?',
    'None (0%)',
    'Up to 20%',
    'More than 20%',
  ),
  question(
    5,
    'What is your age?',
    '18 to 40 years',
    '41 to 45 years',
    '46 to 54 years',
    'Above 54 years',
  ),
];

/** Amounts below which a model portfolio for a new investor is rebalanced, in rupees. */
export const minLumpsumModelAmnt = 70_000;
export const minSipModelAmnt = 40_000;
