// Builds one program for one platform: ENTRY PLATFORM FILE. Plain JavaScript, because the bundler's
// workers take over how this process was started, and compiling their own code would slow them down.
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { getDefaultConfig, mergeConfig } from '@react-native/metro-config';
import { runBuild } from 'metro';

const project = join(dirname(fileURLToPath(import.meta.url)), '..');
const [entry = '', platform = '', out = ''] = process.argv.slice(2);
const settings = process.env.SETTINGS ?? '';
const settingsModule = '@settings/';

async function bundle() {
  const config = mergeConfig(getDefaultConfig(project), {
    projectRoot: project,
    maxWorkers: 4,
    transformer: { minifierPath: join(project, 'scripts/minify.js') },
    watchFolders: [project, ...(settings.startsWith(project) ? [] : [settings])],
    resolver: {
      resolveRequest: (context, name, onPlatform) => {
        if (!name.startsWith(settingsModule))
          return context.resolveRequest(context, name, onPlatform);
        const file = `${name.slice(settingsModule.length)}.json`;
        return { type: 'sourceFile', filePath: join(settings, file) };
      },
    },
  });
  await runBuild(config, { entry, platform, out, bundleOut: out, dev: false, minify: true });
}

bundle().catch(error => {
  console.error(`${entry} for ${platform}: ${error.message}`);
  process.exit(1);
});
