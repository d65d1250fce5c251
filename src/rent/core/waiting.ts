/**
 * Waits for answers until a time is over that begins now. What hasn't come by then counts as unanswered, and goes on by
 * itself.
 */
export function waitingFor(milliseconds: number) {
  const end = new Promise<{ ended: 'unanswered' }>(resolve =>
    setTimeout(() => resolve({ ended: 'unanswered' }), milliseconds),
  );
  return <Answer>(answer: Promise<Answer>) => Promise.race([answer, end]);
}

/** So long at most a load keeps the customer waiting, in milliseconds. */
export const loadPatience = 60_000;
