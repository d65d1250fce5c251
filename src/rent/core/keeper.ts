import { Platform } from 'react-native';
import { endAlerts, phoneAlert } from '../../common/phoneAlert';
import { createSessionKeeper } from '../../common/sessionKeeper';
import { HostNativeLibrary } from '../../shell/hostBridge';
import { rentSession } from './session';

const keeper = createSessionKeeper({
  pingSeconds: 90,
  idleSeconds: 360,
  ping: () => HostNativeLibrary.extendSession('EXTENDSESSION'),
  expired: tellExpiry,
});

/** Keeps the host's session alive from now on. */
export const startSessionTimer = keeper.start;

/** The customer was active: six more minutes until the session ends. Every request does this itself. */
export const restartSessionExpiry = keeper.touch;

/** Ends the rent feature and gives control back to the host. */
export function leaveToHost(): void {
  endSession();
  HostNativeLibrary.sendIntent('retunIntent');
}

/** For each new start: it may show another feature before the former screen is gone. */
export const endSessionTimer = keeper.stop;

/**
 * The host may also close the program by itself. What this gives ends the session then, unless the host
 * has started the program anew before the former screen was gone.
 */
export function sessionEnd(): () => void {
  const { user } = rentSession;
  return () => {
    if (rentSession.user === user) endSession();
  };
}

function endSession() {
  keeper.stop();
  rentSession.isOver = true;
}

/** From now on no outcome is told: of a payment that is still on its way, the customer hears here. */
function tellExpiry() {
  rentSession.isOver = true;
  // On Android, one that has waited for him would take the place of this alert, and let him go on where no outcome is told.
  if (Platform.OS === 'android') endAlerts();
  const expired = 'Your session has been timed out';
  const text = [expired, rentSession.awaitsOutcome].filter(Boolean).join('. ');
  phoneAlert('Session Expired', text, [{ text: 'OK', onPress: leaveToHost }]);
}
