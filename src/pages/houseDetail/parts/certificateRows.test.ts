/*
 * Checks when a paper counts as uploaded and which note stands beside its holder. The table puts
 * one paper at a time through certificateRows and compares the row found by its title; survey
 * information has a test of its own.
 */
import type { CertificateState, HouseCertificateData, SurveyInfoState } from '@/services/entrustRecords';
import { certificateRows } from './certificateRows';

const there = { hasUpload: true, delegateUserName: '陆远', signDate: '2026-05-09 10:00:00' };
/**
 * The three states differ in two fields: the status tells whether the review is done, the result
 * how it ended.
 */
const waiting: CertificateState = { ...there, examinationStatus: 0 };
const refused: CertificateState = { ...there, examinationStatus: 1, examinationResult: 0 };
const passed: CertificateState = { ...there, examinationStatus: 1, examinationResult: 1 };
const DATE = '登记日期：2026-05-09';

/**
 * Asks for the VIP row as well, so that its title can be found; a title that has no row would make
 * the destructuring throw.
 */
const rowOf = (title: string, papers: Partial<HouseCertificateData>, survey?: SurveyInfoState) => {
  const { isUploaded, holder } = certificateRows(papers, survey, true).find((row) => row.title === title)!;
  return [isUploaded, holder?.note?.text];
};

// With delegateType 2 the signing status decides and the review is ignored: a passed paper with
// status 3 does not count. The status comes as text or as a number, hence '0' and 99.
test.each<[string, keyof HouseCertificateData, object, [boolean, string?]]>([
  ['书面委托协议', 'delegate', waiting, [true, '待审核']],
  ['书面委托协议', 'delegate', refused, [false]],
  ['书面委托协议', 'delegate', { ...there, hasUpload: false, delegateType: 2, perSignStatus: '0' }, [true, '待签署']],
  ['书面委托协议', 'delegate', { ...there, delegateType: 2, perSignStatus: 99 }, [true, DATE]],
  ['书面委托协议', 'delegate', { ...passed, delegateType: 2, perSignStatus: '3' }, [false]],
  ['钥匙委托凭证', 'keyDelegate', refused, [false]],
  ['钥匙委托凭证', 'keyDelegate', passed, [true, DATE]],
  ['VIP服务委托协议', 'vipDelegate', waiting, [true, '待审核']],
  ['契税票', 'deedTax', refused, [true, DATE]],
  ['房产证/身份证明', 'houseRoomAndIdentityInfo', refused, [true, undefined]],
  ['原始购房合同', 'houseContract', {}, [false]],
])('%s as %s %j', (title, field, paper, expected) => {
  // Reading both places turns a short [false] into a pair with undefined, the shape that rowOf
  // returns.
  expect(rowOf(title, { [field]: paper })).toEqual([expected[0], expected[1]]);
});

// A refused survey is not uploaded, yet keeps its holder and note, unlike the papers above.
test('survey information stands there where it applies, and names who filed it even when it was refused', () => {
  expect(certificateRows({}, { isCompute: false }, false).map(({ title }) => title)).not.toContain('实勘信息');
  expect(rowOf('实勘信息', {}, { isCompute: true, status: 2, createBy: '陆远' })).toEqual([false, '已驳回']);
  expect(rowOf('实勘信息', {}, { isCompute: true })).toEqual([false, undefined]);
});
