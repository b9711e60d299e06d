import type { LucideIcon } from 'lucide-react-native';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  icon: LucideIcon;
  /** Read out to those who cannot see the icon. */
  label: string;
  onPress: () => void;
  /** Design units. */
  size?: number;
  color?: string;
  fill?: string;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** An icon that does something when it, or the room around it, is tapped. */
export const IconButton = ({ icon: Icon, label, onPress, size = 40, style, ...look }: Props) => (
  <Pressable onPress={onPress} hitSlop={12} style={style} accessibilityRole="button" accessibilityLabel={label}>
    <Icon size={scaleSize(size)} color={TEXT_COLOR.T_999} strokeWidth={1.75} {...look} />
  </Pressable>
);
