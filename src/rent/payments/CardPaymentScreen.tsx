import { useEffect, useRef } from 'react';
import { ActivityIndicator } from 'react-native';
import { useScreenBackKey } from '../../common/navigation';
import { WebPage } from '../../common/WebPage';
import { WebPageFrame } from '../../shell/kit/WebPageFrame';
import { rentScreenNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { patience } from '../core/api';
import { dashboard } from '../core/dashboard';
import { deeds, noteDoubt } from '../core/doubts';
import { tell } from '../core/endings';
import { restartSessionExpiry } from '../core/keeper';
import { goHome } from '../core/navigation';
import { useScreenView } from '../core/opening';
import type { RentScreenProps } from '../core/routes';
import { rentSession } from '../core/session';
import { type CardResult, cardResultOf } from './cardResult';

const { title, unclear } = deeds.payment;

/** The bank's page on which a card pays the rent. It tells the customer itself how that ended. */
export function CardPaymentScreen({
  route,
}: RentScreenProps<'WebViewLauncherRevamp' | 'WebViewLauncher'>) {
  const { rUrl, reaches } = route.params.dataObj;
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  const noted = useRef<ReturnType<typeof noteDoubt>>(undefined);
  /** What a page says, by its address. Until the customer has read it, and after a call back, nobody knows how it ended. */
  const end = useRef<{ path: CardResult['path']; isRead?: true }>(undefined);
  useScreenView(rentScreenNames.PAYRENT_PAY_WITH_CC_PAGE);
  useScreenBackKey(leave);
  useEffect(() => {
    noted.current = noteDoubt(reaches);
    rentSession.awaitsOutcome = unclear;
    return () => clearTimeout(leaving.current);
  }, [reaches]);

  function leave() {
    clearTimeout(leaving.current);
    rentSession.awaitsOutcome = '';
    const { path, isRead } = end.current ?? {};
    if (isRead && path === 'success') noted.current?.read();
    if (isRead && path === 'failure') noted.current?.strikeOut();
    goHome();
    dashboard.changed();
  }

  /**
   * The program sends nothing while the customer pays here: his way through the page keeps the session alive. A call back may
   * lead on to the result.
   */
  function follow(address: string) {
    restartSessionExpiry();
    const result = cardResultOf(address);
    const former = end.current?.path;
    if (!result || result.path === former || (former && former !== 'callBack')) return;
    gaRentTrackEvent(result.event);
    end.current = { path: result.path };
    clearTimeout(leaving.current);
    leaving.current = setTimeout(tellLoss, patience);
  }

  /** The page of the result has to come before this one goes: else the bank may never hear of it. */
  function readResult() {
    if (!end.current) return;
    end.current.isRead = true;
    clearTimeout(leaving.current);
    leaving.current = setTimeout(leave, 500);
  }

  function tellLoss() {
    end.current = undefined;
    leave();
    // He has read the same with the news that his session has run out, and nothing is to take its place.
    if (rentSession.isOver) return;
    rentSession.awaitsOutcome = unclear;
    tell(title, unclear, () => {
      rentSession.awaitsOutcome = '';
    }).show();
  }

  return (
    <WebPageFrame onClose={leave}>
      <WebPage
        address={rUrl}
        loading={<ActivityIndicator size="large" />}
        androidLayerType="software"
        onAddress={follow}
        onShown={readResult}
        onLost={tellLoss}
      />
    </WebPageFrame>
  );
}
