import type { DocumentPickerResponse, keepLocalCopy as Keep } from '@react-native-documents/picker';
import { bytesOf, folders, store } from './files';
import { start } from './start';

export const types = { images: 'image/*', pdf: 'application/pdf' };

/** What the customer picked. As on the phone, it is read through a copy only. */
const picked = new Map<string, File>();

/** The browser's own dialog stands for the phone's. */
export async function pick({ type }: { type: string[] }): Promise<[DocumentPickerResponse]> {
  const file = await chosenFile(type.join());
  const uri = `${start.choice.os === 'ios' ? 'file:///tmp' : 'content://documents'}/${picked.size + 1}`;
  picked.set(uri, file);
  return [
    {
      uri,
      name: file.name,
      type: file.type,
      nativeType: file.type,
      size: file.size,
      error: null,
      isVirtual: false,
      convertibleToMimeTypes: null,
      hasRequestedType: /^image\/|^application\/pdf$/.test(file.type),
    },
  ];
}

function chosenFile(accept: string): Promise<File> {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept });
  return new Promise((resolve, reject) => {
    input.addEventListener('change', () => input.files?.[0] && resolve(input.files[0]));
    input.addEventListener('cancel', () => reject(new Error('The customer has picked nothing')));
    input.click();
  });
}

export const keepLocalCopy: typeof Keep = async ({ files: [{ uri, fileName }] }) => {
  const file = picked.get(uri);
  if (!file) return [{ status: 'error', sourceUri: uri, copyError: `No such file '${uri}'` }];
  const path = `${folders.Cache}/copy/${fileName}`;
  store(path, await bytesOf(file));
  return [{ status: 'success', sourceUri: uri, localUri: `file://${path}` }];
};
