import { technicalGlitch } from '../failureTexts';
import type { AvailableTransactions, OrderValidationRecord, SchemeRecord } from '../records';
import { setFunds, setSearchSchemes } from '../store/actions';
import {
  asClient,
  hasRows,
  messageOf,
  type PairAnswer,
  type PairCallback,
  type ServiceResponse,
  service,
} from './service';

type SchemeReply = ServiceResponse<SchemeRecord>;
type ValidationReply = ServiceResponse<OrderValidationRecord>;

/** A search names only what it asks for. */
const filled = (fields: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value));

interface SchemeSearch {
  category?: string;
  transactionType?: string;
  schemeName?: string;
}

/** The older search. It keeps the active schemes that are no exchange-traded funds. */
export function searchSchemes({
  category,
  transactionType,
  schemeName,
  callbackFunc,
}: SchemeSearch & { callbackFunc?: PairCallback<SchemeReply> }) {
  const fields = { Category: category, TransactionType: transactionType, SchemeName: schemeName };
  const list = transactionType || category;
  return service({
    path: 'schemesearch',
    busy: 'searchSchemeLoading',
    body: { ...filled({ ...asClient(), ...fields }), IsMarivelSWP: '' },
    callbackFunc,
    read: (reply: SchemeReply) => ({
      answer: [null, reply],
      after: list
        ? [setFunds({ category: list, searchSchemes: reply.Data?.filter(isOffered) })]
        : [],
    }),
    failed: error => ({ answer: [messageOf(error) || technicalGlitch('(#026)')] }),
  });
}

const isOffered = ({ SCM_STATUS, ETF_flag }: SchemeRecord) =>
  SCM_STATUS?.toLowerCase() === 'active' && ETF_flag?.toLowerCase() === 'no';

/** The newer search. It keeps the schemes that can be bought, at once or by a SIP. */
export function newSearchSchemes({
  category,
  transactionType,
  schemeName,
  callbackFunc,
  ...fields
}: SchemeSearch & {
  SCM_TYPE_OF_FUND?: string;
  SCM_AMC_CD?: string;
  SchemeCode?: string;
  IsMarivelSIP?: string;
  IsMarivelSWP?: string;
  callbackFunc?: PairCallback<SchemeRecord[]>;
}) {
  const names = { Category: category, TransactionType: transactionType, SchemeName: schemeName };
  const list = fields.SCM_TYPE_OF_FUND || category;
  return service({
    path: 'TSDSearchSchemeNew',
    busy: 'newSearchSchemeLoading',
    body: filled({ ...asClient(), ...names, ...fields }),
    callbackFunc,
    read(reply: SchemeReply) {
      const schemes = (reply.Data ?? []).filter(row => row.PurchaseAllowed || row.SIPAllowed);
      return {
        answer: [null, schemes],
        after: list ? [setSearchSchemes({ category: list, newSearchSchemes: schemes })] : [],
      };
    },
    failed: error => ({ answer: [messageOf(error)] }),
  });
}

/** One scheme's details. */
export function fetchSearchScheme({
  schemeCode,
  callbackFunc,
}: {
  schemeCode: string;
  callbackFunc: PairCallback<SchemeRecord>;
}) {
  return service({
    path: 'GetSearchScheme',
    busy: 'searchSchemeLoading',
    body: { ...asClient(), SchemeCode: schemeCode },
    callbackFunc,
    read: (reply: SchemeReply) => ({
      answer: hasRows(reply)
        ? [null, reply.Data[0]]
        : [reply.ErrorDescription || technicalGlitch('(#019)')],
    }),
    failed: { answer: [technicalGlitch('(#019)')] },
  });
}

/** The transactions that a holding allows; null when that can't be told. */
export function fetchAvailableTransactions({
  schemeCode,
  callbackFunc,
}: {
  schemeCode: string;
  callbackFunc: (available: AvailableTransactions | null) => void;
}) {
  return service({
    path: 'transactionAvailable',
    busy: 'transactionAvailableLoading',
    body: { ...asClient(), SchemeCode: schemeCode, SCM_AMC_CD: '' },
    callbackFunc,
    read: (reply: ServiceResponse<AvailableTransactions>) => ({
      answer: [hasRows(reply) ? reply.Data[0] : null],
    }),
    failed: { answer: [null] },
  });
}

/** What schemes ask of a SIP. */
export function fetchSIPOrderValidation({
  schemeCode,
  callbackFunc,
}: {
  schemeCode: string;
  callbackFunc: PairCallback<OrderValidationRecord[]>;
}) {
  const failed: PairAnswer<OrderValidationRecord[]> = [technicalGlitch('(#030)')];
  return service({
    path: 'SIPOrderValidation',
    busy: 'sipOrderValidationLoading',
    body: { ...asClient(), SchemeCode: schemeCode },
    callbackFunc,
    read: (reply: ValidationReply) => ({ answer: hasRows(reply) ? [null, reply.Data] : failed }),
    failed: { answer: failed },
  });
}

/** Asks for one record by itself, or for all of them as a list. */
type OneOrAll<One, All> =
  | (One & { callbackFunc: PairCallback<OrderValidationRecord> })
  | (All & { callbackFunc: PairCallback<OrderValidationRecord[]> });

/** What schemes ask of a purchase: the first one's record, or a list. */
export function fetchBuyOrderValidation({
  schemeCode,
  sendResponseArray,
  callbackFunc,
}: {
  /** One code, or several joined by commas. */
  schemeCode: string;
} & OneOrAll<{ sendResponseArray?: false }, { sendResponseArray: true }>) {
  const failed: PairAnswer<unknown> = [technicalGlitch('(#028)')];
  return service({
    path: 'buyOrderValidation',
    busy: 'buyOrderValidationLoading',
    body: { ...asClient(), SchemeCode: schemeCode },
    callbackFunc: callbackFunc as PairCallback<unknown>,
    read(reply: ValidationReply) {
      if (!hasRows(reply)) return { answer: failed };
      return { answer: [null, sendResponseArray ? reply.Data : reply.Data[0]] };
    },
    failed: { answer: failed },
  });
}

/** What a scheme asks of an SWP or STP. "TO_FUNDS" asks for the schemes that an STP can go to. */
export function fetchOrderValidation({
  schemeCode = '',
  type,
  amc_code,
  callbackFunc,
}: {
  schemeCode?: string;
  amc_code?: string;
} & OneOrAll<{ type: 'SWP' | 'STP' }, { type: 'TO_FUNDS' }>) {
  const toFunds = type === 'TO_FUNDS';
  const failure = technicalGlitch(type === 'SWP' ? '#007' : '#006');
  return service({
    path: toFunds ? 'STPOrderValidation' : 'SWPOrderValidation',
    busy: 'orderValidationLoading',
    body: { ...asClient(), SchemeCode: schemeCode, ...(toFunds && { SCM_AMC_CD: amc_code }) },
    callbackFunc: callbackFunc as PairCallback<unknown>,
    read(reply: ValidationReply) {
      if (!hasRows(reply)) return { answer: [reply.ErrorDescription || failure] };
      return { answer: [null, toFunds ? reply.Data : reply.Data[0]] };
    },
    failed: { answer: [failure] },
  });
}
