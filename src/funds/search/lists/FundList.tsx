/*
 * Shows the funds it is given as cards and lets the customer sort them, open one, buy one or read
 * about the riskometer. The incoming data is left as it is: a chosen order yields a second list,
 * which is what gets rendered. Sheets and notes are put up through the purchase object, whose put
 * hands back the customer's answer. The remaining props say where the customer came from and go
 * along with the analytics events.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { FlatList } from 'react-native';
import { useKeyboardHeight } from '../../../common/useKeyboardHeight';
import { useSteady } from '../../../common/useSteady';
import type { InvestOrigin } from '../../buying/invest/investEvents';
import type { useDirectPurchase } from '../../buying/invest/useDirectPurchase';
import type { SchemeRecord } from '../../core/records';
import { useMfSelector } from '../../core/store/store';
import { AlertModal } from '../../kit/AlertModal';
import { Box } from '../../kit/base';
import { RISKOMETER_MEANING } from '../../kit/RiskometerGauge';
import { EmptyState } from '../../kit/status';
import type { RootNavigation } from '../../navigation/routes';
import { FilterSortButtons } from './FilterSortButtons';
import { reportFund, reportRiskNote, reportSorting } from './listEvents';
import { SchemeCard } from './SchemeCard';
import { SortModal } from './SortModal';
import { inOrder, type SortValue } from './sortOrders';

interface FundListProps extends InvestOrigin {
  navigation: Pick<RootNavigation, 'navigate'>;
  data: SchemeRecord[];
  /** It isn't known yet whether there are more. */
  isLoading: boolean;
  isTopRated?: boolean;
  /** What the customer has searched for. A new search begins in the usual order. */
  searched?: string;
  /**
   * The screen owns this and has to render its dialogs, or the sort sheet and the riskometer note
   * would have no place to appear. On the top-rated screen the tabs share one.
   */
  purchase: ReturnType<typeof useDirectPurchase>;
}

/** Time for the sheet to go, and for the loader to be seen. */
const SORT_PAUSE = 200;
const SORTED_PAUSE = 1000;

/** Funds that can be sorted, looked into and bought. */
export function FundList({
  navigation,
  data,
  isLoading,
  isTopRated,
  searched = '',
  purchase: { handleCartPress, selectedItem, press, put, ask, pause },
  ...origin
}: FundListProps) {
  const isTyping = useKeyboardHeight() > 0;
  const cart = useMfSelector(state => state.cart.cartItems);
  const list = useRef<FlatList>(null);
  // The order is kept together with the search it was chosen for, so that no effect is needed to
  // reset it.
  const [sorting, setSorting] = useState<{ by: SortValue; searched: string }>();
  // After sorting the results of 'gold', a search for 'tax' finds another text here and gets
  // undefined, thus the order of the data. Going back to 'gold' brings the chosen order back, as
  // long as no other was chosen meanwhile.
  const sortBy = sorting?.searched === searched ? sorting.by : undefined;
  // The memo also guards the scroll position: the effect below goes to the top whenever this array
  // is a new one.
  const funds = useMemo(() => (sortBy ? inOrder(data, sortBy) : data), [data, sortBy]);
  // A set spares each card a walk through the cart.
  const inCart = useMemo(() => new Set(cart.map(line => line.schemeCode)), [cart]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another list is read from its top
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [funds]);

  const chooseOrder = () =>
    press(async () => {
      reportSorting(origin);
      // Closing the sheet answers undefined. Clear All answers the three-year order if one was
      // chosen, and otherwise undefined too, as there is nothing to clear.
      const chosen = await put<SortValue | undefined>((answer, isOpen) => (
        <SortModal
          isModalVisible={isOpen}
          sortBy={sortBy}
          isTopRated={isTopRated}
          onApply={answer}
          onClearAll={() => answer(sortBy && 'return3yr')}
          closeModal={() => answer(undefined)}
        />
      ));
      // No answer, or the order that the list already has, ends it here without the pauses.
      if (!chosen || chosen === sortBy) return;
      await ask(pause(SORT_PAUSE));
      // The search is the one from when Sort was pressed, so the order can't spill over to a later
      // one.
      setSorting({ by: chosen, searched });
      await ask(pause(SORTED_PAUSE));
    });

  // SchemeCard is memoised: a handler that was new at each render would make all rendered cards
  // render again.
  const openFund = useSteady((fund: SchemeRecord) =>
    press(async () => {
      navigation.navigate('FundFactSheet', { amfiCode: fund.Amficode });
      reportFund(fund.SCM_SCHEME_NAME, origin);
    }),
  );

  const explainRisk = useSteady(() => {
    reportRiskNote();
    put<void>((answer, isOpen) => (
      <AlertModal
        isModalVisible={isOpen}
        title="Riskometer"
        message={RISKOMETER_MEANING}
        msgTextAlign="left"
        btnLabel="OK"
        onBtnPress={() => answer()}
      />
    ));
  });

  // This has to stay below the hooks, which must run in the same order at each render. While more
  // may still come, an empty list shows nothing rather than claim that there are no results.
  if (data.length === 0) {
    return isLoading ? null : <EmptyState image="noNfo" message="No Results Found" />;
  }
  return (
    <Box flex={1}>
      <FlatList
        ref={list}
        data={funds}
        keyExtractor={fund => fund.SchemeCode}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ padding: 10, paddingBottom: 0 }}
        renderItem={({ item }) => (
          <SchemeCard
            item={item}
            addedToCart={inCart.has(item.SchemeCode)}
            loading={item.SchemeCode === selectedItem?.SchemeCode}
            onSelectFund={openFund}
            onCartPress={handleCartPress}
            onExplainRisk={explainRisk}
          />
        )}
      />
      {!isTyping && <FilterSortButtons onPressSort={chooseOrder} />}
    </Box>
  );
}
