import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type SettingNames, settingFaults } from '../src/common/settings';
import { settingNames as financeSettings } from '../src/finance/core/settingNames';
import { settingNames as fundsSettings } from '../src/funds/core/settingNames';
import { settingNames as travelSettings } from '../src/shell/settingNames';

export interface Program {
  /** The name under which the host starts it, also that of its bundle and its settings file. */
  name: string;
  entry: string;
  settings: SettingNames;
}

export const programs: Program[] = [
  { name: 'QorviIrt', entry: 'src/shell/index.ts', settings: travelSettings },
  { name: 'Zelmarquin', entry: 'src/funds/index.ts', settings: fundsSettings },
  { name: 'Plentora', entry: 'src/finance/index.ts', settings: financeSettings },
];

/** What keeps the programs from being built with the settings of a folder, a line each. */
export function faultsOf(folder: string): string[] {
  return programs.flatMap(({ name, settings }) => {
    const file = join(folder, `${name}.json`);
    try {
      const values = JSON.parse(readFileSync(file, 'utf8'));
      return settingFaults(settings, values).map(fault => `${file}: ${fault}`);
    } catch (error) {
      return [`${file}: ${(error as Error).message}`];
    }
  });
}
