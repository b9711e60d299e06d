/** Features of the house pages that the network turns on or off for everybody. */
export const createHouseSwitches = (): Record<string, boolean | undefined> => ({
  house_union: true,
  store_maintain_estate: true,
  house_page_area: true,
  house_minimum_price: true,
  house_key_store: true,
  vip_code_must: false,
});
