// Builds the bundles as a host's team does and starts each of them, with the simulator's back ends.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Script } from 'node:vm';
import { readChoice } from '../simulator/host/choice';
import { type Feature, features } from '../simulator/host/features';
import { backEnds } from '../simulator/servers';
import { serveBackEnds } from '../simulator/servers/middleware';
import { loadOnPhone, type Phone } from './nativeSide';

/** A text of the first screen of each feature. */
const firstTexts: Record<string, string> = {
  Rent: 'Welcome Back!',
  Rail: 'Search Trains',
  Cab: 'RIDE NOW',
  'Mutual funds': 'Top Categories',
  'Personal finance': 'Spend Analysis',
};

const output = mkdtempSync(join(tmpdir(), 'bundles-'));

async function startServers(): Promise<string> {
  const serve = serveBackEnds(async () => backEnds);
  const server = createServer((request, response) => serve(request, response, () => {}));
  // Else it may hang up on a connection just as the next start, late on a busy machine, asks over it.
  server.keepAliveTimeout = 0;
  await new Promise<void>(done => server.listen(0, done));
  return `http://localhost:${(server.address() as AddressInfo).port}/servers`;
}

/** Ends when the first screen is there. */
async function startFeature({ name, start, load }: Feature, os: Phone['os'], servers: string) {
  const { startProps } = await load();
  const props = startProps({ ...readChoice(new URLSearchParams()), ...start, os });
  const code = readFileSync(`${output}/${os}/${start.program}.bundle`, 'utf8');
  const bundle = new Script(code.replaceAll('{servers}', `${servers}/${os}-${start.program}`));
  await new Promise<void>((resolve, reject) => {
    let shown: string[] = [];
    const onScreen = (texts: string[]) => {
      shown = texts;
      if (texts.includes(firstTexts[name] ?? '')) resolve();
    };
    setTimeout(() => reject(`"${firstTexts[name]}" isn't among "${shown.join('", "')}"`), 10_000);
    // What fails in a timer or in a promise that nobody waits for.
    process.removeAllListeners('uncaughtException').on('uncaughtException', reject);
    loadOnPhone(bundle, { os, onScreen, onError: reject })(start.program, props);
  });
}

async function test() {
  execFileSync('npm', ['run', 'bundle', '--', 'settings/simulator', output], { stdio: 'inherit' });
  const servers = await startServers();
  for (const os of ['android', 'ios'] as const) {
    for (const feature of features) {
      await startFeature(feature, os, servers).catch(reason => {
        const [line] = String(reason).split('\n');
        console.log(`${feature.start.program} (${feature.name}) doesn't start on ${os}: ${line}`);
        process.exitCode = 1;
      });
    }
  }
  rmSync(output, { recursive: true });
  process.exit();
}

test();
