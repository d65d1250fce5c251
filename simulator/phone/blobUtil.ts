import type { ReactNativeBlobUtil } from 'react-native-blob-util';
import { recordCall } from '../host/bridge';
import {
  addressInDownloads,
  bytesOf,
  files,
  folders,
  readStored,
  removeStored,
  store,
} from './files';

type Real = ReactNativeBlobUtil;
type Used<Part extends keyof Real, Names extends keyof Real[Part]> = Pick<Real[Part], Names>;

const fs = {
  dirs: {
    CacheDir: folders.Cache,
    DocumentDir: folders.Documents,
    LibraryDir: folders.Library,
    LegacyDownloadDir: folders.Download,
  } as Real['fs']['dirs'],
  async exists(path) {
    return path in files;
  },
  async unlink(path) {
    removeStored(path);
  },
  async mv(path, target) {
    store(target, readStored(path));
    removeStored(path);
    return true;
  },
  async slice(path, target, start, end) {
    store(target, readStored(path).slice(start, end));
    return target;
  },
  async readFile(path, encoding) {
    const content = readStored(path);
    if (encoding === 'base64') return btoa(content);
    return new TextDecoder().decode(Uint8Array.from(content, byte => byte.charCodeAt(0)));
  },
  async writeFile(path, data, encoding) {
    const text = String(data);
    store(path, encoding === 'base64' ? atob(text) : text);
  },
} satisfies Used<'fs', 'dirs' | 'exists' | 'unlink' | 'mv' | 'slice' | 'readFile' | 'writeFile'>;

const android = {
  async actionViewIntent(path, mime) {
    readStored(path);
    recordCall('Files', 'open', path, mime);
    return true;
  },
  async addCompleteDownload(download) {
    readStored(download.path);
    recordCall('Files', 'notify', download.title);
  },
} satisfies Used<'android', 'actionViewIntent' | 'addCompleteDownload'>;

const ios = {
  async openDocument(path) {
    readStored(path);
    recordCall('Files', 'open', path);
  },
} satisfies Used<'ios', 'openDocument'>;

const MediaCollection = {
  async createMediafile({ name }) {
    const address = addressInDownloads(name);
    store(address, '');
    return address;
  },
  async writeToMediafile(address, path) {
    store(address, readStored(path));
    return 'Success';
  },
  async copyToInternal(address, path) {
    store(path, readStored(address));
    return '';
  },
} satisfies Used<'MediaCollection', 'createMediafile' | 'writeToMediafile' | 'copyToInternal'>;

/**
 * Like the phone, writes what the server answers into the file, whatever its status, and leaves the
 * begun file of a broken transfer.
 */
function config({ path = '' }: { path?: string }) {
  return {
    fetch(method: string, url: string, headers?: Record<string, string>, body?: string) {
      const stop = new AbortController();
      async function receive() {
        store(path, '');
        const reply = await fetch(url, { method, headers, body, signal: stop.signal });
        store(path, await bytesOf(reply));
        return { info: () => ({ status: reply.status }) };
      }
      const task = receive();
      return Object.assign(task, { progress: () => task, cancel: () => stop.abort() });
    },
  };
}

export default { fs, android, ios, MediaCollection, config };
