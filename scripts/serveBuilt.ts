// Builds the simulator and serves what was built: what the browser tests run against.
import { simulatorConfig } from '../simulator/vite';

async function serve() {
  // Not a plain import: tsx would rewrite Vite, which copies functions of its own into the pages.
  const { build, preview } = await import('vite');
  const config = simulatorConfig(Number(process.env.PORT ?? 5301), false);
  await build({ ...config, logLevel: 'error' });
  await preview(config);
}

serve();
