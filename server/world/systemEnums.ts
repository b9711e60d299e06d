import { houseListFilterEnum } from './houseFilters';
import { roles } from './roles';

/** The dictionaries that the app asks for by name. */
export const systemEnums: Record<string, unknown> = {
  houseListFilterEnum,
  userRoleCodeToAbbr: Object.fromEntries(
    roles.filter(({ role }) => role !== 'N').map(({ roleNum, role }) => [roleNum, role]),
  ),
};
