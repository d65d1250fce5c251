import { numberOf } from '../../../common/reading';
import { formatAmount, formatTwoDecimals } from '../../core/amounts';
import { exact, type Mode, quantitiesOf } from '../../core/folioQuantities';
import type { SellLimitsRecord } from '../../core/services/selling';
import type { FolioAmountEntry } from './folioChoice';

/** The least that may leave a folio. */
export type Least = Partial<Record<Mode, number>>;

export const leastOf = (limits: SellLimitsRecord | undefined): Least => ({
  Amount: numberOf(limits?.SCM_MIN_REDEEM_AMT),
  Units: numberOf(limits?.SCM_MIN_REDEEM_UNITS),
});

export const totalOf = (entries: Pick<FolioAmountEntry, 'amount'>[]) =>
  exact(entries.reduce((sum, { amount }) => sum + Number(amount), 0));

export const shown = (value: number) => formatAmount(String(value));

/** What is wrong with the amount of a card; nothing when it may go. */
export type Fault = (entry: FolioAmountEntry, mode: Mode, least?: number) => string | undefined;

/** What is wrong with an amount that is sold. Of a whole folio, `unsettledText` says it. */
export const saleFault: Fault = ({ folio, amount, isSelectedAll }, mode, least = 0) => {
  if (isSelectedAll) return undefined;
  const { pending, available } = quantitiesOf(folio, mode);
  const quantity = mode.toLowerCase();
  if (Number(amount) === 0) return `Please enter ${mode}`;
  if (Number(amount) < least) {
    return `The minimum ${quantity} that can be redeemed is ${shown(least)}, please enter a value equal to or greater than ${shown(least)}`;
  }
  if (Number(amount) <= available) return undefined;
  if (pending > 0) {
    return `You have pending transactions in this folio, please input ${quantity} equal to or less than ${shown(available)}`;
  }
  const figure = mode === 'Units' ? 'no. of units' : 'amount';
  return `The ${figure} entered is greater than the ${quantity} you hold. Please enter the correct ${figure}`;
};

/** What is wrong with an amount that is switched, or that a plan takes each time. */
export const transferFault =
  (verb: 'Transfer' | 'Withraw'): Fault =>
  ({ folio, amount }, mode, least = 0) => {
    const { held, pending, available } = quantitiesOf(folio, mode);
    const word = mode === 'Units' ? 'Unit' : 'Amount';
    if (Number(amount) <= 0) return `Please enter the ${word} to  ${verb}`;
    if (pending !== 0 && Number(amount) > available) {
      return `You have pending transactions in this folio, please input ${word} equal to or less than the available ${word} ${shown(Number(available.toFixed(3)))}`;
    }
    if (Number(amount) < least) {
      return `The minimum ${word} for ${verb} is ₹ ${shown(least)}. Please increase the ${word}`;
    }
    if (Number(amount) <= held) return undefined;
    return `The ${word} entered is greater than the ${word} you hold. Please reduce the ${word}`;
  };

/** Names the folios that earlier orders leave less of than is to go now; nothing when there are none. */
export function unsettledText(
  entries: FolioAmountEntry[],
  mode: Mode,
  unsettled: string,
): string | undefined {
  const short = entries.filter(
    ({ folio, amount }) => Number(amount) > quantitiesOf(folio, mode).available,
  );
  if (short.length === 0) return undefined;
  const quantity = mode.toLowerCase();
  const title = `You have pending transactions in the below folios, please input ${quantity} equal to or less than the available ${quantity}`;
  const folios = short.map(({ folio }) => {
    const { pending, available } = quantitiesOf(folio, mode);
    return [
      `Folio Number: ${folio.FolioNo}`,
      `${unsettled}: ${formatTwoDecimals(pending)}`,
      `Available ${mode}: ${formatTwoDecimals(available)}`,
    ].join('\n');
  });
  return [title, ...folios].join('\n\n');
}
