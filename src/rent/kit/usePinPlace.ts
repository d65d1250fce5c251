import { useRef } from 'react';
import { RentApi } from '../core/api';
import { type AnyRequest, type Next, next } from '../core/chain';
import { type Ending, tell } from '../core/endings';
import type { Chain } from '../core/useChain';

export interface PinPlace {
  city: string;
  state: string;
  /** The bank doesn't know the PIN code. */
  isRefused?: boolean;
}

const nowhere: PinPlace = { city: '', state: '' };

/**
 * The places of the PIN codes that a form has held. The bank names one while the customer goes on; a press that finds
 * none yet asks for it itself. The code that the form began with keeps its place.
 */
export function usePinPlace(
  chain: Chain,
  stored: PinPlace & { pin: string } = { ...nowhere, pin: '' },
  refusalTitle = '',
) {
  const places = useRef(new Map<string, PinPlace>([[stored.pin, stored]])).current;

  function asking(pinCode: string, found: (place: PinPlace) => Next) {
    return {
      send: () => RentApi.getPINDetails({ pinCode }),
      done({ cityName = '', stateName = '' }) {
        // A reply that names no whole place leaves the stored one.
        const place = cityName && stateName ? { city: cityName, state: stateName } : stored;
        places.set(pinCode, place);
        return found(place);
      },
      refused() {
        places.set(pinCode, { ...nowhere, isRefused: true });
        return tell(refusalTitle, 'Please enter valid pincode');
      },
      unanswered: () => tell('Failure', 'Please try again after sometime'),
    };
  }

  /** Put back, the stored code ends the question about another one. */
  const kept = { send: async () => ({ ended: 'done', body: {} }) as const, done: () => undefined };

  return {
    lookUp: (pinCode: string) =>
      chain.ask('pin', pinCode === stored.pin ? kept : asking(pinCode, () => undefined)),
    /** Begins a press with the place of the PIN code that the form holds now. */
    placed(pinCode: string, goOn: (place: PinPlace) => AnyRequest | Ending): AnyRequest | Ending {
      const place = places.get(pinCode);
      const canAsk = !place && pinCode.length === 6;
      return canAsk ? next(asking(pinCode, goOn)) : goOn(place ?? nowhere);
    },
  };
}
