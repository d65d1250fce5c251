import { useEffect, useState } from 'react';
import { isSet } from '../../../common/flags';
import { triggerAPIGTMEvent, triggerCustomGTMEvent } from '../../core/analytics';
import type { Mode } from '../../core/folioQuantities';
import { fetchBuyOrderValidation } from '../../core/services/schemes';
import { fetchSellDetails, type SellLimitsRecord } from '../../core/services/selling';
import type { FundScreenProps } from '../../navigation/routes';
import { DividendChoice } from '../../ordering/DividendChoice';
import { FolioAmountCard } from './FolioCard';
import { leastOf, shown, totalOf, unsettledText } from './quantities';
import { QuantityChoice, SalePage } from './SalePage';
import { saleKinds } from './saleKinds';
import { saleLines } from './saleLines';
import { switchFault } from './switchLimits';
import { TargetField } from './TargetField';
import { type SaleButton, useSaleRoad } from './useSaleRoad';
import { useTarget } from './useTarget';

/** Moves a holding, or a part of it, into another fund of the same house. */
export function SwitchScreen({ route }: FundScreenProps<'Switch'>) {
  const { portfolioDetails: holding, schemeDetails } = route.params;
  const [limits, setLimits] = useState<SellLimitsRecord>();
  const road = useSaleRoad(saleKinds.Switch, holding, leastOf(limits));
  const { ask, folios, tell } = road;
  const { mode, selected } = folios;
  const into = useTarget(road, holding, schemeDetails, {
    accepts: fund => isSet(fund.SCM_SWITCH_IN_AVAILABLE),
    fetchLimits: fetchBuyOrderValidation,
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the page opens for one holding
  useEffect(() => {
    reportPage('switch');
    ask(fetchSellDetails(holding.SchemeCode)).then(answer => {
      if (answer.ended === 'done') setLimits(answer.result);
      else tell(answer.text);
    });
  }, []);

  function countIn(next: Mode) {
    folios.countIn(next);
    report(next.toLowerCase());
    reportPage(`switch_partial_${next.toLowerCase()}`);
  }

  function move(button: SaleButton) {
    if (button === 'cart') report('add_to_cart');
    const total = totalOf(selected);
    const quantity = mode === 'Units' ? `${shown(total)} Units` : `₹${shown(total)} `;
    road.run(button, {
      question: {
        title: 'Switch Confirmation',
        message: `Are you sure you want to switch ${quantity} from ${holding.SchemeName} to ${into.target?.SCM_SCHEME_NAME}.`,
        onAsk: () => report('switch'),
      },
      hindrance: () =>
        switchFault(into.limits, mode, total) ?? unsettledText(selected, mode, `Unsettled ${mode}`),
      linesOf,
    });
  }

  const linesOf = () =>
    saleLines(saleKinds.Switch, holding, folios, () => ({
      ...into.fields,
      Frequency: '',
      NoofMonth: '',
      Period: '',
      StartDate: '',
    }));

  return (
    <SalePage
      title="Switch"
      holding={holding}
      road={road}
      nowLabel="Switch Now"
      isReady={folios.isReady && into.isReady}
      onPress={move}
    >
      <TargetField
        label="Select fund you want to switch to"
        into={into}
        onChoose={fund => {
          report(fund.SCM_SCHEME_NAME ?? '');
          into.choose(fund);
        }}
      />
      {into.limits && (
        <DividendChoice fund={into.limits} chosen={into.dividend} onChoose={into.chooseDividend} />
      )}
      <QuantityChoice allLabel="Switch All" folios={folios} onCount={countIn} />
      {folios.entries.map(entry => (
        <FolioAmountCard
          key={entry.folio.FolioNo}
          entry={entry}
          folios={folios}
          allLabel="Switch All"
        />
      ))}
    </SalePage>
  );
}

const reportPage = (label: string) =>
  triggerAPIGTMEvent('systematic_transaction_landing_page', label);

const report = (action: string) => triggerCustomGTMEvent(action, undefined, 'MF_switch_FIP');
