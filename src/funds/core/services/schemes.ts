import { technicalGlitch, wentWrong } from '../failureTexts';
import {
  type OrderValidationRecord,
  readAvailableTransactions,
  readOrderValidation,
  readScheme,
  type SchemeRecord,
} from '../records';
import { setFunds, setSearchSchemes } from '../store/actions';
import {
  type Answer,
  asClient,
  callService,
  done,
  messageOf,
  readResponse,
  refused,
} from './service';

/** A search names only what it asks for. */
const filled = (fields: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value));

interface SchemeSearch {
  category?: string;
  transactionType?: string;
  schemeName?: string;
}

/** The older search. It gives the active schemes that are no exchange-traded funds. */
export function searchSchemes({ category, transactionType, schemeName }: SchemeSearch) {
  const fields = { Category: category, TransactionType: transactionType, SchemeName: schemeName };
  const list = transactionType || category;
  return callService({
    path: 'schemesearch',
    body: { ...filled({ ...asClient(), ...fields }), IsMarivelSWP: '' },
    read(reply) {
      const schemes = (readResponse(reply, readScheme).Data ?? []).filter(isOffered);
      const kept = list ? [setFunds({ category: list, searchSchemes: schemes })] : [];
      return done(schemes, ...kept);
    },
    lost: error => messageOf(error) || technicalGlitch('(#026)'),
  });
}

const isOffered = ({ SCM_STATUS, ETF_flag }: SchemeRecord) =>
  SCM_STATUS?.toLowerCase() === 'active' && ETF_flag?.toLowerCase() === 'no';

/** The newer search. It gives the schemes that can be bought, at once or by a SIP. */
export function newSearchSchemes({
  category,
  transactionType,
  schemeName,
  ...fields
}: SchemeSearch & {
  SCM_TYPE_OF_FUND?: string;
  SCM_AMC_CD?: string;
  SchemeCode?: string;
  IsMarivelSIP?: string;
  IsMarivelSWP?: string;
}) {
  const names = { Category: category, TransactionType: transactionType, SchemeName: schemeName };
  const list = fields.SCM_TYPE_OF_FUND || category;
  return callService({
    path: 'TSDSearchSchemeNew',
    body: filled({ ...asClient(), ...names, ...fields }),
    read(reply) {
      const { Data = [] } = readResponse(reply, readScheme);
      const schemes = Data.filter(row => row.PurchaseAllowed || row.SIPAllowed);
      const kept = list ? [setSearchSchemes({ category: list, newSearchSchemes: schemes })] : [];
      return done(schemes, ...kept);
    },
    lost: messageOf,
  });
}

/** One scheme's details. */
export const fetchSearchScheme = (schemeCode: string) =>
  firstOf(
    fetchRows({
      path: 'GetSearchScheme',
      fields: { SchemeCode: schemeCode },
      readRow: readScheme,
      failure: technicalGlitch('(#019)'),
    }),
  );

/** The transactions that a holding allows. */
export const fetchAvailableTransactions = (schemeCode: string) =>
  firstOf(
    fetchRows({
      path: 'transactionAvailable',
      fields: { SchemeCode: schemeCode, SCM_AMC_CD: '' },
      readRow: readAvailableTransactions,
      failure: wentWrong,
    }),
  );

/** What a scheme asks of a purchase. */
export const fetchBuyOrderValidation = (schemeCode: string) =>
  firstOf(fetchBuyOrderValidations([schemeCode]));

/** What several schemes ask of a purchase, in one list. */
export const fetchBuyOrderValidations = (schemeCodes: string[]) =>
  fetchRows({
    path: 'buyOrderValidation',
    fields: { SchemeCode: schemeCodes.join(',') },
    readRow: readOrderRules,
    failure: technicalGlitch('(#028)'),
  });

/** What a scheme asks of a SIP. */
export const fetchSIPOrderValidation = (schemeCode: string) =>
  firstOf(fetchSIPOrderValidations([schemeCode]));

/** What several schemes ask of a SIP, in one list. */
export const fetchSIPOrderValidations = (schemeCodes: string[]) =>
  fetchRows({
    path: 'SIPOrderValidation',
    fields: { SchemeCode: schemeCodes.join(',') },
    readRow: readOrderRules,
    failure: technicalGlitch('(#030)'),
  });

/** What a scheme asks of an SWP or STP. */
export const fetchOrderValidation = (schemeCode: string, type: 'SWP' | 'STP') =>
  firstOf(
    fetchRows({
      path: 'SWPOrderValidation',
      fields: { SchemeCode: schemeCode },
      readRow: readOrderRules,
      failure: technicalGlitch(type === 'SWP' ? '#007' : '#006'),
    }),
  );

/** The schemes of a fund house to which an STP or a switch can go, with what each asks. */
export const fetchTransferTargets = (fundHouse: string | undefined) =>
  fetchRows({
    path: 'STPOrderValidation',
    fields: { SchemeCode: '', SCM_AMC_CD: fundHouse },
    readRow: readOrderRules,
    failure: technicalGlitch('#006'),
  });

const readOrderRules = (row: unknown): OrderValidationRecord => readOrderValidation(row);

type Rows<Row> = [Row, ...Row[]];

/** Asks for rows of which there is at least one; an answer without any is a refusal. */
function fetchRows<Row>({
  path,
  fields,
  readRow,
  failure,
}: {
  path: string;
  fields: object;
  readRow: (row: unknown) => Row;
  failure: string;
}) {
  return callService<Rows<Row>>({
    path,
    body: { ...asClient(), ...fields },
    read(reply) {
      const { Data = [], ErrorDescription } = readResponse(reply, readRow);
      const [first, ...others] = Data;
      return first === undefined ? refused(ErrorDescription || failure) : done([first, ...others]);
    },
    lost: failure,
  });
}

async function firstOf<Row>(asked: Promise<Answer<Rows<Row>>>): Promise<Answer<Row>> {
  const answer = await asked;
  return answer.ended === 'done' ? { ended: 'done', result: answer.result[0] } : answer;
}
