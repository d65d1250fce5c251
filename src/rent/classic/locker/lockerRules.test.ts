import { expect, test } from 'vitest';
import type { PickedDocument } from '../../../common/documentPicker';
import { fileOf, isTooLarge, uploadFault } from './lockerRules';

const agreement = { documentId: '12', documentName: 'Rent agreement', updatedAt: '' };
const scan: PickedDocument = { name: 'scan.pdf', type: 'application/pdf', size: 9, uri: '' };

test.each([
  ['', undefined, 'Enter document title'],
  ['RENT Agreement', scan, 'Document title already exists'],
  ['Rent agreement ', undefined, 'Please select file'],
  [' ', scan, undefined],
])('a document titled "%s" with the file %o is told "%s"', (title, document, fault) => {
  expect(uploadFault(title, document, [agreement])).toBe(fault);
});

test('a document may have 1,048,585 bytes', () => {
  expect([1_048_585, 1_048_586].map(size => isTooLarge({ ...scan, size }))).toEqual([false, true]);
});

test.each([
  ['Rent agreement', 'data:application/pdf;base64,JVBERi0x', 'Rentagreement_12.pdf'],
  ['../my\\ flat', 'data:image/png;base64,iVBORw0K', '..myflat_12.png'],
  ['Photo', 'data:image/heic;base64,base64pdf+/A=', 'Photo_12.jpg'],
  ['Broken', 'data:application/pdf,text', undefined],
  ['Empty', '', undefined],
])('"%s" with %s becomes the file %s', (documentName, stored, name) => {
  const documentdata = btoa(stored).replace(/(.{8})/g, '$1\n');
  const file = fileOf({ documentId: '12', documentName, documentdata });
  expect(file?.name).toBe(name);
  if (file) expect(stored.endsWith(`;base64,${file.content}`)).toBe(true);
});
