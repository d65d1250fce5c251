import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';

const simulator = import.meta.dirname;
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

/**
 * Answers the imports that a browser can't: the project's files get the simulated phone, packages get
 * react-native-web, and `@settings/NAME` gives a program's settings. The unit tests' configuration loads this file,
 * too: it imports nothing else of the project, which Node.js couldn't load as it is.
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
      const values = readFileSync(join(simulator, `../settings/simulator/${name}.json`), 'utf8');
      return `import { fillSettings } from ${JSON.stringify(phone('settings.ts'))};
export default fillSettings(${values});`;
    },
  };
}
