import { crc32, deflateSync } from 'node:zlib';

/** Letters of 5 by 7 dots, a row a byte. None looks like another. */
const dots: Record<string, string> = {
  A: '0e11111f111111',
  E: '1f10101e10101f',
  H: '1111111f111111',
  K: '11121418141211',
  L: '1010101010101f',
  T: '1f040404040404',
  X: '11110a040a1111',
  Y: '11110a04040404',
  '3': '1f02040201110e',
  '4': '02060a121f0202',
  '7': '1f010204080808',
};

export const letters = Object.keys(dots).join('');

const width = 270;
const height = 90;
const dot = 8;

/** A PNG with some letters, each at its own height, and lines across them. */
export function captchaPicture(text: string): Buffer {
  const rows = Array.from({ length: height }, (_, y) => [
    0,
    ...Array.from({ length: width }, (_, x) => shadeAt(text, x, y)),
  ]);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header[8] = 8;
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.from(rows.flat()))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

/** From black, 0, to white. */
function shadeAt(text: string, x: number, y: number): number {
  const place = Math.floor((x - 20) / 60);
  const column = Math.floor((x - 20 - 60 * place) / dot);
  const row = Math.floor((y - 10 - 7 * ((3 * place) % 4)) / dot);
  const bits = Number.parseInt(dots[text[place] ?? '']?.slice(2 * row, 2 * row + 2) || '0', 16);
  if (row >= 0 && column < 5 && bits & (16 >> column)) return 50;
  const wave = 45 + 30 * Math.sin(x / 31);
  return Math.abs(y - wave) < 1.5 || Math.abs(y - 90 + wave) < 1.5 ? 150 : 240;
}

function chunk(type: string, data: Buffer): Buffer {
  const content = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(content), 4);
  return Buffer.concat([frame.subarray(0, 4), content, frame.subarray(4)]);
}
