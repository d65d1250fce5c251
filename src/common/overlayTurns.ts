interface Overlay {
  show: () => void;
  left: boolean;
}

/** The overlay on screen, then those that wait for it to go. */
const line: Overlay[] = [];

/** How long the system may need to take a window away once React has dropped it. */
const dismissal = 100;

/**
 * Shows an overlay as soon as no other is on screen. On iOS a modal that opens while another one goes
 * never appears, or blocks the screen. The result gives the turn back, also one that is still awaited.
 */
export function takeTurn(show: () => void): () => void {
  const overlay = { show, left: false };
  line.push(overlay);
  if (line[0] === overlay) show();
  return () => {
    if (overlay.left) return;
    overlay.left = true;
    if (line[0] === overlay) setTimeout(next, dismissal);
    else line.splice(line.indexOf(overlay), 1);
  };
}

function next() {
  line.shift();
  line[0]?.show();
}
