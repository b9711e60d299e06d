/** What the server allows the signed-in user: flat flags named by module path, such as `tabberhome`. */
export type Authenticate = Record<string, boolean | undefined>;
