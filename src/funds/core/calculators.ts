type Figure = number | string | null | undefined;

const toRupees = (amount: number) => Math.round(amount);

/** The calculator's answer: "fv" asks what an investment grows to, anything else what a target takes. */
export function calculateAmount(
  amount: Figure,
  rate: Figure,
  years: Figure,
  kind: string,
  isSip: boolean,
): number {
  if (!amount && !rate && !years) return 0;
  const [growth, need] = isSip
    ? [calculateSipTargetAmount, calculateSipMonthlyInvestment]
    : [calculateLumpsumTargetAmount, calculateLumpsumInvestmentAmount];
  return (kind === 'fv' ? growth : need)(amount, rate, years);
}

/** What monthly payments grow to. Each is made at the start of its month. */
export function calculateSipTargetAmount(payment: Figure, rate: Figure, years: Figure): number {
  const monthlyRate = (1 + Number(rate) / 100) ** (1 / 12) - 1;
  const payments = 12 * Number(years);
  if (!monthlyRate) return toRupees(Number(payment) * payments);
  const growth = ((1 + monthlyRate) ** payments - 1) / monthlyRate;
  return toRupees(Number(payment) * (1 + monthlyRate) * growth);
}

/** The monthly payment that reaches a target. */
export function calculateSipMonthlyInvestment(target: Figure, rate: Figure, years: Figure): number {
  if (!target || !rate || !years) return 0;
  const monthlyRate = Number(rate) / 12 / 100;
  const payments = 12 * Number(years);
  if (!payments) return toRupees(Number(target));
  if (!monthlyRate) return toRupees(Number(target) / payments);
  const growth = (1 + monthlyRate) ** payments;
  return toRupees((monthlyRate * Number(target)) / ((growth - 1) * (1 + monthlyRate)));
}

/** What one investment grows to. */
export function calculateLumpsumTargetAmount(
  investment: Figure,
  rate: Figure,
  years: Figure,
): number {
  if (!investment || !rate || !years) return 0;
  return toRupees(Number(investment) * (1 + Number(rate) / 100) ** Number(years));
}

/** The one investment today that reaches a target. */
export function calculateLumpsumInvestmentAmount(
  target: Figure,
  rate: Figure,
  years: Figure,
): number {
  if (!target || !rate || !years) return 0;
  return toRupees(Number(target) * (1 + Number(rate) / 100) ** -Number(years));
}
