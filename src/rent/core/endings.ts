import type { RefObject } from 'react';
import type { AlertButton } from 'react-native';
import { phoneAlert } from '../../common/phoneAlert';
import type { ScrollAreaHandle } from '../../common/ScrollArea';

/** What the customer meets at the end of a chain, once the loader has gone. */
export interface Ending {
  /** Milliseconds between the loader's going and this. */
  pause: number;
  show: () => void;
  /** Nothing shows. */
  isQuiet?: boolean;
  /** Tells of money, also a customer who has left the screen. */
  isNews?: boolean;
  /** The same below what the bank has said. Only an alert has room for that. */
  below?: (words: string) => Ending;
}

const usualPause = 20;

/** Where nobody knows better. */
export const later = 'Something went wrong. Please try after sometime.';

/** An alert with one button. `onOk` comes after its press. */
export function tell(title: string, message: string, onOk?: () => void, button = 'OK'): Ending {
  // A refusal may come without a reason.
  const text = message || later;
  return ask(title, text, [{ text: button, onPress: onOk }]);
}

/** What is wrong with a form; nothing when nothing is. Its page then shows the first field that is. */
export function invalid(fault: string | undefined, page?: RefObject<ScrollAreaHandle | null>) {
  const show = () => page?.current?.showFirstFault();
  return fault ? tell('Invalid Input', fault, show) : undefined;
}

export function ask(title: string, message: string, buttons: AlertButton[]): Ending {
  return {
    ...go(() => phoneAlert(title, message, buttons)),
    below: words => ask(title, `${words}\n\n${message}`, buttons),
  };
}

/** Nobody to pay or to ask: the customer may add him now. */
export function noneLinked(parties: 'Landlords' | 'Tenants', add: () => void): Ending {
  return ask('OOPS', `No ${parties} linked yet. Would you like to add now.`, [
    { text: 'Ok', onPress: add },
    { text: 'Cancel' },
  ]);
}

/** A step such as the next screen or an open sheet. */
export function go(step: () => void): Ending {
  return { pause: usualPause, show: step };
}

export function after(pause: number, ending: Ending): Ending {
  return { ...ending, pause };
}

/** For what a screen tries by itself, and needn't tell of when it fails. */
export function quiet(): Ending {
  return { ...go(() => {}), isQuiet: true };
}
