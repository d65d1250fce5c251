import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { InlineConfig, Plugin, PreviewServer, ViteDevServer } from 'vite';
import { chartPage } from '../scripts/chartPage';
import { type LoadBackEnds, serveBackEnds } from './servers/middleware';

const simulator = __dirname;
const project = join(simulator, '..');
const phone = (file: string) => join(simulator, 'phone', file);

/** What the project's own files get in place of a package that needs a phone. */
const standIns: Record<string, string> = {
  'react-native': phone('reactNative.ts'),
  'react-native-webview': phone('webView.tsx'),
  'react-native-youtube-iframe': phone('youtube.tsx'),
  'react-native-blob-util': phone('blobUtil.ts'),
  'react-native-share': phone('share.ts'),
  'react-native-keychain': phone('keychain.ts'),
  'react-native-mmkv': phone('mmkv.ts'),
  'react-native-device-info': phone('deviceInfo.ts'),
  'react-native-maps': phone('maps.tsx'),
  '@react-native-community/geolocation': phone('location.ts'),
  '@react-native-documents/picker': phone('documentPicker.ts'),
  '@react-navigation/native': phone('navigation.tsx'),
};

/** Files of React Navigation whose version for the phone handles the hardware back key. */
const phoneVersions = ['/useBackButton', '/addCancelListener'];

const settingsModule = '@settings/';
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

/**
 * Answers the imports that a browser can't: the project's files get the simulated phone, packages get
 * react-native-web, and `@settings/NAME` gives a program's settings.
 */
export function phonePlugin(): Plugin {
  return {
    name: 'simulated-phone',
    enforce: 'pre',
    resolveId(source, importer = '', options) {
      if (source.startsWith(settingsModule)) return `\0${source}`;
      const byPackage = importer.includes('/node_modules/');
      if (source === 'react-native' && byPackage) return phone('reactNativeForPackages.ts');
      const standIn = standIns[source];
      const isItself = standIn === importer.split('?')[0];
      if (standIn && !byPackage && !isItself) return standIn;
      if (source.startsWith('react-native-web/dist/cjs/')) {
        return this.resolve(source.replace('/cjs/', '/'), importer, options);
      }
      if (
        importer.includes('/@react-navigation/') &&
        phoneVersions.some(end => source.endsWith(end))
      ) {
        return this.resolve(`${source}.native.js`, importer, options);
      }
      return undefined;
    },
    load(id) {
      if (!id.startsWith(`\0${settingsModule}`)) return undefined;
      const name = id.slice(settingsModule.length + 1);
      const values = readFileSync(join(project, `settings/simulator/${name}.json`), 'utf8');
      return `import { fillSettings } from ${JSON.stringify(phone('settings.ts'))};
export default fillSettings(${values});`;
    },
  };
}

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
