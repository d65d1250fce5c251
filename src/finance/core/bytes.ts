/** A text of one-byte characters as its bytes, as `atob` gives it. */
export function bytesOfLatin(text: string): Uint8Array {
  return Uint8Array.from(text, character => character.charCodeAt(0));
}

/** The bytes as a text of one-byte characters, as `btoa` takes it. */
export function latinOfBytes(bytes: Uint8Array): string {
  let text = '';
  for (let start = 0; start < bytes.length; start += 8192) {
    text += String.fromCharCode(...bytes.subarray(start, start + 8192));
  }
  return text;
}
