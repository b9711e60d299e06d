import type { Account, Employment, Post } from './people';
import { recordsOf } from './recordsOf';

interface Placed {
  person: Account;
  post: Post;
  employment: Employment;
  isSealed: boolean;
}

/** Who worked where when the world began. What is laid down at the first look names them, whoever has left since. */
export const firstStaff = recordsOf(({ people }): Placed[] =>
  people.map((person) => ({ person, post: person.posts[0], employment: person.employment, isSealed: person.isSealed })),
);
