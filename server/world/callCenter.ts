// Owners who may have a house, and people who may look for one, as the office has imported them for a store. Its people call
// them, and make houses and customers of them. `clues.ts` says what is known of each, `callAccounts.ts` what a store pays.

import type { ClueType } from '@/services/callCenterRecords';
import { fail } from '../area';
import { seedCallCenter } from './callCenterSeed';
import { outcomeOf } from './callOutcome';
import type { ClueRecord } from './clues';
import { DAY } from './houses';
import type { Account, User } from './people';
import { recordsOf } from './recordsOf';
import type { World } from './world';

export const callCenter = recordsOf(seedCallCenter);

const MOST_IN_A_DAY = 3;
const MOST_IN_30_DAYS = 5;

/** Rings the owner for somebody of the clue's store; the call is over when this ends. */
export function callOwner(world: World, clue: ClueRecord, caller: Account) {
  const centre = callCenter(world);
  const account = centre.accountOf(clue.storeId);
  const longest = account.secondsFor(caller);

  const before = centre.callsTo(clue.ownerPhone);
  const since = (from: number) => before.filter(({ at }) => at >= from).length;
  if (since(new Date().setHours(0, 0, 0, 0)) >= MOST_IN_A_DAY) fail('该业主今日已被拨打3次，请次日再拨打');
  if (since(Date.now() - 30 * DAY) >= MOST_IN_30_DAYS) fail('该业主30日内已被拨打5次，请次月再拨打');

  const { result, seconds } = outcomeOf(clue.ownerPhone, before.length);
  const call = { result, seconds: Math.min(seconds, longest) };
  clue.log.push({ kind: 'call', at: Date.now(), by: caller, call });
  if (call.seconds) account.chargeCall(call.seconds, caller);
}

/** The new house or customer of that person comes from a clue; a form that was open twice is no reason to refuse it. */
export function markClue(
  world: World,
  { callCenterLogId, callCenterLogType }: { callCenterLogId?: string; callCenterLogType?: number },
  user: User,
  became: ClueType,
) {
  if (!callCenterLogId) return;
  const clue = callCenter(world).clues.get(String(callCenterLogId));
  const type = callCenterLogType === 1 ? 'house' : 'customer';
  if (clue?.type !== type || clue.storeId !== user.storeId || clue.became.has(became)) return;
  clue.became.add(became);
  clue.log.push({ kind: 'convert', at: Date.now(), by: user, text: became === 'house' ? '已转房源' : '已转客源' });
}
