import type { MfImageName } from '../kit/pictures/mfImages';

export interface RiskProfileKind {
  label: string;
  definition: string;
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
  definition,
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
    'Preservation of the capital is the most important objective. Investors are not willing to take any risk, and are comfortable with returns that are commensurate with bank deposits or other highly rated debt instruments.',
  ),
  profile(
    'Conservative',
    'ConservativeRisk',
    'You prefer modest return with minimal volatility',
    [0, 0, 0, 1, 0],
    'Preservation of capital is important, however investors are prepared to take a small amount of short-term risk for potential returns that are higher than bank deposits over medium to long-term.',
  ),
  profile(
    'Balanced',
    'BalancedRiskProfile',
    'You are willing to accept a moderate level of risk and return',
    [0, 1, 0, 2, 0],
    'Investors are looking for moderate capital growth over a longer term, are cautious to high risk, however, comfortable with short-term fluctuations in returns',
  ),
  profile(
    'Growth',
    'GrowthRisk',
    'You can tolerate higher volatility for higher long-term gains',
    [0, 1, 2, 2, 0],
    'Investors are willing to take significant risk in pursuit of higher long-term capital growth; willing to accept high market volatility and fluctuations in returns.',
  ),
  profile(
    'Aggressive',
    'AggressiveRisk',
    'You can tolerate higher volatility for potential higher returns',
    [2, 1, 2, 2, 0],
    'Investors are willing to accept high risk for the potential of substantially higher long-term capital growth. Investors may experience high fluctuations in returns from year to year.',
  ),
];

/** A question about money and temper. Retail customers answer the program's own, wealth customers the server's. */
export interface RiskQuestion {
  QuestionCode: string;
  QuestionDesc: string;
  /** The address of a picture. */
  QuesImage?: string;
  picture?: MfImageName;
  Answers: { AnswerCode: string; AnswerDesc: string }[];
}

const question = (
  code: number,
  picture: MfImageName,
  QuestionDesc: string,
  ...answers: string[]
): RiskQuestion => ({
  QuestionCode: String(code),
  QuestionDesc,
  picture,
  Answers: answers.map((AnswerDesc, index) => ({ AnswerCode: String(index + 1), AnswerDesc })),
});

export const RetailRiskProfileQuestions: RiskQuestion[] = [
  question(
    1,
    'RiskProfileQ1',
    'What is your total annual income before taxes?',
    'Less than 10 lakh',
    '10 lakh to 25 lakh',
    'Greater than 25 lakh',
  ),
  question(
    2,
    'RiskProfileQ2',
    'What percentage of your income do you generally save?',
    'Less than 10%',
    '10% to 25%',
    'Greater than 25%',
  ),
  question(
    3,
    'RiskProfileQ3',
    'What would you do if your portfolio GAINED 10% in few weeks?',
    'Sell',
    'Hold',
    'Buy',
  ),
  question(
    4,
    'RiskProfileQ4',
    'In order to achieve your expected returns, you are willing to bear principal loss by?',
    '0%',
    '0% to 20%',
    'More than 20%',
  ),
  question(
    5,
    'RiskProfileQ5',
    'What is your age?',
    '18 to 40 years',
    '41 to 45 Years',
    '46 to 54 Years',
    'Greater than 54 Years',
  ),
];

/** What stands above a question, and what events call it, by its place. There may be more questions. */
export const questionPlaces = [
  { quote: '30 seconds to go', eventName: 'annual_income' },
  { quote: 'It’ll only take 25 seconds', eventName: '%_savings' },
  { quote: 'Just a few questions more', eventName: 'portfolio_gains_use' },
  { quote: 'You are almost done', eventName: '%_loss_bearing' },
  { quote: 'And thats the last one', eventName: 'age' },
];

/** Amounts below which a model portfolio for a new investor is rebalanced, in rupees. */
export const minLumpsumModelAmnt = 70_000;
export const minSipModelAmnt = 40_000;
