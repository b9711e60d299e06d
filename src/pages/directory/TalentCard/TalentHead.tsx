/*
 * Draws the top of a talent's page: photo, name, kind, area and channels on a blue gradient. Each
 * text has a fallback, so the block keeps its lines when data is absent, while the label for the
 * kind is left out when there is none.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { DETAILS_HEADER } from '@/component/shared/details/DetailsHeader';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { TalentInfo } from '@/services/directoryService';
import { ChannelBadges } from '../parts/ChannelBadges';

const MISSING = '暂无数据';
/**
 * Names only kinds 1 and 2. Any other number except 0 is labelled 门店, so 3 reads 门店.
 */
const kinds: Record<number, string | undefined> = { 1: '平台', 2: '品牌' };

/**
 * Number(masterType) decides whether there is a label at all: 0 gives false, and undefined becomes
 * NaN, which is false as well. The area joins only the parts that are present, so a lone trade
 * area stands without a hyphen, unlike in mainAreaOf, and with neither part MISSING is shown.
 */
export const TalentHead = ({ talent }: { talent: TalentInfo }) => {
  const { masterName, masterType, onePhotoUrl, fourPhotoUrl, areaName, tradeName, channelNames } = talent;
  return (
    <View style={styles.head}>
      <LinearGradient colors={['#337DE0', '#7FB0F2']} style={StyleSheet.absoluteFill} />
      <Avatar onePhotoId={onePhotoUrl} imgId={fourPhotoUrl} style={styles.photo} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {masterName || MISSING}
          </Text>
          {Boolean(Number(masterType)) && <ColorLabel text={kinds[masterType ?? 0] ?? '门店'} tone="amber" />}
        </View>
        <Text style={styles.area} numberOfLines={1}>
          {[areaName, tradeName].filter(Boolean).join('-') || MISSING}
        </Text>
        <View style={styles.line}>
          <ChannelBadges names={channelNames} />
        </View>
      </View>
    </View>
  );
};

const PHOTO = scaleSize(136);

/**
 * The gradient fills the whole head, and the top padding adds DETAILS_HEADER to its own 16,
 * because the page lays its header over the scrolled content and would otherwise cover the photo
 * and name.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(28),
    paddingTop: DETAILS_HEADER + scaleSize(16),
    paddingBottom: scaleSize(40),
    paddingHorizontal: scaleSize(32),
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(12) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  area: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: '#FFFFFF' },
});
