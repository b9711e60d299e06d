import type { QuitCheckItem } from '@/services/rosterService';

/** The text before and after the count that takes the place of what stands between two "%" signs. */
export function resultPieces({ result, num = 0 }: { result: string; num?: number | null }) {
  const [before, placeholder, after = ''] = result.split('%');
  return { before, count: placeholder === undefined ? '' : String(num ?? 0), after };
}

/** Something has to be handed over first. */
export const isHeldBack = (checks: QuitCheckItem[]) =>
  checks.some(({ adopt, agentResult }) => !adopt || agentResult?.some((part) => !part.adopt));
