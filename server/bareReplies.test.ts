/*
 * Asks for a reply before and after begin: first the very same object comes back, then one without
 * what its types let be absent. Rights stay whole, so the last row expects no change.
 */
import { DEFAULT_API, IM_API } from '@/core/api';
import { createBareReplies, type LeftOut } from './bareReplies';

/**
 * With 'all' the optional estate goes entirely; with 'values' it stays because it is an object,
 * but emptied.
 */
const community = { estateId: '1001', estate: { estateName: '百合花园' } };
const group = { id: '7', conversationInfo: { conversationId: '7', name: '周末带看', avatar: 'a', isNamedNowhere: 1 } };
const bareGroup = { id: '7', conversationInfo: { conversationId: '7', name: '周末带看' } };

test.each<[LeftOut, path: string, reply: unknown, bare: unknown]>([
  ['all', DEFAULT_API.HOUSE_BASIS_INFO, community, {}],
  ['values', DEFAULT_API.HOUSE_BASIS_INFO, community, { estate: {} }],
  ['all', IM_API.GET_MY_GROUPS, [group], [bareGroup]],
  ['all', DEFAULT_API.GET_AUTHENTICATE, { messageIM: true }, { messageIM: true }],
])('leaves out %s that the reader of %s can do without', async (leftOut, path, reply, bare) => {
  const replies = createBareReplies();
  expect(replies.of(path, reply)).toBe(reply);
  await replies.begin(leftOut);
  expect(replies.of(path, reply)).toEqual(bare);
});
