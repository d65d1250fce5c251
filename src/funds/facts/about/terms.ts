import { RISKOMETER_MEANING } from '../../kit/RiskometerGauge';

/** What the terms mean that have an info icon. That of "Exit Load" is the fund's own. */
export const meanings: Record<string, string> = {
  Riskometer: RISKOMETER_MEANING,
  'Return For 2 Year':
    'It is net income which is generated from an investment after deducting all the expenses from the gross income.',
  Alpha:
    'It is the difference between the return of the portfolio with respect to the return of the benchmark.',
  'Active Risk': 'It is the extra risk taken by the portfolio when compared with benchmark.',
  Volatility: 'Volatility is a measure to identify portfolios/benchmarks stability.',
  Beta: 'It is used to measure the variability between portfolio’s risk and benchmark’s risk.',
  'Jenson Alpha':
    'It measures the ability of active fund management to increase returns above those that are purely a reward for bearing market risk.',
  'Sharpe Ratio': 'It measures the return in excess of the risk free rate per unit of risk.',
  'Treynor Ratio':
    'It is return earned in excess to those of risk free investment per unit of market risk.',
  'Sortino Ratio':
    'It is similar to Sharpe ratio but only the downward movement is considered for calculation of volatility.',
  'Information Risk':
    'It measures the extra return generated per unit of extra risk taken. It is the ratio of Alpha to Active Risk.',
  Turnover:
    'It is a measure of how frequently assets within a fund are bought and sold by the managers.',
  'P/E Ratio': "A fund's PE is the weighted average PE of its stocks.",
  'Yield to Maturity':
    'YTM captures the returns that the bonds will generate if held until maturity.',
  'Average Maturity (Yr.)':
    'Average maturity is the weighted average of all the current maturities of the debt securities held in the fund.',
  'Modified Duration (Yr.)':
    'Modified Duration expresses the sensitivity of the price of a bond to a change in interest rate.',
};

/** The statistics in the order in which they show, by the names that the bank has for them. */
export const statisticLabels: Record<string, string> = {
  returnFor2Year: 'Return For 2 Year',
  alpha: 'Alpha',
  activeRisk: 'Active Risk',
  volatility: 'Volatility',
  beta: 'Beta',
  jensonAlpha: 'Jenson Alpha',
  sharpeRatio: 'Sharpe Ratio',
  treynorRatio: 'Treynor Ratio',
  sortinoRatio: 'Sortino Ratio',
  informationRisk: 'Information Risk',
};

export const ratioLabels: Record<string, string> = {
  turnoverRatio: 'Turnover',
  peRatio: 'P/E Ratio',
  yieldToMaturity: 'Yield to Maturity',
  averageMaturity: 'Average Maturity (Yr.)',
  modDuration: 'Modified Duration (Yr.)',
};
