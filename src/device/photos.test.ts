/*
 * Feeds `pickFilm` made-up album entries and checks the film it returns or the text it shows. The
 * picker and the still are faked, so the limits, the units and the moment of the still are what is
 * tried.
 */
import { type ImagePickerAsset, launchImageLibraryAsync } from 'expo-image-picker';
import { surroundings } from '@/core/surroundings';
import { takeStill } from './filmStill';
import { pickFilm } from './photos';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn(), VideoExportPreset: {} }));
jest.mock('./filmStill', () => ({ takeStill: jest.fn() }));

const tell = jest.spyOn(surroundings, 'showMessage');
const MB = 1024 * 1024;
const pick = (asset: Partial<ImagePickerAsset>) => {
  // The size is given, so no file has to be measured; the duration is in milliseconds, as phones
  // tell it.
  const film = { uri: 'file:///a.mp4', mimeType: 'video/mp4', fileSize: MB, duration: 4000, ...asset };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [film as ImagePickerAsset] });
  return pickFilm({ isMp4: true });
};

test('a short film shows its last picture, and one without any is picked all the same', async () => {
  jest.mocked(takeStill).mockResolvedValueOnce('file:///a.jpg');
  await expect(pick({})).resolves.toMatchObject({ duration: 4, still: 'file:///a.jpg' });
  // 4000 ms are 4 seconds, and the still is taken 0.1 before the end; the film of 60 seconds below
  // gets it at 10.
  expect(takeStill).toHaveBeenLastCalledWith('file:///a.mp4', 3.9);
  jest.mocked(takeStill).mockRejectedValueOnce(new Error('no picture'));
  // Exactly 100 MB still passes; one byte more, as in the cases below, is refused.
  await expect(pick({ duration: 60_000, fileSize: 100 * MB })).resolves.toMatchObject({ duration: 60, still: '' });
  expect(takeStill).toHaveBeenLastCalledWith('file:///a.mp4', 10);
});

test.each([
  [{ uri: 'file:///a.mov', mimeType: 'video/quicktime' }, '仅支持MP4格式的视频'],
  [{ fileSize: 100 * MB + 1 }, '视频大小不能超过100M'],
])('%p is refused with a text', async (asset, text) => {
  await expect(pick(asset)).resolves.toBeUndefined();
  expect(tell).toHaveBeenLastCalledWith(text);
});
