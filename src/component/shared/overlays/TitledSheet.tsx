import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/component/PQComponent/IconButton';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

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
    <PQModalBox
      isOpen={isOpen}
      onClosed={onClosed}
      position="bottom"
      entry="bottom"
      coverScreen
      animationDuration={200}
      style={[styles.sheet, { paddingBottom: bottom + scaleSize(20) }]}
      contentView={
        <>
          <Text style={styles.title} numberOfLines={1} accessibilityRole="header">
            {title}
          </Text>
          <IconButton icon={X} label="关闭" style={styles.close} onPress={onClose} />
          <View style={style}>{children}</View>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: scaleSize(20), borderTopRightRadius: scaleSize(20), overflow: 'hidden' },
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
