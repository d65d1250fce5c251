// Builds programs for Android and iOS: `SETTINGS OUTPUT NAME=ENTRY…`. Plain JavaScript, because the
// bundler's workers take over how this process was started, and compiling their own code would slow
// them down.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { getDefaultConfig, mergeConfig } from '@react-native/metro-config';
import { runMetro } from 'metro';

const project = join(dirname(fileURLToPath(import.meta.url)), '..');
const cache = join(project, '.cache/metro');
const [settings = '', output = '', ...programs] = process.argv.slice(2);
const settingsModule = '@settings/';

/** Packages that others ask for inside a `try`: a program that never uses them is built as if they weren't there. */
const unneeded = { QorviIrt: /^react-native-(reanimated|worklets)(\/|$)/ };

const config = mergeConfig(getDefaultConfig(project), {
  projectRoot: project,
  reporter: { update() {} },
  fileMapCacheDirectory: cache,
  cacheStores: ({ FileStore }) => [new FileStore({ root: cache })],
  transformerPath: join(project, 'scripts/compile.js'),
  transformer: { minifierPath: join(project, 'scripts/minify.js') },
  watchFolders: [project, ...(settings.startsWith(project) ? [] : [settings])],
  resolver: {
    resolveRequest: (context, name, platform) => {
      const { program } = context.customResolverOptions;
      if (unneeded[program]?.test(name)) throw new Error(`${program} goes without ${name}`);
      if (!name.startsWith(settingsModule)) return context.resolveRequest(context, name, platform);
      const file = `${name.slice(settingsModule.length)}.json`;
      return { type: 'sourceFile', filePath: join(settings, file) };
    },
  },
});

/** One after another: the first compiles React Native, and each bundle is the same at every build. */
async function bundleAll() {
  mkdirSync(cache, { recursive: true });
  const bundler = await runMetro(config, { watch: false });
  for (const program of programs) {
    const [name, entryFile] = program.split('=');
    for (const platform of ['android', 'ios']) {
      const { code } = await bundler.build({
        entryFile,
        platform,
        dev: false,
        minify: true,
        runModule: true,
        customResolverOptions: { program: name },
      });
      mkdirSync(join(output, platform), { recursive: true });
      writeFileSync(join(output, platform, `${name}.bundle`), code);
    }
  }
  await bundler.end();
}

bundleAll().catch(error => {
  console.error(error.message);
  process.exit(1);
});
