export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** 138 5120 0000 */
export function groupPhone(text: string) {
  const digits = withoutBlanks(text);
  if (digits.length < 3) return digits;
  if (digits.length < 7) return `${digits.slice(0, 3)} ${digits.slice(3)}`;
  return `${digits.slice(0, 3)} ${digits.slice(3, 7)} ${digits.slice(7)}`;
}

/** Groups what is typed at the end. A correction stands as it was made, for the caret would leave a text that changes. */
export const typePhone = (next: string, previous: string) =>
  next.length > previous.length && next.startsWith(previous) ? groupPhone(next) : next;
