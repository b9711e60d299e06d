/*
 * Draws a poster of the screen's width from an agent's facts and the fixed texts of `shopPoster`,
 * and hands its outer view to the caller through `ref`. `collapsable={false}` keeps Android from
 * dropping that view from the native tree, where `ref` would find nothing to capture. The gradient
 * comes first and so lies behind the rest, while `PosterAgent` is pinned to the lower edge. Phone
 * and store name are joined after the empty ones are left out, so no lone separator remains.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { PosterAgent } from '@/component/shared/sharing/PosterAgent';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type PosterAgentFacts, shopPoster } from './posterTexts';

/** What is passed on of the shop: larger, and with words for those who do not know the agent yet. */
export const SharedPoster = ({ agent, ref }: { agent: PosterAgentFacts; ref: Ref<View> }) => (
  <View ref={ref} collapsable={false} style={styles.poster}>
    <LinearGradient colors={shopPoster.ground} style={StyleSheet.absoluteFill} />
    <View style={styles.ring}>
      <Avatar onePhotoId={agent.photoId} style={styles.photo} />
    </View>
    <Text style={styles.title}>{shopPoster.title}</Text>
    <View style={styles.promises}>
      {shopPoster.promises.map((promise) => (
        <Text key={promise} style={styles.promise}>
          {promise}
        </Text>
      ))}
    </View>
    <PosterAgent
      code={agent.code}
      caption={shopPoster.caption}
      detail={[agent.phone, agent.storeName].filter(Boolean).join(' · ')}
      photoId={agent.photoId ?? undefined}
      style={styles.foot}
    />
  </View>
);

const PHOTO = scaleSize(180);
/**
 * Padding of the white ring, added to its radius too, so that ring and portrait stay concentric:
 * 180 / 2 + 4 = 94 in design units.
 */
const RING = scaleSize(4);

/**
 * The height follows the width: 375 gives 680. The box of the promises is 210 high, just three
 * lines of 70.
 */
const styles = StyleSheet.create({
  poster: { width: deviceWidth, height: (deviceWidth * 1360) / 750, alignItems: 'center' },
  ring: { marginTop: scaleSize(150), padding: RING, borderRadius: PHOTO / 2 + RING, backgroundColor: '#FFFFFF' },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  title: {
    marginTop: scaleSize(90),
    fontSize: TEXT_FONTSIZE.TEXT_36_SIZE,
    fontWeight: 'bold',
    textDecorationLine: 'underline',
    color: '#FFFFFF',
  },
  promises: { width: scaleSize(504), height: scaleSize(210), marginTop: scaleSize(70) },
  promise: {
    fontSize: TEXT_FONTSIZE.TEXT_24_SIZE,
    lineHeight: scaleSize(70),
    textAlign: 'center',
    color: '#FFFFFF',
  },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
