import { Alert, type AlertButton } from 'react-native';
import type { Refusal, RentAnswer } from './reply';

/** What the customer meets at the end of a chain, once the loader has gone. */
export interface Ending {
  /** Milliseconds between the loader's going and this. */
  pause: number;
  show: () => void;
}

/** A chain may also end without a word. */
export type Next = Ending | undefined | Promise<Ending | undefined>;

const usualPause = 20;

/** An alert with one button. `onOk` comes after its press. */
export function tell(title: string, message: string, onOk?: () => void, button = 'OK'): Ending {
  return ask(title, message, [{ text: button, onPress: onOk }]);
}

export function ask(title: string, message: string, buttons: AlertButton[]): Ending {
  return go(() => Alert.alert(title, message, buttons, { cancelable: false }));
}

/** A step such as the next screen or an open sheet. */
export function go(step: () => void): Ending {
  return { pause: usualPause, show: step };
}

export function after(pause: number, ending: Ending): Ending {
  return { ...ending, pause };
}

/** What follows each way in which an operation can end. */
export interface Outcomes<Body> {
  done: (body: Partial<Body>) => Next;
  /** Refusals that have an outcome of their own, by their code. */
  codes?: Record<string, (refusal: Refusal<Body>) => Next>;
  refused: (refusal: Refusal<Body>) => Next;
  /** The server may have done its work all the same. */
  unanswered: () => Next;
}

export function endingOf<Body>(answer: RentAnswer<Body>, outcomes: Outcomes<Body>): Next {
  if (answer.ended === 'done') return outcomes.done(answer.body);
  if (answer.ended === 'unanswered') return outcomes.unanswered();
  const { codes = {}, refused } = outcomes;
  const own = Object.hasOwn(codes, answer.code) ? codes[answer.code] : undefined;
  return (own ?? refused)(answer);
}
