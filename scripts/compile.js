const worker = require('metro-transform-worker');

/** What this process has compiled, by file and the bundler's options without the platform. */
const compiled = new Map();

/** Code that never asks for the platform is the same for Android and iOS: it is compiled once. */
async function transform(config, project, file, source, options) {
  const compile = () => worker.transform(config, project, file, source, options);
  if (options.type === 'asset' || source.includes('Platform')) return compile();
  const key = JSON.stringify([file, { ...options, platform: undefined }]);
  const known = compiled.get(key);
  if (known?.source.equals(source)) return known.result;
  const result = await compile();
  compiled.set(key, { source, result });
  return result;
}

module.exports = { ...worker, transform };
