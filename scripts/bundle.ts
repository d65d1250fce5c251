// Writes what a host app loads: `npm run bundle -- SETTINGS-FOLDER [OUTPUT-FOLDER]`.
import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { faultsOf, type Program, programs } from './programs';

const project = join(__dirname, '..');
const [settings, output = 'dist'] = process.argv.slice(2);

function stop(...lines: string[]): never {
  console.error(lines.join('\n'));
  process.exit(1);
}

/**
 * The first program compiles React Native into the bundler's cache, from which the others take it side
 * by side. Each bundle has a process of its own.
 */
async function bundlePlatform(platform: string) {
  const write = async ({ name, entry }: Program) => ({
    file: `${output}/${platform}/${name}.bundle`,
    written: await bundle(name, entry, platform),
  });
  const [first, ...others] = programs;
  if (!first) return [];
  return [await write(first), ...(await Promise.all(others.map(write)))];
}

function bundle(name: string, entry: string, platform: string): Promise<boolean> {
  const file = join(project, output, platform, `${name}.bundle`);
  mkdirSync(join(file, '..'), { recursive: true });
  const words = [join(__dirname, 'bundleOne.mjs'), entry, platform, file];
  const env = {
    ...process.env,
    SETTINGS: resolve(settings ?? ''),
    TMPDIR: join(project, '.cache'),
  };
  return new Promise(done => {
    spawn(process.execPath, words, {
      cwd: project,
      env,
      stdio: ['ignore', 'ignore', 'inherit'],
    }).on('exit', code => done(code === 0 && existsSync(file)));
  });
}

async function bundleAll() {
  if (!settings) {
    stop('Name the folder with the settings of the deployment: npm run bundle -- settings/NAME');
  }
  const faults = faultsOf(settings);
  if (faults.length > 0) stop(...faults);
  rmSync(join(project, output), { recursive: true, force: true });
  mkdirSync(join(project, '.cache'), { recursive: true });
  const built = await Promise.all(['android', 'ios'].map(bundlePlatform));
  const missing = built.flat().filter(({ written }) => !written);
  if (missing.length > 0) stop(...missing.map(({ file }) => `${file} could not be built`));
  console.log(`Wrote the bundles of ${programs.map(({ name }) => name).join(', ')} to ${output}/`);
}

bundleAll();
