/*
 * Checks which tiles tilesOf makes of the bound accounts, and in what order.
 */
import type { PublishingAccount } from '@/services/shortVideoRecords';
import { tilesOf } from './tiles';

/** Platforms come as numbers or as texts. */
const account = (platform: number | string, openId: string) =>
  ({ platform, openId, name: openId }) as PublishingAccount;

// A "+" marks a tile that leads to binding. The last case also shows that '2' counts as 2 and that
// an account of platform 3 adds no tile.
test.each([
  ['no account', [], 'dy+ ks+ C端'],
  ['two at Douyin', [account(1, 'a'), account(1, 'b')], 'dy ks+ C端'],
  ['two at Kuaishou', [account(2, 'a'), account(3, 'x'), account('2', 'b')], 'dy+ a b C端'],
])('%s', (_name, accounts, tiles) =>
  expect(tilesOf(accounts).map(({ openId, showBind }) => openId + (showBind ? '+' : ''))).toEqual(tiles.split(' ')),
);
