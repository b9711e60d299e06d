import { handInCall } from './houseApprovals';
import { endProof, PROOF_WAY, proofOf } from './houseProofs';
import { DAY, HOUSE_STATUS, type House } from './houses';
import type { Account } from './people';
import type { World } from './world';

const HOUR = 3_600_000;
/** More than a page. */
const CALLS = 12;
/** What the store asks in other matters is newer. */
const CALLED_SINCE = 6;

const refusals = [
  { way: PROOF_WAY.call, remark: '录音中业主未确认在售价格' },
  { way: PROOF_WAY.agreement, remark: '协议缺少业主签名，请补签后重新上传' },
  { way: PROOF_WAY.certificate, remark: '房产证照片反光，看不清登记日期' },
];

/** The everyday account has houses to prove: a new one, one that was refused, and others from stock. */
function openTasks({ today }: World, houses: House[]) {
  const trade = houses.filter(({ kind }) => kind === 'trade');
  const rent = houses.filter(({ kind }) => kind === 'rent');
  const tasks: [House, hoursLeft: number, isFromStock: boolean, refused: number][] = [
    [trade[0], 27, false, 0],
    [trade[1], 44, false, 3],
    [rent[0], 20, false, 1],
    [trade[2], 53, true, 0],
    [rent[1], 68, true, 1],
  ];
  for (const [house, hoursLeft, isFromStock, refused] of tasks) {
    house.proofEndsAt = Date.now() + hoursLeft * HOUR;
    const rejections = refusals
      .slice(0, refused)
      .map((refusal, turn) => ({ ...refusal, at: today - turn * DAY - 7 * HOUR }));
    Object.assign(proofOf(house), { isFromStock, rejections });
  }
}

/** Proofs that are asked for, and calls that the first store has to judge. */
export function seedHouseProofs(world: World) {
  const { people, staff, today } = world;
  const [everyday] = people;
  // what ran out before the platform started was proven in time
  for (const house of world.houses.values()) {
    if (house.proofEndsAt && house.proofEndsAt <= Date.now()) endProof(house, house.proofEndsAt - HOUR);
  }
  const listed = [...world.housesOf('trade'), ...world.housesOf('rent')]
    .filter(({ status, proof, proofEndsAt }) => status === HOUSE_STATUS.onMarket && !proof && !proofEndsAt)
    .sort((one, other) => other.createdAt - one.createdAt);
  const ofAgent = ({ id }: Account) => listed.filter(({ roles }) => roles.maintainer === id);
  openTasks(world, ofAgent(everyday));

  const agents = staff.filter(
    ({ posts: [{ role, storeId }] }) => role === 'A' && storeId === everyday.posts[0].storeId,
  );
  for (let turn = 0; turn < CALLS; turn += 1) {
    const caller = agents[turn % agents.length];
    const unproven = ofAgent(caller).filter(({ proof }) => !proof);
    if (!unproven.length) continue;
    const house = unproven[turn % unproven.length];
    const at = today - (CALLED_SINCE + turn / 3) * DAY + (10 + (turn % 7)) * HOUR + turn * 430_000;
    const seconds = 24 + ((turn * 17) % 50);
    handInCall(
      world,
      house,
      { recordingId: `recording-${seconds}`, seconds, caller, at },
      { storeId: everyday.posts[0].storeId, at: at + 60_000 },
    );
  }
}
