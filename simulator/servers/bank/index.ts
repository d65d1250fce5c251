import { defineBackEnd, file, page } from '../backEnd';

const logo =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 32"><rect width="32" height="32" rx="8" fill="#e77817"/><path d="M16 7a9 9 0 1 0 5.5 16.1l2.6 2.6 2-2-2.6-2.6A9 9 0 0 0 16 7Zm0 3a6 6 0 1 1 0 12 6 6 0 0 1 0-12Z" fill="#fff"/><text x="40" y="22" font-family="sans-serif" font-size="16" font-weight="700" fill="#036">Qorvi</text></svg>';

/** The bank's public web site. */
export const bank = defineBackEnd({
  name: 'bank',
  createState: () => ({}),
  operations: {
    'GET /': () => page('<title>Qorvi Bank</title><h1>Qorvi Bank</h1>'),
    'GET /logoback.png': () => file(logo, 'image/svg+xml'),
  },
});
