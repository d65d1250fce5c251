import { useEffect, useState } from 'react';
import { isSet } from '../../../common/flags';
import { type DividendOption, dividendChoices } from '../../core/dividends';
import type { Transaction } from '../../core/orderLines';
import type { OrderValidationRecord, PortfolioHolding, SchemeRecord } from '../../core/records';
import { fetchTransferTargets } from '../../core/services/schemes';
import type { Answer } from '../../core/services/service';
import type { SaleRoad } from './useSaleRoad';

/**
 * The fund of the same house into which money goes. Its limits belong to the fund that is chosen: while a new choice has
 * none, there are none.
 */
export function useTarget(
  { ask, press, tell }: SaleRoad,
  holding: PortfolioHolding,
  { SCM_AMC_CD: house }: SchemeRecord,
  {
    accepts,
    fetchLimits,
  }: {
    /** Whether money can go into a fund in this way. */
    accepts: (fund: OrderValidationRecord) => boolean;
    fetchLimits: (schemeCode: string) => Promise<Answer<OrderValidationRecord>>;
  },
) {
  const [targets, setTargets] = useState<OrderValidationRecord[]>([]);
  const [target, setTarget] = useState<OrderValidationRecord>();
  const [limits, setLimits] = useState<OrderValidationRecord>();
  const [dividend, setDividend] = useState<DividendOption>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the page opens for one holding
  useEffect(() => {
    ask(fetchTransferTargets(house)).then(answer => {
      if (answer.ended !== 'done') return tell(answer.text);
      const others = answer.result.filter(({ SchemeCode }) => SchemeCode !== holding.SchemeCode);
      setTargets(others.filter(accepts));
    });
  }, []);

  const choose = (next: OrderValidationRecord) =>
    press(async () => {
      setTarget(next);
      setLimits(undefined);
      setDividend(undefined);
      const answer = await ask(fetchLimits(next.SchemeCode ?? ''));
      if (answer.ended !== 'done') return tell(answer.text);
      setLimits(answer.result);
      const [only, ...others] = dividendChoices(answer.result);
      if (others.length === 0) setDividend(only);
    });

  return {
    targets,
    target,
    limits,
    choose,
    dividend,
    chooseDividend: setDividend,
    isReady: limits !== undefined && (dividend !== undefined || !isSet(limits.IsDividend)),
    /** What a line says of it. */
    fields: {
      DividendOption: dividend?.value || limits?.DividendOption || 'P',
      FundOption: isSet(limits?.IsDividend) ? 'Dividend' : 'Growth',
      IsDividend: limits?.IsDividend,
      TargetFundCode: target?.SchemeCode,
      TargetFundName: target?.SCM_SCHEME_NAME,
    } satisfies Transaction,
  };
}
