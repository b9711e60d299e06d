/*
 * Lays down matters between stores for a regional manager to decide. The second to fourth stores
 * each supply an agent, who tips off one house of a store three places further on, reports the
 * certificate of another and asks to maintain a third. The first turn is then decided against the
 * agent throughout, while the other two stay open.
 */
import type { Approval } from './approvals';
import { tipOffs } from './houseApprovals';
import { type HousePaper, paperState } from './housePapers';
import { decidersAbout } from './houseRights';
import { DAY, HOUSE_STATUS, type House } from './houses';
import { reportPaper } from './paperReports';
import { stores } from './stores';
import type { World } from './world';

const HOUR = 3_600_000;

/**
 * Both lists are read by turn, so they need an entry for each of the three stores.
 */
const findings = ['业主表示房子已委托我店独家销售', '该门牌住的是另一户', '业主电话已停机，房源无法核实'];
const wishes = ['业主希望由我继续跟进', '我是业主的老邻居，可以随时带看', '原维护人已一个月没有联系业主'];

/** What agents want of houses that another store looks after; the regional manager has decided the first of each kind. */
export function seedRegionalAudits(world: World) {
  const { approvals, housePapers, maintainApplications, staff, today } = world;
  // Looks at the first post alone, and so expects everybody on the staff to have one.
  const regional = staff.find(({ posts: [{ role }] }) => role === 'CAD');
  const offered = world.housesOf('trade').filter(({ status }) => status === HOUSE_STATUS.onMarket);
  // Returns a list of one or none, so that flatMap drops houses whose certificate is missing or
  // has not passed.
  const certificateOf = (house: House) => {
    const paper = housePapers.of(house, 'certificate') as HousePaper | undefined;
    return paper && paperState(paper) === 'passed' ? [paper] : [];
  };

  // the first store is the one that the app is tried with
  stores.slice(1, 4).forEach(({ id }, turn) => {
    const applicant = staff.find(({ posts: [{ storeId, role }] }) => storeId === id && role === 'A');
    // Turns 0, 1 and 2 read stores 4, 5 and 6, so the list of stores must have at least seven.
    const [reported, wanted, ...others] = offered.filter(({ storeId }) => storeId === stores[turn + 4].id);
    const [paper] = others.flatMap(certificateOf);
    // A paper comes from the third house or a later one, so finding it also proves that reported
    // and wanted exist.
    if (!applicant || !paper) return;
    // Turn 0 lies four days before today and turn 2 two days, each ten hours on.
    const at = today - (4 - turn) * DAY + 10 * HOUR;
    const tasks = [
      approvals.open(tipOffs, {
        type: 9,
        applicant,
        storeId: id,
        at,
        about: { house: reported, causes: [2], text: findings[turn], photos: [], calls: [] },
        content: `${reported.community.name}（${reported.code}）被举报信息不实`,
        steps: [decidersAbout(reported, applicant)],
      }),
      reportPaper(world, { paper, reason: '产证面积与房源不符', photos: [] }, { applicant, storeId: id, at }),
    ];
    const end = at + 3 * HOUR;
    const refused = { status: 2, checkedAt: end, rejectReason: '请先与现维护人协商' } as const;
    const asked = { house: wanted, applicant, storeId: id, reason: wishes[turn], createdAt: at };
    maintainApplications.keep(turn ? { ...asked, status: 0 } : { ...asked, ...refused });
    const decision = { passed: false, reason: '已与业主核实，信息无误' };
    // Runs after both tasks are open, and for turn 0 alone; the refusal of its application was
    // already kept above.
    for (const task of turn ? [] : tasks) approvals.finishStep(task as Approval, decision, regional, end);
  });
}
