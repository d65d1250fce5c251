import type { Point } from './city';

/** A line as the map platform sends it: steps from point to point in hundred-thousandths of a degree. */
export function encodePolyline(points: readonly Point[]): string {
  const steps = points.map(({ latitude, longitude }) => [latitude, longitude].map(inSteps));
  return steps
    .flatMap((place, index) => place.map((value, axis) => value - (steps[index - 1]?.[axis] ?? 0)))
    .map(encodeNumber)
    .join('');
}

const inSteps = (degrees: number) => Math.round(degrees * 1e5);

/** Five bits a character, the lowest first; the very first bit is the sign. */
function encodeNumber(value: number): string {
  let rest = value < 0 ? ~(value << 1) : value << 1;
  let text = '';
  while (rest >= 0x20) {
    text += String.fromCharCode((0x20 | (rest & 0x1f)) + 63);
    rest >>= 5;
  }
  return text + String.fromCharCode(rest + 63);
}
