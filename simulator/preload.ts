import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { readChoice, type StartChoice } from './host/choice';

/** A file of the built simulator with what it imports, as Vite's manifest tells it. */
interface BuiltFile {
  file: string;
  imports?: string[];
}

/** The sources with which a start begins. */
function firstSources({ program, target }: StartChoice): string[] {
  if (program === 'Sample') return ['sample/index.tsx', `sample/pages/${target}.tsx`];
  if (program === 'Zelmarquin') return ['../src/funds/index.ts'];
  if (program === 'Plentora') return ['../src/finance/index.ts'];
  const roots: Record<string, string> = { OLA: 'cab/core/CabRoot', RAIL: 'rail/core/RailRoot' };
  return ['../src/shell/index.ts', `../src/${roots[target] ?? 'rent/core/RentRoot'}.tsx`];
}

/**
 * Makes the browser fetch the program's code together with the phone's: a phone has it all in one
 * file, and doesn't ask for one piece after another. The value of a "Link" header.
 */
export function preloadLinks(builtFolder: string, query: URLSearchParams): string {
  const manifest = join(builtFolder, '.vite/manifest.json');
  if (!existsSync(manifest)) return '';
  const files: Record<string, BuiltFile> = JSON.parse(readFileSync(manifest, 'utf8'));
  const needed = new Set<string>();
  const add = (source: string) => {
    const built = files[source];
    if (!built || needed.has(built.file)) return;
    needed.add(built.file);
    built.imports?.forEach(add);
  };
  ['phone.html', ...firstSources(readChoice(query))].forEach(add);
  return [...needed].map(file => `</${file}>; rel=modulepreload`).join(', ');
}
