import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenBackKey } from '../../common/navigation';
import { sayAloud } from '../../common/sayAloud';
import { HeaderBar } from '../../shell/kit/HeaderBar';
import { backToHarlune } from '../../shell/sessionTimers';
import { rideTitle } from '../core/currentRide';
import { backToCabs } from '../core/journey';
import { type Panel, useCabDispatch, useCabState } from '../core/store';
import { HomeMenu } from './HomeMenu';

const titles: Record<Exclude<Panel, 'DRIVERDTL'>, string> = {
  TAXILIST: 'Book Ride',
  FAREVIEW: 'Confirm Ride',
  SEARCHDRIVER: 'Search Driver',
  NONE: 'Book Ride',
};

/** Says what the home shows. Its arrow leads back to the cabs, and from there to the host. */
export function HomeHeader() {
  const { top } = useSafeAreaInsets();
  const dispatch = useCabDispatch();
  const panel = useCabState(state => state.activeModalName);
  const ride = useCabState(rideTitle);
  const isHome = panel === 'TAXILIST' || panel === 'NONE';
  const title = panel === 'DRIVERDTL' ? ride : titles[panel];
  // The page stays while its panels change, also by themselves, like when a driver is found.
  useEffect(() => sayAloud(title), [title]);

  function leave() {
    if (isHome) backToHarlune();
    else dispatch(backToCabs());
  }
  useScreenBackKey(leave);

  return (
    <HeaderBar
      title={title}
      way="back"
      onLeave={leave}
      action={isHome && <HomeMenu />}
      above={top}
    />
  );
}
