import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/component/PQComponent/IconButton';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { BottomSheet } from './BottomSheet';

interface Props {
  isOpen: boolean;
  title: string;
  /** Asks the screen to turn `isOpen` off. */
  onClose: () => void;
  /** The sheet has gone; by default that is told as `onClose`. */
  onClosed?: () => void;
  /** Of what stands below the title. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A sheet from the bottom with its title and a cross. */
export function TitledSheet({ isOpen, title, onClose, onClosed = onClose, style, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet isOpen={isOpen} onClosed={onClosed} style={{ paddingBottom: bottom + scaleSize(20) }}>
      <Text style={styles.title} numberOfLines={1} accessibilityRole="header">
        {title}
      </Text>
      <IconButton icon={X} label="关闭" style={styles.close} onPress={onClose} />
      <View style={style}>{children}</View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: {
    lineHeight: scaleSize(98),
    marginHorizontal: scaleSize(96),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  close: { position: 'absolute', top: scaleSize(29), right: scaleSize(32) },
});
