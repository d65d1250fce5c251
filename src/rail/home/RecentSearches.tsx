import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { DashedLine, TextDivider } from '../../shell/kit/Lines';
import { colors, pageLook, text } from '../../shell/kit/look';
import { Page } from '../../shell/kit/Page';
import { formatDateStr } from '../core/journeyTimes';
import type { PastBooking } from '../core/records';
import type { RailScreenProps } from '../core/routes';
import { RailData } from '../core/session';
import { Route } from '../kit/Route';
import { searchLike } from './pastSearch';

/** Journeys of the past; a tap fills the search form with one. */
export function RecentSearches({ navigation, route }: RailScreenProps<'RecentSearches'>) {
  function goToTrainSearch(booking: PastBooking) {
    RailData.searchForm = searchLike(booking);
    navigation.goBack();
  }

  return (
    <Page ownScroll title="Recent Search" onBack={navigation.goBack}>
      <FlatList
        contentContainerStyle={pageLook.content}
        data={route.params.bookings}
        keyExtractor={booking => booking.clientTxnId}
        renderItem={({ item: booking }) => (
          <View style={styles.row}>
            <View style={styles.time}>
              <View style={styles.line}>
                <DashedLine upright />
              </View>
              <View style={styles.day}>
                <Text style={styles.dayText}>{formatDateStr(booking.journeyDate, 'DD MMM')}</Text>
              </View>
            </View>
            <Pressable
              accessibilityRole="button"
              style={styles.journey}
              onPress={() => goToTrainSearch(booking)}
            >
              <Route
                from={booking.frmStationName}
                fromCode={booking.frmStation}
                to={booking.toStationName}
                toCode={booking.toStation}
                style={text.strong}
              />
              <TextDivider />
              <Text style={text.label}>
                {`${formatDateStr(booking.journeyDate, 'ddd')}, ${booking.clazz}, ${booking.noOfPassengers} Adult`}
              </Text>
            </Pressable>
          </View>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  time: { width: 56, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', top: 0, bottom: 0, flexDirection: 'row' },
  day: {
    width: 52,
    height: 52,
    borderRadius: 26,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.card,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dayText: { width: 44, fontSize: 12, fontWeight: '700', textAlign: 'center', color: colors.ink },
  journey: {
    flex: 1,
    gap: 10,
    padding: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
});
