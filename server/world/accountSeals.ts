import { randomUUID } from 'node:crypto';
import { DAY } from './houses';
import { passStreamsOn } from './liveStreams';
import { hasRole } from './organization';
import type { Account } from './people';
import { recordsOf } from './recordsOf';
import { leadersOf } from './staffRights';
import { tell } from './tell';
import { passOrdersOn } from './viewingOrders';
import type { World } from './world';

interface Unsealing {
  id: string;
  person: Account;
  by: Account;
  at: number;
}

/** The newest first. Whoever is sealed now was sealed before, too. */
export const unsealings = recordsOf((world): Unsealing[] => {
  const administrators = world.staff.filter((one) => hasRole(one, 'SA'));
  return world.people
    .filter(({ isSealed }) => isSealed)
    .flatMap((person, index) => {
      const by = [...leadersOf(world, person), ...administrators];
      return Array.from({ length: 2 + ((index * 5) % 13) }, (_, earlier) => ({
        id: randomUUID(),
        person,
        by: by[earlier % by.length],
        at:
          world.today -
          Math.ceil((earlier + 1) / 2) * 9 * DAY +
          (17 - (earlier % 2) * 6) * 3_600_000 +
          index * 97_000 +
          earlier * 437_000,
      }));
    });
});

/** Whoever else leads him, in any of his stores, has to know who can sign in. */
function tellLeaders(world: World, person: Account, what: '封停' | '解封', by: Account) {
  const others = leadersOf(world, person).filter((leader) => leader !== person);
  tell(world, others, '系统消息', { title: `账号${what}`, content: `${by.name}已${what}${person.name}的账号` }, by);
}

/**
 * His sessions end everywhere, he gets no more houses, what waited for his decision alone goes to the office, and others
 * take photos, go on air and answer customers for him.
 */
export function seal(world: World, person: Account, by: Account) {
  tellLeaders(world, person, '封停', by);
  passOrdersOn(world, () => {
    person.isSealed = true;
  });
  person.passwordVersion += 1;
  world.maintainApplications.lapse(person);
  world.surveys.passOnFrom(person);
  passStreamsOn(world, person);
  world.approvals.leaveNoneAlone();
}

/** Lets somebody in again; who has left stays away. */
export function unseal(world: World, person: Account, by: Account) {
  if (!person.isSealed) return;
  passOrdersOn(world, () => {
    person.isSealed = false;
  });
  unsealings(world).unshift({ id: randomUUID(), person, by, at: Date.now() });
  tell(world, [person], '系统消息', { title: '账号解封', content: `${by.name}已解封您的账号` }, by);
  tellLeaders(world, person, '解封', by);
}
