/** Why a house that somebody has called about cannot be opened; nothing for one that can. */
export function closedHouseText(status: number, isSale: boolean) {
  if (status === 1) return `该房源${isSale ? '已成交' : '已出租'}`;
  if (status === 2) return `该房源${isSale ? '暂缓出售' : '暂缓出租'}`;
  return status === 3 ? '该房源签约中' : undefined;
}
