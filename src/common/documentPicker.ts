import { keepLocalCopy, pick, types } from '@react-native-documents/picker';
import BlobUtil from 'react-native-blob-util';
import { removeFile } from './files';

export interface PickedDocument {
  name: string;
  /** Its MIME type. */
  type: string;
  /** In bytes. */
  size: number;
  uri: string;
}

/** Lets the customer choose a picture or a PDF of the phone; nothing when he chose none, or it can't be had. */
export async function pickDocument(): Promise<PickedDocument | undefined> {
  try {
    const [{ name, type, size, uri, error, hasRequestedType }] = await pick({
      type: [types.images, types.pdf],
    });
    // Some apps that keep documents offer files of other types too.
    if (error || !hasRequestedType) return undefined;
    return { name: name ?? '', type: type ?? '', size: size ?? 0, uri };
  } catch {
    return undefined;
  }
}

/** The document as a data URL; throws when it can't be read any more. */
export async function readDocument({ type, uri }: PickedDocument): Promise<string> {
  // Of addresses into other apps' documents, the package that reads files makes wrong paths.
  const [copy] = await keepLocalCopy({
    files: [{ uri, fileName: 'document' }],
    destination: 'cachesDirectory',
  });
  if (copy.status === 'error') throw new Error(copy.copyError);
  const path = decodeURIComponent(copy.localUri.replace('file://', ''));
  try {
    return `data:${type};base64,${await BlobUtil.fs.readFile(path, 'base64')}`;
  } finally {
    await removeFile(path);
  }
}
