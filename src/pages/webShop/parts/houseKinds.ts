/** By `ShopHouseKind`. */
export const houseKinds = ['二手', '租赁', '新房'];
