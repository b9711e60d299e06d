import type { Account } from './people';
import { regionOf } from './regions';
import { roleOf } from './roles';
import { storeOf } from './stores';

/** Where somebody works and as what, a line for each of his posts. */
export const postNamesOf = ({ posts }: Pick<Account, 'posts'>) =>
  posts.map(({ region, storeId, roleNum }) =>
    [regionOf(region).cityName, storeOf(storeId)?.name, roleOf(roleNum).name].filter(Boolean).join(' · '),
  );
