import { type ApprovalKind, waitingStep } from './approvals';
import type { Contract } from './contracts';
import { houseTags, protections, sellingPoints, tipOffs, voiceProofs, withdrawals } from './houseApprovals';
import { endProof } from './houseProofs';
import { changeMaintainer, type House } from './houses';
import { houseGone, maintainerChanged, namedHouse, requestLapsed } from './messageTexts';
import { storeIn } from './organization';
import type { Account } from './people';
import { surveyUploads } from './surveyUploads';
import { tell } from './tell';
import { lapseOrders, openOrdersOf } from './viewingOrders';
import type { World } from './world';

interface Ending {
  kinds: ApprovalKind<{ house: House }>[];
  reason: string;
  /** Only what this person has asked for. */
  of?: string;
}

/** Passed later, they would change a house that is no longer what they were about. */
function endRequests(world: World, house: House, { kinds, reason, of }: Ending) {
  for (const task of kinds.flatMap((kind) => world.approvals.ofKind(kind))) {
    const isMeant = task.about.house === house && (!of || task.applicant.id === of);
    if (!isMeant || !waitingStep(task)) continue;
    world.approvals.finishStep(task, { passed: false, reason });
    tell(world, [task.applicant], '系统消息', requestLapsed(task, reason));
  }
}

/**
 * What was booked or asked for while a house was on offer ends with that. Reviews of its papers, films and floor plan go on:
 * they belong to the house.
 */
export function endListing(world: World, house: House, reason: string) {
  const kinds = [withdrawals, tipOffs, voiceProofs, protections, houseTags, sellingPoints, surveyUploads];
  endRequests(world, house, { kinds, reason });
  world.maintainApplications.lapse(house);
  world.surveys.settle(house);
  lapseOrders(world.viewingOrders, house);
}

/** Under contract, a house cannot leave the market in another way, and nobody else comes to look after it. */
export function beginSigning(world: World, house: House) {
  endRequests(world, house, { kinds: [withdrawals, tipOffs], reason: '房源已在签约' });
  world.maintainApplications.lapse(house);
}

/**
 * Sold or let, a house needs no proof any more, nobody else to look after it, and cannot leave the market again. Everybody
 * who has worked for it, or shares in the deal, hears of that.
 */
export function settleHouse(
  world: World,
  { house, agent, sharer, number }: Pick<Contract, 'house' | 'agent' | 'sharer' | 'number'>,
  at: number,
) {
  if (house.proofEndsAt || house.proof?.review) endProof(house, at);
  endListing(world, house, '房源已成交');
  tell(world, [...Object.values(house.roles), sharer?.id], '签约', houseGone(house, number), agent);
}

/** Somebody has asked for a house and looks after it from now on, for the store in which he did. */
export function handOver(
  world: World,
  house: House,
  to: Account,
  storeId = storeIn(to, house.community.area.region)?.id,
) {
  const before = house.roles.maintainer;
  changeMaintainer(house, to, true);
  house.storeId = storeId;
  world.maintainApplications.lapse(house);
  const { length } = openOrdersOf(world, house);
  const content = `房源${namedHouse(house)}有${length}个带看预约由您跟进，入口：首页 › 天猫带看。`;
  if (length) tell(world, [to], '房源', { title: '带看待跟进', content, house });
  if (!before || before === to.id) return;
  const kinds = [withdrawals, houseTags, sellingPoints, protections, voiceProofs];
  endRequests(world, house, { kinds, reason: '维护人已变更', of: before });
  tell(world, [before], '房源', maintainerChanged(house, to));
}

/** Whoever leads its store goes on with the house of somebody who leaves: what colleagues have asked for goes on waiting. */
export function entrust(world: World, house: House, leader: Account) {
  changeMaintainer(house, leader);
  world.maintainApplications.lapse(house, leader);
}
