import { BFF_API, C_BFF_API, IM_API, MID_API, NO_TOKEN_API } from '@/core/api';
import { apiPrefixes } from '@/core/apiPrefixes';

/** The hosts of the back end, by the first step of their addresses here. */
const HOSTS = ['gateway', 'aggregation', 'configuration', 'consumer', 'common', 'im', 'chat-robot'] as const;

export type Host = (typeof HOSTS)[number];

export const isHost = (name: string): name is Host => (HOSTS as readonly string[]).includes(name);

/** The path tables that belong to a host; all others are the default host's. */
const tables: [Host, object][] = [
  ['common', MID_API],
  ['aggregation', BFF_API],
  ['consumer', C_BFF_API],
  ['im', IM_API],
  ['configuration', NO_TOKEN_API],
];

const hosts = new Map(tables.flatMap(([host, table]) => Object.values(table).map((path) => [path, host] as const)));

/** The host that a path constant is asked at unless its service names another. */
export const hostOf = (path: string): Host =>
  path.startsWith(`${apiPrefixes.API_CONTRACT}/`) ? 'gateway' : (hosts.get(path) ?? 'gateway');
