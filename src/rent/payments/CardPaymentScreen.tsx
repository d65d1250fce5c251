import { useEffect, useRef } from 'react';
import { ActivityIndicator } from 'react-native';
import { useScreenBackKey } from '../../common/navigation';
import { WebPage } from '../../common/WebPage';
import { WebPageFrame } from '../../shell/kit/WebPageFrame';
import { rentScreenNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { dashboard } from '../core/dashboard';
import { deeds } from '../core/doubts';
import { tell } from '../core/endings';
import { restartSessionExpiry } from '../core/keeper';
import { goHome } from '../core/navigation';
import { useScreenView } from '../core/opening';
import type { RentScreenProps } from '../core/routes';
import { rentSession } from '../core/session';
import { cardResultOf } from './cardResult';

const { title, unclear } = deeds.payment;

/** The bank's page on which a card pays the rent. It tells the customer itself how that ended. */
export function CardPaymentScreen({
  route,
}: RentScreenProps<'WebViewLauncherRevamp' | 'WebViewLauncher'>) {
  const { rUrl, reaches } = route.params.dataObj;
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Whether the bank's page has shown one of its ends. */
  const hasEnded = useRef(false);
  useScreenView(rentScreenNames.PAYRENT_PAY_WITH_CC_PAGE);
  useScreenBackKey(leave);
  useEffect(() => {
    rentSession.doubts.note(reaches);
    rentSession.awaitsOutcome = unclear;
    return () => {
      rentSession.awaitsOutcome = '';
      clearTimeout(leaving.current);
    };
  }, [reaches]);

  /** Once the bank's page has ended, the dashboard says whether the rent is paid. Before that, nobody knows. */
  async function leave() {
    clearTimeout(leaving.current);
    goHome();
    const { ended } = await dashboard.changed();
    if (hasEnded.current && ended === 'done') rentSession.doubts.strikeOut(one => one === reaches);
  }

  /** The program sends nothing while the customer pays here: his way through the page keeps the session alive. */
  function follow({ url }: { url: string }) {
    restartSessionExpiry();
    const result = cardResultOf(url);
    if (!result || leaving.current) return;
    gaRentTrackEvent(result);
    hasEnded.current = true;
    leaving.current = setTimeout(leave, 500);
  }

  function tellLoss() {
    hasEnded.current = false;
    leave();
    tell(title, unclear).show();
  }

  return (
    <WebPageFrame onClose={leave}>
      <WebPage
        address={rUrl}
        isOwnPage={() => false}
        loading={<ActivityIndicator size="large" />}
        androidLayerType="software"
        onNavigationStateChange={follow}
        onLost={tellLoss}
      />
    </WebPageFrame>
  );
}
