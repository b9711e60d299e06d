/*
 * Keeps a list of claims that link accounts to communities, within two limits: three of today's
 * experts for a community, five communities for an expert. Claims of people who have left stay in
 * the list, but `isExpertToday` is asked anew on each read, so they fill no place.
 * `seedCommunityExperts` goes through the same `claim` and so keeps both limits.
 */
import type { Community } from './communities';
import { storeIn } from './organization';
import { type Account, worksHere } from './people';
import { seeded } from './random';
import type { World } from './world';

const EXPERTS_OF_COMMUNITY = 3;
export const COMMUNITIES_OF_EXPERT = 5;

type Claim = 'claimed' | 'communityFull' | 'expertFull';

/** Somebody who has left, or works for no store of the city now, takes up no place. */
export const isExpertToday = (expert: Account, { area }: Community) =>
  worksHere(expert) && storeIn(expert, area.region) !== undefined;

/** Who has claimed which communities as their expert. */
export class CommunityExperts {
  private readonly claims: { community: Community; expert: Account }[] = [];

  /** Those of today first, in the order of their claims. */
  of(community: Community) {
    const experts = this.claims.filter((claim) => claim.community === community).map(({ expert }) => expert);
    const isToday = (expert: Account) => isExpertToday(expert, community);
    return [...experts.filter(isToday), ...experts.filter((expert) => !isToday(expert))];
  }

  isExpert(user: Account, community: Community) {
    return this.of(community).includes(user);
  }

  communitiesOf(expert: Account) {
    return this.claims
      .filter((claim) => claim.expert === expert && isExpertToday(expert, claim.community))
      .map(({ community }) => community);
  }

  isFull(community: Community) {
    // `of` also returns those who are no longer experts today, so they are filtered out again: two
    // of today and two who left leave one place free.
    return this.of(community).filter((expert) => isExpertToday(expert, community)).length >= EXPERTS_OF_COMMUNITY;
  }

  claim(user: Account, community: Community): Claim {
    // Comes before the limits, so claiming again succeeds even where the community is full, and
    // adds no second claim; `giveUp` can therefore stop after removing one.
    if (this.isExpert(user, community)) return 'claimed';
    if (this.isFull(community)) return 'communityFull';
    if (this.communitiesOf(user).length >= COMMUNITIES_OF_EXPERT) return 'expertFull';
    this.claims.push({ community, expert: user });
    return 'claimed';
  }

  giveUp(user: Account, community: Community) {
    const index = this.claims.findIndex((claim) => claim.expert === user && claim.community === community);
    if (index >= 0) this.claims.splice(index, 1);
  }
}

/** Agents know the communities that their store looks after. */
export function seedCommunityExperts({ communities, people, communityExperts }: World) {
  for (const community of communities.values()) {
    const random = seeded(Number(community.id) + 17);
    const agents = people.filter(
      ({ employment, posts: [{ storeId, role }] }) =>
        storeId === community.storeId && role === 'A' && employment !== 'joining',
    );
    // `place` counts attempts, not experts: the same agent can be picked twice, and the second
    // claim adds nothing. Without agents the loop ends at once.
    for (let place = random.int(0, EXPERTS_OF_COMMUNITY); place > 0 && agents.length; place -= 1) {
      communityExperts.claim(random.pick(agents), community);
    }
  }
}
