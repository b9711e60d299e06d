/*
 * Draws a read-only summary of one house under review: picture, name, code and three facts, with
 * the state of the review beside the title. The wording of the house comes from
 * reviewedHouseTexts, while the caller decides the text and colour of the state. Without a status
 * the card shows the house alone.
 */
import { StyleSheet, Text, View } from 'react-native';
import { InfoRow } from '@/component/shared/details/InfoRow';
import { ReviewStamp } from '@/component/shared/details/ReviewStamp';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { photoAddress } from '@/core/watermark';
import { HousePicture } from './HousePicture';

import { type ReviewedHouse, reviewedHouseTexts } from './reviewedHouse';

interface Props {
  house: ReviewedHouse;
  /** Of the review. */
  status?: { text: string; color: string; isStamped?: boolean };
}

/** The house of an audit, with how the audit stands. */
export function HouseStatusCard({ house, status }: Props) {
  // Name, code, rooms, area and price are worked out once here, and the markup below only places
  // them. The photo is not among them and is read from the house itself.
  const texts = reviewedHouseTexts(house);
  return (
    <TitledCard
      title="房源信息"
      beside={status && <Text style={[styles.status, { color: status.color }]}>{status.text}</Text>}
    >
      <View style={styles.house}>
        <HousePicture uri={photoAddress(house.photo, config.IMAGE_XSMALL)} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={2}>
            {texts.name}
          </Text>
          <Text style={styles.code}>{`房源编号:${texts.code}`}</Text>
        </View>
      </View>
      <View style={styles.facts}>
        <InfoRow title={['房源户型']} content={[texts.rooms]} />
        <InfoRow title={['房源面积']} content={[texts.area]} />
        <InfoRow title={['房源价格']} content={[texts.price]} />
      </View>
      {status?.isStamped && <ReviewStamp style={styles.stamp} />}
    </TitledCard>
  );
}

/**
 * The stamp is positioned absolutely, so it takes no room in the card and lies over the facts,
 * being drawn after them. The negative margins on the facts pull that block 24 units up and to the
 * left of where it would otherwise sit. The texts take the width the picture leaves, which is what
 * lets a long name wrap to two lines.
 */
const styles = StyleSheet.create({
  status: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  house: {
    flexDirection: 'row',
    gap: scaleSize(20),
    padding: scaleSize(16),
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR,
  },
  picture: { width: scaleSize(160), height: scaleSize(120) },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  code: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  facts: { marginTop: -scaleSize(24), marginLeft: -scaleSize(24) },
  stamp: { position: 'absolute', right: scaleSize(24), bottom: scaleSize(16) },
});
