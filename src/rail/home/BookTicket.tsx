import { useEffect } from 'react';
import { Linking, ScrollView, StyleSheet, View } from 'react-native';
import { listOf } from '../../common/reading';
import { HostNativeLibrary } from '../../shell/hostBridge';
import { Button, LinkButton } from '../../shell/kit/Button';
import { Tick } from '../../shell/kit/Tick';
import { gaTrackEvent, gaTrackView } from '../core/analytics';
import { RailApi } from '../core/api';
import { compareDepatureTime } from '../core/journeyTimes';
import { type PastBooking, readPastBooking } from '../core/records';
import type { ReplyRules } from '../core/replies';
import type { RailNavigation } from '../core/routes';
import { RailData } from '../core/session';
import { CateringBanner } from '../kit/CateringBanner';
import { useRailDialogs } from '../kit/useRailDialogs';
import { TrainSearchForm } from '../search/TrainSearchForm';
import { useTrainSearch } from '../search/useTrainSearch';
import { isNewLink, processData } from './launchLink';
import { Slideshow } from './Slideshow';

const noBookings = 'No bookings found';

const historyRules: ReplyRules<PastBooking[]> = {
  read: data => listOf(data, readPastBooking) ?? [],
  texts: { '205': noBookings },
};

/** The tab "Book Tickets": a new search, or one like those of past bookings. */
export function BookTicket({ navigation }: { navigation: RailNavigation }) {
  const dialogs = useRailDialogs();
  const search = useTrainSearch(found => navigation.navigate('TrainList', found));

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the tab is made
  useEffect(() => {
    HostNativeLibrary.hideSplashScreen('hideSplashScreen Test');
    readLaunchLink();
    RailData.quickBookPsgnDtlList = [];
    gaTrackView('TRAIN_SEARCH');
    search.loadMasterData();
  }, []);

  async function readLaunchLink() {
    const link = await Linking.getInitialURL();
    const bookingResponse = link && isNewLink(link) ? processData(link) : undefined;
    if (!bookingResponse) return;
    RailData.bookingResponse = bookingResponse;
    navigation.navigate('BookingSuccess');
  }

  async function getBookings(route: 'QuickBook' | 'RecentSearches') {
    gaTrackEvent(route === 'QuickBook' ? 'QUICK_BOOK_LINK' : 'RECENT_SEARCHES_LINK');
    const { userId, bayUserId } = RailData.userDtl;
    const request = { userId, passengersFlag: true, bayUserId };
    const bookings = await dialogs.ask(() => RailApi.getBookingHistory(request), historyRules);
    if (bookings?.length === 0) return dialogs.showError(noBookings);
    if (bookings) navigation.navigate(route, { bookings: bookings.sort(compareDepatureTime) });
  }

  return (
    <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      <TrainSearchForm search={search} />
      <View style={styles.row}>
        <View style={styles.agreement}>
          <Tick
            label="I agree to the"
            ticked={search.form.disclaimer}
            onPress={search.toggleDisclaimer}
          />
        </View>
        <LinkButton title="Disclaimer" onPress={() => search.open('disclaimer')} />
      </View>
      <Button look="primary" title="Search Trains" onPress={search.goToTrainList} />
      <View style={[styles.row, styles.links]}>
        <LinkButton
          title="Quick Book"
          icon="fastForward"
          onPress={() => getBookings('QuickBook')}
        />
        <LinkButton
          title="Recent Searches"
          icon="history"
          onPress={() => getBookings('RecentSearches')}
        />
      </View>
      <CateringBanner />
      {Boolean(search.masterData?.showBanner) && RailData.slidesUrls && (
        <Slideshow slides={RailData.slidesUrls} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 12, paddingBottom: 24, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  agreement: { marginRight: 4 },
  links: { justifyContent: 'space-between', paddingHorizontal: 4 },
});
