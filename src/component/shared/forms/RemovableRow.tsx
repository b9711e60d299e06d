import CircleMinus from 'lucide-react-native/icons/circle-minus';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR } from '@/core/ThemeTokens';
import { DELETE_COLOR, SwipeRow } from '../lists/SwipeRow';
import type { OpenRow } from '../lists/useOpenRow';

interface Props {
  /** What the row holds, for those who cannot see it. */
  name: string;
  onRemove: () => void;
  /** What the minus sign does, where it is not the same. */
  onMinus?: () => void;
  /** From `useOpenRow`, the same for all rows of a list. */
  openRow: OpenRow;
  /** Opens for a moment when it appears. */
  peeks?: boolean;
  children: ReactNode;
}

/** A row that was added to a form; a swipe or the minus sign takes it out. */
export const RemovableRow = ({ name, onRemove, onMinus = onRemove, openRow, peeks, children }: Props) => (
  <SwipeRow openRow={openRow} peeks={peeks} actions={[{ text: '删除', color: DELETE_COLOR, onPress: onRemove }]}>
    <View style={styles.row}>
      <IconButton icon={CircleMinus} label={`删除${name}`} color={DELETE_COLOR} onPress={onMinus} />
      {children}
    </View>
  </SwipeRow>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    minHeight: scaleSize(96),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
});
