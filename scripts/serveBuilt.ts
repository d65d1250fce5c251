// Builds the simulator and serves what was built: what the browser tests run against.
import { build, preview } from 'vite';
import { simulatorConfig } from '../simulator/vite';

async function serve() {
  const config = simulatorConfig(Number(process.env.PORT ?? 5301));
  await build({ ...config, logLevel: 'warn' });
  await preview(config);
}

serve();
