import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenBackKey } from '../../common/navigation';
import { Text } from '../../common/Text';
import { IconButton } from '../../shell/kit/Button';
import { colors, text } from '../../shell/kit/look';
import { Page } from '../../shell/kit/Page';
import { gaTrackView } from '../core/analytics';
import { formatDateStr } from '../core/journeyTimes';
import type { TrainEntry } from '../core/records';
import type { RailScreenProps } from '../core/routes';
import { RailData } from '../core/session';
import { EmptyPlace } from '../kit/EmptyPlace';
import { BerthStatusHelp } from './BerthStatusHelp';
import { FilterTrainsModal } from './FilterTrainsModal';
import { ModifySearch } from './ModifySearch';
import { SortTrainsModal } from './SortTrainsModal';
import { TrainCard } from './TrainCard';
import { TrainListFooter } from './TrainListFooter';
import { isTrainDisplay, noFilter, stationsOf } from './trainFilter';
import type { TrainsFound } from './trainSearch';
import { type SortKey, sortTrains } from './trainSort';

type Sheet = 'sort' | 'filter' | 'modify' | 'help';

/** The trains of a search. */
export function TrainList({ navigation, route }: RailScreenProps<'TrainList'>) {
  const [sortKey, setSortKey] = useState<SortKey | undefined>('S2L');
  const [found, setFound] = useState<TrainsFound>(() => ({
    ...route.params,
    trainBtwnStnsList: sortTrains(route.params.trainBtwnStnsList, 'S2L'),
  }));
  const [searches, setSearches] = useState(1);
  const [criteria, setCriteria] = useState(noFilter);
  const [sheet, setSheet] = useState<Sheet>();
  const closeSheet = () => setSheet(undefined);
  const { trainBtwnStnsList: trains, stationNames } = found;
  const shownTrains = trains.filter(train => isTrainDisplay(train, criteria));
  const { searchForm } = RailData;

  useEffect(() => {
    RailData.quickBookPsgnDtlList = route.params.quickBookPsgnDtlList ?? [];
    RailData.IrctcMKey = route.key;
    gaTrackView('TRAIN_SEAT_AVAILABILITY');
  }, [route]);

  // The list is left by its own arrow only.
  useScreenBackKey();

  function sortBy(key?: SortKey) {
    setSortKey(key);
    setFound({ ...found, trainBtwnStnsList: sortTrains(trains, key) });
    closeSheet();
  }

  /** The order of the new search stays as the back end gave it, and so does the filter. */
  function updateTrains(next: TrainsFound) {
    setFound(next);
    setSearches(searches + 1);
    closeSheet();
  }

  return (
    <Page
      title="Rail Ticketing"
      onBack={navigation.goBack}
      banner={
        <View style={styles.header}>
          <View style={styles.search}>
            <Text style={text.strong}>
              {`${searchForm.frmStName}(${searchForm.frmStCode}) - ${searchForm.toStName}(${searchForm.toStCode})`}
            </Text>
            <Text style={text.muted}>{formatDateStr(searchForm.jDate, 'DD MMM, YY')}</Text>
          </View>
          <IconButton icon="edit" name="Modify search" onPress={() => setSheet('modify')} />
          <IconButton icon="info" name="About berth status" onPress={() => setSheet('help')} />
        </View>
      }
      footer={
        <TrainListFooter
          sortKey={sortKey}
          onSort={() => setSheet('sort')}
          onFilter={() => setSheet('filter')}
        />
      }
    >
      {shownTrains.map(train => (
        <TrainCard key={keyOf(train, searches)} navigation={navigation} train={train} />
      ))}
      {shownTrains.length === 0 && criteria !== noFilter && (
        <EmptyPlace
          icon="filter"
          reason="Your filter hides all trains of this search."
          action={{ title: 'Clear Filter', onPress: () => setCriteria(noFilter) }}
        />
      )}
      <SortTrainsModal visible={sheet === 'sort'} onDone={closeSheet} onSortSelection={sortBy} />
      <FilterTrainsModal
        visible={sheet === 'filter'}
        originStations={stationsOf(trains, 'fromStnCode', stationNames)}
        destinationStations={stationsOf(trains, 'toStnCode', stationNames)}
        filterCriteria={criteria}
        onClose={closeSheet}
        onDone={chosen => {
          setCriteria(chosen);
          closeSheet();
        }}
      />
      <ModifySearch visible={sheet === 'modify'} onDone={closeSheet} updateTrains={updateTrains} />
      <BerthStatusHelp visible={sheet === 'help'} onDone={closeSheet} />
    </Page>
  );
}

/** A train can stand in one result twice, between different stations. A new search has new cards. */
function keyOf({ trainNumber, fromStnCode, toStnCode }: TrainEntry, searches: number): string {
  return [searches, trainNumber, fromStnCode, toStnCode].join();
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    paddingVertical: 8,
    backgroundColor: colors.card,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  search: { flex: 1, gap: 2 },
});
