// Writes what a host app loads: `npm run bundle -- SETTINGS-FOLDER [OUTPUT-FOLDER]`.
import { spawnSync } from 'node:child_process';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { chartPage } from './chartPage';
import { faultsOf, programs } from './programs';

const project = join(__dirname, '..');
const [settings, output = 'dist'] = process.argv.slice(2);

function stop(...lines: string[]): never {
  console.error(lines.join('\n'));
  process.exit(1);
}

if (!settings) {
  stop('Name the folder with the settings of the deployment: npm run bundle -- settings/NAME');
}
const faults = faultsOf(settings);
if (faults.length > 0) stop(...faults);

for (const platform of ['android', 'ios']) {
  rmSync(join(project, output, platform), { recursive: true, force: true });
}
const words = [
  join(__dirname, 'bundlePrograms.mjs'),
  resolve(settings),
  join(project, output),
  ...programs.map(({ name, entry }) => `${name}=${entry}`),
];
const { status } = spawnSync(process.execPath, words, { cwd: project, stdio: 'inherit' });
if (status !== 0) stop('The bundles could not be built.');
mkdirSync(join(project, output, 'widget'), { recursive: true });
writeFileSync(join(project, output, 'widget/index.html'), chartPage());
console.log(`Wrote the bundles of ${programs.map(({ name }) => name).join(', ')} to ${output}/`);
