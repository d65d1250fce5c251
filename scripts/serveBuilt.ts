// Builds the simulator and serves what was built: what the browser tests run against.
import { rmSync } from 'node:fs';
import { simulatorConfig } from '../simulator/vite';

async function serve() {
  // Not a plain import: tsx would rewrite Vite, which copies functions of its own into the pages.
  const { build, preview } = await import('vite');
  const port = Number(process.env.PORT ?? 5301);
  const config = simulatorConfig(port, false);
  try {
    // Before the build, which writes anew what another run of this copy may be serving.
    await preview(config);
  } catch {
    console.error(`Port ${port} is taken. Name another one: PORT=5400 npm test`);
    process.exit(1);
  }
  rmSync(`.cache/e2e-${port}`, { recursive: true, force: true });
  await build({ ...config, logLevel: 'error' });
  console.log('Ready');
}

// The tests hold its input open: however they end, also by Ctrl+C or `kill`, it ends with them.
process.stdin.on('end', () => process.exit()).resume();
serve();
