import type { Authenticate } from '@/core/api/Authenticate';
import { permissionsOf } from './permissions';

export interface Account {
  id: string;
  publicId: string;
  loginName: string;
  password: string;
  name: string;
  phone: string;
  role: string;
  roleNum: string;
  roleName: string;
  userCode: string;
  photoId: string;
  storeId: string;
  authenticate: Authenticate;
  /** Grows with each change of password; tokens of an older one are dead. */
  passwordVersion: number;
}

const PASSWORD = 'Vuva2026';

export function createPeople(): Account[] {
  return [['A', '1', '经纪人', 'luyuan', '陆远'] as const].map(([role, roleNum, roleName, loginName, name], index) => ({
    id: `10000000-0000-4000-8000-${String(index + 1).padStart(12, '0')}`,
    publicId: `p${1000 + index}`,
    loginName,
    password: PASSWORD,
    name,
    phone: `1380000${String(1000 + index)}`,
    role,
    roleNum,
    roleName,
    userCode: `${20481 + index}`,
    photoId: `portrait-${index + 1}`,
    storeId: 'store-1',
    authenticate: permissionsOf(role),
    passwordVersion: 1,
  }));
}
