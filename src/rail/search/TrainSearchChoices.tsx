import { addDays, dayOf } from '../../common/kolkata';
import { MonthCalendar } from '../../common/MonthCalendar';
import { Overlay } from '../../common/Overlay';
import { DisclaimerPanel } from '../../shell/DisclaimerPanel';
import { useKitColors } from '../../shell/kit/look';
import { SearchablePicker } from '../../shell/kit/SearchablePicker';
import { Dialog } from '../../shell/kit/Sheet';
import { dayOfJourney } from '../core/journeyTimes';
import { RailData } from '../core/session';
import type { TrainSearch } from './useTrainSearch';

/** Tickets are sold so many days ahead. */
const daysAhead = 121;

/** What the fields of the search form open. */
export function TrainSearchChoices({ search }: { search: TrainSearch }) {
  const { form, openPart, close } = search;
  const today = dayOf();
  const { secondary } = useKitColors();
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
      <Dialog title="Depart On" visible={openPart === 'day'} onClose={close}>
        <MonthCalendar
          withNeighbours
          earliest={today}
          latest={addDays(today, daysAhead)}
          selected={dayOfJourney(form.jDate)}
          look={{ accent: secondary }}
          onSelect={search.chooseDay}
        />
      </Dialog>
      <Overlay ownScroll name="Disclaimer" visible={openPart === 'disclaimer'} onBackPress={close}>
        <DisclaimerPanel onRequestClose={close} />
      </Overlay>
    </>
  );
}
