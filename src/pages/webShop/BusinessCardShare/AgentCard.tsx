/*
 * Draws the card of an agent on a coloured gradient, with photo, name and contact lines at the
 * left and up to two codes at the right. One entry of `templates` supplies all the colours that
 * vary, which are handed down to the small parts for lines and codes. It keeps no state and loads
 * no data of its own beyond what the picture parts do with their sources, so whoever renders it
 * decides what appears. The outer view is exposed through `ref` for making a picture of it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Phone from 'lucide-react-native/icons/phone';
import Store from 'lucide-react-native/icons/store';
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { Avatar } from '@/component/shared/contact/Avatar';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import { templates } from './templates';

interface Props {
  /** Place in `templates`. */
  template: number;
  /**
   * Handed to the avatar as it is, null included; nothing is replaced here.
   */
  photoId?: string | null;
  name?: string;
  /**
   * Passed through `Boolean` before rendering, so an empty role leaves out the whole badge and not
   * just its text.
   */
  roleName?: string;
  phone?: string | null;
  /** His store and group. */
  workplace: string;
  /** Addresses of the pictures of both codes. */
  shopCode?: string;
  /**
   * Without it the caption is left out too, and the column of codes shrinks to what remains.
   */
  weChatCode?: string;
  /**
   * Goes to the outermost view, so a picture taken through it holds the ground, the rings and the
   * codes. That view is marked `collapsable={false}` because Android may otherwise flatten it away
   * and leave nothing to capture.
   */
  ref: Ref<View>;
}

/** What an agent hands out as a picture: who he is, and the codes of his web shop and of himself. */
export function AgentCard({ template, photoId, name, roleName, phone, workplace, shopCode, weChatCode, ref }: Props) {
  // The index must lie within `templates`; one beyond its end gives undefined, and taking it apart
  // would throw.
  const { ground, text, quiet, badge } = templates[template];
  return (
    <View ref={ref} collapsable={false} style={styles.card}>
      <LinearGradient colors={ground} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={StyleSheet.absoluteFill} />
      <View style={[styles.ring, styles.largeRing, { borderColor: badge }]} />
      <View style={[styles.ring, { borderColor: badge }]} />
      <View style={styles.agent}>
        <Avatar onePhotoId={photoId} style={styles.photo} />
        <View style={styles.nameRow}>
          <Text style={[styles.name, { color: text }]} numberOfLines={1}>
            {name}
          </Text>
          {Boolean(roleName) && (
            <Text style={[styles.role, { color: text, backgroundColor: badge }]} numberOfLines={1}>
              {roleName}
            </Text>
          )}
        </View>
        <Fact icon={Phone} text={phone || '-'} color={quiet} />
        {workplace !== '' && <Fact icon={Store} text={workplace} color={quiet} />}
      </View>
      <View style={styles.codes}>
        {shopCode && <Code picture={shopCode} caption="个人网店" color={quiet} />}
        {weChatCode && <Code picture={weChatCode} caption="个人微信" color={quiet} />}
      </View>
    </View>
  );
}

/**
 * Text may wrap to two lines, which suits a long workplace; the icon has a small top margin to sit
 * level with the first line.
 */
const Fact = ({ icon, text, color }: { icon: PictureSource; text: string; color: string }) => (
  <View style={styles.fact}>
    <Picture source={icon} style={styles.icon} color={color} />
    <Text style={[styles.factText, { color }]} numberOfLines={2}>
      {text}
    </Text>
  </View>
);

/**
 * The white box belongs to the picture of the code and does not follow the template, so a code
 * keeps a light border on the dark grounds as well.
 */
const Code = ({ picture, caption, color }: { picture: string; caption: string; color: string }) => (
  <View style={styles.codeBox}>
    <View style={styles.code}>
      <NetworkPicture uri={picture} style={styles.codePicture} isWhole />
    </View>
    <Text style={[styles.caption, { color }]}>{caption}</Text>
  </View>
);

/**
 * Side of the square photo; its radius is half of this, 64 of 128 before scaling, which makes it a
 * circle.
 */
const PHOTO = scaleSize(128);
/**
 * Outer side of the white box. With a padding of 8 on each side, the picture inside gets 136 - 16
 * = 120 before scaling.
 */
const CODE = scaleSize(136);

/**
 * Both rings hang from the same offsets beyond the lower right corner, and `overflow: 'hidden'` on
 * the card cuts them off. `largeRing` overrides only size and radius, so it must come after `ring`
 * in the style array.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: scaleSize(24),
    minHeight: scaleSize(440),
    paddingHorizontal: scaleSize(40),
    paddingVertical: scaleSize(36),
    borderRadius: scaleSize(24),
    overflow: 'hidden',
  },
  ring: {
    position: 'absolute',
    right: -scaleSize(60),
    bottom: -scaleSize(120),
    width: scaleSize(320),
    height: scaleSize(320),
    borderRadius: scaleSize(160),
    borderWidth: scaleSize(2),
  },
  largeRing: { width: scaleSize(460), height: scaleSize(460), borderRadius: scaleSize(230) },
  agent: { flex: 1, gap: scaleSize(16) },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), maxWidth: deviceWidth - scaleSize(270) },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT },
  role: {
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(4),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
  },
  fact: { flexDirection: 'row', gap: scaleSize(12) },
  icon: { width: scaleSize(28), height: scaleSize(28), marginTop: scaleSize(5) },
  factText: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: scaleSize(38) },
  codes: { gap: scaleSize(16) },
  codeBox: { alignItems: 'center', gap: scaleSize(8) },
  code: { width: CODE, height: CODE, padding: scaleSize(8), borderRadius: scaleSize(10), backgroundColor: '#FFFFFF' },
  codePicture: { flex: 1 },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE },
});
