const listeners = new Set<() => void>();

/** Runs when the program gives control back to its host app. */
export function onProgramEnd(listener: () => void) {
  listeners.add(listener);
}

/** What the host does when a program hands control back: its screen closes. */
export function endProgram() {
  for (const listener of listeners) listener();
}
