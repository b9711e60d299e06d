import type { Authenticate } from '@/core/api/Authenticate';

const everybody = ['tabberhome', 'tabbermine', 'messageIM'];

const byRole: Record<string, string[]> = {
  A: ['tabberhouse', 'tabbercustomer', 'houseModulespreownedHouse'],
};

/** What a role may do; a flag that is not named is not granted. */
export function permissionsOf(role: string): Authenticate {
  return Object.fromEntries([...everybody, ...(byRole[role] ?? [])].map((flag) => [flag, true]));
}
