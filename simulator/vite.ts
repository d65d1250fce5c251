import { join } from 'node:path';
import type { InlineConfig, Plugin, PreviewServer, ViteDevServer } from 'vite';
import { chartPage } from '../scripts/chartPage';
import { phonePlugin } from './phonePlugin.mts';
import { type LoadBackEnds, serveBackEnds } from './servers/middleware';

const simulator = __dirname;
const project = join(simulator, '..');

const extensions = [
  '.web.tsx',
  '.web.ts',
  '.web.jsx',
  '.web.js',
  '.tsx',
  '.ts',
  '.jsx',
  '.mjs',
  '.js',
  '.json',
];

/** The back ends and the short address "/phone", while developing and for the built simulator. */
function serversPlugin(): Plugin {
  const install = ({ middlewares }: ViteDevServer | PreviewServer, load: LoadBackEnds) => {
    const serve = serveBackEnds(load);
    middlewares.use((request, response, next) => {
      request.url = request.url?.replace(/^\/phone(?=\?|$)/, '/phone.html');
      // A back end that doesn't load fails its requests, not the whole simulator; when the page has gone
      // there is nobody to tell.
      serve(request, response, next).catch(error => request.socket.destroyed || next(error));
    });
  };
  return {
    name: 'simulated-servers',
    // Loaded anew after a change, so that a back end can be written while the simulator runs.
    configureServer: server =>
      install(server, async () => (await server.ssrLoadModule('/servers/index.ts')).backEnds),
    configurePreviewServer: server =>
      install(server, async () => (await import('./servers/index')).backEnds),
  };
}

/** Answers for the files that lie in the host app's package. */
function packagePlugin(): Plugin {
  let page: string | undefined;
  const install = ({ middlewares }: ViteDevServer | PreviewServer) => {
    middlewares.use('/widget/index.html', (_, response) => {
      page ??= chartPage();
      response.setHeader('Content-Type', 'text/html; charset=utf-8');
      response.end(page);
    });
  };
  return {
    name: 'host-package',
    configureServer(server) {
      install(server);
      server.watcher.add(join(project, 'src/funds/facts'));
      server.watcher.on('change', () => {
        page = undefined;
      });
    },
    configurePreviewServer: install,
  };
}

/**
 * Simulators on different ports run side by side, each with files of its own. The built one is what a
 * customer gets: without the help for developers.
 */
export function simulatorConfig(port: number, isDevelopment: boolean): InlineConfig {
  const define = { __DEV__: String(isDevelopment), global: 'globalThis' };
  const pages = ['index.html', 'phone.html'].map(page => join(simulator, page));
  return {
    configFile: false,
    root: simulator,
    cacheDir: join(project, `.cache/vite-${port}`),
    define,
    plugins: [phonePlugin(), serversPlugin(), packagePlugin()],
    resolve: { extensions },
    optimizeDeps: {
      // From here on: parentheses in the name of a folder above would be part of a pattern.
      entries: ['*.html'],
      rolldownOptions: {
        plugins: [phonePlugin()],
        resolve: { extensions },
        transform: { define },
      },
    },
    build: {
      outDir: join(project, `.cache/simulator-${port}`),
      emptyOutDir: true,
      chunkSizeWarningLimit: 10_000,
      rolldownOptions: { input: pages },
    },
    server: { port, strictPort: true },
    preview: { port, strictPort: true },
  };
}
