/*
 * Draws a badge for each channel that channelsOf recognises in the given names. The badges come
 * back as a bare array without a view around them, so the parent has to supply the row and the
 * gaps, as MemberRow and TalentHead do. The colour pair of a channel is split into the ground and
 * a colour shared by icon and text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { channelsOf } from './channels';

/** From where a talent brings customers. */
export const ChannelBadges = ({ names }: { names?: string | string[] }) =>
  channelsOf(names).map(({ word, text, icon, colors: [backgroundColor, color] }) => (
    <View key={word} style={[styles.badge, { backgroundColor }]}>
      <Picture source={icon} style={styles.icon} color={color} />
      <Text style={[styles.text, { color }]}>{text}</Text>
    </View>
  ));

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(6),
    height: scaleSize(40),
    paddingHorizontal: scaleSize(12),
    borderRadius: scaleSize(6),
  },
  icon: { width: scaleSize(22), height: scaleSize(22) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE },
});
