import { useEffect, useState } from 'react';
import { FlatList } from 'react-native';
import { useIsInFront } from '../../../common/navigation';
import { useDirectPurchase } from '../../buying/invest/useDirectPurchase';
import { triggerAPIGTMEvent, triggerCleverTapEvent } from '../../core/analytics';
import { useMfSelector } from '../../core/store/store';
import { ScreenContainer } from '../../kit/frames';
import { EmptyState, ErrorView, OverlayLoader } from '../../kit/status';
import { returnToTab } from '../../navigation/enter';
import type { RootNavigation } from '../../navigation/routes';
import { fundsNamed } from '../fundsNamed';
import { SearchHeader } from '../SearchHeader';
import { useFundSearch } from '../useSchemeSearch';
import { NfoSchemeCard } from './NfoSchemeCard';

/** The new funds that can be subscribed now. */
export function NFOScreen({ navigation }: { navigation: RootNavigation }) {
  const [text, setText] = useState('');
  // The drawer keeps the page: without any offers it looks again at the next visit.
  const isVisited = useIsInFront();
  const { isSearching, hasFailed, search } = useFundSearch({
    transactionType: isVisited ? 'NFO' : '',
    dependencies: [isVisited],
  });
  const offers = useMfSelector(state => state.fund.funds.NFO) ?? [];
  const shown = fundsNamed(text, offers);
  const cart = useMfSelector(state => state.cart.cartItems);
  const { handleCartPress, isBusy, dialogs } = useDirectPurchase('newOffers');

  useEffect(() => {
    triggerCleverTapEvent({ eventname: 'MF NFO Landing' });
    triggerAPIGTMEvent('nfo_home_screen_landing_page');
  }, []);

  return (
    <ScreenContainer
      ownScroll
      noPadding
      isBusy={isBusy}
      header={
        <SearchHeader
          navigation={navigation}
          name="New Fund Offer (NFO)"
          pause={500}
          onSearch={setText}
        />
      }
    >
      <OverlayLoader isLoading={isSearching} isGrayBG />
      {hasFailed && <ErrorView onRetry={search} />}
      {!isSearching && !hasFailed && offers.length === 0 && (
        <EmptyState
          image="noNfo"
          message="There are no New Fund Offers (NFO) currently available"
          buttonLabel="Popular Investments"
          onButtonPress={() => returnToTab(navigation, 'PopularInvestment')}
        />
      )}
      {offers.length > 0 && shown.length === 0 && (
        <EmptyState image="noNfo" message="No Results Found" />
      )}
      {shown.length > 0 && (
        <FlatList
          data={shown}
          keyExtractor={offer => offer.SchemeCode}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ padding: 10 }}
          renderItem={({ item }) => (
            <NfoSchemeCard
              item={item}
              addedToCart={cart.some(line => line.schemeCode === item.SchemeCode)}
              onCartPress={handleCartPress}
            />
          )}
        />
      )}
      {dialogs}
    </ScreenContainer>
  );
}
