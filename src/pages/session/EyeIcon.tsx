/*
 * Picks one of two lucide icons by isOpen. The web build takes EyeIcon.web.tsx instead, so both
 * must accept the same prop.
 */
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

/** Closed while a password is masked. */
export function EyeIcon({ isOpen }: { isOpen: boolean }) {
  const Icon = isOpen ? Eye : EyeOff;
  return <Icon size={scaleSize(40)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />;
}
