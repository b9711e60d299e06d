/*
 * Draws coloured labels that point at a spot. `MapLabel` puts a shadow, a pill and an optional
 * icon into `PointedBox`, which sets the triangle under whatever it is given. The colours come
 * from the caller, so a label can change its look while its layout stays.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

export interface LabelColors {
  label: string;
  shadow: string;
  /**
   * Left out, the triangle takes the colour of `label`, as with `PLAIN` and `CURRENT`.
   */
  triangle?: string;
}

export const PLAIN: LabelColors = { label: 'rgba(22, 119, 255, 0.9)', shadow: 'rgba(22, 119, 255, 0.5)' };
export const CURRENT: LabelColors = { label: 'rgba(255, 96, 16, 0.9)', shadow: 'rgba(255, 96, 16, 0.5)' };

/** A text over a spot of the map, with a triangle that points at it. */
export const MapLabel = ({ text, colors, icon }: { text: string; colors: LabelColors; icon?: PictureSource }) => (
  <PointedBox colors={colors}>
    <View style={[styles.shadow, { backgroundColor: colors.shadow }]} />
    <View style={[styles.label, { backgroundColor: colors.label }]}>
      {icon && <Picture source={icon} color={TEXT_COLOR.T_FFF} style={styles.icon} />}
      <Text style={styles.text} numberOfLines={1}>
        {text}
      </Text>
    </View>
  </PointedBox>
);

/**
 * The inner view keeps the children apart from the triangle, so that the shadow, placed
 * absolutely, is measured from the box and not from the triangle's tip.
 */
export const PointedBox = ({ colors, children }: { colors: LabelColors; children: ReactNode }) => (
  <View style={styles.pointed}>
    <View>{children}</View>
    <View style={[styles.triangle, { borderTopColor: colors.triangle ?? colors.label }]} />
  </View>
);

/**
 * The shadow is drawn before the label and so lies beneath it, with 6 of its 28 hanging out below.
 * The triangle has no content: its transparent side borders of 10 leave the top border as a tip 20
 * wide and 14 high.
 */
const styles = StyleSheet.create({
  pointed: { alignItems: 'center' },
  shadow: {
    position: 'absolute',
    left: scaleSize(12),
    right: scaleSize(12),
    bottom: -scaleSize(6),
    height: scaleSize(28),
    borderRadius: scaleSize(14),
  },
  label: {
    height: scaleSize(56),
    maxWidth: scaleSize(560),
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(28),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
  },
  icon: { width: scaleSize(30), height: scaleSize(30) },
  text: { flexShrink: 1, fontSize: setSpText(24), color: TEXT_COLOR.T_FFF },
  triangle: {
    borderLeftWidth: scaleSize(10),
    borderRightWidth: scaleSize(10),
    borderTopWidth: scaleSize(14),
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
