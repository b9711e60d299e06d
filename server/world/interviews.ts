/*
 * Keeps in memory the meetings that an agent begins at a house and that are later completed for
 * its owner. `begin` checks that the agent may hold one and records it as open; `complete` gives
 * the agent's latest open one its `end`, and `of` lists a house's ended ones. So an interview has
 * to be begun before it can be completed, and `end` alone tells the two states apart.
 */
import { fail } from '../area';
import type { Position } from './city';
import { isMaintainer } from './houseRights';
import { DAY, HOUSE_STATUS, type House } from './houses';
import type { Account } from './people';

/** A meeting of a house's agent with its owner; the owner's app completes it. */
interface Interview {
  id: string;
  house: House;
  agent: Account;
  /** Where the agent was. */
  place: Position;
  startedAt: number;
  end?: { at: number; score: number; text: string };
}

const texts = [
  '业主确认房源在售，价格可以小幅商量',
  '已和业主见面，房屋维护情况良好，随时可以看房',
  '业主计划三个月内成交，希望每周反馈带看情况',
];

const mayInterview = (house: House, user: Account) =>
  house.kind === 'trade' && house.status === HOUSE_STATUS.onMarket && house.shownOutside && isMaintainer(house, user);

export class Interviews {
  private readonly all: Interview[] = [];

  begin(house: House, agent: Account, place: Position, startedAt = Date.now()) {
    if (!mayInterview(house, agent)) fail('该房源暂不支持发起面访');
    // Ids count on from the length of the list, which stays unique because nothing is ever taken
    // out of it.
    const interview: Interview = { id: `interview-${this.all.length + 1}`, house, agent, place, startedAt };
    this.all.push(interview);
    return interview;
  }

  /** What the owner does after he has scanned the agent's newest code. */
  complete(agent: Account, { at = Date.now(), score = 5, text = texts[0] } = {}) {
    // The search goes by agent, not by house: with two open, the one begun last is completed first
    // and the earlier one stays open.
    const waiting = this.all.findLast((interview) => interview.agent === agent && !interview.end);
    if (!waiting) throw new Error(`${agent.name} waits for no owner`);
    waiting.end = { at, score, text };
  }

  /** Those that took place, the newest first. */
  of(house: House) {
    // `filter` makes a new array, so sorting it leaves `all` in the order of beginning, on which
    // `complete` relies.
    return this.all
      .filter((interview) => interview.house === house && interview.end)
      .sort((one, other) => other.startedAt - one.startedAt);
  }
}

/** Some maintainers have met their owners. */
export function seedInterviews(interviews: Interviews, houses: House[], people: Account[], today: number) {
  const accounts = new Map(people.map((person) => [person.id, person]));
  for (const house of houses) {
    const agent = accounts.get(house.roles.maintainer ?? '');
    if (Number(house.id) % 4 || !agent || !mayInterview(house, agent)) continue;
    // Counts down so that the oldest is begun first: 47, 24 and 1 days back, with scores 5, 4 and
    // 5.
    for (let number = texts.length - 1; number >= 0; number -= 1) {
      const at = today - (number * 23 + 1) * DAY + 15 * 3_600_000;
      if (at < house.createdAt) continue;
      interviews.begin(house, agent, house.community, at);
      interviews.complete(agent, { at: at + 600_000, score: 5 - (number % 2), text: texts[number] });
    }
  }
}
