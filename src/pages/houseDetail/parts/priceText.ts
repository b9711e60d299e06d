/** What a square metre costs. */
export const unitPriceText = (price?: number) => price && `${price.toLocaleString('en-US')}元/m²`;
