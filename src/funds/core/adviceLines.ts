import type { RebalancingLine, RequestId, SystematicType } from './records';
import { type TransactionType, transactionTypeName } from './transactionTypes';

type Line = Pick<RebalancingLine, 'txntype'>;

/** The kind of a line that the adviser suggests, however it is written. */
export const kindOf = ({ txntype = '' }: Line) => txntype.trim().toLowerCase();

export const isStartSip = (line: Line) => kindOf(line) === 'startsip';
export const isStopSip = (line: Line) => kindOf(line) === 'stopsip';

const typesByKind = new Map(
  Object.entries(transactionTypeName).map(([name, type]) => [name.toLowerCase(), type]),
);

/** What kind of order a line becomes; none for a SIP that is to stop, and for kinds that nobody knows. */
export const orderTypeOf = (line: Line): TransactionType | undefined =>
  typesByKind.get(kindOf(line));

/** Tells the lines of a plan apart, also when it is loaded again: the amounts follow the market. */
export const adviceKey = (line: RebalancingLine): string =>
  isStopSip(line)
    ? stopKey('SIP', line.requestid)
    : [kindOf(line), line.schemeid, line.folioid, line.requestid].join('|');

/** The same for a plan that was stopped, wherever the customer did it. */
export const stopKey = (type: SystematicType, requestId: RequestId | undefined) =>
  `stop${type.toLowerCase()}|${requestId}`;
