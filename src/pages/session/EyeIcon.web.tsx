import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

const SHAPES = {
  open: 'M2.06 12.35a1 1 0 0 1 0-.7 10.75 10.75 0 0 1 19.88 0 1 1 0 0 1 0 .7 10.75 10.75 0 0 1-19.88 0M9 12a3 3 0 1 0 6 0a3 3 0 1 0-6 0',
  closed:
    'M10.73 5.08a10.74 10.74 0 0 1 11.21 6.57 1 1 0 0 1 0 .7 10.75 10.75 0 0 1-1.45 2.49M14.08 14.16a3 3 0 0 1-4.24-4.24M17.48 17.5a10.75 10.75 0 0 1-15.42-5.15 1 1 0 0 1 0-.7 10.75 10.75 0 0 1 4.45-5.14M2 2l20 20',
};

/** Closed while a password is masked. Drawn by the browser itself: the sign-in must not wait for an icon library. */
export function EyeIcon({ isOpen }: { isOpen: boolean }) {
  const size = scaleSize(40);
  return (
    <svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke={TEXT_COLOR.T_999}
      strokeWidth={1.75}
      aria-hidden
    >
      <path d={isOpen ? SHAPES.open : SHAPES.closed} strokeLinecap="round" strokeLinejoin="round" />
    </svg>
  );
}
