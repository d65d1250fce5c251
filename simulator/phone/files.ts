/** What the phone has stored, by path: "/Download/Statement.pdf". A character stands for each byte. */
export const files: Record<string, string> = {};

export const folders = {
  Download: '/Download',
  Documents: '/Documents',
  Library: '/Library',
  Cache: '/Cache',
};

/** An address of Android's downloads names the file there. */
const contentAddress = 'content://downloads';

export function addressInDownloads(name: string): string {
  return `${contentAddress}${folders.Download}/${name}`;
}

const pathOf = (place: string) => place.replace(contentAddress, '').replace(/^file:\/\//, '');

export function readStored(place: string): string {
  const content = files[pathOf(place)];
  if (content === undefined) throw new Error(`No such file '${place}'`);
  return content;
}

/** As `files` keeps them. */
export async function bytesOf(content: Blob | Response): Promise<string> {
  const bytes = new Uint8Array(await content.arrayBuffer());
  return Array.from(bytes, byte => String.fromCharCode(byte)).join('');
}

export function store(place: string, content: string) {
  files[pathOf(place)] = content;
}

export function removeStored(place: string) {
  readStored(place);
  delete files[pathOf(place)];
}
