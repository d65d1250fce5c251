import { createServer } from 'vite';
import { simulatorConfig } from '../simulator/vite';

const port = Number(process.env.PORT ?? 5300);

async function start() {
  const server = await createServer(simulatorConfig(port, true));
  try {
    await server.listen();
  } catch {
    console.error(`Port ${port} is taken. Name another one: PORT=5400 npm start`);
    process.exit(1);
  }
  console.log(`The bank's host page: http://localhost:${port}/`);
}

start();
