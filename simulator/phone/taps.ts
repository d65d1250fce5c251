import { isShielded } from '../../src/common/TapShield';

/** What the shield takes presses nothing on a phone. A browser clicks all the same what lies there. */
export function installTaps() {
  let isTaken = false;
  const cover = document.createElement('div');
  cover.className = 'cover';

  function begin({ pageX: x, pageY: y, pointerType, target }: PointerEvent) {
    // The phone's own alerts lie outside every program.
    isTaken = isShielded({ x, y }) && !(target as Element).closest('[role=alertdialog]');
    // The clicks of a test wait until nothing lies over their target.
    if (isTaken && pointerType === 'mouse') document.body.append(cover);
  }

  function end(event: MouseEvent) {
    // Keys and screen readers click without a touch.
    if (!isTaken || event.detail === 0) return;
    event.stopPropagation();
    // Else the browser follows a link.
    event.preventDefault();
  }

  addEventListener('pointerdown', begin, true);
  addEventListener('pointerup', () => cover.remove(), true);
  addEventListener('click', end, true);
}
