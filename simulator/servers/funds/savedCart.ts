import { addDays, dayOf, formatDay } from '../../../src/common/kolkata';
import type { TransactionType } from '../../../src/funds/core/transactionTypes';
import type { Scheme } from './schemes';
import type { ClientState, Fields } from './state';

/** What a customer has put into the cart before the program starts. */
export interface SavedLine {
  type: TransactionType;
  /** Which of the holdings is sold or switched. */
  holding?: number;
  isUnits?: boolean;
  /** A SIP that pays an income afterwards. */
  withIncome?: boolean;
}

const plans: TransactionType[] = [1, 2, 3, 6];
const transfers: TransactionType[] = [2, 5];

export const savedCart = (
  lines: SavedLine[],
  { schemes, holdings, now }: Pick<ClientState, 'holdings'> & { schemes: Scheme[]; now: Date },
): Fields[] =>
  lines.map(({ type, holding, isUnits = false, withIncome }, index) => {
    const held = holding === undefined ? undefined : holdings[holding];
    const scheme = held?.scheme ?? schemes[index];
    const target = transfers.includes(type) ? schemes[index + 4] : undefined;
    const isPlan = plans.includes(type);
    return {
      ICDID: 501 + index,
      CartReferenceNumber: 700_501 + index,
      TransactionType: type,
      AmountOrUnit: isUnits ? 'U' : 'A',
      AllorPartial: held ? 'P' : '',
      TxnAmountUnit: isUnits ? '12.5' : '5000',
      FundCode: scheme?.SchemeCode,
      FundName: scheme?.SCM_SCHEME_NAME,
      FundOption: 'Growth',
      IsDividend: 0,
      DividendOption: 'P',
      TargetFundCode: target?.SchemeCode ?? '',
      TargetFundName: target?.SCM_SCHEME_NAME ?? '',
      FolioNo: held?.folios[0]?.number ?? '',
      StartDate: isPlan ? formatDay(addDays(dayOf(now), 20), 'YYYYMMDD') : '',
      Frequency: isPlan ? 'M' : '',
      NoofMonth: isPlan && type !== 6 ? 999 : '',
      Period: type === 6 ? 999 : '',
      ...(withIncome && {
        MarivelSIP: 'Y',
        MarivelSIPTenure: '10',
        SWPSchemecode: schemes.find(one => one.IsMarivelSWP === 'Y')?.SchemeCode,
        SWPAmount: 7500,
        SWPEndDate: '20991205',
      }),
    };
  });
