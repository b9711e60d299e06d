/*
 * Shows a list of labels with their values, with an optional heading above and optional pictures
 * below. Values and line limit go unchanged to `FactRow`, and the pictures to `PhotoBlock`, where
 * they can be saved.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Cell } from '@/component/PQComponent/Cell';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { FactList, FactRow } from '../details/FactRow';
import { PhotoBlock } from '../photos/PhotoBlock';

/**
 * Null and undefined are allowed, so callers can hand over fields of a record as they come; no
 * placeholder is put in here.
 */
type Value = string | number | null | undefined;
/** Label and value; a missing value reads "-". */
export type Fact = readonly [label: string, value: Value];

/**
 * An empty `photos` array still brings the "附件：" heading, because an array is truthy; leave it
 * undefined to have no such section.
 */
interface Props {
  title?: string;
  /**
   * Shown in the order given. The label is also the React key, so no two facts of one group may
   * share a label.
   */
  facts: readonly Fact[];
  /** Of a value. */
  numberOfLines?: number;
  /** Addresses of pictures, under "附件：". */
  photos?: string[];
}

/** Some facts of an approval, under a heading with a blue mark. */
export const FactGroup = ({ title, facts, numberOfLines, photos }: Props) => (
  <View>
    {title && (
      <View style={styles.heading}>
        <View style={styles.mark} />
        <Text style={styles.title}>{title}</Text>
      </View>
    )}
    <FactList>
      {facts.map(([label, value]) => (
        <FactRow key={label} label={label} value={value} numberOfLines={numberOfLines} style={styles.fact} />
      ))}
    </FactList>
    {photos && (
      <>
        <Cell title="附件：" />
        <PhotoBlock photos={photos} canSave />
      </>
    )}
  </View>
);

/**
 * `mark` is rounded by half its width, which makes its ends round.
 */
const styles = StyleSheet.create({
  fact: { marginVertical: scaleSize(12) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), marginBottom: scaleSize(8) },
  mark: { width: scaleSize(6), height: scaleSize(28), borderRadius: scaleSize(3), backgroundColor: TEXT_COLOR.THEME },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
