/** Numeric role codes that may use the app; the other roles work at a computer. */
const rolesWithApp = new Set('001 002 003 010 020 030 040 110 120 130 140 150 160 210 220 230 240 310'.split(' '));

export const LoginPermissions = (roleNum: string | number | null) => rolesWithApp.has(String(roleNum));
