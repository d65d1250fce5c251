import type { SettingNames } from '../../common/settings';

/** What the program must be told when it is built. */
export const settingNames = {
  gatewayBaseUrl: 'text',
} as const satisfies SettingNames;
