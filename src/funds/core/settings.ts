import values from '@settings/Zelmarquin';
import type { SettingsOf } from '../../common/settings';
import type { settingNames } from './settingNames';

export const settings: SettingsOf<typeof settingNames> = values;
