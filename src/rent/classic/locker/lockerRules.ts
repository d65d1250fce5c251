import type { PickedDocument } from '../../../common/documentPicker';
import type { DocumentFile, LockerDocument } from '../../core/records';

/** In bytes; 1 MB and what the bank has always let pass beyond it. */
const sizeLimit = 1_048_586;

export function isTooLarge({ size }: PickedDocument): boolean {
  return size >= sizeLimit;
}

/** What keeps a document from being stored. */
export function uploadFault(
  title: string,
  document: PickedDocument | undefined,
  stored: LockerDocument[],
): string | undefined {
  if (title === '') return 'Enter document title';
  const isSame = ({ documentName }: LockerDocument) =>
    documentName.toLowerCase() === title.toLowerCase();
  if (stored.some(isSame)) return 'Document title already exists';
  return document ? undefined : 'Please select file';
}

const kinds = [
  { word: 'pdf', ending: 'pdf', type: 'application/pdf' },
  { word: 'png', ending: 'png', type: 'image/png' },
  // Also every other kind of picture.
  { word: '', ending: 'jpg', type: 'image/jpeg' },
];

/** A stored document as a file for the phone; nothing when there is no content in it. */
export function fileOf({ documentId, documentName, documentdata }: DocumentFile) {
  const [head = '', ...rest] = decoded(documentdata).split('base64');
  const content = rest.join('base64').slice(1);
  const kind = kinds.find(({ word }) => head.includes(word));
  if (!content || !kind) return undefined;
  const name = `${documentName.replace(/[\s/\\]/g, '')}_${documentId}.${kind.ending}`;
  return { name, type: kind.type, content };
}

/** What is no part of the alphabet is skipped. */
function decoded(base64: string): string {
  try {
    return atob(base64.replace(/[^A-Za-z0-9+/=]/g, ''));
  } catch {
    return '';
  }
}
