import type { KeyboardEvent, KeyboardEventName, KeyboardStatic } from 'react-native';
import { Keyboard as WebKeyboard } from 'react-native-web';
import { coverBackKey } from './backKey';
import { Platform } from './platform';

// Its state is in the document, because packages may hold a copy of this module.
const { documentElement: phone } = globalThis.document ?? {};
const isVisible = () => phone.dataset.keyboard === 'shown';

export const Keyboard = {
  ...WebKeyboard,
  isVisible,
  metrics: () => (isVisible() ? place() : undefined),
  addListener(name: KeyboardEventName, listener: (event: KeyboardEvent) => void) {
    const hear = (event: Event) => listener((event as CustomEvent<KeyboardEvent>).detail);
    document.addEventListener(name, hear);
    return { remove: () => document.removeEventListener(name, hear) };
  },
} as KeyboardStatic;

/** Android doesn't count the button bar to the keyboard's height. */
function place() {
  const { left, top, width, height } = boxOf('.keyboard');
  const bar = Platform.OS === 'android' ? boxOf('.foot-bar').height : 0;
  return { screenX: left, screenY: top, width, height: height - bar };
}

const boxOf = (part: string) => (document.querySelector(part) as Element).getBoundingClientRect();

function tell(change: 'Show' | 'Hide') {
  const away = { screenX: 0, screenY: innerHeight, width: innerWidth, height: 0 };
  const endCoordinates = change === 'Show' ? place() : away;
  const detail = { duration: 0, easing: 'keyboard', endCoordinates };
  // Only iOS tells before it moves the keyboard.
  for (const when of Platform.OS === 'ios' ? ['Will', 'Did'] : ['Did']) {
    document.dispatchEvent(new CustomEvent(`keyboard${when}${change}`, { detail }));
  }
}

const isField = (target: EventTarget | null) =>
  target instanceof Element && target.matches('input:read-write, textarea:read-write');

/** A browser takes the blanks around an address off, a phone leaves them in the field. */
export function keepBlanks() {
  const field = HTMLInputElement.prototype;
  const type = Object.getOwnPropertyDescriptor(field, 'type');
  Object.defineProperty(field, 'type', {
    ...type,
    set(kind: string) {
      type?.set?.call(this, kind === 'email' ? 'text' : kind);
    },
  });
}

/** The scroll view around the field in use brings it into sight. */
export function showField() {
  document.activeElement?.scrollIntoView({ block: 'nearest' });
}

/** From now on the keyboard comes up while a text field has the focus. */
export function installKeyboard() {
  let giveBackKey: (() => void) | undefined;

  function show(isTapped = false) {
    if (!isField(document.activeElement)) return;
    if (isVisible()) return showField();
    // An Android shows none for a field that has taken the focus by itself, before its window did.
    const isEarly = Platform.OS === 'android' && document.activeElement?.closest('.opening');
    if (isEarly && !isTapped) return;
    phone.dataset.keyboard = 'shown';
    if (Platform.OS === 'android') giveBackKey = coverBackKey(Keyboard.dismiss);
    tell('Show');
    showField();
  }

  // A field that takes the focus as it is drawn is there before the keyboard comes.
  document.addEventListener('focusin', () => setTimeout(show));
  const tap = ({ target }: Event) => isField(target) && !isVisible() && show(true);
  document.addEventListener('click', tap, true);
  document.addEventListener('focusout', ({ relatedTarget }) => {
    if (!isVisible() || isField(relatedTarget)) return;
    delete phone.dataset.keyboard;
    giveBackKey?.();
    tell('Hide');
  });
  // A tap beside the field takes the focus from it in a browser, but not on a phone.
  document.addEventListener('mousedown', event => {
    if (isVisible() && !isField(event.target)) event.preventDefault();
  });
}
