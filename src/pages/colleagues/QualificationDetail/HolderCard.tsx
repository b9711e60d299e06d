/*
 * Draws the card with photo, name, role, group, number and credit score of a licence holder.
 * Everything in Holder is optional, since the page shows the card while details are still loading,
 * and each missing value has its own way of being left out or replaced.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** Who has the licence, as far as the opener knows. */
export interface Holder {
  /** Or the address of the photo. */
  photoId?: string;
  name?: string;
  /**
   * Empty or missing, it leaves out the label altogether instead of drawing an empty one.
   */
  roleName?: string;
  /**
   * Empty or missing, it shows as '-'.
   */
  groupName?: string;
  userCode?: string;
  /** The credit score is known to himself alone. */
  goldCoins?: { creditScore?: number };
}

/**
 * The score falls back with "??", so a score of 0 is shown as 0, while the group and the number
 * use "||" and turn an empty string into '-' too.
 */
export const HolderCard = ({ photoId, name, roleName, groupName, userCode, goldCoins }: Holder) => (
  <View style={styles.card}>
    <Avatar onePhotoId={photoId} style={styles.photo} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        {Boolean(roleName) && <ColorLabel text={roleName ?? ''} tone="blue" />}
      </View>
      <Text style={styles.text} numberOfLines={1}>
        {groupName || '-'}
      </Text>
      <View style={styles.line}>
        <Text style={styles.text}>{`系统号：${userCode || '-'}`}</Text>
        <Text style={styles.text}>{`信用分：${goldCoins?.creditScore ?? '-'}`}</Text>
      </View>
    </View>
  </View>
);

/**
 * Half of it is the radius, which makes the photo a circle.
 */
const PHOTO = scaleSize(180);
/**
 * How far the photo rises above the card's edge. The card's top margin grows by it and the photo's
 * shrinks by it: before scaling, 24 + 36 - 36 leaves the photo 24 below what comes before the
 * card. Change it here and both follow.
 */
const ABOVE = scaleSize(36);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: scaleSize(24),
    marginTop: scaleSize(24) + ABOVE,
    marginHorizontal: scaleSize(24),
    paddingHorizontal: scaleSize(28),
    paddingBottom: scaleSize(28),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 10px rgba(0,0,0,0.05)',
  },
  photo: {
    width: PHOTO,
    height: PHOTO,
    marginTop: -ABOVE,
    borderRadius: PHOTO / 2,
    borderWidth: scaleSize(6),
    borderColor: '#FFFFFF',
  },
  texts: { flex: 1, gap: scaleSize(10), paddingTop: scaleSize(28) },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: scaleSize(16), flexWrap: 'wrap' },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
});
