/*
 * Sorts signatories into the two sides of a contract and gives each signature state its badge. The
 * codes of both sides are gathered from partyCodes once, when the module loads.
 */
import { lineSignStatus, partyCodes } from '@/core/partyCodes';
import type { SignatoryProgress } from '@/services/onlineSignRecords';

/**
 * Joins the codes of one side over all kinds of contract; flat lets an entry be a single code or
 * an array of them.
 */
const codesOf = (side: 'owner' | 'customer') =>
  Object.values(partyCodes).flatMap((kind) => Object.values(kind[side]).flat());

const lessorTypes = codesOf('owner');
const tenantryTypes = codesOf('customer');

/** Those who sell or let, and those who buy or rent; nobody else is shown. */
export const partiesBySide = (signInfoVOS: readonly SignatoryProgress[] = []) => ({
  tenantryList: signInfoVOS.filter(({ cusType }) => tenantryTypes.includes(Number(cusType))),
  lessorList: signInfoVOS.filter(({ cusType }) => lessorTypes.includes(Number(cusType))),
});

/**
 * Fallback for unlisted states, and the source of the colours for 未签署.
 */
const unknown = { text: '-', ground: '#FFECE3', color: '#FF6010' };

const badges: Record<number, typeof unknown> = {
  [lineSignStatus.waiting]: { ...unknown, text: '未签署' },
  [lineSignStatus.signed]: { text: '已签署', ground: '#D5FEF0', color: '#3CB298' },
  [lineSignStatus.failed]: { text: '签署失败', ground: '#FFF1F0', color: '#FF3B30' },
  [lineSignStatus.void]: { text: '已无效', ground: '#F5F5F5', color: '#666666' },
};

/** How far somebody's signature is. */
export const signBadge = (status: number | string) => badges[Number(status)] ?? unknown;
