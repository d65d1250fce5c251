import { Platform } from 'react-native';
import { recordOf } from '../../common/reading';
import {
  type AvlFeeDayList,
  type DayAvailability,
  readAvailability,
  type TrainEntry,
} from './records';
import type { ReplyRules } from './replies';
import { RailData } from './session';

const RESERVATION_MODES: Record<string, string> = {
  android: 'MOBILE_ANDROID',
  ios: 'MOBILE_IOS',
};

export function getReservationMode(): string {
  return RESERVATION_MODES[Platform.OS] ?? 'MOBILE_OTHER';
}

/** Asks what a class of a train costs and whether there is room, on the searched day and after it. */
export function getAvlFareenquiryReq(clazz: string, train: TrainEntry) {
  const { jDate, quota } = RailData.searchForm;
  return {
    trainNo: train.trainNumber,
    frmStation: train.fromStnCode,
    toStation: train.toStnCode,
    date: jDate,
    clazz,
    quota,
    pmtEnqFlag: 'N',
    enquiryRequestDTO: {
      enquiryType: '3',
      reservationChoice: '99',
      moreThanOneDay: 'true',
      reservationMode: getReservationMode(),
    },
    tktAddress: {},
  };
}

export const availabilityRules: ReplyRules<AvlFeeDayList> = {
  tatkalWording: true,
  read(data) {
    const availability = readAvailability({ avlDayList: [], ...recordOf(data) });
    return availability?.bkgCfg.applicableBerthTypes && availability;
  },
};

/** Whether the rail operator sells tickets for a day, be it for the waiting list. */
export function isBookable({
  reasonType,
  availablityType,
}: Pick<DayAvailability, 'reasonType' | 'availablityType'>): boolean {
  return reasonType !== 'W' && reasonType !== 'E' && availablityType !== 0;
}

/** Of "GNWL12/RAC 2" the second part is how it stands now. */
export function isWaitListed(availablityStatus: string): boolean {
  const [whole = '', current] = availablityStatus.split('/');
  return (current ?? whole).includes('WL');
}
