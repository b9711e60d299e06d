const FOR_SALE = {
  isForSale: true,
  /** As the house's page takes it. */
  kind: 'PreOwnedList',
  businessType: 0,
  kindNumber: 1,
  kindWord: 'preOwned',
  /** In addresses and keyword searches. */
  searchKind: 'trade',
  listKey: 'preOwnedRes',
} as const;

const FOR_RENT = {
  isForSale: false,
  kind: 'RentList',
  businessType: 1,
  kindNumber: 2,
  kindWord: 'rent',
  searchKind: 'rent',
  listKey: 'rentRes',
} as const;

export type HouseKindCodes = typeof FOR_SALE | typeof FOR_RENT;

/** How screens and services each name whether a house is for sale or for rent. */
export const houseKindCodes = (isForSale: boolean): HouseKindCodes => (isForSale ? FOR_SALE : FOR_RENT);
