/** Metres as the search for places gives them, with thousands separators: 850.00m, 1.50km; empty for anything else. */
export function formatDistance(distance: string | number = '') {
  const metres = Number.parseFloat(String(distance).replaceAll(',', ''));
  if (Number.isNaN(metres)) return '';
  return metres > 1000 ? `${(metres / 1000).toFixed(2)}km` : `${metres.toFixed(2)}m`;
}
