import { figureOf, recordOf, recordReader, someText } from '../../../common/reading';
import { technicalGlitch } from '../failureTexts';
import type { Transaction } from '../orderLines';
import { asClient, callService, done, readResponse, refused } from './service';

/** The least that can leave a scheme, in a folio. */
export type SellLimitsRecord = ReturnType<typeof readSellLimits>;
const readSellLimits = recordReader({
  SCM_MIN_REDEEM_AMT: figureOf,
  SCM_MIN_REDEEM_UNITS: figureOf,
});

/** How units that leave a folio spread over short-term and long-term gains. */
export type CapitalGainRecord = ReturnType<typeof readCapitalGain>;
const readCapitalGain = recordReader({
  SchemeName: someText,
  FolioNo: someText,
  Units: figureOf,
  ShortTerm: figureOf,
  LongTerm: figureOf,
});

export const fetchSellDetails = (schemeCode: string) =>
  fetchFirstRow({
    path: 'sellOrderValidation',
    body: { ...asClient(), SchemeCode: schemeCode },
    readRow: readSellLimits,
    failure: technicalGlitch('(#029)'),
  });

/**
 * What units that leave a folio have gained, roughly. `otherQuantity` stands for units when the line counts rupees, and
 * for rupees when it counts units.
 */
export const fetchCapitalGainLoss = (line: Transaction, otherQuantity: string) =>
  fetchFirstRow({
    path: 'capitalGainloss',
    body: {
      ...asClient(6),
      SchemeCode: line.FundCode,
      FolioNo: line.FolioNo,
      Units: line.AmountOrUnit === 'U' ? line.TxnAmountUnit : otherQuantity,
      Amount: line.AmountOrUnit === 'U' ? otherQuantity : line.TxnAmountUnit,
    },
    readRow: readCapitalGain,
    failure: technicalGlitch('(#008)'),
  });

/** These services say with an empty description that all is well; a reply without one can't be trusted. */
function fetchFirstRow<Row>({
  readRow,
  failure,
  ...service
}: {
  path: string;
  body: object;
  readRow: (row: unknown) => Row;
  failure: string;
}) {
  return callService<Row>({
    ...service,
    read(reply) {
      const { ErrorDescription: text, Data = [] } = readResponse(reply, readRow);
      const [row] = Data;
      const isWell = someText(recordOf(reply)?.ErrorDescription)?.trim() === '';
      return isWell && row !== undefined ? done(row) : refused(text.trim() || failure);
    },
    lost: failure,
  });
}
