import { type Call, fail } from '../area';
import type { Span } from '../world/figurePeriods';
import { peopleSeenBy, reportLevelsOf } from '../world/figureRights';
import { noFigures, type Sums, sumOf, sumsBy } from '../world/figures';
import { type Account, worksHere } from '../world/people';
import { storeOf } from '../world/stores';

type Asker = Pick<Call, 'world' | 'user' | 'region'>;

/** Whose figures stand in one row. */
export const LEVEL = { self: 1, agent: 2, group: 3, store: 4 } as const;

interface Part {
  name: string;
  /** Somebody works there, so that it has a row with nothing to show too. */
  isPresent: boolean;
}

interface FigureRow {
  name: string;
  sums: Sums;
}

const peopleAt = ({ world, user, region }: Asker, level: number) =>
  level === LEVEL.self ? [user] : peopleSeenBy(world, user, region);

/** What all those did whose figures the user may see; it is the sum of the rows at every level. */
export const totalsOf = (asker: Asker, span: Span, level: number = LEVEL.agent) =>
  sumOf(asker.world, peopleAt(asker, level), span);

/** Who leads a store belongs to none of its groups. */
function groupOf({ groupId, groupName, storeId }: Account, user: Account) {
  const store = storeId === user.storeId ? '' : (storeOf(storeId)?.name ?? '');
  return { id: groupId || storeId, name: `${store}${groupName || '管理组'}` };
}

function partNamed(person: Account, level: number, user: Account) {
  if (level === LEVEL.store) return { id: person.storeId, name: storeOf(person.storeId)?.name ?? '' };
  return level === LEVEL.group ? groupOf(person, user) : person;
}

export function figureRows(asker: Asker, level: number, span: Span): FigureRow[] {
  const { world, user } = asker;
  const isAllowed = level <= LEVEL.agent || reportLevelsOf(user).some(({ queryType }) => queryType === level);
  if (!isAllowed) fail('暂无权限');
  const parts = new Map<string, Part>();
  const partOf = new Map<string, Part>();
  for (const person of peopleAt(asker, level)) {
    const { id, name } = partNamed(person, level, user);
    const part = parts.get(id) ?? { name, isPresent: false };
    part.isPresent ||= worksHere(person);
    parts.set(id, part);
    partOf.set(person.id, part);
  }
  const sums = sumsBy(world, span, (id) => partOf.get(id));
  return [...parts.values()]
    .filter((part) => part.isPresent || sums.has(part))
    .map((part) => ({ name: part.name, sums: sums.get(part) ?? noFigures() }));
}
