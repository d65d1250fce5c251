import { recordOf, textList, textOf } from '../../common/reading';
import { hasBroken } from '../../common/request';
import { RailApi } from '../core/api';
import type { Option } from '../core/records';
import { DATA_FAILED, type ReplyRules } from '../core/replies';
import type { RailDialogs } from './useRailDialogs';

export interface PinDetails {
  cities: string[];
  state: string;
  postOffices: string[];
}

const pinRules: ReplyRules<PinDetails> = {
  failed: DATA_FAILED,
  read(data) {
    const place = recordOf(data);
    if (!place) return undefined;
    const cities = textList(place.cityList) ?? [];
    return {
      cities: cities.length === 0 && place.city ? [textOf(place.city)] : cities,
      state: textOf(place.state),
      postOffices: textList(place.postofficeList) ?? [],
    };
  },
};

/**
 * The places of a pincode; with a city, the post offices of that city. "refused" when the bank knows no
 * such pincode, nothing when it could not be asked.
 */
export async function getPinDetails(
  dialogs: RailDialogs,
  pin: string,
  city?: string,
): Promise<PinDetails | 'refused' | undefined> {
  if (pin.length !== 6) {
    dialogs.showError('Please enter valid pincode');
    return undefined;
  }
  let isRefused = false;
  const place = await dialogs.ask(async () => {
    const reply = await RailApi.getPinDetails(city ? { pin, city } : { pin });
    isRefused = Boolean(recordOf(reply.data)?.errorMessage);
    // The places count, whatever code stands beside them. A server that broke has none.
    const hasPlaces = reply.data && !hasBroken(reply.status.code);
    return hasPlaces ? { ...reply, status: { code: '000' } } : reply;
  }, pinRules);
  return place ?? (isRefused ? 'refused' : undefined);
}

export function getOptionsList(names: string[]): Option[] {
  return names.map((name, id) => ({ id, code: name, name }));
}
