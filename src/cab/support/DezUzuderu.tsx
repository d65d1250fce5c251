import { useState } from 'react';
import { WebPage } from '../../common/WebPage';
import { LoadingNote, WebPageFrame } from '../../shell/kit/WebPageFrame';
import { restartSessionExpiry } from '../../shell/sessionTimers';
import { settings } from '../../shell/settings';
import type { CabScreenProps } from '../core/routes';
import { supportAddress } from './support';

/** The bank's page for questions about rides, and the operator's help centre behind it. */
export function DezUzuderu({ navigation }: CabScreenProps<'DezUzuderu'>) {
  const [isHelpCentre, setIsHelpCentre] = useState(false);
  const address = supportAddress();

  function follow(url: string) {
    restartSessionExpiry();
    setIsHelpCentre(url.startsWith(settings.cabHelpCentreUrl));
  }

  /** The page's own way back is no address that a web view could open. */
  function mayOpen({ url }: { url: string }): boolean {
    if (url !== 'back:selfServe') return true;
    navigation.goBack();
    return false;
  }

  return (
    <WebPageFrame onClose={navigation.goBack}>
      <WebPage
        address={address}
        loading={!isHelpCentre && <LoadingNote />}
        originWhitelist={['http://*', 'https://*', 'back:*']}
        onShouldStartLoadWithRequest={mayOpen}
        onAddress={follow}
      />
    </WebPageFrame>
  );
}
