/*
 * Holds the styles that ChatMessageRow uses for times and notices and HouseCard for the whole
 * card. Several work in pairs: corner carries the look of the kind label, while ownCorner or
 * othersCorner pins it to a side and rounds the one corner that faces into the picture. The card
 * hides its overflow, so that the absolutely placed picture and the label follow its rounded edge.
 */
import { Platform, StyleSheet } from 'react-native';
import { FONT_FAMILY } from '@/component/PQComponent/KitThemeConstants';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * iOS gets the real medium weight, other platforms bold. House name, price and unit share it, so
 * they change together.
 */
const MEDIUM_WEIGHT = Platform.OS === 'ios' ? '500' : 'bold';
/**
 * Used for the card and for the inner corner of the kind label, which keeps the two curves alike.
 */
const RADIUS = scaleSize(8);
/**
 * Width and height both take this value and the border radius half of it, which makes the shape a
 * circle: a scaled size of 64 would get a radius of 32. Change the constant rather than one of the
 * three, or it turns into an oval or a rounded square.
 */
const VR_DISC = scaleSize(128);

/** The look of what stands in a chat beside texts, pictures and approvals. */
export const chatCardStyles = StyleSheet.create({
  time: {
    marginTop: scaleSize(24),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.T_999,
  },

  house: {
    width: scaleSize(492),
    borderRadius: RADIUS,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.85 },
  housePicture: { height: scaleSize(246), alignItems: 'center', justifyContent: 'center', backgroundColor: '#EEEEEE' },
  fill: { ...StyleSheet.absoluteFillObject },
  noPicture: { alignItems: 'center', gap: scaleSize(24) },
  noPictureText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_CCC },
  vrDisc: {
    width: VR_DISC,
    height: VR_DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: VR_DISC / 2,
    borderWidth: 2,
    borderColor: 'rgba(255, 255, 255, 0.2)',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  corner: {
    position: 'absolute',
    top: 0,
    padding: scaleSize(4),
    paddingHorizontal: scaleSize(10),
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: TEXT_COLOR.T_FFF,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  othersCorner: { right: 0, borderBottomLeftRadius: RADIUS },
  ownCorner: { left: 0, borderBottomRightRadius: RADIUS },
  houseTexts: { paddingHorizontal: scaleSize(24), paddingTop: scaleSize(24), paddingBottom: scaleSize(28) },
  houseName: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: MEDIUM_WEIGHT, color: TEXT_COLOR.T_333 },
  description: { flexDirection: 'row', flexWrap: 'wrap', marginTop: scaleSize(16) },
  descriptionPart: { flexDirection: 'row' },
  descriptionText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  separator: {
    width: scaleSize(25),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_EEE_COLOR,
  },
  price: {
    marginTop: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: MEDIUM_WEIGHT,
    color: TEXT_COLOR.T_FF3B30,
  },
  priceUnit: { fontFamily: FONT_FAMILY.MEDIUM, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, fontWeight: MEDIUM_WEIGHT },

  notice: {
    marginTop: scaleSize(24),
    marginHorizontal: scaleSize(24),
    textAlign: 'center',
    fontFamily: FONT_FAMILY.MEDIUM,
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    fontWeight: 'normal',
    color: TEXT_COLOR.T_666,
  },
  noticeName: { color: TEXT_COLOR.THEME },
  serviceNotice: {
    marginTop: scaleSize(24),
    marginHorizontal: scaleSize(48),
    textAlign: 'center',
    fontFamily: FONT_FAMILY.REGULAR,
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.T_666,
  },
});
