import { readFileSync } from 'node:fs';
import { defineBackEnd, file, page } from '../backEnd';

const logo = () => readFileSync(new URL('logo.png', import.meta.url));

/** The bank's public web site. */
export const bank = defineBackEnd({
  name: 'bank',
  createState: () => ({}),
  operations: {
    'GET /': () => page('<title>Qorvi Bank</title><h1>Qorvi Bank</h1>'),
    'GET /logoback.png': () => file(logo(), 'image/png'),
  },
});
