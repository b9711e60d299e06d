/*
 * Pins down how a saved survey turns into the editor's photos, which faults stop a save, and what
 * is sent back. `cell` builds a saved entry and `loaded` runs entries through `picturesOf` with a
 * small room tree, while `photo` builds the editor's form for `faultIn` and `cellsOf`.
 */
import type { SurveyCell } from '@/services/houseRecords';
import { cellsOf, faultIn, picturesOf, type SurveyPicture } from './surveyPictures';

/**
 * Name codes count only within their type: 2 is known under type 1 and 1 under type 2. Type 9 is
 * left out, so a photo that carries it must come back with zeros.
 */
const tree = [
  { name: '厅', index: 1, describeVOList: [{ name: '客厅', index: 2, describeVOList: [{ name: '全景', index: 1 }] }] },
  { name: '室', index: 2, describeVOList: [{ name: '卧室', index: 1 }] },
];
const cell = (cellImgUrl: string, roomType: number | null, roomName: number | null, isTitle = false): SurveyCell => ({
  cellImgUrl,
  cellImgId: null,
  roomType,
  roomName,
  roomDescribe: null,
  isTitle,
});
const loaded = (...cells: SurveyCell[]) => picturesOf(cells, tree);

test('a saved survey shows each photo once, the title picture before all, and only rooms that are still known', () => {
  // The first 'a' gives way to the later one, which is why rooms 2 and 1 stay. 'cover' is kept as
  // title although its repeat comes later, and 'b' loses both codes with its unknown type 9.
  const { pictures, plan } = loaded(
    cell('a', 1, 2),
    cell('cover', null, null, true),
    cell('cover', 1, 2),
    cell('b', 9, 2),
    cell('a', 2, 1),
    cell('plan', null, 0),
  );
  expect(plan).toBe('plan');
  expect(
    pictures.map(({ imgUrl, isTitle, funcTypeIndex, funcNameIndex }) => [
      imgUrl,
      isTitle,
      funcTypeIndex,
      funcNameIndex,
    ]),
  ).toEqual([
    ['cover', true, 0, 0],
    ['b', false, 0, 0],
    ['a', false, 2, 1],
  ]);
});

test('only the code 0 marks a floor plan; one without a picture takes away the plan that showed', () => {
  expect(loaded(cell('cover', null, null, true))).toMatchObject({ plan: undefined, pictures: [{ imgUrl: 'cover' }] });
  expect(loaded(cell('', null, 0)).plan).toBe('');
  // The cast lets a text through where the type wants a number, as a reply may carry the code
  // either way.
  const asText = { ...cell('plan', null, 0), roomName: '0' as unknown as number };
  expect(loaded(asText)).toEqual({ plan: 'plan', pictures: [] });
});

const photo = (change: Partial<SurveyPicture> = {}): SurveyPicture => ({
  imgUrl: 'a',
  isTitle: false,
  funcTypeIndex: 1,
  funcNameIndex: 2,
  typeNameIndex: 0,
  ...change,
});
const title = photo({ isTitle: true, funcTypeIndex: 0, funcNameIndex: 0 });

test.each<[SurveyPicture[], number | undefined, string | undefined]>([
  [[], undefined, '请上传实勘图'],
  [[title], undefined, '请至少上传2张实勘图'],
  [[title, photo(), photo()], 2, '最多只能上传2张实勘图'],
  [[title, photo(), photo()], 0, undefined],
  [[title, photo({ funcTypeIndex: 0, funcNameIndex: 0 })], 0, '请选择功能间类型'],
  [[title, photo({ funcNameIndex: 0 })], 0, '请选择功能间名称'],
  [[photo(), photo()], 0, '请设置标题图'],
])('%j with at most %p: %p', (pictures, most, fault) => expect(faultIn(pictures, { least: 2, most })).toBe(fault));

test('the title picture is sent without codes', () => {
  // The photo is given type 1 on purpose: the title flag must win over a code that is still set.
  expect(cellsOf([{ ...title, funcTypeIndex: 1 }])[0]).toMatchObject({
    roomType: null,
    roomName: null,
    roomDescribe: null,
  });
});
