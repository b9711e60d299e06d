/**
 * Keeps the fixed table of roles that people can hold, and finds a role by its number. roleOf
 * compares numbers as text, so "040" is found and "40" is not, and a number outside the table
 * throws instead of giving undefined. What it returns is the table's own entry, shared by all who
 * ask.
 */
export interface Role {
  /** The number tokens, rights and lists know the role by. */
  roleNum: string;
  /** The short name screens ask for. */
  role: string;
  name: string;
  group: '门店岗位' | '新房岗位' | '职能岗位';
}

/**
 * Other code compares the short names literally, such as "CAD" and "A" in the seed of regional
 * audits or "A", "M" and "S" in the report levels, so a short name has to change there too.
 */
export const roles: Role[] = [
  { roleNum: '040', role: 'A', name: '经纪人', group: '门店岗位' },
  { roleNum: '020', role: 'M', name: '店经理', group: '门店岗位' },
  { roleNum: '030', role: 'S', name: '店东', group: '门店岗位' },
  { roleNum: '010', role: 'CAD', name: '区域经理', group: '门店岗位' },
  { roleNum: '110', role: 'BD', name: '新房拓展专员', group: '新房岗位' },
  { roleNum: '120', role: 'R', name: '案场驻场专员', group: '新房岗位' },
  { roleNum: '130', role: 'XF', name: '新房运营经理', group: '新房岗位' },
  { roleNum: '140', role: 'QD', name: '渠道专员', group: '新房岗位' },
  { roleNum: '001', role: 'SA', name: '系统管理员', group: '职能岗位' },
  { roleNum: '002', role: 'SJL', name: '市经理', group: '职能岗位' },
  { roleNum: '003', role: 'D', name: '业务总监', group: '职能岗位' },
  { roleNum: '150', role: 'TZZY', name: '拓展专员', group: '职能岗位' },
  { roleNum: '160', role: 'TZZJ', name: '拓展总监', group: '职能岗位' },
  { roleNum: '210', role: 'SK', name: '实勘摄影师', group: '职能岗位' },
  { roleNum: '220', role: 'SKM', name: '实勘管理员', group: '职能岗位' },
  { roleNum: '230', role: 'QZ', name: '权证专员', group: '职能岗位' },
  { roleNum: '240', role: 'PG', name: '品质管理专员', group: '职能岗位' },
  { roleNum: '310', role: 'ZB', name: '直播主播', group: '职能岗位' },
  // Works at a computer; the app has no short name for it.
  { roleNum: '410', role: 'N', name: '财务专员', group: '职能岗位' },
];

export function roleOf(roleNum: string): Role {
  const role = roles.find((candidate) => candidate.roleNum === roleNum);
  // An unknown number stops the caller here, so callers need no check of their own.
  if (!role) throw new Error(`no role ${roleNum}`);
  return role;
}
