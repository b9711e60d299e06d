/*
 * Fills a new world with approvals, some waiting and others decided, so that lists and timelines
 * have something to show. Houses on the market and staff are grouped by store, and each store gets
 * requests from its agents and its manager. Each request is opened first and then, if it is to be
 * history, finished with a decision at a later time. What is asked, when, about which house and
 * with which result follows from a running turn number alone, so changing one formula shifts many
 * samples. Young stores get a short list and none of the rarer papers.
 */
import { clipFilm } from '../pictures/videos';
import type { Approval, Asked, Decision } from './approvals';
import {
  handInCall,
  houseTags,
  planCorrections,
  protections,
  sellingPoints,
  tipOffs,
  withdrawals,
} from './houseApprovals';
import { handInFilm, MOST_FILMS } from './houseFilms';
import { fileForReview } from './housePaperSeed';
import { DAY, HOUSE_STATUS, HOUSE_TAG, type House, planOf } from './houses';
import { doubtPapers, filePapers, fileRarePapers } from './paperReportSeed';
import type { Account } from './people';
import { stores } from './stores';
import { shownSurvey, surveyUploads } from './surveyUploads';
import { unknownAddresses } from './unknownAddresses';
import type { World } from './world';

const HOUR = 3_600_000;

/**
 * Picked by turn modulo 3, or by a fixed index below, so the order matters.
 */
const rejections: Decision[] = [
  { passed: false, reason: '内容不完整，请补充后再提交' },
  { passed: false, reason: '缺少业主签名' },
  { passed: false, reason: '与房源现状不符，请核实后再提交' },
];

/**
 * The recording id is made of the seconds, so calls of one request need different lengths. The
 * call lies half an hour before the request.
 */
const callBy = ({ applicant, at = Date.now() }: Asked, seconds: number) => ({
  recordingId: `recording-${seconds}`,
  seconds,
  caller: applicant,
  at: at - HOUR / 2,
});

/** The papers that are asked about in turn. */
const papers = ['key', 'certificate', 'vip', 'survey'] as const;

/** One of the matters that a store asks about, in turn. */
function ask(world: World, turn: number, houses: House[], house: House, asked: Asked) {
  const { approvals } = world;
  const name = `${house.community.name}（${house.code}）`;
  // Functions rather than results: opening an approval changes the world, so only the matter whose
  // turn it is may run.
  const matters: (() => Approval)[] = [
    () => fileForReview(world, 'entrust', houses, house, asked),
    () => {
      // A house that is full of films cannot take another, so the first one with room steps in.
      const free = houses.find(({ films }) => films.length < MOST_FILMS) ?? house;
      return handInFilm(world, house.films.length < MOST_FILMS ? house : free, clipFilm(turn % 5), asked);
    },
    () =>
      approvals.open(withdrawals, {
        ...asked,
        type: 4,
        about: { house, status: 1 },
        content: `${name}业主暂缓出售`,
      }),
    () =>
      approvals.open(houseTags, {
        ...asked,
        type: 25,
        about: { house, tags: [HOUSE_TAG.fiveYears, HOUSE_TAG.unique] },
        content: `${name}申请“满五唯一”标签`,
      }),
    () => {
      // Selling points are asked for houses on sale; a rented one is swapped for the first that is
      // on sale, if there is one.
      const offered = house.kind === 'trade' ? house : (houses.find(({ kind }) => kind === 'trade') ?? house);
      return approvals.open(sellingPoints, {
        ...asked,
        type: 16,
        about: { house: offered, core: '业主自住保养好，随时可以看房' },
        content: `${offered.community.name}（${offered.code}）修改房源亮点`,
      });
    },
    () =>
      approvals.open(tipOffs, {
        ...asked,
        type: 9,
        about: {
          house,
          causes: turn % 2 ? [2] : [3, 4],
          text: turn % 2 ? '业主表示房子已经自住' : '',
          photos: house.pictureIds.slice(0, 2),
          calls: turn % 2 ? [callBy(asked, 24), callBy(asked, 41)] : [],
        },
        content: `${name}被举报信息不实`,
      }),
    () =>
      approvals.open(planCorrections, {
        ...asked,
        type: 23,
        about: {
          house,
          text: '厨房和卫生间的位置画反了',
          planId: planOf({ id: String(Number(house.id) + 1), rooms: house.rooms }),
        },
        content: `${name}户型图纠错`,
      }),
    () => {
      // Prefers a house that the applicant maintains and that has no proof yet, and falls back to
      // the given one.
      const own = houses.find(({ roles, proof }) => roles.maintainer === asked.applicant.id && !proof);
      return handInCall(world, own ?? house, callBy(asked, 36), asked);
    },
    () =>
      approvals.open(protections, {
        ...asked,
        type: 45,
        about: { house, reason: '业主要求保密门牌，客户由维护人带看' },
        content: `${name}申请房源保护`,
      }),
    () => fileForReview(world, papers[Math.floor(turn / matters.length) % papers.length], houses, house, asked),
  ];
  // With ten matters, turn 19 takes the last one, and its paper is number 1 of `papers`, the
  // certificate, as 19 / 10 rounds down to 1.
  return matters[turn % matters.length]();
}

/** What the agents of a store asked their manager lately, and what he asked the owner; the newest still waits. */
function askInStore(world: World, storeId: string, team: Account[], houses: House[], isBusy: boolean) {
  const { approvals, today } = world;
  // Goes by the first post of each person. The team needs somebody with `M` there, since the
  // region of the manager is read next.
  const [[owner], [manager], agents] = ['S', 'M', 'A'].map((rank) =>
    team.filter(({ posts: [{ role }] }) => role === rank),
  );
  const areaManager = world.staff.filter(
    ({ posts: [{ role, region }] }) => role === 'CAD' && region === manager.posts[0].region,
  );
  const requests = isBusy ? 40 : 5;
  // Turns count back in time, so the lowest ones are the newest, and those below this number stay
  // undecided.
  const waiting = isBusy ? 12 : 3;
  // matters that have passed each time before
  const refused = isBusy ? [42, 44, 48] : [];

  for (const turn of [...Array(requests).keys(), ...refused]) {
    // Three requests a day, at 18, 15 and 12 hours, each moved by 7 minutes per turn. Turn 4 lies
    // two days back at 15:00 plus 28 minutes.
    const at = today - (1 + Math.floor(turn / 3)) * DAY + (18 - (turn % 3) * 3) * HOUR + turn * 420_000;
    // Steps through the houses by three and wraps round; the list must not be empty.
    const house = houses[(turn * 3) % houses.length];
    // The first two decided turns are special, 12 and 13 in a busy store: one goes to several
    // leaders with copies to the team, the other is finished without naming who decided.
    const [toAll, bySystem] = [turn === waiting, turn === waiting + 1];
    const steps = toAll ? [[manager, owner, ...areaManager], { copyTo: team }] : undefined;
    const task = ask(world, turn, houses, house, { storeId, applicant: agents[turn % agents.length], at, steps });
    const decision = turn % 4 === 3 || refused.includes(turn) ? rejections[turn % rejections.length] : { passed: true };
    if (turn >= waiting) approvals.finishStep(task, decision, bySystem ? undefined : manager, at + 2 * HOUR);
  }
  // The manager's own requests, which the owner decides. Five requests of agents give three here
  // (turns 0 to 2), and the first two wait.
  for (let turn = 0; turn < requests / 2; turn += 1) {
    const at = today - (1 + turn) * DAY + 11 * HOUR + turn * 300_000;
    const task = ask(world, turn + 2, houses, houses[(turn * 5 + 1) % houses.length], {
      storeId,
      applicant: manager,
      at,
    });
    if (turn > 1) approvals.finishStep(task, turn === 4 ? rejections[1] : { passed: true }, owner, at + HOUR);
  }
}

/** Photos and unknown addresses of a few houses: two of each wait, one has passed, one was rejected. */
function askAboutPlaces(world: World, storeId: string, team: Account[], houses: House[]) {
  const { approvals, communities, today } = world;
  const manager = team.find(({ posts: [{ role }] }) => role === 'M');
  const agents = team.filter(({ posts: [{ role }] }) => role === 'A');
  // At most four houses, the sale ones before the rented, so the turn below also tells the kind.
  // More than four pictures are asked for because the first three are used as photos of the place.
  const shown = (['trade', 'rent'] as const).flatMap((kind) =>
    houses.filter((house) => house.kind === kind && house.pictureIds.length > 4).slice(-2),
  );

  shown.forEach((house, turn) => {
    const { kind, community, building, floor, door } = house;
    const asked = { storeId, applicant: agents[(turn + 1) % agents.length], at: today - (turn + 1) * DAY + 15 * HOUR };
    const photos = approvals.open(surveyUploads, {
      ...asked,
      type: kind === 'trade' ? 12 : 42,
      about: shownSurvey(house),
      content: `${community.name}（${house.code}）实勘图`,
    });
    const address = approvals.open(unknownAddresses, {
      ...asked,
      type: 46,
      about: {
        id: `address-${house.id}`,
        kind,
        entersHouse: turn === 0,
        name: `${community.name}二期`,
        block: building.index,
        unit: '',
        floor,
        door,
        photos: { name: [house.pictureIds[0]], door: house.pictureIds.slice(1, 3) },
        communities,
      },
      content: `${community.name}二期未找到房源地址`,
    });
    // Turns 0 and 3 stay open, which with four houses is one for sale and one for rent. Turn 1
    // passes and turn 2 is rejected.
    if (turn % 3 === 0) return;
    // The decision on an unknown address carries the estate and door it turned out to be.
    const more = { estateId: community.id, locationId: house.doorId };
    const decision = turn === 1 ? { passed: true, more } : rejections[0];
    for (const task of [photos, address]) approvals.finishStep(task, decision, manager, asked.at + HOUR);
  });
}

/** Puts each record with those that share its key. */
function grouped<T>(records: Iterable<T>, keyOf: (record: T) => string) {
  // A map keeps the order in which keys came, and each group that of its records, so the turns
  // meet the same houses for the same input.
  const groups = new Map<string, T[]>();
  for (const record of records) {
    const group = groups.get(keyOf(record));
    if (group) group.push(record);
    else groups.set(keyOf(record), [record]);
  }
  return groups;
}

export function seedApprovals(world: World) {
  const offered = [...world.houses.values()].filter(({ status }) => status === HOUSE_STATUS.onMarket);
  // By the store of the community, which need not be the one the house itself names.
  const houses = grouped(offered, ({ community }) => community.storeId);
  const teams = grouped(world.staff, ({ posts: [{ storeId }] }) => storeId);
  for (const { id, isYoung } of stores) {
    const [team, offers] = [teams.get(id) ?? [], houses.get(id) ?? []];
    askInStore(world, id, team, offers, !isYoung);
    if (isYoung) continue;
    askAboutPlaces(world, id, team, offers);
    fileRarePapers(world, team, offers);
    doubtPapers(world, team, offers);
    filePapers(world, team, offers);
  }
}
