import { scaleSize } from '@/core/metrics';
import type { ContactUser } from '@/services/imService';
import { MEMBER_ROW_HEIGHT } from '../MemberSelectRow';

type ContactLine = { title: string; user?: undefined } | { title: string; user: ContactUser };

export const SECTION_HEADER_HEIGHT = scaleSize(64);

export const heightOfLine = ({ user }: ContactLine) => (user ? MEMBER_ROW_HEIGHT : SECTION_HEADER_HEIGHT);

/** The address book as one list, in the order in which the server names the letters. */
export function contactSections(book: Record<string, ContactUser[]>) {
  const lines: ContactLine[] = [];
  /** Where each letter begins: its line, and how far down the list that is. */
  const starts: { line: number; offset: number }[] = [];
  let offset = 0;
  for (const [title, users] of Object.entries(book)) {
    starts.push({ line: lines.length, offset });
    lines.push({ title }, ...users.map((user) => ({ title, user })));
    offset += SECTION_HEADER_HEIGHT + users.length * MEMBER_ROW_HEIGHT;
  }
  return { titles: Object.keys(book), lines, starts };
}
