/*
 * Follows key papers through their whole course: filed, judged, reported by someone else and
 * refuted. One world is shared by the tests, and houseWithVoucher gives a test a house without a
 * key paper and files a fresh voucher on it. Requests go through the three areas where the reply
 * matters, while the steps leading up to it are often taken on the world directly.
 */
import { DEFAULT_API } from '@/core/api';
import type { AccusationRecord } from '@/services/accusationAuditService';
import type { CertificateAuditRow } from '@/services/certificateAuditService';
import type { KeyEntrust } from '@/services/entrustRecords';
import type { KeyEntrustPaper } from '@/services/paperReviewRecords';
import { answersOf } from '../answersOf';
import { askedBy } from '../world/approvals';
import type { House } from '../world/houses';
import { reportPaper } from '../world/paperReports';
import { type Account, takePost } from '../world/people';
import { World } from '../world/world';
import { housePapersArea } from './housePapers';
import { paperAuditArea } from './paperAudit';
import { writtenEntrustArea } from './writtenEntrust';

const world = new World();
const [luyuan, colleague, manager, stranger] = ['luyuan', 'xujianing', 'zhoumin', 'jiangxin'].map(
  (name) => world.account(name)!,
);
const answer = answersOf(world, writtenEntrustArea, housePapersArea, paperAuditArea);
/**
 * The id is the one in the route; it stays empty for requests that carry theirs in the body.
 */
const ask = <T>(route: string, user: Account, id = '', body?: object) => answer<T>(route, { user, ids: [id], body });

/**
 * Large enough that a row the tests look for isn't lost on a later page.
 */
const PAGE = { page: 1, size: 500 };
const audits = (user: Account, filter: object = {}) =>
  ask<{ data: CertificateAuditRow[] }>(DEFAULT_API.POST_CERTIFICATE_LIST, user, '', { ...PAGE, ...filter }).data;

/** A house of luyuan's to which a colleague has the key, by a voucher that waits. */
function houseWithVoucher() {
  // Only a house without a key paper will do, so that the voucher filed next is the one the tests
  // act on.
  const house = world
    .housesOf('trade')
    .find((one) => one.roles.maintainer === luyuan.id && !world.housePapers.of(one, 'key')) as House;
  const voucher = { keyType: 2, keyPassword: '12ab', uploadImageIds: 'a' };
  const paper = world.housePapers.file(house, 'key', colleague, voucher);
  return { house, paper, approvalId: paper.review!.id };
}
const readVoucher = (user: Account, house: House) => ask<KeyEntrust>(DEFAULT_API.KEY_ENTRUST, user, house.id);

test('who judges a paper, and nobody else, sees it in his list and refuses it with reasons', () => {
  const { house, approvalId } = houseWithVoucher();
  const isListed = (user: Account, filter?: object) =>
    audits(user, filter).some((row) => row.approvalId === approvalId);
  // Having filed the paper gives the colleague no place in the audit list; only the manager, who
  // judges it, finds it there.
  expect([manager, colleague, stranger].map((user) => isListed(user))).toEqual([true, false, false]);
  const route = DEFAULT_API.GET_KEYINFOENTRUST;
  expect(ask<KeyEntrustPaper>(route, manager, approvalId)).toMatchObject({ keyPassWord: '****', submitBy: '许佳宁' });
  // A paper the user doesn't judge is reported as absent, not as forbidden.
  expect(() => ask(route, colleague, approvalId)).toThrow('审批不存在');
  // The password stays masked even for the manager who judges the voucher, while the colleague who
  // filed it reads it in full.
  expect([manager, colleague].map((user) => readVoucher(user, house).keyPassword)).toEqual(['****', '12ab']);

  const reject = (decision: object) =>
    ask(DEFAULT_API.POST_CERTIFICATE_REJECT, manager, '', { approvalId, examinationResult: 0, ...decision });
  // A remark of blanks is trimmed away and counts as no reason. The refusal leaves the task open,
  // so the next call can still decide it.
  expect(() => reject({ remark: ' ' })).toThrow('请选择驳回原因');
  reject({ remark: '缺页', rejectReasonList: ['3', '1'] });
  expect(house.roles.key).toBeUndefined();
  // The decision moves the paper from the waiting ones (status 0) to the decided ones (status 1),
  // with result 0 for rejected.
  expect(isListed(manager, { examinationStatus: 0 })).toBe(false);
  expect(isListed(manager, { examinationStatus: 1, examinationResult: [0] })).toBe(true);
  const reasons = ask(DEFAULT_API.GET_APPROVAL_REJECT_REASON_CONTENT, manager, approvalId);
  // Reasons went in as ids and come back as their texts, in a list apart from the free remark.
  expect(reasons).toEqual({ rejectReasonTextList: ['缺少业主签名', '照片不清晰'], remark: '缺页' });
  expect(() => reject({ remark: '再次' })).toThrow('已被处理');
});

test('an accusation that passes takes the paper out of account; its judge can still read it once there is another', () => {
  const { house, paper, approvalId } = houseWithVoucher();
  // A paper has to pass first, since the test is about an accusation undoing one that already
  // counts. takePost turns the account into the acting user that decide expects.
  world.approvals.decide(paper.review!, takePost(manager), { passed: true });
  const { id } = reportPaper(world, { paper, reason: '钥匙已取回', photos: ['a'] }, askedBy(takePost(luyuan)));
  // A function and not a value, so that it asks again after the decision, when the accusation must
  // be gone from the open ones.
  const waiting = () =>
    ask<{ data: AccusationRecord[] }>(DEFAULT_API.HOUSE_CERTIFICATE_ACCUSATION_LIST, manager, '', {
      ...PAGE,
      status: 0,
    }).data.find((row) => row.id === id);
  expect(waiting()).toMatchObject({ certificateType: 2, houseType: 0, attachmentList: ['http://platform/img/a'] });

  const decide = (user: Account, decision: object) =>
    ask(DEFAULT_API.HOUSE_CERTIFICATE_ACCUSATION_AUDIT_APPROVED, user, '', { id, ...decision });
  // Neither failed attempt may settle the task: luyuan, who made the accusation, can't judge it,
  // and the manager can't turn it down without a reason. The third call still finds it open.
  expect(() => decide(luyuan, { status: 1 })).toThrow('暂无权限');
  expect(() => decide(manager, { status: 2 })).toThrow('请输入驳回原因');
  decide(manager, { status: 1 });
  expect([house.roles.key, waiting()]).toEqual([undefined, undefined]);
  // The audit that had passed now reads as rejected, although nobody rejected it: the result
  // follows the paper's present state.
  expect(audits(manager).find((row) => row.approvalId === approvalId)).toMatchObject({ examinationResult: 0 });

  world.housePapers.keep(house, 'key', luyuan, { keyType: 1, keyCount: '2' });
  // The new paper was kept with a count and no password, yet the manager gets the mask all the
  // same.
  expect(readVoucher(manager, house).keyPassword).toBe('****');
  expect(readVoucher(luyuan, house).keyCount).toBe('2');
  expect(() => readVoucher(stranger, house)).toThrow('暂无权限');
});

test('a paper that was filed anew does not escape what is said against it', () => {
  const { house, paper } = houseWithVoucher();
  world.approvals.decide(paper.review!, takePost(manager), { passed: true });
  const { id } = reportPaper(world, { paper, reason: '钥匙已取回', photos: [] }, askedBy(takePost(luyuan)));
  // Filed after the accusation was made, which names only the earlier paper. When the accusation
  // passes, the later one must be refuted with it and the key role stay empty.
  const next = world.housePapers.file(house, 'key', colleague, { keyType: 1, keyCount: '2' });
  ask(DEFAULT_API.HOUSE_CERTIFICATE_ACCUSATION_AUDIT_APPROVED, manager, '', { id, status: 1 });
  expect([next.isRefuted, house.roles.key]).toEqual([true, undefined]);
});

test('an agreement whose term is over has passed and run out', () => {
  // Asks for passed and run-out papers together. The world itself has to hold at least one of
  // each, as the test files none.
  const results = audits(manager, { examinationStatus: 1, examinationResult: [1, 2] }).map(
    (row) => row.examinationResult,
  );
  expect(results).toContain(2);
  expect(results).toContain(1);
});
