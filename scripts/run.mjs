// Runs a command of the project on a fresh clone too: what is missing is installed first.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  stop(`Node.js 20.19 or later is needed. This is ${process.version}.`);
}
if (process.platform === 'win32') {
  stop('This runs on Linux and macOS. On Windows, use the Windows Subsystem for Linux.');
}

function stop(reason) {
  console.error(reason);
  process.exit(1);
}

const project = join(dirname(fileURLToPath(import.meta.url)), '..');
const [command] = process.argv.splice(2, 1);

function packagesOf(lockFile) {
  const file = join(project, lockFile);
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {};
}

/** Whether each package of the lock file is there in its version; some are only for other machines. */
function isInstalled() {
  const present = packagesOf('node_modules/.package-lock.json');
  return Object.entries(packagesOf('package-lock.json')).every(
    ([path, { version, optional }]) =>
      path === '' || optional || present[path]?.version === version,
  );
}

// `kill` reaches npm and its shell, but not what they have started.
const { ppid } = process;
setInterval(() => process.ppid === ppid || process.exit(1), 500).unref();

if (!isInstalled()) {
  const words = ['ci', '--no-audit', '--no-fund', '--loglevel=error'];
  // After Ctrl+C it still tidies up, and whoever started again meanwhile would be in its way.
  const wait = () => {};
  process.on('SIGINT', wait);
  const { status } = spawnSync('npm', words, { cwd: project, stdio: 'inherit' });
  process.off('SIGINT', wait);
  if (status !== 0) process.exit(status ?? 1);
}

process.chdir(project);
await import('tsx');
await import(`./${command}.ts`);
