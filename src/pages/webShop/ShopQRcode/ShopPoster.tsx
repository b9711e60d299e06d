/*
 * Draws an agent's portrait, name, phone, store and shop code on a white card that stands at the
 * foot of a gradient. It keeps no state: the facts come as props, the fixed texts and colours from
 * `shopPoster`. Without a store name its line is left out altogether, so that the card's `gap` is
 * not spent on an empty text.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import { type PosterAgentFacts, shopPoster } from './posterTexts';

/** The shop's code as its agent shows it on his phone. */
export const ShopPoster = ({ name, phone, photoId, storeName, code }: PosterAgentFacts) => (
  <LinearGradient colors={shopPoster.ground} style={styles.poster}>
    <View style={styles.card}>
      <Avatar onePhotoId={photoId} style={styles.photo} />
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.detail}>{phone}</Text>
      {storeName !== '' && <Text style={styles.detail}>{storeName}</Text>}
      <View style={styles.code}>
        <NetworkPicture uri={code} style={styles.codePicture} isWhole />
      </View>
      <Text style={styles.caption}>{shopPoster.caption}</Text>
      <Text style={styles.description}>{shopPoster.description}</Text>
    </View>
  </LinearGradient>
);

/**
 * Side of the portrait. Half of it is the radius that makes a circle, and also the negative margin
 * that lifts the portrait halfway out of the card.
 */
const PHOTO = scaleSize(160);
/**
 * Side of the code's picture. Its frame adds 32, twice the padding of 16, because React Native
 * counts padding within the width: 240 - 32 leaves 208.
 */
const CODE = scaleSize(208);

/**
 * A width of 375 gives a height of 520. `flex-end` keeps the card at the bottom, so more lines
 * make it grow upwards.
 */
const styles = StyleSheet.create({
  poster: {
    width: deviceWidth,
    height: (deviceWidth * 1040) / 750,
    justifyContent: 'flex-end',
    padding: scaleSize(60),
  },
  card: {
    alignItems: 'center',
    gap: scaleSize(14),
    paddingHorizontal: scaleSize(40),
    paddingBottom: scaleSize(52),
    borderRadius: scaleSize(32),
    backgroundColor: '#FFFFFF',
  },
  photo: {
    width: PHOTO,
    height: PHOTO,
    marginTop: -PHOTO / 2,
    borderRadius: PHOTO / 2,
    borderWidth: scaleSize(6),
    borderColor: '#FFFFFF',
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  detail: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  code: {
    width: CODE + scaleSize(32),
    height: CODE + scaleSize(32),
    marginTop: scaleSize(20),
    padding: scaleSize(16),
    borderRadius: scaleSize(40),
    backgroundColor: '#F1F5FB',
  },
  codePicture: { width: CODE, height: CODE, borderRadius: scaleSize(24) },
  caption: {
    marginTop: scaleSize(12),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  description: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
