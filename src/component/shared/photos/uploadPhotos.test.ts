/*
 * Runs `photoUploads` against a mocked service and looks at what a caller and a user would notice:
 * the lists handed to the callback and the text on display. Photos are told apart by their
 * addresses, and some addresses make the mocked upload fail or take longer.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { surroundings } from '@/core/surroundings';
import type { Photo } from '@/device/photos';
import { baseApi } from '@/services/baseService';
import { photoUploads } from './uploadPhotos';

// The form is replaced by the bare address, so the mocked `uploadFile` can tell from it which
// photo it got.
jest.mock('@/services/baseService', () => ({
  uploadForm: async (address: string) => address,
  baseApi: { uploadFile: jest.fn() },
}));

const photo = (url: string, fileSize = 1): Photo => ({ url, width: 10, height: 10, fileSize });
/**
 * One byte over the 10 MB that apply when `maxMegabytes` is absent.
 */
const tooLarge = photo('large', 10 * 1024 * 1024 + 1);

/**
 * The text last shown by a toast or a loading notice; empty once a loading notice has ended with
 * nothing after it.
 */
let shown: string;
let lists: unknown[][];
const target = (held: string[], limitNum: number) => ({
  imageArray: held,
  limitNum,
  // Keeps each list in the order of the calls, so the tests see the steps between as well as the
  // result.
  callBackFun: (list: unknown[]) => lists.push(list),
});

beforeEach(() => {
  jest.clearAllMocks();
  shown = '';
  lists = [];
  for (const kind of ['show', 'success', 'fail'] as const) {
    jest.spyOn(Toast, kind).mockImplementation((...[text]: unknown[]) => {
      shown = String(text);
      return { update: jest.fn(), destroy: jest.fn() };
    });
  }
  // Ending a notice clears only its own text, so a message shown in the meantime survives, as a
  // toast does on top of an ended notice.
  surroundings.showLoading = (text = '') => {
    shown = text;
    return () => {
      if (shown === text) shown = '';
    };
  };
  jest.mocked(baseApi.uploadFile).mockImplementation(async (form) => {
    const address = String(form);
    if (address === 'broken') throw new Error('refused');
    // Lets photos that were picked later finish first.
    if (address === 'slow') await new Promise((resolve) => setTimeout(resolve, 20));
    return { httpPath: address, id: `id of ${address}` };
  });
});

test('each picture added gives the caller a new list, and leaves its own alone', async () => {
  const held = ['a'];
  await photoUploads(target(held, 4)).addPicked([photo('b'), photo('c')]);
  expect(lists).toEqual([
    ['a', 'b'],
    ['a', 'b', 'c'],
  ]);
  expect(held).toEqual(['a']);
  expect(shown).toBe('');
});

test('where all belong together, none is uploaded when there is no room for one', async () => {
  const pages = photoUploads({ ...target(['a'], 3), takesAllOrNone: true });
  // Three are picked for two places, so the whole choice is turned away; the two picked below fit
  // exactly.
  await pages.addPicked([photo('b'), photo('c'), photo('d')]);
  expect(shown).toBe('最多只能上传3张');
  expect(baseApi.uploadFile).not.toHaveBeenCalled();
  await pages.addPicked([photo('slow'), photo('c')]);
  expect(lists.at(-1)).toEqual(['a', 'slow', 'c']);
});

// With one of 2 places taken, only 'b' fits and 'c' is cut off. The second case has a limit of 3,
// so there is room for both and size alone decides.
test.each([
  ['for which there was no room', [photo('b'), photo('c')], '最多上传2张图片'],
  ['that were too large', [tooLarge, photo('b')], '图片不超过10M', 3],
])('a form that wants it is told of photos %s', async (_which, picked, message, limit = 2) => {
  await photoUploads({ ...target(['a'], limit), tellsLeftOut: true }).addPicked(picked);
  expect(lists).toEqual([['a', 'b']]);
  expect(shown).toBe(message);
});

// An undefined list means that the callback was not called at all. An empty message means that
// photos were left out without a word, as `tellsLeftOut` is not set.
test.each([
  [
    'a failure is told although a later upload succeeds',
    [photo('broken'), photo('b')],
    ['b'],
    '上传文件失败,请重新上传',
  ],
  ['one that is too large is left out', [tooLarge, photo('b')], ['b'], ''],
  ['all too large', [tooLarge, tooLarge], undefined, '图片不超过10M'],
  ['more than there is room for', [photo('b'), photo('c'), photo('d')], ['b', 'c'], ''],
])('album: %s', async (_what, picked, list, message) => {
  await photoUploads(target([], 2)).addPicked(picked);
  expect(lists.at(-1)).toEqual(list);
  expect(shown).toBe(message);
});

test('photos join the list in the order picked, however long each upload takes', async () => {
  await photoUploads(target([], 3)).addPicked([photo('slow'), photo('b')]);
  expect(lists).toEqual([['slow'], ['slow', 'b']]);
});

test('uploaded in turn, all of them join the list or none', async () => {
  const options = { ...target([], 5), inTurn: true, maxMegabytes: 15 };
  await photoUploads(options).addPicked([tooLarge, photo('b')]);
  // 'c' is uploaded but does not join the list, because 'broken' fails after it; 'd' is not sent
  // at all. With the two from before, that makes four calls.
  await photoUploads(options).addPicked([photo('c'), photo('broken'), photo('d')]);
  expect(lists).toEqual([['large', 'b']]);
  expect(baseApi.uploadFile).toHaveBeenCalledTimes(4);
});

// Room for a taken photo is checked only when its upload has arrived, for picked ones before
// anything is sent.
test('a photo taken for a full list is uploaded and then refused, one picked for it is not uploaded', async () => {
  const uploads = photoUploads(target(['a'], 1));
  await uploads.addTaken(photo('b'));
  expect(shown).toBe('最多上传1张图片');
  expect(baseApi.uploadFile).toHaveBeenCalledTimes(1);
  await uploads.addPicked([photo('c')]);
  expect(baseApi.uploadFile).toHaveBeenCalledTimes(1);
  expect(lists).toEqual([]);
});
