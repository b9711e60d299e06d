/*
 * Draws one record as a pressable card with its name, facts and state, and optional buttons below.
 * It keeps no state of its own; what is struck out, pale or colored is up to the caller. The order
 * of drawing matters: the haze comes after the name and facts but before the children and the
 * state, so it fades the former and leaves the latter clear.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  icon: PictureSource;
  name: string;
  /**
   * Puts a line through the name alone; the facts stay as they are.
   */
  isStruck?: boolean;
  state: { name: string; color?: string };
  /**
   * The label is also the React key, so the facts of one card need different labels.
   */
  facts: [label: string, value: string][];
  /** What is refused or not open yet lies under a haze. */
  isPale?: boolean;
  /** Layout units, with the gap below, where the list has to know it. */
  height?: number;
  /**
   * For a press on the card itself. When there are children, holdsButton tells PressableCard that
   * it has buttons inside.
   */
  onPress: () => void;
  /** Below the facts, with buttons of their own. */
  children?: ReactNode;
}

/** A company or a store in a list. */
export const RecordCard = (props: Props) => (
  <View style={{ height: props.height }}>
    <PressableCard onPress={props.onPress} holdsButton={Boolean(props.children)} style={styles.card}>
      <View style={styles.main}>
        <View style={styles.head}>
          <SoftIcon icon={props.icon} tone="blue" size={48} />
          <Text style={[styles.name, props.isStruck && styles.struck]} numberOfLines={1}>
            {props.name}
          </Text>
        </View>
        {props.facts.map(([label, value]) => (
          <Text key={label} style={styles.fact} numberOfLines={1}>
            {label}
            <Text style={styles.value}>{value}</Text>
          </Text>
        ))}
      </View>
      {props.isPale && <View style={styles.haze} />}
      {props.children}
      <Text style={[styles.state, { color: props.state.color }]}>{props.state.name}</Text>
    </PressableCard>
  </View>
);

/**
 * Kept free to the right of the name. The state is positioned absolutely and takes up no room, so
 * without this a long name would run beneath it instead of being cut off before it.
 */
const STATE = scaleSize(140);

/**
 * With a height given, flexGrow lets the card fill what its bottom margin leaves. The haze covers
 * the whole card, and its pointerEvents of 'none' let touches reach what lies under it.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, marginBottom: scaleSize(16), backgroundColor: '#FFFFFF' },
  main: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: scaleSize(6),
    paddingVertical: scaleSize(30),
    paddingHorizontal: scaleSize(32),
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    height: scaleSize(48),
    marginBottom: scaleSize(10),
    paddingRight: STATE,
  },
  name: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  struck: { textDecorationLine: 'line-through' },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(40), color: TEXT_COLOR.T_999 },
  value: { color: TEXT_COLOR.T_666 },
  haze: { ...StyleSheet.absoluteFillObject, backgroundColor: 'rgba(255,255,255,0.6)', pointerEvents: 'none' },
  state: {
    position: 'absolute',
    top: scaleSize(32),
    right: scaleSize(32),
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
  },
});
