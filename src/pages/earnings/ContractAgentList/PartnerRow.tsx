/*
 * Draws one partner as a line to press, with his portrait, his name and the way he was bound. It
 * loads nothing and leaves to the caller what a press does.
 */
import { StyleSheet, Text } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Avatar } from '@/component/shared/contact/Avatar';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { PartnerAgent } from '@/services/partnerService';
import { BindTypeLabel } from '../parts/BindTypeLabel';

interface Props {
  partner: PartnerAgent;
  /**
   * Comes from outside because the list has to know the same number; the style sheet below sets no
   * height for the row.
   */
  height: number;
  onPress: () => void;
}

export const PartnerRow = ({ partner: { photo, realName, storeBrokerType }, height, onPress }: Props) => (
  <PressableCard style={[styles.row, { height }]} onPress={onPress}>
    <Avatar onePhotoId={photo} style={styles.photo} />
    <Text style={styles.name} numberOfLines={1}>
      {realName}
    </Text>
    <BindTypeLabel type={storeBrokerType} />
  </PressableCard>
);

/**
 * Half of it is the corner radius, which turns the square into a circle. It has to be both width
 * and height for that.
 */
const PHOTO = scaleSize(88);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TITLE },
});
