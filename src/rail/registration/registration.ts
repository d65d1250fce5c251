import { isSet } from '../../common/flags';
import { type JsonRecord, recordOf, textList, textOf } from '../../common/reading';
import { RailApi } from '../core/api';
import type { AccountDetails, PersonalDetails } from '../core/records';
import type { RailEnvelope, ReplyRules } from '../core/replies';
import type { Address } from './address';

/** All that the operator is told of a new customer. Without an office he works where he lives. */
export function registrationOf(
  person: AccountDetails & PersonalDetails,
  home: Address,
  office: Address | undefined,
  captcha: JsonRecord,
) {
  return {
    ...person,
    address: home.address,
    pinCode: home.pinCode,
    city: home.city,
    state: home.state,
    landlineNumber: home.landlineNumber,
    postOffice: home.postOffice,
    copyAddressResToOff: office ? 'N' : 'Y',
    ...(office && {
      off_Address: office.address,
      off_CountryId: office.countryId,
      off_City: office.city,
      off_State: office.state,
      off_PostOffice: office.postOffice,
      off_LandlineNumber: office.landlineNumber,
      off_PinCode: office.pinCode,
    }),
    captcha,
  };
}

/** The operator gives its reasons in a list, of which the first is shown. */
export async function register(registration: object): Promise<RailEnvelope> {
  const reply = await RailApi.register(registration);
  const data = recordOf(reply.data);
  const [reason] = textList(data?.errorList) ?? [];
  if (!data?.errorMessage) return reply;
  // Registered and refused at once: nobody can say which.
  if (isSet(data.regFlag)) return { ...reply, data: {} };
  return { ...reply, data: { errorMessage: reason || data.errorMessage } };
}

/** Gives what the operator says to its new customer. */
export const registrationRules: ReplyRules<string> = {
  read(data) {
    const outcome = recordOf(data);
    return isSet(outcome?.regFlag) ? textOf(outcome?.status) : undefined;
  },
  tatkalWording: true,
  texts: { '201': 'Please enter valid captcha' },
  lost: 'We got no answer: your IRCTC account may have been created. Please look for a message from IRCTC before you try again.',
};
