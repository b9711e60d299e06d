/*
 * Fills the first store's desk with matters to judge: reported listings, survey photos and
 * applications to look after a house, some decided and some waiting. The team and its houses are
 * collected once and handed to the seeders. Tip-offs and uploads go through the approvals, opened
 * and then finished with past times, while applications are kept directly with their final status.
 * Picks depend on the turn of a loop and not on chance.
 */
import type { Asked } from './approvals';
import { tipOffs } from './houseApprovals';
import { DAY, HOUSE_STATUS, type House, type HouseKind } from './houses';
import type { Account } from './people';
import { stores } from './stores';
import { type SurveyUpload, shownSurvey, surveyUploads } from './surveyUploads';
import type { World } from './world';

const HOUR = 3_600_000;
/** More than a page. */
const MANY = 12;
/** What the store asks in other matters is newer. */
const WAITING_SINCE = 6;
/**
 * In days before today. Tip-offs and uploads refused in the loops were filed 15 to 26 days ago;
 * waiting ones are 6 to 8.75 days old, as a turn adds a quarter of a day.
 */
const DECIDED_SINCE = 15;

interface Store {
  manager: Account;
  agents: Account[];
  /** On the market and with photos. */
  houses: Record<HouseKind, House[]>;
}

const nameOf = ({ community, code }: House) => `${community.name}（${code}）`;

/** Turns through a list. */
const at = <T>(list: T[], turn: number) => list[turn % list.length];

/** A day some time ago, in working hours. */
const dayAgo = ({ today }: World, days: number, turn: number) =>
  today - days * DAY + (9 + ((turn * 5) % 10)) * HOUR + turn * 430_000;

const findings = [
  { causes: [2], text: '电话联系业主，房子已经自住，不再出售' },
  { causes: [3], text: '号码打过去是中介，不是业主本人' },
  { causes: [4], text: '上门核实，该门牌住的是另一户' },
  { causes: [2, 3], text: '业主上周已委托别家成交，电话也换了' },
];
const doubts = ['已与业主核实，房源在售', '举报内容与实际不符', '业主电话已更新，房源有效', '缺少凭证，请补充后再提交'];

function seedTipOffs(world: World, { manager, agents, houses }: Store) {
  const { approvals } = world;
  const [{ storeId }] = manager.posts;
  const report = (house: House, turn: number, createdAt: number) => {
    // Whoever looks after a house does not report it, so the applicant comes from the others.
    const others = agents.filter(({ id }) => id !== house.roles.maintainer);
    return approvals.open(tipOffs, {
      type: 9,
      storeId,
      applicant: at(others, turn),
      at: createdAt,
      about: { house, ...at(findings, turn), photos: house.pictureIds.slice(0, turn % 4), calls: [] },
      content: `${nameOf(house)}被举报信息不实`,
    });
  };
  // Turns divisible by 3 give a house to let, the others one for sale. Turn 1 takes trade house 43
  // for the refused report and turn 13 takes house 79 for the waiting one, so the two differ while
  // the list is long enough; a shorter one wraps round.
  const offered = (turn: number) => at(turn % 3 ? houses.trade : houses.rent, 40 + turn * 3);

  // those that had passed are why these houses are off the market
  const reported = world.dataBank
    .filter(({ bank, community }) => bank.status === 4 && community.area.region === manager.posts[0].region)
    .filter(({ bank }) => bank.droppedAt < world.today - DECIDED_SINCE * DAY)
    .slice(0, MANY);
  // The report is dated five hours before the drop and passed at the moment of it. These houses
  // have a `bank` already, so the pass does not drop them a second time.
  reported.forEach((house, turn) => {
    const { droppedAt } = house.bank;
    approvals.finishStep(report(house, turn, droppedAt - 5 * HOUR), { passed: true }, manager, droppedAt);
  });
  for (let turn = 0; turn < MANY; turn += 1) {
    const refused = dayAgo(world, DECIDED_SINCE + turn, turn);
    const decision = { passed: false, reason: at(doubts, turn) };
    approvals.finishStep(report(offered(turn), turn, refused), decision, manager, refused + 3 * HOUR);
    report(offered(turn + MANY), turn, dayAgo(world, WAITING_SINCE + turn / 4, turn));
  }
}

const faults = ['照片不清晰，请重新上传', '标题图请换成客厅全景', '卧室照片与户型不符', '照片带有其他平台水印'];

function seedUploads(world: World, { manager, agents, houses }: Store) {
  const { approvals } = world;
  const [{ storeId }] = manager.posts;
  // nothing that the first one has filed waits
  const [, ...others] = agents;
  const file = (house: House, asked: Asked, more: Partial<SurveyUpload> = {}) =>
    approvals.open(surveyUploads, {
      ...asked,
      type: house.kind === 'trade' ? 12 : 42,
      about: { ...shownSurvey(house), ...more },
      content: `${nameOf(house)}实勘图`,
    });

  for (let turn = 0; turn < MANY; turn += 1) {
    // the newest houses are left alone
    const list = turn % 3 ? houses.rent : houses.trade;
    // Three blocks of 12 houses, counted from the end: with 100 in the list, turn 1 takes places
    // 65, 53 and 41. The list needs 60 houses, since a negative place gives none.
    const [passed, refused, waiting] = [3, 4, 5].map((part) => list[list.length - part * MANY + turn]);
    const asked = (days: number, by = agents) => ({ storeId, applicant: at(by, turn), at: dayAgo(world, days, turn) });
    const since = DECIDED_SINCE + turn;
    const end = asked(since).at + 2 * HOUR;
    approvals.finishStep(file(passed, asked(since)), { passed: true }, manager, end);
    approvals.finishStep(file(refused, asked(since)), { passed: false, reason: at(faults, turn) }, manager, end);
    // On turns 0, 4 and 8 the waiting house also has an earlier upload that a newer one replaced;
    // nobody judged that, hence no decider.
    if (turn % 4 === 0) {
      const replaced = file(waiting, asked(since), { isReplaced: true });
      approvals.finishStep(replaced, { passed: false, reason: '已有新的实勘图提交' }, undefined, end);
    }
    file(waiting, asked(WAITING_SINCE + turn / 4, others));
  }
}

const reasons = [
  '业主是我的老客户，委托我继续跟进这套房子',
  '住在同一小区，可以随时带看，近期已有三组客户有意向',
  '现维护人已三周没有跟进，业主希望换人联系',
  '手上有匹配的客户，需要和业主直接沟通价格',
];
const refusals = ['维护人近期跟进正常，暂不调整', '请先与现维护人协商', '业主表示仍由原维护人负责'];

/** Whoever has passed looks after the house since. */
function seedApplications(world: World, { agents, houses }: Store, kind: HouseKind) {
  const { maintainApplications } = world;
  const ofAgent = (agent: Account) => houses[kind].filter(({ roles }) => roles.maintainer === agent.id);
  const keepers = agents.filter((agent) => ofAgent(agent).length > MANY);

  // Counts down so that the oldest is kept first: turn 24 is dated 25 days back, turn 0 one day.
  // Turns 0 to 12 wait; above them, odd ones are refused and even ones passed.
  for (let turn = MANY * 2; turn >= 0; turn -= 1) {
    // Neighbours in the list, so two different agents as long as there are two keepers.
    const [keeper, other] = [at(keepers, turn), at(keepers, turn + 1)];
    const house = at(ofAgent(keeper), 3 + turn);
    const createdAt = dayAgo(world, 1 + turn, turn);
    const checkedAt = createdAt + 4 * HOUR;
    const asked = { house, storeId: keeper.posts[0].storeId, reason: at(reasons, turn), createdAt };
    if (turn <= MANY) maintainApplications.keep({ ...asked, applicant: other, status: 0 });
    else if (turn % 2) {
      const rejectReason = at(refusals, turn);
      maintainApplications.keep({ ...asked, applicant: other, status: 2, checkedAt, rejectReason });
    } else {
      // The house is with the keeper already, so the passed application is the keeper's, and the
      // other one for the same house has lapsed. `takenOn` dates the change to the time of the
      // check.
      maintainApplications.keep({ ...asked, applicant: other, status: 3 });
      maintainApplications.keep({ ...asked, reason: at(reasons, turn + 1), applicant: keeper, status: 1, checkedAt });
      house.takenOn = [{ by: keeper.id, at: checkedAt }];
    }
  }
}

/** Wrong listings, photos and maintainers that the first store had to judge: more than a page of each. */
export function seedHouseAudits(world: World) {
  const [{ id }] = stores;
  const team = world.staff.filter(({ posts: [{ storeId }] }) => storeId === id);
  const manager = team.find(({ posts: [{ role }] }) => role === 'M');
  // Without a manager there is nobody to judge, so nothing is seeded.
  if (!manager) return;
  const ofKind = (kind: HouseKind) =>
    world
      .housesOf(kind)
      .filter(
        ({ community, status, pictureIds }) =>
          community.storeId === id && status === HOUSE_STATUS.onMarket && pictureIds.length > 4,
      );
  const store: Store = {
    manager,
    agents: team.filter(({ posts: [{ role }] }) => role === 'A'),
    houses: { trade: ofKind('trade'), rent: ofKind('rent') },
  };
  seedTipOffs(world, store);
  seedUploads(world, store);
  seedApplications(world, store, 'trade');
  seedApplications(world, store, 'rent');
}
