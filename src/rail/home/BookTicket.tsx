import { useEffect } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { isSet } from '../../common/flags';
import { recordsOf } from '../../common/reading';
import { HostNativeLibrary } from '../../shell/hostBridge';
import { Button, LinkButton } from '../../shell/kit/Button';
import { Tick } from '../../shell/kit/Tick';
import { gaTrackEvent, gaTrackView } from '../core/analytics';
import { compareDepatureTime } from '../core/journeyTimes';
import { getBookingHistory } from '../core/pastBookings';
import { type PastBooking, readPastBooking } from '../core/records';
import type { ReplyRules } from '../core/replies';
import type { RailNavigation } from '../core/routes';
import { RailData, railRecalled } from '../core/session';
import { CateringBanner } from '../kit/CateringBanner';
import { TabPage } from '../kit/TabPage';
import { useRailDialogs } from '../kit/useRailDialogs';
import { TrainSearchForm } from '../search/TrainSearchForm';
import { useTrainSearch } from '../search/useTrainSearch';
import { isNewLink, processData } from './launchLink';
import { Slideshow } from './Slideshow';

const noBookings = 'No bookings found';

const historyRules: ReplyRules<PastBooking[]> = {
  read: data => recordsOf(data, readPastBooking) ?? [],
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
    await railRecalled();
    // The host may have started the program anew meanwhile, for another customer.
    if (!link || !dialogs.isHere() || !isNewLink(link)) return;
    const result = processData(link);
    if (result) navigation.navigate('BookingSuccess', result);
  }

  async function getBookings(route: 'QuickBook' | 'RecentSearches') {
    gaTrackEvent(route === 'QuickBook' ? 'QUICK_BOOK_LINK' : 'RECENT_SEARCHES_LINK');
    const bookings = await dialogs.ask(getBookingHistory, historyRules);
    if (bookings?.length === 0) return dialogs.showError(noBookings);
    if (bookings) navigation.navigate(route, { bookings: bookings.sort(compareDepatureTime) });
  }

  return (
    <TabPage>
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
      {isSet(search.masterData?.showBanner) && RailData.slidesUrls && (
        <Slideshow slides={RailData.slidesUrls} />
      )}
    </TabPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  agreement: { marginRight: 4 },
  links: { flexWrap: 'wrap', justifyContent: 'space-between', paddingHorizontal: 4 },
});
