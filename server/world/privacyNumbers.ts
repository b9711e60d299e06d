import { randomInt } from 'node:crypto';

const numbers = new Map<string, string>();

/** What is dialled in place of somebody's own number; the exchange connects the two. It tells nothing of that number. */
export function privacyNumber(phone: string) {
  const known = numbers.get(phone);
  if (known) return known;
  const drawn = `95013${String(randomInt(100_000_000)).padStart(8, '0')}`;
  if ([...numbers.values()].includes(drawn)) return privacyNumber(phone);
  numbers.set(phone, drawn);
  return drawn;
}
