import { RentApi } from '../core/api';
import { go, later, tell } from '../core/endings';
import { useRentNavigation } from '../core/navigation';
import { type OwnUpiAddresses, ownUpiAddressesIn } from '../core/upi';
import type { Chain } from '../core/useChain';

const unregistered =
  "Seems you don't have registered vpa's. Please register to make rent payment with upi";

/**
 * An owner collects rent by UPI into one of his own addresses, which the bank lists first. What this gives
 * tells whether the press counted.
 */
export function useUpiCollection(
  chain: Chain,
  {
    refusal = later,
    none = unregistered,
    listed,
  }: {
    /** When the bank refuses without a reason. */
    refusal?: string;
    /** When the customer has no address. */
    none?: string;
    /** Hears what the bank has listed, also when that is nothing. */
    listed?: (body: Partial<OwnUpiAddresses>) => void;
  } = {},
): () => boolean {
  const { open } = useRentNavigation();
  return () =>
    chain.start({
      send: RentApi.getUpiList,
      done(body) {
        listed?.(body);
        const vpas = ownUpiAddressesIn(body);
        if (vpas.length === 0) return tell('Failure', none);
        return go(() => open('CollectRent', { upiList: { vpas } }));
      },
      refused: ({ bodyText }) => tell('Failure', bodyText || refusal),
      unanswered: () => tell('Failure', later),
    });
}
