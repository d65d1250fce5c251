import { isSet } from '../../../common/flags';
import { formatTwoDecimals } from '../../core/amounts';
import { frequencyMapping } from '../../core/frequencies';
import { shownDate } from '../../core/orderDays';
import { incomePlanDates, WHICHEVER_IS_EARLIER } from '../../ordering/incomePlan';
import type { LineFact } from '../../ordering/LineFacts';
import type { OrderStatusItem } from '../../ordering/orderStatus';

type FactOf = (line: OrderStatusItem) => LineFact;

const DATE = 'DD-MM-YYYY';
/** What is shorter is no order number. */
const SHORTEST_ORDER_ID = 3;

const order: FactOf = ({ orderId = '' }) => ({
  label: 'Order ID',
  value: orderId.length < SHORTEST_ORDER_ID ? '-' : orderId,
});
const folio: FactOf = ({ FolioNo }) => ({
  label: 'Folio Number',
  value: FolioNo?.trim() || 'New Folio',
});
const start: FactOf = ({ StartDate }) => ({
  label: 'Start Date',
  value: shownDate(StartDate, DATE),
});
const target: FactOf = ({ TargetFundName }) => ({
  label: 'Transfer to',
  value: TargetFundName?.trim() ?? '',
});
const count: FactOf = ({ NoofMonth, Period }) => ({
  label: 'No. of Installments',
  value: String(NoofMonth || Period || '-'),
});
const frequency: FactOf = ({ Frequency }) => {
  const name = frequencyMapping[Frequency?.trim() ?? ''];
  return name ? { label: 'Frequency', value: name } : { label: '', value: '-' };
};
const amount =
  (kind: string): FactOf =>
  ({ TxnAmountUnit, AmountOrUnit }) => ({
    label: `${kind} ${AmountOrUnit === 'U' ? 'Unit' : 'Amt'}`,
    value: formatTwoDecimals(TxnAmountUnit),
  });

interface Layout {
  main: FactOf[];
  /** Rows for the unfolded card. */
  details: FactOf[][];
}

const purchasePlan: Layout = {
  main: [order, start, amount('Investment')],
  details: [[count, frequency, folio]],
};

const layouts: Record<NonNullable<OrderStatusItem['TransactionType']>, Layout> = {
  0: { main: [order, folio, start, amount('Investment')], details: [] },
  1: purchasePlan,
  2: {
    main: [order, target, amount('Transfer')],
    details: [[start, frequency, folio], [count]],
  },
  3: { main: [order, start, amount('Sell')], details: [[count, frequency, folio]] },
  4: { main: [order, folio, start, amount('Sell')], details: [] },
  5: { main: [order, target, amount('Switch')], details: [[folio]] },
  6: purchasePlan,
  'Stop Sip': { main: [order, amount('Stop SIP')], details: [] },
};

/** The facts of one fund of an order. */
export interface ResultPart {
  caption?: string;
  fund?: string;
  category?: string;
  main: LineFact[];
  details: LineFact[][];
}

/** What the card of a line says. A plan that pays an income has two funds. */
export function resultParts(line: OrderStatusItem): ResultPart[] {
  if (isSet(line.MarivelSIP)) return incomePlanParts(line);
  const { main, details } = layouts[line.TransactionType ?? 0];
  const factsOf = (row: FactOf[]) => row.map(fact => fact(line));
  return [
    {
      fund: line.FundName,
      category: line.FundCategory,
      main: factsOf(main),
      details: details.map(factsOf),
    },
  ];
}

function incomePlanParts(line: OrderStatusItem): ResultPart[] {
  const years = line.MarivelSIPTenure;
  const { sipEnds, incomeStarts } = incomePlanDates(line.StartDate, years, DATE);
  return [
    {
      caption: 'SIP FUND:',
      fund: line.FundName,
      category: line.FundCategory,
      main: purchasePlan.main.map(fact => fact(line)),
      details: [
        [{ label: 'Tenure(Years)', value: String(years || '-') }, frequency(line), folio(line)],
        [{ label: 'End Date', value: sipEnds }],
      ],
    },
    {
      caption: 'INCOME FUND:',
      fund: line.SWPFundName,
      main: [
        order(line),
        { label: 'Start Date', value: incomeStarts },
        { label: 'Income Amt', value: formatTwoDecimals(line.SWPAmount) },
      ],
      details: [
        [
          {
            label: 'End Date',
            value: shownDate(line.SWPEndDate, DATE),
            note: WHICHEVER_IS_EARLIER,
          },
        ],
      ],
    },
  ];
}

/** What happens to the dividends of a fund that pays them; nothing where units are sold. */
export function dividendText({ TransactionType: type, ...line }: OrderStatusItem): string {
  if (!line.DividendOption || !isSet(line.IsDividend) || type === 3 || type === 4) return '';
  return line.DividendOption === 'P' ? 'Payout' : 'Reinvest';
}
