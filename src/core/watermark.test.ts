/*
 * Compares whole picture addresses, with the host mocked so that no real configuration takes part.
 */
import { getHouseImgWatermark, watermark } from './watermark';

jest.mock('./config', () => ({ config: { getDomain: () => ({ IMG_WATERMARK: 'https://mark.test' }) } }));

// Arguments left out become kind 1 and size `s`; an empty id gives no address at all, not one
// without a picture.
test.each([
  [['p1'], 'https://mark.test/p1/1?x-oss-process=style/asmall'],
  [['p1', 2, 'm'], 'https://mark.test/p1/2?x-oss-process=style/acommon'],
  [[''], ''],
] as [Parameters<typeof getHouseImgWatermark>, string][])('%p gives %s', (picture, address) =>
  expect(getHouseImgWatermark(...picture)).toBe(address),
);

test('the styles of a brand carry the mark of that brand', () => {
  expect(watermark.qz.l).toBe('?x-oss-process=style/web_large_serafo');
});
