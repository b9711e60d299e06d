/** Numeric role codes that may use the app; the other roles work at a computer. */
const rolesWithApp = new Set(['1']);

export const LoginPermissions = (roleNum: string | number | null) => rolesWithApp.has(String(roleNum));
