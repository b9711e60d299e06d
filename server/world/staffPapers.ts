import { identityProofOf } from './identityProofs';
import type { Account } from './people';
import { recordsOf } from './recordsOf';

/** The pictures of somebody's certificates, as his store keeps them. Who was certified has handed them in already. */
export const staffPapers = recordsOf(
  (world) =>
    new Map<Account, string[]>(
      world.people
        .filter(({ realNameStatus }) => realNameStatus === 2)
        .map((person) => [person, identityProofOf(world, person)?.pictureIds ?? []]),
    ),
);
