import { HostNativeLibrary } from '../../shell/hostBridge';
import { rentAddress } from './api';

export const rentTandCURL = rentAddress('rent-tnc.html');

/** Opens an address in a web screen of the host. */
export function launchRentTermsAndConditions(url: string = rentTandCURL): void {
  HostNativeLibrary.launchDezUzuderuScreen(url);
}
