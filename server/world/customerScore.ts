/*
 * Rates a customer with five scores, each at most 5, and their total, with a line of text to
 * explain each score. scoreOf counts viewings, houses, matching homes and known facts, and upTo
 * turns the counts into scores.
 */
import type { CustomerScore } from '@/services/customerStatisticsService';
import { wantedHomes } from './customerMatches';
import type { Customer } from './customers';
import { DAY } from './houses';
import type { World } from './world';

const HIGHEST = 5;

/**
 * Rounds to one decimal before capping: 3.333 becomes 3.3 and 8 becomes 5.
 */
const upTo = (score: number) => Math.min(HIGHEST, Math.round(score * 10) / 10);

export const takeLooksOf = ({ takeLooks }: Pick<World, 'takeLooks'>, { id }: Customer) =>
  takeLooks.filter(({ customerId, isInvalid }) => customerId === id && !isInvalid);

/** How promising a customer is, worked out from what is known of him and what he was shown. */
export function scoreOf(world: World, customer: Customer, now = Date.now()): CustomerScore {
  const looks = takeLooksOf(world, customer);
  const recent = looks.filter(({ from }) => now - from < 30 * DAY).length;
  // A house shown on several occasions counts once.
  const shown = new Set(looks.flatMap(({ houses }) => houses.map(({ id }) => id))).size;
  // Empty unless the customer is a recommended lead, so for others this score is 0.
  const wanted = wantedHomes(world, customer).length;
  const { weChatNo, source, property, remark, more, wishes } = customer;
  const facts = [weChatNo, source, property, remark, more?.customerAge, more?.customerHouseInfo];
  const known = facts.filter(Boolean).length;

  // Three recent viewings reach the cap. Information starts at 1: three known facts of seven give
  // 1 + 12 / 7, so 2.7.
  const scores = {
    takeLookActiveScore: upTo(recent * 2),
    takeLookNumScore: upTo(shown),
    cactiveScore: upTo(wanted),
    willingScore: upTo((wishes * HIGHEST) / 3),
    informationScore: upTo(1 + (known * (HIGHEST - 1)) / facts.length),
  };
  return {
    ...scores,
    totalScore: Math.round(Object.values(scores).reduce((sum, score) => sum + score, 0) * 10) / 10,
    takeLookActiveText: `近30天带看${recent}次`,
    takeLookNumText: `累计带看${shown}套房源`,
    cactiveText: wanted ? `在C端浏览过${wanted}套房源` : '近一个月在C端没有看房记录',
    willingText: `购房意愿${wishes}星`,
    informationText: known < facts.length ? `还有${facts.length - known}项信息待完善` : '信息已完善',
  };
}
