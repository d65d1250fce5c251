import { Platform } from 'react-native';
import { HostNativeLibrary } from '../../shell/hostBridge';
import { settings } from '../../shell/settings';
import { withQuery } from '../core/client';
import type { CabNavigation } from '../core/routes';
import { OlaUtil } from '../core/session';

/** The bank's page for questions about rides. */
export function supportAddress(): string {
  return withQuery(settings.cabSupportUrl, { user_id: OlaUtil.authObj?.olaUserId });
}

/** Shows it in the host's own web screen. */
export function launchDezUzuderuWebView() {
  HostNativeLibrary.launchDezUzuderuScreen(supportAddress());
}

/** Help with a ride: on Android from the host, elsewhere on a screen of the feature. */
export function openRideSupport(navigation: CabNavigation) {
  if (Platform.OS === 'android') launchDezUzuderuWebView();
  else navigation.navigate('DezUzuderu');
}
