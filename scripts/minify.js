const { transform } = require('esbuild');

/** Shortens a module's code for the bundler, many times faster than its own way. */
module.exports = async function minify({ code }) {
  const short = await transform(code, { minify: true, target: 'es2020', legalComments: 'none' });
  return { code: short.code };
};
