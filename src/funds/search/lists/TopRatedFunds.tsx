/*
 * Shows the top-rated funds in three tabs and loads the kind whose tab is open. The search and the
 * tabs meet in the store: useSchemeSearch is asked for a kind, and each TopRatedTab reads the list
 * stored under that same key, then keeps its top-rated funds. One purchase serves all tabs, so its
 * busy state and dialogs belong to the screen and not to a tab.
 */
import { type ComponentProps, useMemo, useState } from 'react';
import { TabView } from 'react-native-tab-view';
import { useDirectPurchase } from '../../buying/invest/useDirectPurchase';
import { getTopRatedData } from '../../core/fundLists';
import { useMfSelector } from '../../core/store/store';
import { ScreenContainer, ThemedTabBar } from '../../kit/frames';
import { ErrorView, OverlayLoader } from '../../kit/status';
import type { FundScreenProps } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { useSchemeSearch } from '../useSchemeSearch';
import { FundList } from './FundList';
import { reportTab } from './listEvents';

/**
 * The key does double duty as the kind to search for and as the name of the list in the store, so
 * it can't be changed to suit the title: 'Balanced' is shown as 'Hybrid'. The event is the tab's
 * name in analytics.
 */
const tabs = [
  { key: 'Equity', title: 'Equity', event: 'equity' },
  { key: 'Debt', title: 'Debt', event: 'debt' },
  { key: 'Balanced', title: 'Hybrid', event: 'balanced' },
];
/** The funds of four stars and more, a tab for each kind. */
export function TopRatedFunds({ navigation, route }: FundScreenProps<'Funds'>) {
  const [index, setIndex] = useState(0);
  const tab = tabs[index];
  const { isSearching, hasFailed, search } = useSchemeSearch({
    fundType: tab?.key,
    dependencies: [index],
  });
  const purchase = useDirectPurchase('fundList', { eventAction: tab?.event });

  // Runs when the tab changes, so the one that is open on arrival isn't reported from here.
  function open(next: number) {
    setIndex(next);
    if (tabs[next]) reportTab(tabs[next].event);
  }

  return (
    <ScreenContainer
      ownScroll
      noPadding
      isBusy={purchase.isBusy}
      header={
        <ScreenHeader
          navigation={navigation}
          name={route.params?.title}
          leftIcon="back"
          rightIcon="cart"
        />
      }
    >
      <TabView
        navigationState={{ index, routes: tabs }}
        onIndexChange={open}
        renderTabBar={props => <ThemedTabBar {...props} />}
        renderScene={({ route: { key, event } }) => (
          <TopRatedTab
            navigation={navigation}
            list={key}
            eventAction={event}
            // What the other tabs have is known when they are opened.
            isLoading={isSearching || key !== tab?.key}
            retry={hasFailed && key === tab?.key ? search : undefined}
            purchase={purchase}
          />
        )}
      />
      <OverlayLoader isLoading={isSearching} isGrayBG />
      {purchase.dialogs}
    </ScreenContainer>
  );
}

/**
 * Gets a retry only if it is the open tab and its search has failed; the error then replaces the
 * list, even if the store has funds for it.
 */
function TopRatedTab({
  list,
  retry,
  ...props
}: Omit<ComponentProps<typeof FundList>, 'data'> & { list: string; retry?: () => void }) {
  const funds = useMfSelector(state => state.searchSchemes.schemes[list]);
  // Without the memo each render would make a new array, and FundList would jump back to its top.
  // A list not stored yet counts as empty, which FundList shows as nothing while it is loading.
  const topRated = useMemo(() => getTopRatedData(funds ?? []), [funds]);
  if (retry) return <ErrorView onRetry={retry} />;
  return <FundList isTopRated data={topRated} {...props} />;
}
