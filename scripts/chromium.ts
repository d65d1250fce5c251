import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The one without windows comes first: it opens a page with half the work of the others. */
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

/** The browser of the tests: the one that CHROMIUM names, else the first of these on PATH, else Playwright's own. */
export function findChromium(): string | undefined {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap(name => folders.map(folder => join(folder, name))).find(existsSync);
}

/** Installs the browser where that is possible, and says what to do where it isn't. */
export function installChromium(): void {
  if (findChromium()) return;
  const hasApt = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if ((hasApt && installPackages()) || installOwn()) return;
  console.error('The tests need Chromium: install it, or name one with CHROMIUM=/path/to/it.');
  process.exit(1);
}

function installPackages(): boolean {
  const packages = ['chromium-headless-shell', 'fonts-liberation'];
  return aptGet('update') && aptGet('install', '--yes', '--no-install-recommends', ...packages);
}

function aptGet(...words: string[]): boolean {
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const { status } = spawnSync('apt-get', ['--quiet=2', ...words], {
    env,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  return status === 0;
}

/** Needs no rights, and does nothing where it is there. */
function installOwn(): boolean {
  const words = ['install', '--only-shell', 'chromium'];
  return spawnSync('node_modules/.bin/playwright', words, { stdio: 'inherit' }).status === 0;
}
