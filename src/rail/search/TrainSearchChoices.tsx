import { StyleSheet, View } from 'react-native';
import { addDays, dayOf } from '../../common/kolkata';
import { MonthCalendar } from '../../common/MonthCalendar';
import { Overlay } from '../../common/Overlay';
import { DisclaimerPanel } from '../../shell/DisclaimerPanel';
import { segmentColors } from '../../shell/kit/look';
import { SearchablePicker } from '../../shell/kit/SearchablePicker';
import { SheetHeader } from '../../shell/kit/SheetHeader';
import { dayOfJourney } from '../core/journeyTimes';
import { RailData } from '../core/session';
import type { TrainSearch } from './useTrainSearch';

/** Tickets are sold so many days ahead. */
const daysAhead = 121;

/** What the fields of the search form open. */
export function TrainSearchChoices({ search }: { search: TrainSearch }) {
  const { form, openPart, close } = search;
  const today = dayOf();
  return (
    <>
      <SearchablePicker
        withCodes
        title="Enter station name or code"
        visible={openPart === 'fromStation' || openPart === 'toStation'}
        options={RailData.stations}
        onSelect={search.chooseStation}
        onCancel={close}
      />
      <SearchablePicker
        title="Select Quota"
        visible={openPart === 'quota'}
        options={RailData.quotas}
        selectedOption={form.quota}
        onSelect={search.chooseQuota}
        onCancel={close}
      />
      <Overlay
        name="Depart On"
        visible={openPart === 'day'}
        onBackPress={close}
        onBackdropPress={close}
        header={<SheetHeader title="Depart On" onClose={close} />}
      >
        <View style={styles.calendar}>
          <MonthCalendar
            withNeighbours
            earliest={today}
            latest={addDays(today, daysAhead)}
            selected={dayOfJourney(form.jDate)}
            look={{ accent: segmentColors().secondary }}
            onSelect={search.chooseDay}
          />
        </View>
      </Overlay>
      <Overlay ownScroll name="Disclaimer" visible={openPart === 'disclaimer'} onBackPress={close}>
        <DisclaimerPanel onRequestClose={close} />
      </Overlay>
    </>
  );
}

const styles = StyleSheet.create({ calendar: { padding: 16 } });
