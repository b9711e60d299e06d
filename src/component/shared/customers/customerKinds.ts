import { codesOf } from '@/core/utils/labels';

const KINDS = ['二手', '租赁', '新房'];

interface Deals {
  dealTrade?: boolean;
  dealRent?: boolean;
  dealNew?: boolean;
}

export const dealKinds = ({ dealTrade, dealRent, dealNew }: Deals) =>
  KINDS.filter((_, kind) => [dealTrade, dealRent, dealNew][kind]);

/** Always in the same order, whatever the order of the codes. */
export function demandKinds(requirementType?: string | null) {
  const codes = codesOf(requirementType);
  return KINDS.filter((_, kind) => codes.includes(String(kind + 1)));
}

/** In the order of the codes. */
export const demandKindsInOrder = (requirementType?: string | null) =>
  codesOf(requirementType).flatMap((code) => KINDS[Number(code) - 1] ?? []);
