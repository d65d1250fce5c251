import { expect, test } from 'vitest';
import { badgeOf, shownScore } from './scoreBands';
import { scoreChange } from './scoreChange';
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

test.each([
  ['1', 'up', 'Congrats! Score up by 1 point.'],
  ['+2', 'up', 'Congrats! Score up by +2 points.'],
  ['-1', 'down', 'Score down by 1 point.'],
  ['-4', 'down', 'Score down by 4 points.'],
  ['0', undefined, 'Congrats! You’ve maintained your score.'],
  ['na', undefined, 'Financial score in your hands'],
  ['n/a', undefined, undefined],
  [undefined, undefined, undefined],
])('a change of "%s" goes %s and reads "%s"', (impact, way, text) => {
  const change = scoreChange(impact);
  expect([change?.way, change?.text]).toEqual([way, text]);
});
