/** Two paths of the same shape: their letters, and the numbers of both. */
export interface PathTween {
  words: string[];
  from: number[];
  to: number[];
}

const number = /-?\d*\.?\d+(?:e-?\d+)?/g;

/** The way from one path to another; between paths of different shape there is none, only the end. */
export function pathTween(from: string, to: string): PathTween {
  const words = to.split(number);
  const isAlike = from.split(number).join() === words.join();
  const numbersOf = (path: string) => (path.match(number) ?? []).map(Number);
  return { words, from: numbersOf(isAlike ? from : to), to: numbersOf(to) };
}

/** The path at a point of the way, from 0 to 1. */
export function pathBetween({ words, from, to }: PathTween, share: number): string {
  'worklet';
  let path = words[0] ?? '';
  for (let index = 0; index < to.length; index++) {
    const [start = 0, end = 0] = [from[index], to[index]];
    path += Math.round((start + (end - start) * share) * 100) / 100 + (words[index + 1] ?? '');
  }
  return path;
}
