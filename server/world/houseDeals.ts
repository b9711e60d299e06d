import { type ApprovalKind, waitingStep } from './approvals';
import { houseTags, protections, sellingPoints, tipOffs, voiceProofs, withdrawals } from './houseApprovals';
import { endProof } from './houseProofs';
import type { House } from './houses';
import { maintainerChanged, requestLapsed } from './messageTexts';
import type { Account } from './people';
import { tell } from './tell';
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

/** Sold or let, a house needs no proof any more, nobody else to look after it, and cannot leave the market again. */
export function settleHouse(world: World, house: House, at: number) {
  if (house.proofEndsAt || house.proof?.review) endProof(house, at);
  endRequests(world, house, { kinds: [withdrawals, tipOffs, voiceProofs], reason: '房源已成交' });
  world.maintainApplications.lapse(house);
}

/** Somebody else looks after a house from now on, for the store in which he has asked for it. */
export function handOver(world: World, house: House, to: Account, storeId = to.storeId) {
  const before = house.roles.maintainer;
  house.roles.maintainer = to.id;
  house.storeId = storeId;
  world.maintainApplications.lapse(house);
  if (!before || before === to.id) return;
  const kinds = [withdrawals, houseTags, sellingPoints, protections, voiceProofs];
  endRequests(world, house, { kinds, reason: '维护人已变更', of: before });
  tell(world, [before], '房源', maintainerChanged(house, to));
}
