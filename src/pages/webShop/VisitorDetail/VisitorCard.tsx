/*
 * Shows a visitor's portrait, name, phone and figures on a white card, and can be drawn before he
 * is loaded. Until then texts and figures read '-', and the labels and the copy button are left
 * out. `visitorLabels` turns him into the props of `HouseTypeLabel`, and `FigureRow` takes the
 * scans and the time spent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { CopyButton } from '@/component/shared/contact/CopyButton';
import { FigureRow } from '@/component/shared/figures/FigureRow';
import { HouseTypeLabel } from '@/component/shared/houseCards/HouseTypeLabel';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ShopVisitorDetail } from '@/services/onlineShopService';
import { visitorLabels } from '../parts/visitorLabels';

interface Props {
  /**
   * Undefined as long as the page has no detail. The counts fall back with `??`, so that a 0 is
   * shown as 0; name and phone use `||`, so that an empty one becomes '-' too.
   */
  visitor?: ShopVisitorDetail;
  /**
   * Hides the number of calls, since those to customers are not counted.
   */
  isCustomer: boolean;
}

/** Who he is, and how much he has looked around. */
export const VisitorCard = ({ visitor, isCustomer }: Props) => (
  <View style={styles.card}>
    {visitor && (
      <View style={styles.labels}>
        <HouseTypeLabel {...visitorLabels(visitor)} />
      </View>
    )}
    <View style={styles.person}>
      <Avatar onePhotoId={visitor?.nickphoto} style={styles.photo} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {visitor?.nickname || '-'}
        </Text>
        <View style={styles.line}>
          <Text style={styles.detail}>{visitor?.phone || '-'}</Text>
          {visitor?.phone && <CopyButton text={visitor.phone} />}
          {!isCustomer && <Text style={styles.calls}>拨打 {visitor?.callNum ?? '-'} 次</Text>}
        </View>
      </View>
    </View>
    <FigureRow
      figures={[
        { name: '扫码次数', value: visitor?.vistNum ?? '-' },
        { name: '浏览时长', value: visitor?.vistDuration ?? '-' },
      ]}
    />
  </View>
);

const PHOTO = scaleSize(104);

/**
 * `labels` lies in the upper right corner outside the flow and takes neither height nor `gap`; the
 * name stops at 60% of its column, which leaves room there. The automatic margin of `calls` pushes
 * it to the end of its line.
 */
const styles = StyleSheet.create({
  card: {
    gap: scaleSize(28),
    margin: scaleSize(24),
    padding: scaleSize(28),
    borderRadius: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
  labels: { position: 'absolute', top: scaleSize(24), right: scaleSize(24) },
  person: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24) },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(12) },
  name: {
    maxWidth: '60%',
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  detail: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  calls: { marginLeft: 'auto', fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
