export type TransactionType = 0 | 1 | 2 | 3 | 4 | 5 | 6;

interface Kind {
  type: string;
  /** The tab of the cart that its lines belong to. */
  category: 'Buy' | 'Sell' | 'Switch';
}

/** Each kind of transaction by the code that requests and cart lines carry. */
export const cartItemType: Record<string, Kind> = {
  0: { type: 'Lumpsum', category: 'Buy' },
  1: { type: 'SIP', category: 'Buy' },
  2: { type: 'STP', category: 'Switch' },
  3: { type: 'SWP', category: 'Sell' },
  4: { type: 'Sell', category: 'Sell' },
  5: { type: 'Switch', category: 'Switch' },
  6: { type: 'FIP', category: 'Buy' },
} satisfies Record<TransactionType, Kind>;

/** The name of each. */
export const transactionType: Record<string, string> = Object.fromEntries(
  Object.entries(cartItemType).map(([code, { type }]) => [code, type]),
);

/** The code for every name that servers and screens use. */
export const transactionTypeName: Record<string, TransactionType> = {
  Buy: 0,
  Purchase: 0,
  Lumpsum: 0,
  SIP: 1,
  STARTSIP: 1,
  STP: 2,
  SWP: 3,
  Sell: 4,
  Redemption: 4,
  Switch: 5,
  FIP: 6,
};

interface Line {
  /** Its code; what else stands there, like a SIP that was stopped, is of no category. */
  TransactionType?: unknown;
}

export const categoryOf = ({ TransactionType }: Line) =>
  cartItemType[Number(TransactionType ?? Number.NaN)]?.category;

export const isBuy = (line: Line) => categoryOf(line) === 'Buy';
/** Units leave a folio: a sale, a switch, or a plan of either. */
export const isSale = (line: Line) => categoryOf(line) !== undefined && !isBuy(line);
