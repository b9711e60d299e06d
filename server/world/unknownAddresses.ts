import { fail } from '../area';
import type { ApprovalKind, Decision } from './approvals';
import type { Community } from './communities';
import type { Door } from './doors';
import { doorNamed } from './houseEntries';
import type { HouseKind } from './houses';

const PHOTOS = ['certificate', 'name', 'block', 'unit', 'floor', 'door'] as const;

/** The address of a house as an agent knows it, who has not found it among the known ones. */
interface UnknownAddress {
  id: string;
  kind: HouseKind;
  /** He wants to enter the house too. */
  entersHouse: boolean;
  name: string;
  block: string;
  unit: string;
  floor: number;
  door: string;
  /** Ids of pictures. */
  photos: Partial<Record<(typeof PHOTOS)[number], string[]>>;
  /** Where the right one is looked for. */
  communities: ReadonlyMap<string, Community>;
  match?: { community: Community; door: Door };
}

function matchIn({ communities }: UnknownAddress, { more = {} }: Decision): UnknownAddress['match'] {
  const community = communities.get(String(more.estateId));
  const door = community && doorNamed(community, String(more.locationId));
  return door && { community, door };
}

/** Whoever passes it has found the right address. */
export const unknownAddresses: ApprovalKind<UnknownAddress> = {
  check(address, decision) {
    if (decision.passed && !matchIn(address, decision)) fail('请选择具体地址');
  },
  ended(address, decision) {
    if (decision.passed) address.match = matchIn(address, decision);
  },
};
