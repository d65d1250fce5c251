import { recordOf, textOf } from '../../common/reading';
import { getReservationMode } from '../core/availability';
import {
  type AvlFeeDayList,
  type PassengerEntry,
  type PassengerRecord,
  readAvailability,
} from '../core/records';
import { FETCH_FAILED, type ReplyRules } from '../core/replies';
import { RailData } from '../core/session';
import type { BookingDetails, GstDetails } from './bookingDetails';
import { hasBerthChoice, isSchoolChild, isSenior } from './travellerForm';

/** A traveller as the rail operator wants him, with the number that he has in the booking. */
export function createTravellerReqObj(
  entry: PassengerEntry,
  passengerSerialNumber: number,
  seniorCitizenApplicable: boolean,
): PassengerRecord {
  const { passengerBerthChoice, passengerNationality, passengerFoodChoice } = entry;
  const seniorConcession =
    entry.passengerGender === 'T' && isSenior(entry) && seniorCitizenApplicable;
  return {
    passengerSerialNumber,
    passengerName: entry.passengerName,
    passengerAge: entry.passengerAge,
    passengerGender: entry.passengerGender,
    ...(hasBerthChoice(passengerBerthChoice) && { passengerBerthChoice }),
    ...(passengerNationality && { passengerNationality }),
    saveFlag: entry.saveFlag,
    ...(passengerFoodChoice && { passengerFoodChoice }),
    ...(isSchoolChild(entry) && { childBerthFlag: entry.childBerthFlag === true }),
    ...(seniorConcession && { passengerConcession: 'srctzTAge', forgoConcession: true }),
    concessionOpted: seniorCitizenApplicable,
  };
}

function infantRecord(child: PassengerEntry, position: number) {
  return {
    infantSerialNumber: position + 1,
    name: child.passengerName,
    age: child.passengerAge,
    gender: child.passengerGender,
    saveFlag: child.saveFlag,
  };
}

/** Without the fields that the customer has emptied again. */
const givenOf = (details: GstDetails): GstDetails =>
  Object.fromEntries(Object.entries(details).filter(([, text]) => text));

/** Asks what the whole booking costs, and opens the transaction in which it is paid. */
export function getAvlFareenquiryPaymentReq(
  passengerList: PassengerRecord[],
  children: PassengerEntry[],
  details: BookingDetails,
) {
  const { searchForm, selectedTrain, userDtl } = RailData;
  const { tktAddress, ...contact } = details;
  const { frmStCode, frmStName, selectedFromSt, selectedfrmStName } = searchForm;
  const { toStCode, toStName, selectedToSt, selectedtoStName } = searchForm;
  return {
    trainNo: searchForm.trainNo,
    frmStation: selectedFromSt,
    toStation: selectedToSt,
    date: searchForm.selectedDate,
    clazz: searchForm.selectedClass,
    quota: searchForm.quota,
    pmtEnqFlag: 'Y',
    enquiryRequestDTO: {
      wsUserLogin: userDtl.irctcUserId,
      irctcTCagreed: contact.irctcTCagreed,
      emailId: contact.emailId,
      travelInsuranceOpted: contact.travelInsuranceOpted,
      autoUpgradationSelected: contact.autoUpgradationSelected,
      mobileNumber: contact.mobileNumber,
      enquiryType: 3,
      reservationChoice: contact.reservationChoice,
      moreThanOneDay: false,
      ticketTypr: 'E',
      passengerList,
      infantList: children.map(infantRecord),
      reservationMode: getReservationMode(),
      ticketType: 'E',
      gstDetails: givenOf(contact.gstDetails),
    },
    tktAddress,
    // The searched stations' names, unless the train has others: those above are the codes of its own.
    frmStationName: (selectedFromSt !== frmStCode && selectedfrmStName) || frmStName,
    toStationName: (selectedToSt !== toStCode && selectedtoStName) || toStName,
    trainName: selectedTrain?.trainName,
    depatureTime: selectedTrain?.departureTime,
    arrivalTime: selectedTrain?.arrivalTime,
    userId: userDtl.userId,
    bayUserId: userDtl.bayUserId,
    updateFlag: true,
  };
}

export interface PricedBooking {
  avlFeeDayList: AvlFeeDayList;
  clientTransactionId: string;
}

export const bookingRules: ReplyRules<PricedBooking> = {
  tatkalWording: true,
  lost: ` ${FETCH_FAILED}`,
  read(data) {
    const avlFeeDayList = readAvailability(data);
    const clientTransactionId = textOf(recordOf(data)?.clientTransactionId);
    // Without its id and its price the booking couldn't be paid.
    if (!clientTransactionId || avlFeeDayList?.totalAmount === undefined) return undefined;
    return { avlFeeDayList, clientTransactionId };
  },
};
