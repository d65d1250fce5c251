import { recordOf, recordsOf, textsOf } from '../../common/reading';
import { RailApi } from '../core/api';
import { readTrain, type TrainEntry } from '../core/records';
import type { ReplyRules } from '../core/replies';
import type { SearchForm } from '../core/searchForm';
import type { RailDialogs } from '../kit/useRailDialogs';

export interface TrainsFound {
  /** At least one, in the back end's order. */
  trainBtwnStnsList: TrainEntry[];
  /** Station names by their codes. */
  stationNames: Record<string, string>;
}

const trainRules: ReplyRules<TrainsFound> = {
  read(data) {
    const result = recordOf(data);
    const trainBtwnStnsList = recordsOf(result?.trainBtwnStnsList, readTrain);
    const names = recordOf(result?.stationNames) ?? {};
    return (
      trainBtwnStnsList && {
        trainBtwnStnsList,
        stationNames: textsOf(names, ...Object.keys(names)),
      }
    );
  },
};

/** The trains of a search; without any, the customer has been told why. */
export async function searchTrains(
  dialogs: RailDialogs,
  form: SearchForm,
  wording: Pick<ReplyRules<TrainsFound>, 'tatkalWording'> = {},
): Promise<TrainsFound | undefined> {
  const { frmStCode, toStCode, jDate, clazz, quota } = form;
  const request = { frmStation: frmStCode, toStation: toStCode, jDate, clazz, quota };
  const found = await dialogs.ask(() => RailApi.getTrainsBetween(request), {
    ...trainRules,
    ...wording,
  });
  if (found?.trainBtwnStnsList.length === 0) {
    dialogs.showError(`No train with class ${clazz} found in this route.`);
    return undefined;
  }
  return found;
}
