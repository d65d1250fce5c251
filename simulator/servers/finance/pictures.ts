import { type DrawingName, drawings } from '../../../src/finance/kit/drawings';
import type { Pictures } from './offers';

/** Where the bank's pictures lie, below the address of this back end. */
export function picturesAt(address: string): Pictures {
  const at = (name: string, query: Record<string, string>) =>
    `${address}/pictures/${name}.svg?${new URLSearchParams(query)}`;
  return {
    drawing: (name, ink) => at(name, { ink }),
    scene: name => at(name, { form: 'scene' }),
    merchant: name => (withoutPicture.includes(name) ? '' : at('firm', { name })),
  };
}

/** The program shows the first letters of these. */
const withoutPicture = ['ATM withdrawal', 'Corner Bakery', 'Savings interest'];

const inks = ['#3958c5', '#199d6d', '#c0567b', '#2f8f9d', '#7a5c99', '#d5641c'];

export function picture(name: string, query: URLSearchParams): string | undefined {
  if (name === 'firm.svg') return firm(query.get('name') ?? '');
  const path = drawings[name.replace(/\.svg$/, '') as DrawingName];
  if (!path) return undefined;
  const line = (ink: string) =>
    `fill="none" stroke="${ink}" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"`;
  if (query.get('form') !== 'scene') {
    const ink = /^#\w{6}$/.exec(query.get('ink') ?? '')?.[0] ?? '#414141';
    return `<svg xmlns="http://www.w3.org/2000/svg" width="48" height="48" viewBox="0 0 24 24" ${line(ink)}><path d="${path}"/></svg>`;
  }
  return `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="200" viewBox="0 0 320 200"><rect width="320" height="200" fill="#ffecdd"/><circle cx="250" cy="60" r="90" fill="#fdd8b8"/><circle cx="60" cy="190" r="70" fill="#ffe7d2"/><g transform="translate(100 40) scale(5)" ${line('#fe773a')}><path d="${path}"/></g></svg>`;
}

function firm(name: string): string {
  const letters = name.replace(/[^A-Za-z]/g, '').slice(0, 2);
  const ink = inks[name.length % inks.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="48" height="48"><rect width="48" height="48" rx="10" fill="${ink}"/><text x="24" y="31" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="20" fill="#fff">${letters}</text></svg>`;
}
