import { Platform as WebPlatform } from 'react-native-web';
import { start } from './start';

type Choices = Record<string, unknown>;

export const Platform = {
  ...WebPlatform,
  get OS() {
    return start.choice.os;
  },
  get Version() {
    return start.choice.os === 'ios' ? '18.2' : 35;
  },
  select: (choices: Choices) => choices[start.choice.os] ?? choices.native ?? choices.default,
};
