/** The colour of a gain or a loss. */
export function changeColor(change: number) {
  if (change > 0) return 'success';
  return change < 0 ? 'error' : 'text';
}
