import { useRef, useState } from 'react';
import { beginsWith } from '../../common/addresses';
import { useScreenBackKey } from '../../common/navigation';
import { WebPage } from '../../common/WebPage';
import { LoadingNote, WebPageFrame } from '../../shell/kit/WebPageFrame';
import { backToHarlune, restartSessionExpiry } from '../../shell/sessionTimers';
import { showExitAlert } from '../core/dialogs';
import type { CabScreenProps } from '../core/routes';
import { OlaUtil } from '../core/session';
import { useCabDispatch } from '../core/store';
import { linkAccount, linkAddress, parseOlaResponse, populateScript } from './accountLink';
import { FetchingLocationView } from './FetchingLocationView';

/** The cab operator's page, where the customer links his account there to the bank. */
export function WaitPage({ navigation }: CabScreenProps<'WaitPage'>) {
  const dispatch = useCabDispatch();
  const [address] = useState(linkAddress);
  const [hasEnded, setHasEnded] = useState(false);
  const isLinking = useRef(false);
  useScreenBackKey(backToHarlune);

  /** The page may arrive at its end more than once. */
  async function follow(url: string) {
    restartSessionExpiry();
    if (isLinking.current || !beginsWith(url, OlaUtil.authObj?.returnURI ?? '')) return;
    isLinking.current = true;
    setHasEnded(true);
    const granted = parseOlaResponse(url);
    // The customer doesn't want to.
    if (granted.error === 'access_denied') backToHarlune();
    else if (await linkAccount(granted)) navigation.replace('OlaHome');
    else dispatch(showExitAlert('Failed', 'Something went wrong, Please try after sometime'));
  }

  if (hasEnded) return <FetchingLocationView />;
  return (
    <WebPageFrame onClose={backToHarlune}>
      <WebPage
        address={address}
        loading={<LoadingNote />}
        injectedJavaScript={populateScript()}
        onAddress={follow}
      />
    </WebPageFrame>
  );
}
