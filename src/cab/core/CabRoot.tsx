import { useEffect } from 'react';
import { onDemand } from '../../common/onDemand';
import { HostNativeLibrary } from '../../shell/hostBridge';
import { restartSessionExpiry, startSessionTimer } from '../../shell/sessionTimers';
import { FetchingLocationView } from '../start/FetchingLocationView';

const CabNavigator = onDemand(
  () => import('./CabNavigator'),
  'CabNavigator',
  <FetchingLocationView />,
);

/** The cab feature. What the customer sees first is light; navigator, home and map load meanwhile. */
export function CabRoot() {
  useEffect(() => {
    HostNativeLibrary.hideSplashScreen('hideSplashScreen Test');
    const stop = startSessionTimer();
    restartSessionExpiry();
    // The host may close the program without being asked, and keep its code running.
    return stop;
  }, []);

  return <CabNavigator />;
}
