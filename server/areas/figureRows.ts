import { type Call, fail } from '../area';
import type { Span } from '../world/figurePeriods';
import { ownWorkIn, peopleSeenBy, reportLevelsOf, worksSeenBy } from '../world/figureRights';
import { noFigures, type Sums, sumOf, sumsBy, type Work } from '../world/figures';
import { groupOfStore, storeIn } from '../world/organization';
import { type User, worksHere } from '../world/people';
import { storeOf } from '../world/stores';

type Asker = Pick<Call, 'world' | 'user' | 'region'>;

/** Whose figures stand in one row. */
export const LEVEL = { self: 1, agent: 2, group: 3, store: 4 } as const;

interface FigureRow {
  name: string;
  sums: Sums;
}

const isSelf = (level: number) => level === LEVEL.self;

const worksAt = ({ user, region }: Asker, level: number) =>
  isSelf(level) ? ownWorkIn(user, region) : worksSeenBy(user, region);

/** What was done for all those stores whose figures the user may see; it is the sum of the rows at every level. */
export const totalsOf = (asker: Asker, span: Span, level: number = LEVEL.agent) =>
  sumOf(asker.world, span, worksAt(asker, level));

type PlacedWork = Pick<Work, 'person' | 'storeId' | 'at'>;

function partNamed({ person, storeId, at }: PlacedWork, level: number, user: User) {
  if (level <= LEVEL.agent) return person;
  const name = storeOf(storeId)?.name ?? '';
  if (level === LEVEL.store) return { id: storeId, name };
  const group = groupOfStore(person, storeId, at);
  return { id: group.id, name: `${storeId === user.storeId ? '' : name}${group.name}` };
}

/** Everybody who works there has his part in a row, and so has what others have done for the store. */
export function figureRows(asker: Asker, level: number, span: Span): FigureRow[] {
  const { world, user, region } = asker;
  const isAllowed = level <= LEVEL.agent || reportLevelsOf(user).some(({ queryType }) => queryType === level);
  if (!isAllowed) fail('暂无权限');
  const names = new Map<string, string>();
  const partOf = (work: PlacedWork) => {
    const { id, name } = partNamed(work, level, user);
    names.set(id, name);
    return id;
  };
  for (const person of isSelf(level) ? [user] : peopleSeenBy(world, user, region)) {
    if (worksHere(person)) partOf({ person, storeId: storeIn(person, region)?.id ?? '', at: Date.now() });
  }
  const isCounted = worksAt(asker, level);
  const sums = sumsBy(world, span, (work) => (isCounted(work) ? partOf(work) : undefined));
  return [...names].map(([id, name]) => ({ name, sums: sums.get(id) ?? noFigures() }));
}
