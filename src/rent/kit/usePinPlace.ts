import { type RefObject, useRef } from 'react';
import { RentApi } from '../core/api';
import { type Ending, tell } from '../core/endings';
import type { Chain } from '../core/useChain';

export interface PinPlace {
  city: string;
  state: string;
  /** Nothing is saved until another PIN code has a place. */
  isRefused: boolean;
}

/**
 * The place of the PIN code in a form. The bank names it while the customer goes on: a press waits for that, and
 * looks here.
 */
export function usePinPlace(
  chain: Chain,
  {
    city = '',
    state = '',
    refusalTitle,
    unanswered,
  }: {
    /** Those that the form begins with. */
    city?: string;
    state?: string;
    refusalTitle: string;
    unanswered: () => Ending;
  },
): { place: RefObject<PinPlace>; lookUp: (pinCode: string) => void } {
  const place = useRef({ city, state, isRefused: false });

  function lookUp(pinCode: string) {
    chain.ask('pin', {
      holdsPress: true,
      send: () => RentApi.getPINDetails({ pinCode }),
      done({ cityName, stateName }) {
        if (!cityName || !stateName) return;
        place.current = { city: cityName, state: stateName, isRefused: false };
      },
      refused() {
        place.current = { city: '', state: '', isRefused: true };
        return tell(refusalTitle, 'Please enter valid pincode');
      },
      unanswered() {
        place.current = { ...place.current, city: '', state: '' };
        return unanswered();
      },
    });
  }

  return { place, lookUp };
}
