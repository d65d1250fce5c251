import { leaveToHost } from '../core/keeper';
import { useRentNavigation } from '../core/navigation';
import { turnToOtherSide } from '../core/role';
import { rentSession } from '../core/session';
import { useRentState } from '../core/store';
import { RevampHeader } from '../kit/headers';
import { SideSwitch } from '../kit/SideSwitch';

const titles: Record<string, string> = { LNT: 'Landlord & Tenant', LRD: 'Landlord' };

/** The role that the customer has chosen, also before the bank has heard of it. */
export function useTagging(): string {
  // The session tells nobody when it changes. The store does, as soon as a new role is saved.
  useRentState(state => state.tagging);
  return rentSession.user.tagging ?? '';
}

/** Names the customer's role. Its arrow leaves the rent feature. */
export function RoleHeader() {
  const { open } = useRentNavigation();
  const tagging = useTagging();
  return (
    <RevampHeader
      title={titles[tagging] ?? 'Tenant'}
      onBackPress={leaveToHost}
      infoPress={() => open('HelperIndex', { screen: tagging })}
    />
  );
}

/** For who is both tenant and owner. */
export function RoleSwitch({ rented }: { rented: string }) {
  const isTenant = useRentState(state => state.isTenant);
  if (useTagging() !== 'LNT') return null;
  return (
    <SideSwitch
      textOne={rented}
      textTwo="Owned Properties"
      isTenant={isTenant}
      onSelect={turnToOtherSide}
    />
  );
}
