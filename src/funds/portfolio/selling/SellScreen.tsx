import { useEffect, useRef, useState } from 'react';
import type { ScrollAreaHandle } from '../../../common/ScrollArea';
import { triggerCustomGTMEvent } from '../../core/analytics';
import { wholeOf } from '../../core/folioQuantities';
import { fetchSellDetails, type SellLimitsRecord } from '../../core/services/selling';
import type { FundScreenProps } from '../../navigation/routes';
import { SellFolioCard } from './FolioCard';
import { leastOf, shown, totalOf, unsettledText } from './quantities';
import { QuantityChoice, SalePage } from './SalePage';
import { saleKinds } from './saleKinds';
import { saleLines } from './saleLines';
import { type SaleButton, useSaleRoad } from './useSaleRoad';

/** Sells a holding, all of it or a part of some folios. */
export function SellScreen({ route }: FundScreenProps<'Sell'>) {
  const { schemeDetails: holding } = route.params;
  const [limits, setLimits] = useState<SellLimitsRecord>();
  const road = useSaleRoad(saleKinds.Sell, holding, leastOf(limits));
  const { ask, folios, fail } = road;
  const { mode, selected } = folios;
  const page = useRef<ScrollAreaHandle>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the page opens for one holding
  useEffect(() => {
    ask(fetchSellDetails(holding.SchemeCode)).then(answer => {
      if (answer.ended === 'done') setLimits(answer.result);
      else fail();
    });
  }, []);

  function sell(button: SaleButton) {
    if (!folios.isReady) {
      folios.check();
      return page.current?.showFirstFault();
    }
    const total = shown(totalOf(selected));
    const quantity = mode === 'Units' ? `${total} Units` : `₹${total}`;
    road.run(button, {
      question: {
        title: 'Sell Confirmation',
        message: `Are you sure you want to sell ${quantity} from ${holding.SchemeName}.`,
        onAsk: () => report('sell_now_CTA'),
      },
      hindrance() {
        report('add_to_cart');
        return unsettledText(selected, mode, `${mode} pending for settlement`);
      },
      linesOf,
    });
  }

  const linesOf = () =>
    saleLines(saleKinds.Sell, holding, folios, folio => ({
      ...(mode === 'Units' && { CostofInvestment: wholeOf(folio, 'Amount') }),
      DividendOption: folio.DividendOption,
      FundOption: folio.FundOption,
      IsDividend: folio.IsDividend,
    }));

  return (
    <SalePage
      ref={page}
      title="Sell"
      holding={holding}
      road={road}
      nowLabel="Sell Now"
      isReady={limits !== undefined && selected.length > 0}
      onPress={sell}
    >
      {limits && (
        <>
          <QuantityChoice allLabel="Sell All" folios={folios} />
          {folios.entries.map(entry => (
            <SellFolioCard key={entry.folio.FolioNo} entry={entry} folios={folios} />
          ))}
        </>
      )}
    </SalePage>
  );
}

const report = (action: string) => triggerCustomGTMEvent(action, undefined, 'MF_sell_funds');
