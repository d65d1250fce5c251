import { isSet } from '../../common/flags';
import { transactionType } from '../core/transactionTypes';

interface Grouped {
  /** A code of `transactionType`, or a name of its own. */
  TransactionType?: string | number;
  AmountOrUnit?: string;
  TxnAmountUnit?: string | number;
  MarivelSIP?: unknown;
}

/** Lines of one kind that count the same: rupees or units. */
export interface LineGroup<Line> {
  /** "SIP", "Sell" and so on; "MSIP" for plans that pay an income. */
  title: string;
  isUnits: boolean;
  /** After a SIP, from another fund. */
  paysIncome: boolean;
  lines: Line[];
  total: number;
}

/** The lines of a cart or an order by their kind, in the order of the kinds; plans with an income come last. */
export function groupedLines<Line extends Grouped>(lines: Line[]): LineGroup<Line>[] {
  const groups = new Map<string, LineGroup<Line> & { rank: number }>();
  for (const line of lines) {
    const title = titleOf(line);
    const isUnits = line.AmountOrUnit === 'U';
    const group = groups.get(`${title} ${isUnits}`) ?? {
      title,
      isUnits,
      paysIncome: isSet(line.MarivelSIP),
      lines: [],
      total: 0,
      rank: rankOf(line),
    };
    group.lines.push(line);
    group.total += Number(line.TxnAmountUnit) || 0;
    groups.set(`${title} ${isUnits}`, group);
  }
  return [...groups.values()].sort((one, other) => one.rank - other.rank);
}

const titleOf = ({ MarivelSIP, TransactionType = '' }: Grouped) =>
  isSet(MarivelSIP) ? 'MSIP' : (transactionType[TransactionType] ?? String(TransactionType));

/** Codes come first, then what has only a name. */
function rankOf({ MarivelSIP, TransactionType }: Grouped): number {
  if (isSet(MarivelSIP)) return 100;
  const code = Number(TransactionType);
  return Number.isNaN(code) ? 50 : code;
}
