/** Two taps choose all years from one to the other; a tap on a range begins anew with the year tapped. */
export function yearRange(before: number[], next: number[], tapped: number) {
  if (!next.length) return [];
  if (before.length > 1) return [tapped];
  const first = Math.min(...next);
  return Array.from({ length: Math.max(...next) - first + 1 }, (_, index) => first + index);
}
