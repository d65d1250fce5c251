import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildSync } from 'esbuild';

const source = join(__dirname, '../src/funds/facts/chartPage');

/** The page that draws the charts of the mutual-fund program, as one file that needs no other. */
export function chartPage(): string {
  const { outputFiles } = buildSync({
    entryPoints: [join(source, 'page.ts')],
    bundle: true,
    minify: true,
    format: 'iife',
    target: ['chrome87', 'safari15'],
    write: false,
  });
  const [script] = outputFiles;
  return readFileSync(join(source, 'page.html'), 'utf8').replace(
    '<script></script>',
    () => `<script>${script?.text}</script>`,
  );
}
