import { type ReactNode, useState } from 'react';
import { rentEventNames as events } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { RentApi } from '../core/api';
import { go, tell } from '../core/endings';
import { useRentNavigation } from '../core/navigation';
import { ownUpiAddressesIn, ownUpiAddressesRequest } from '../core/upi';
import { type Chain, useFirstLoad } from '../core/useChain';
import { RevampDropdown } from './RevampDropdown';

const unregistered =
  "Seems you haven't created a registered UPI with this account. Please register your UPI in Kalvoret to make further transaction through VPA";
const unavailable =
  'Transaction through VPA service is currently unavailable. Please try again after some time';

/**
 * From or to which of his UPI addresses the customer sends money. They are loaded when the screen opens; a
 * single one is chosen by itself.
 */
export function useOwnUpiAddress(
  chain: Chain,
  {
    label,
    fullStop = '.',
  }: {
    label: string;
    /** Some screens end two of the texts without it. */
    fullStop?: '.' | '';
  },
): { address: string; picker: ReactNode } {
  const { open } = useRentNavigation();
  const [addresses, setAddresses] = useState<string[]>([]);
  const [address, setAddress] = useState('');

  useFirstLoad(chain, {
    send: () => RentApi.getUpiList(ownUpiAddressesRequest()),
    done(body) {
      const own = ownUpiAddressesIn(body);
      if (own.length === 0) {
        gaRentTrackEvent(events.COLLECTRENT_UPI_LIST_FAILURE_KALVO);
        const text =
          "Seems you don't have registered vpa's. Please register to make rent payment with upi";
        return tell('Failure', text);
      }
      if (body.va?.length) {
        gaRentTrackEvent(events.COLLECTRENT_UPI_LIST_SUCCESS_KALVO);
        gaRentTrackEvent(events.COLLECTRENT_UPI_LIST_SUCCESS_HLN);
      }
      setAddresses(own);
      if (own.length === 1) setAddress(own[0] ?? '');
    },
    refused: ({ code, bodyText }) =>
      tell('Failure', bodyText || `${code === '147' ? unregistered : unavailable}${fullStop}`),
    unanswered: () => go(() => open('Error', { text: 'Something went wrong.' })),
  });

  const picker = (
    <RevampDropdown
      label={label}
      options={addresses.map(own => ({ id: own, name: own, label: own }))}
      value={address}
      config={{ placeholder: 'Please Select Your VPA' }}
      onItemSelect={({ label }) => setAddress(label)}
    />
  );
  return { address, picker };
}
