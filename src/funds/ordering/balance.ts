import { dayOf } from '../../common/kolkata';
import { decimalRound, removeComma } from '../core/amounts';
import { dayText } from '../core/orderDays';
import type { SaveOrderItem } from '../core/orderLines';
import type { DebitAccount } from '../core/records';
import { isBuy } from '../core/transactionTypes';

/** Why a balance isn't enough for what an order takes today. */
export function balanceFault(
  lines: SaveOrderItem[],
  balance: DebitAccount['balance'],
  tooLittle = 'You do not have sufficient balance, kindly add funds to your account.',
): string | undefined {
  const today = dayText(dayOf());
  const due = lines.filter(
    line => isBuy(line) && (line.TransactionType === 0 || line.StartDate === today),
  );
  if (due.length === 0) return undefined;
  const available = removeComma(balance).trim();
  // The number 0 stands for none; the balance of an empty account comes as text.
  if (!available || balance === 0) return 'Unable to fetch bank balance';
  const total = due.reduce((sum, line) => sum + Number(line.TxnAmountUnit), 0);
  return decimalRound(total) > Number(available) ? tooLittle : undefined;
}
