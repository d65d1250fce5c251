// Writes what a host app loads: `npm run bundle -- SETTINGS-FOLDER [OUTPUT-FOLDER]`.
import { spawnSync } from 'node:child_process';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { chartPage } from './chartPage';
import { faultsOf, programs } from './programs';

const project = join(__dirname, '..');
const [settings, output = 'dist'] = process.argv.slice(2);
const folder = resolve(project, output);

function stop(...lines: string[]): never {
  console.error(lines.join('\n'));
  process.exit(1);
}

if (!settings) {
  stop('Name the folder with the settings of the deployment: npm run bundle -- settings/NAME');
}
const faults = faultsOf(settings);
if (faults.length > 0) stop(...faults);

// No bundle of a former build stays. A host's own folders may lie beside them, so only they go.
for (const platform of ['android', 'ios']) {
  for (const { name } of programs)
    rmSync(join(folder, platform, `${name}.bundle`), { force: true });
}
const words = [
  join(__dirname, 'bundlePrograms.mjs'),
  resolve(settings),
  folder,
  ...programs.map(({ name, entry }) => `${name}=${entry}`),
];
const { status } = spawnSync(process.execPath, words, { cwd: project, stdio: 'inherit' });
if (status !== 0) stop('The bundles could not be built.');
mkdirSync(join(folder, 'widget'), { recursive: true });
writeFileSync(join(folder, 'widget/index.html'), chartPage());
console.log(`Wrote the bundles of ${programs.map(({ name }) => name).join(', ')} to ${folder}`);
