import { useState } from 'react';
import { BankCopy, useKnown } from '../../common/bankCopy';
import { rentEventNames as events } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { RentApi } from '../core/api';
import type { RentRequest } from '../core/chain';
import { tell } from '../core/endings';
import { rentSession } from '../core/session';
import { hasNoAddress, type OwnUpiAddresses, ownUpiAddressesIn } from '../core/upi';
import { useKnownPress } from './known';
import { RevampDropdown } from './RevampDropdown';

let listed: string[] = [];

const ownUpiAddresses = new BankCopy({
  owner: () => rentSession.user,
  ask: RentApi.getUpiList,
  keep({ body }) {
    listed = ownUpiAddressesIn(body);
  },
  read: () => listed,
});

const unregistered =
  "Seems you haven't created a registered UPI with this account. Please register your UPI in Kalvoret to make further transaction through VPA";
const unavailable =
  'Transaction through VPA service is currently unavailable. Please try again after some time';

/** From or to which of his UPI addresses the customer sends money. A single one is chosen by itself. */
export function useOwnUpiAddress(label: string) {
  const known = useKnown(ownUpiAddresses);
  const [chosen, setChosen] = useState('');
  const own = known.is === 'here' ? known.value : [];
  const [only = ''] = own.length === 1 ? own : [];
  const address = chosen || only;
  const picker = (
    <RevampDropdown
      label={label}
      options={own.map(entry => ({ id: entry, name: entry, label: entry }))}
      value={address}
      config={{
        placeholder: known.is === 'awaited' ? 'Loading Your VPA IDs' : 'Please Select Your VPA',
      }}
      onItemSelect={({ label }) => setChosen(label)}
    />
  );
  const { failure } = ownUpiAddresses;
  const isUnregistered = failure?.ended === 'refused' && failure.code === hasNoAddress;
  const none = 'You have no VPA ID yet.';
  const lacks = {
    awaited: false,
    missing: isUnregistered ? none : 'Your VPA IDs could not be loaded.',
    here: own.length === 0 && none,
  } as const;
  return { address, picker, lack: lacks[known.is] };
}

/** For a press that needs one: it waits for them, and tells why there are none. */
export function useUpiPress(action: () => void) {
  return useKnownPress(action, ownUpiAddresses, ownAddressesLoading().refused);
}

/** Loads them when a screen opens. Some screens end two of the texts without a full stop. */
export function ownAddressesLoading(
  fullStop: '.' | '' = '.',
): Omit<RentRequest<OwnUpiAddresses>, 'unanswered'> {
  return {
    send: ownUpiAddresses.load,
    done(body) {
      if (ownUpiAddressesIn(body).length === 0) {
        gaRentTrackEvent(events.COLLECTRENT_UPI_LIST_FAILURE_KALVO);
        const text =
          "Seems you don't have registered vpa's. Please register to make rent payment with upi";
        return tell('Failure', text);
      }
      if (body.va?.length) {
        gaRentTrackEvent(events.COLLECTRENT_UPI_LIST_SUCCESS_KALVO);
        gaRentTrackEvent(events.COLLECTRENT_UPI_LIST_SUCCESS_HLN);
      }
      return undefined;
    },
    refused: ({ code, bodyText }) =>
      tell(
        'Failure',
        bodyText || `${code === hasNoAddress ? unregistered : unavailable}${fullStop}`,
      ),
  };
}
