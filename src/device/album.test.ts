/*
 * Runs `save` against a file system held in a map, to check what reaches the album, what the user
 * is told and what stays behind in the download folder. Permission and album are mocked; before
 * each test the permission is granted again and the folder holds one picture of the user's.
 */
import { saveToLibraryAsync } from 'expo-media-library';
import { surroundings } from '@/core/surroundings';
import { save } from './album';
import { getDownloadFilePath } from './downloads';
import { checkMultiplePermission } from './permissions';

/**
 * Address to content: a download stores the address it came from, something merely created stores
 * an empty text. That difference lets the tests tell files from empty entries.
 */
const mockFiles = new Map<string, string>();

// Jest lifts this call above the imports and lets its factory use `mockFiles` only because the
// name begins with `mock`.
jest.mock('expo-file-system', () => {
  class Entry {
    uri: string;
    constructor(...parts: (string | Entry)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri).replace(/\/$/, '')).join('/');
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    create() {
      // Creating something twice fails, so the code under test has to look at `exists` first.
      if (this.exists) throw new Error('exists');
      mockFiles.set(this.uri, '');
    }
    delete() {
      mockFiles.delete(this.uri);
    }
    static async downloadFileAsync(address: string, file: Entry) {
      // Fails before anything is written, as a server error would.
      if (address.includes('broken')) throw new Error('500');
      mockFiles.set(file.uri, address);
    }
  }
  return { File: Entry, Directory: Entry, Paths: { document: new Entry('file:///app') } };
});
jest.mock('expo-media-library', () => ({ saveToLibraryAsync: jest.fn(async () => undefined) }));
jest.mock('./permissions', () => ({ permissions: {}, checkMultiplePermission: jest.fn(), askForSettings: jest.fn() }));

const allow = jest.mocked(checkMultiplePermission);
const toAlbum = jest.mocked(saveToLibraryAsync);
let messages: string[];

beforeEach(async () => {
  messages = [];
  surroundings.showMessage = (text) => messages.push(text);
  allow.mockImplementation(async (_set, _denied, granted) => granted?.());
  toAlbum.mockClear();
  mockFiles.clear();
  // Has to come after the clearing. It occupies the name `plan.png`, so the download of that name
  // below must get 16 random characters instead of overwriting it.
  mockFiles.set(`${await getDownloadFilePath()}plan.png`, 'saved by the user');
});

// A usable name is kept, with `.jpg` added where it has no ending. A taken, empty or path-like
// name is replaced by a random one, so `..%2F` cannot lead out of the folder.
test.each([
  ['http://host/pic/a.png?x-oss-process=style/large', /^a\.png$/],
  ['http://host/pic/7f3a91', /^7f3a91\.jpg$/],
  ['http://host/pic/plan.png', /^\w{16}\.png$/],
  ['http://host/pic/', /^\w{16}\.jpg$/],
  ['http://host/pic/..', /^\w{16}\.jpg$/],
  ['http://host/..%2F..%2Fdatabase.png', /^\w{16}\.png$/],
])('%s reaches the album under a name of its own and leaves no copy', async (address, name) => {
  await save(address);
  const folder = await getDownloadFilePath();
  const copy = String(toAlbum.mock.calls[0][0]);
  expect(copy.startsWith(folder)).toBe(true);
  expect(copy.slice(folder.length)).toMatch(name);
  // The copy is gone once the album has it; the filter drops empty entries.
  expect([...mockFiles.values()].filter(Boolean)).toEqual(['saved by the user']);
  expect(messages).toEqual(['下载成功,请打开相册查看']);
});

test('a failed download is told and leaves no half a file', async () => {
  await expect(save('http://host/broken.png')).rejects.toThrow('500');
  expect(messages).toEqual(['下载失败']);
  expect([...mockFiles.values()].filter(Boolean)).toEqual(['saved by the user']);
  // The filter above would overlook an empty file, so the count allows just one entry besides the
  // user's picture.
  expect(mockFiles.size).toBe(2);
});

test('a local picture is saved as it is', async () => {
  await save('/tmp/poster.png');
  expect(toAlbum).toHaveBeenCalledWith('file:///tmp/poster.png');
});

test('without the permission the promise stays open', async () => {
  // Neither callback is called, as if the user had not answered in favour.
  allow.mockImplementation(async () => undefined);
  // The timer resolves to undefined after 20 ms; 'saved' would win the race if `save` had settled.
  const outcome = await Promise.race([save('/tmp/a.png').then(() => 'saved'), new Promise((r) => setTimeout(r, 20))]);
  expect(outcome).toBeUndefined();
  expect(toAlbum).not.toHaveBeenCalled();
});
