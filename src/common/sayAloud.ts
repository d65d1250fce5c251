import { AccessibilityInfo } from 'react-native';

/**
 * Has the screen reader say what a press has brought up on its own page, like what is wrong. A page, a sheet or an
 * alert that opens is read without it. An iPhone knows no live regions, and no phone says an "alert" by itself.
 */
export function sayAloud(words: string): void {
  AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
}
