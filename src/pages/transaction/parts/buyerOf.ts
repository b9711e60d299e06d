import { isSameId } from '@/core/utils/isSameId';
import type { WarrantDetail } from '@/services/warrantRecords';

const [MAIN, JOINT] = [1, 5];

/** The buyer, or the one who buys with him. */
export const buyerOf = (buyers: NonNullable<WarrantDetail['buyInfo']>, isJoint: boolean) =>
  buyers.find(({ userType }) => isSameId(userType, isJoint ? JOINT : MAIN));
