/*
 * Checks which rows paperRows builds and what a user may do with each. Every case starts from a
 * house without papers and a user called 'me', then overrides the house, single papers or the
 * survey, so an expectation depends on the few fields it names. rowsOf gives the full list, rowOf
 * picks one row out by its title.
 */
import type { CertificateState, HouseCertificateData, SurveyInfoState } from '@/services/entrustRecords';
import { paperStatesOf } from '@/services/paperStates';
import { type HubParams, paperRows } from './paperRows';

const none: CertificateState = { hasUpload: false };
const noPapers: HouseCertificateData = {
  delegate: none,
  keyDelegate: none,
  vipDelegate: none,
  deedTax: none,
  houseRoomAndIdentityInfo: none,
  houseContract: none,
  houseDetailVideoInfoVO: [],
};
const house: HubParams = {
  id: '1',
  type: 'preOwned',
  isUploadTag: true,
  createTime: '2026-03-01 09:00:00',
  currentTime: '2026-03-20 09:00:00',
};
/**
 * Exactly seven days after createTime, the last moment at which the first days still count: one
 * second more opens all papers in the first test.
 */
const young = { ...house, currentTime: '2026-03-08 09:00:00' };

/**
 * papers is spread over noPapers, so a key that is present replaces the blank paper even when its
 * value is undefined.
 */
const rowsOf = (params: HubParams, papers: Partial<HouseCertificateData> = {}, survey?: SurveyInfoState) =>
  paperRows({ params, userId: 'me', papers: { ...noPapers, ...papers }, survey, showsVip: true });
const rowOf = (title: string, ...given: Parameters<typeof rowsOf>) =>
  rowsOf(...given).find((row) => row.title === title);

const byOther = { hasUpload: true, delegateUserId: 'other', delegateUserName: '许佳宁' };
const byMe = { hasUpload: true, delegateUserId: 'me' };
const passed = { examinationStatus: 1, examinationResult: 1 };
const refused = { examinationStatus: 1, examinationResult: 0 };

test('the first days keep strangers from all papers but tax bill and purchase contract', () => {
  // Titles the user could file now: the row has to react to a tap and its form has to take a new
  // paper.
  const open = (params: HubParams) =>
    rowsOf(params, {}, { isCompute: true })
      .filter(({ isActive, add }) => isActive && add)
      .map(({ title }) => title);
  expect(open(young)).toEqual(['契税票', '原始购房合同']);
  // Any one of these flags lifts the lock. 7 is the full list: five fixed papers, VIP because the
  // house is preOwned, and the survey because isCompute is set.
  for (const own of [{ isMaintainer: true }, { isDiscover: true }, { otherDiscoverUploadTag: true }]) {
    expect(open({ ...young, ...own })).toHaveLength(7);
  }
  expect(open({ ...young, currentTime: '2026-03-08 09:00:01' })).toHaveLength(7);
  expect(open({ ...house, isUploadTag: false })).toEqual([]);
});

// The expected values are isUploaded, isActive and add. All cases run on the young house, yet none
// is locked, because hasUpload is true in each, even after a refusal.
test.each([
  ['a refused entrust opens anew for its holder', { ...byMe, ...refused, delegateType: 1 }, [false, true, true]],
  ['and stays closed to others', { ...byOther, ...refused, delegateType: 1 }, [false, false, true]],
  ['an agreement waits for its signature', { ...byMe, delegateType: 2, perSignStatus: '0' }, [true, true, false]],
  ['one that was not signed counts as none', { ...byMe, delegateType: 2, perSignStatus: '5' }, [false, true, true]],
])('%s', (_case, delegate, expected) => {
  const row = rowOf('书面委托协议', young, { delegate });
  expect([row?.isUploaded, row?.isActive, row?.add]).toEqual(expected);
});

// The null reply still gives five rows: no survey was passed and the VIP entry comes back empty,
// so both optional rows drop out.
test('codes may come as texts, and papers of which a reply says nothing can be filed', () => {
  const waiting = { ...byMe, examinationStatus: '0' } as unknown as CertificateState;
  const rows = rowsOf(house, paperStatesOf({ delegate: waiting }));
  expect(rows[0]).toMatchObject({ isUploaded: true, holder: { mark: { text: '待审核' } } });
  expect(rows.slice(1).every(({ isActive, add }) => isActive && add)).toBe(true);
  expect(rowsOf(house, paperStatesOf(null))).toHaveLength(5);
});

test('what another agent holds can be reported once it counts', () => {
  // isUploadTag is false here, so reporting does not depend on the right to upload.
  const key = (state: object) =>
    rowOf('钥匙委托协议', { ...house, isUploadTag: false }, { keyDelegate: { ...byOther, reportTag: true, ...state } });
  expect(key(passed)).toMatchObject({ canReport: true, holder: { role: '当前上传人：', isForeign: true } });
  expect(key({ examinationStatus: 0 })).toMatchObject({
    canReport: false,
    holder: { role: '当前钥匙人：', mark: { text: '待审核' } },
  });
  expect(key({ ...passed, reportTag: false })?.canReport).toBe(false);

  // No reportTag is set, so canReport stays false, while surveyRow works out isForeign without
  // looking at that tag.
  const survey = { isCompute: true, status: 1, uploadId: 'other', createBy: '许佳宁' };
  expect(rowOf('实勘信息', house, {}, survey)).toMatchObject({ canReport: false, holder: { isForeign: true } });
});
