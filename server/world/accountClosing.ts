import { randomUUID } from 'node:crypto';
import type { Account } from './people';
import { shortVideos } from './shortVideos';
import { letGo } from './staffChanges';
import { leadersOf, storeLedBy } from './staffRights';
import { tell } from './tell';
import type { World } from './world';

/**
 * The person leaves, and nothing leads back to the account. Its number is free for a new one, which finds nothing of this;
 * the name stays on contracts and other papers that others need.
 */
export function closeAccount(world: World, person: Account) {
  letGo(world, person);
  world.applications.ofPhone.delete(person.phone);
  shortVideos(world).removeAllBy(person);
  Object.assign(person, {
    loginName: `closed-${randomUUID()}`,
    password: randomUUID(),
    phone: '',
    certificateNumber: '',
    practiceNumber: '',
  });
  for (const leader of leadersOf(world, person)) {
    const content = `${person.name}已注销账号，并从${storeLedBy(leader, person)?.name}离职`;
    tell(world, [leader], '系统消息', { title: '成员离职', content }, person);
  }
}
