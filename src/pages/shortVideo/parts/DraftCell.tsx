/*
 * Shows a draft as a square cover that opens on a tap, with a delete button over its lower right
 * corner. The button is a sibling of the pressable card and not its child, so a tap on it calls
 * onDelete without opening the draft.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Trash from 'lucide-react-native/icons/trash-2';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { UserVideo } from '@/services/shortVideoRecords';
import { VideoCover } from './VideoCover';

interface Props {
  /**
   * A missing duration becomes 0, so VideoCover still shows a length; a missing title is replaced
   * both on screen and in the spoken label.
   */
  draft: UserVideo;
  /** Of each side, in layout units. */
  size: number;
  icon?: ComponentProps<typeof IconButton>['icon'];
  /**
   * May be async, but its result is dropped, so the caller must handle a rejection itself.
   */
  onPress: () => unknown;
  onDelete: () => void;
}

/** A draft as its cover, with title and length over it. */
export const DraftCell = ({ draft: { title, thumb, duration = 0 }, size, icon = Trash, onPress, onDelete }: Props) => (
  <View>
    <PressableCard onPress={() => void onPress()} accessibilityLabel={title || '暂未命名'}>
      <VideoCover thumb={thumb} duration={duration} style={[styles.cover, { width: size, height: size }]}>
        <LinearGradient colors={['rgba(0,0,0,0.55)', 'rgba(0,0,0,0)']} style={styles.shade} />
        <Text style={styles.title} numberOfLines={2}>
          {title || '暂未命名'}
        </Text>
      </VideoCover>
    </PressableCard>
    <IconButton icon={icon} label="删除" size={32} color="#FFFFFF" onPress={onDelete} style={styles.delete} />
  </View>
);

/**
 * The shade is darkest at the top and fades out at 60% of the height, which keeps the white title
 * readable on a bright cover.
 */
const styles = StyleSheet.create({
  cover: { borderRadius: scaleSize(12) },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: '60%' },
  title: {
    position: 'absolute',
    top: scaleSize(12),
    left: scaleSize(12),
    right: scaleSize(12),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    lineHeight: TEXT_FONTSIZE.TEXT_12_SIZE * 1.4,
    color: '#FFFFFF',
  },
  delete: { position: 'absolute', right: 0, bottom: 0, padding: scaleSize(8) },
});
