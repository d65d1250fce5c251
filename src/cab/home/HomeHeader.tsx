import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenBackKey } from '../../common/navigation';
import { HeaderBar } from '../../shell/kit/HeaderBar';
import { backToHarlune } from '../../shell/sessionTimers';
import { change, type Panel, useCabDispatch, useCabState } from '../core/store';
import { HomeMenu } from './HomeMenu';

const titles: Record<Panel, string> = {
  TAXILIST: 'Book Ride',
  FAREVIEW: 'Confirm Ride',
  SEARCHDRIVER: 'Search Driver',
  DRIVERDTL: 'Mini, 5min away',
  NONE: 'Book Ride',
};

/** Says what the home shows. Its arrow leads back to the cabs, and from there to the host. */
export function HomeHeader() {
  const { top } = useSafeAreaInsets();
  const dispatch = useCabDispatch();
  const panel = useCabState(state => state.activeModalName);
  const isHome = panel === 'TAXILIST' || panel === 'NONE';

  function leave() {
    if (isHome) backToHarlune();
    else dispatch(change({ activeModalName: 'TAXILIST' }));
  }
  useScreenBackKey(leave);

  return (
    <HeaderBar
      title={titles[panel]}
      way="back"
      onLeave={leave}
      action={isHome && <HomeMenu />}
      above={top}
    />
  );
}
