import { useEffect, useState } from 'react';
import { isSet } from '../../../common/flags';
import { triggerAPIGTMEvent, triggerCustomGTMEvent } from '../../core/analytics';
import { termsByFrequency } from '../../core/planTerms';
import type { FundScreenProps } from '../../navigation/routes';
import { FolioAmountCard } from './FolioCard';
import { isScheduled, PlanSchedule, scheduleFields, shortest } from './PlanSchedule';
import { shown, totalOf } from './quantities';
import { SalePage } from './SalePage';
import { saleKinds } from './saleKinds';
import { saleLines } from './saleLines';
import { type SaleButton, useSaleRoad } from './useSaleRoad';

/** Sets up a plan that sells a part of a holding again and again. */
export function SWPScreen({ route }: FundScreenProps<'SWP'>) {
  const { schemeDetails: holding, selectedFund: fund } = route.params;
  const offered = termsByFrequency({
    frequencies: fund.SCM_SWP_FREQ,
    least: fund.SCM_SWP_MIN_AMT,
    instalments: fund.SCM_SWP_MIN_INSTALL,
    days: fund.SCM_SWP_DATES,
  });
  const [schedule, setSchedule] = useState(() => shortest(offered[0]));
  const road = useSaleRoad(saleKinds.SWP, holding, { Amount: schedule.terms?.least });
  const { folios } = road;

  useEffect(
    () => triggerAPIGTMEvent('systematic_transaction_landing_page', 'swp_screen_message'),
    [],
  );

  function withdraw(button: SaleButton) {
    if (button === 'cart') report('add_to_cart');
    const total = shown(totalOf(folios.selected));
    const message = `Are you sure you want to sell ₹ ${total} ${schedule.terms?.label} for Period of ${schedule.period?.value} from ${holding.SchemeName} fund`;
    road.run(button, { question: { title: 'SWP Confirmation', message }, linesOf });
  }

  const linesOf = () =>
    saleLines(saleKinds.SWP, holding, folios, () => ({
      DividendOption: fund.DividendOption,
      FundOption: isSet(fund.IsDividend) ? 'Dividend' : 'Growth',
      IsDividend: fund.IsDividend,
      ...scheduleFields(schedule, 'Period'),
    }));

  return (
    <SalePage
      title="SWP"
      holding={holding}
      road={road}
      nowLabel="Sell Now"
      isReady={folios.isReady && isScheduled(schedule)}
      onPress={withdraw}
    >
      <PlanSchedule
        offered={offered}
        schedule={schedule}
        atFrequency={shortest}
        onChange={setSchedule}
        report={report}
      />
      {folios.entries.map(entry => (
        <FolioAmountCard
          key={entry.folio.FolioNo}
          entry={entry}
          folios={folios}
          minimumOf="Redemption"
        />
      ))}
    </SalePage>
  );
}

const report = (action: string) => triggerCustomGTMEvent(action, undefined, 'MF_swp');
