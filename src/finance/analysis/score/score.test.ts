import { expect, test } from 'vitest';
import { badgeOf, shownScore } from './scoreBands';
import { videoIdOf } from './videoId';

test.each([
  [undefined, 1, 'Beginner_1'],
  [0, 1, 'Beginner_1'],
  [20, 20, 'Beginner_1'],
  [20.5, 20.5, 'Mover_2'],
  [90, 90, 'Excellent_6'],
  [95.1, 95.1, 'Elite_8'],
  [120, 120, undefined],
  [-5, -5, undefined],
])('a score of %s shows as %s with the badge %s', (sent, shown, badge) => {
  expect(shownScore(sent)).toBe(shown);
  expect(badgeOf(shownScore(sent))).toBe(badge);
});

test('a video is known by the end of its address, and nothing else gets into the player’s page', () => {
  expect(videoIdOf('https://www.youtube.com/embed/aB3_-x')).toBe('aB3_-x');
  expect(videoIdOf("https://youtu.be/abc'});steal()//")).toBe(videoIdOf());
  expect(videoIdOf("abc'});steal()")).toBe('abc');
  expect(videoIdOf('')).toBe('ScoreInBrief');
});
