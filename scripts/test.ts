// Proves the whole tree: form, types, logic, the customer's roads in a browser, the bundles for phones.
import { spawn } from 'node:child_process';
import { installChromium } from './chromium';

interface Check {
  name: string;
  words: string[];
}

const checks: Check[] = [
  { name: 'Form and lint', words: ['node_modules/.bin/biome', 'ci', '--max-diagnostics=50'] },
  { name: 'Types', words: ['node_modules/.bin/tsc', '--noEmit'] },
  { name: 'Logic', words: ['node_modules/.bin/vitest', 'run', '--reporter=dot'] },
  { name: 'Roads', words: ['node_modules/.bin/playwright', 'test'] },
  { name: 'Bundles', words: [process.execPath, '--import', 'tsx', 'scripts/testBundles.ts'] },
];

const started = Date.now();

function run({ name, words }: Check): Promise<boolean> {
  const [program = '', ...args] = words;
  return new Promise(done => {
    const child = spawn(program, args, { env: { ...process.env, TZ: 'Asia/Kolkata' } });
    process.on('exit', () => child.kill());
    let output = '';
    const keep = (text: Buffer) => {
      output += text;
    };
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('exit', code => {
      const seconds = Math.round((Date.now() - started) / 1000);
      // Roads that passed at their second try only.
      const flaky = /^ +\d+ flaky\n( {4}.*\n)+/m.exec(output)?.[0];
      if (code !== 0) console.log(output);
      else if (flaky) console.log(flaky);
      console.log(`${code === 0 ? 'passed' : 'FAILED'}  ${name} (after ${seconds} s)`);
      done(code === 0);
    });
  });
}

async function test() {
  installChromium();
  // However the tests end, their checks end with them.
  process.on('SIGTERM', () => process.exit(1));
  const results = await Promise.all(checks.map(run));
  process.exit(results.every(Boolean) ? 0 : 1);
}

test();
