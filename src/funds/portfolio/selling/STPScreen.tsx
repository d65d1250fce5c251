import { useEffect, useState } from 'react';
import { isSet } from '../../../common/flags';
import { triggerAPIGTMEvent, triggerCustomGTMEvent } from '../../core/analytics';
import { termsByFrequency } from '../../core/planTerms';
import { fetchOrderValidation } from '../../core/services/schemes';
import type { FundScreenProps } from '../../navigation/routes';
import { DividendChoice } from '../../ordering/DividendChoice';
import { FolioAmountCard } from './FolioCard';
import { isScheduled, PlanSchedule, type Schedule, scheduleFields } from './PlanSchedule';
import { shown, totalOf } from './quantities';
import { SalePage } from './SalePage';
import { saleKinds } from './saleKinds';
import { saleLines } from './saleLines';
import { TargetField } from './TargetField';
import { type SaleButton, useSaleRoad } from './useSaleRoad';
import { useTarget } from './useTarget';

/** Sets up a plan that moves money into another fund of the same house again and again. */
export function STPScreen({ route }: FundScreenProps<'STP'>) {
  const { portfolioDetails: holding, schemeDetails } = route.params;
  const [schedule, setSchedule] = useState<Schedule>({});
  const road = useSaleRoad(saleKinds.STP, holding, { Amount: schedule.terms?.least });
  const { folios } = road;
  const into = useTarget(road, holding, schemeDetails, {
    accepts: fund => isSet(fund.SCM_STP_AVAILABLE),
    fetchLimits: schemeCode => fetchOrderValidation(schemeCode, 'STP'),
  });
  const { limits } = into;
  const offered = termsByFrequency({
    frequencies: limits?.SCM_STP_FREQ,
    least: limits?.SCM_STP_MIN_AMT,
    instalments: limits?.SCM_STP_MIN_INSTALL,
    days: limits?.SCM_STP_DATES,
  });

  useEffect(() => triggerAPIGTMEvent('systematic_transaction_landing_page', 'stp'), []);

  function transfer(button: SaleButton) {
    if (button === 'cart') report('add_to_cart');
    const total = shown(totalOf(folios.selected));
    const message = `Are you sure you want to transfer ₹${total} from ${holding.SchemeName} to ${into.target?.SCM_SCHEME_NAME}.`;
    const onAsk = () => report('execute_CTA');
    road.run(button, { question: { title: 'STP Confirmation', message, onAsk }, linesOf });
  }

  const linesOf = () =>
    saleLines(saleKinds.STP, holding, folios, () => ({
      ...into.fields,
      ...scheduleFields(schedule, 'NoofMonth'),
    }));

  return (
    <SalePage
      title="STP"
      holding={holding}
      road={road}
      nowLabel="Execute"
      isReady={folios.isReady && into.isReady && isScheduled(schedule)}
      onPress={transfer}
    >
      <TargetField
        label="Select fund you want to transfer to"
        into={into}
        onChoose={fund => {
          setSchedule({});
          into.choose(fund);
        }}
      />
      <PlanSchedule
        offered={offered}
        schedule={schedule}
        atFrequency={terms => ({ terms })}
        onChange={setSchedule}
        report={report}
      />
      {limits && (
        <DividendChoice fund={limits} chosen={into.dividend} onChoose={into.chooseDividend} />
      )}
      {folios.entries.map(entry => (
        <FolioAmountCard key={entry.folio.FolioNo} entry={entry} folios={folios} />
      ))}
    </SalePage>
  );
}

const report = (action: string) => triggerCustomGTMEvent(action, undefined, 'MF_stp');
