import { PermissionsAndroid, Platform } from 'react-native';
import BlobUtil, { type FetchBlobResponse } from 'react-native-blob-util';
import Share from 'react-native-share';

const { fs, android, ios, MediaCollection } = BlobUtil;

type Transfer = ReturnType<typeof BlobUtil.fetch>;

/** How a file of each type begins, in base64: servers also send error pages with status 200. */
const beginnings = {
  'application/pdf': 'JVBERi',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet': 'UEsDB',
};

export type FileType = keyof typeof beginnings;

interface FileName {
  /** Slashes are left out, so that a file always lands in its folder. */
  name: string;
  type: string;
}

export interface FileRequest extends FileName {
  type: FileType;
  url: string;
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string;
}

export interface PhoneFile extends FileName {
  /** A path, or the content address of a file among Android's downloads. */
  place: string;
}

export interface FileFailure {
  ok: false;
  /** "refused": the server sent something else than the file; `text` is what it sent. */
  reason: 'permission' | 'connection' | 'refused' | 'storage';
  status?: number;
  text?: string;
}

export type FileOutcome = { ok: true; file: PhoneFile } | FileFailure;

/**
 * Downloads a file to where the customer looks for it: among Android's downloads, with a notification,
 * or in the app's documents on iOS. Nothing stays behind of a refused or broken transfer.
 */
export async function downloadFile(request: FileRequest): Promise<FileOutcome> {
  if (!(await mayAddDownloads())) return { ok: false, reason: 'permission' };
  return receive(request, path => transfer(request, path), addToDownloads);
}

/** Downloads a file into the app's own folder, to be shared. */
export function fetchFile(request: FileRequest): Promise<FileOutcome> {
  return receive(request, path => transfer(request, path), keep);
}

/**
 * Saves a file of the customer's own, which may begin as it likes, to where downloads lie. It takes the place of
 * a former one of its name, except on Android 10, which lets no app remove that.
 */
export async function saveFile(file: FileName, base64: string): Promise<FileOutcome> {
  if (!(await mayAddDownloads())) return { ok: false, reason: 'permission' };
  const write = async (path: string) => void (await fs.writeFile(path, base64, 'base64'));
  return receive(file, write, async (path, saved) => {
    await removeFile(`${downloadFolder()}/${saved.name}`);
    return addToDownloads(path, saved);
  });
}

/** Saves a file that a server made and sent inside a reply, where an error page may stand in its place. */
export async function saveReply(
  file: FileName & { type: FileType },
  base64: string,
): Promise<FileOutcome> {
  if (!base64.startsWith(beginnings[file.type])) return { ok: false, reason: 'refused' };
  return saveFile(file, base64);
}

/** Where the customer finds what was downloaded or saved. */
export function downloadFolder(): string {
  return Platform.OS === 'ios' ? fs.dirs.DocumentDir : fs.dirs.LegacyDownloadDir;
}

/** Shows the file in an app of the phone; tells whether there is one for it. */
export async function openFile({ place, type }: PhoneFile): Promise<boolean> {
  try {
    if (Platform.OS === 'ios') await ios.openDocument(place);
    else await android.actionViewIntent(place, type);
    return true;
  } catch {
    return false;
  }
}

/** Opens the phone's share sheet; tells whether it came up, not what the customer did there. */
export async function shareFile(
  { name, place, type }: PhoneFile,
  words: { title?: string; message?: string; subject?: string },
): Promise<boolean> {
  try {
    let path = place;
    if (place.startsWith('content:')) {
      // The package that shares makes a wrong path of such an address.
      path = `${fs.dirs.CacheDir}/${name}`;
      await MediaCollection.copyToInternal(place, path);
    }
    await Share.open({ ...words, url: `file://${path}`, type, failOnCancel: false });
    return true;
  } catch {
    return false;
  }
}

let received = 0;

async function receive(
  { name, type }: FileName,
  fill: (path: string) => Promise<FileFailure | undefined>,
  store: (path: string, file: FileName) => Promise<string>,
): Promise<FileOutcome> {
  received += 1;
  const incoming = `${fs.dirs.CacheDir}/incoming-${received}`;
  const file = { name: name.replace(/[/\\]/g, ''), type };
  try {
    const failure = await fill(incoming);
    return failure ?? { ok: true, file: { ...file, place: await store(incoming, file) } };
  } catch {
    return { ok: false, reason: 'storage' };
  } finally {
    await removeFile(incoming);
  }
}

async function transfer(request: FileRequest, path: string): Promise<FileFailure | undefined> {
  const { url, method = 'GET', headers, body, type } = request;
  let status: number;
  try {
    const reply = await unlessStill(BlobUtil.config({ path }).fetch(method, url, headers, body));
    status = reply.info().status;
  } catch {
    return { ok: false, reason: 'connection' };
  }
  if (status === 200 && (await beginsAs(type, path))) return undefined;
  return { ok: false, reason: 'refused', status, text: await fs.readFile(path, 'utf8') };
}

/** Gives a transfer up when nothing of it has come for a minute: the phone itself would wait for ever. */
function unlessStill(task: Transfer): Promise<FetchBlobResponse> {
  return new Promise((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout>;
    function wait() {
      clearTimeout(timer);
      timer = setTimeout(() => {
        task.cancel();
        reject(new Error('The transfer stands still'));
      }, 60_000);
    }
    wait();
    task.progress(wait);
    task.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

async function beginsAs(type: FileType, path: string): Promise<boolean> {
  const beginning = `${path}-beginning`;
  try {
    await fs.slice(path, beginning, 0, 6);
    return (await fs.readFile(beginning, 'base64')).startsWith(beginnings[type]);
  } finally {
    await removeFile(beginning);
  }
}

/** Android's own folder is the cache: it is the one that the share sheet may read from. */
async function keep(path: string, { name }: FileName): Promise<string> {
  const folder = Platform.OS === 'ios' ? fs.dirs.DocumentDir : fs.dirs.CacheDir;
  const place = `${folder}/${name}`;
  await removeFile(place);
  await fs.mv(path, place);
  return place;
}

/** Like Android, leaves a former download of the same name where it is. */
async function addToDocuments(path: string, { name }: FileName): Promise<string> {
  const [, start = name, ending = ''] = /^(.+)(\.\w+)$/.exec(name) ?? [];
  let place = `${fs.dirs.DocumentDir}/${name}`;
  for (let count = 1; await fs.exists(place); count += 1) {
    place = `${fs.dirs.DocumentDir}/${start} (${count})${ending}`;
  }
  await fs.mv(path, place);
  return place;
}

async function addToDownloads(path: string, file: FileName): Promise<string> {
  if (Platform.OS === 'ios') return addToDocuments(path, file);
  const { name, type } = file;
  const entry = { name, parentFolder: '', mimeType: type };
  const address = await MediaCollection.createMediafile(entry, 'Download');
  try {
    await MediaCollection.writeToMediafile(address, path);
  } catch (error) {
    await removeFile(address);
    throw error;
  }
  await notify(address, file);
  return address.replace(/^file:\/\//, '');
}

async function notify(path: string, { name, type }: FileName): Promise<void> {
  const description = 'File downloaded by download manager.';
  try {
    const notification = { title: name, description, mime: type, path, showNotification: true };
    await android.addCompleteDownload(notification);
  } catch {
    // The file is among the downloads; a phone that shows no notification takes nothing from that.
  }
}

/** Since Android 10 an app may add downloads without being allowed to. */
async function mayAddDownloads(): Promise<boolean> {
  if (Platform.OS !== 'android' || Number(Platform.Version) >= 29) return true;
  const { PERMISSIONS, RESULTS } = PermissionsAndroid;
  try {
    const answer = await PermissionsAndroid.request(PERMISSIONS.WRITE_EXTERNAL_STORAGE);
    return answer === RESULTS.GRANTED;
  } catch {
    return false;
  }
}

/** Does nothing when there is no such file. */
export async function removeFile(path: string): Promise<void> {
  try {
    await fs.unlink(path);
  } catch {
    // It was never written, or has been moved to its place.
  }
}
