/*
 * Draws a single target in one of two forms under a common title: an input while editing,
 * otherwise the figures with a bar and a percentage. TargetCell keeps title, icon and isEditing
 * for itself and passes the rest to Entry or Progress. The target stays with the parent, so what
 * is typed goes out through onChange and comes back as a new target.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import { FieldInput } from '@/component/PQComponent/FieldInput';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { percentOf } from './targetRules';

interface Props {
  title: string;
  placeholder: string;
  icon?: PictureSource;
  /** Of the bar. */
  colors: [string, string];
  /**
   * A number as loaded, or a string while it is being typed.
   */
  target?: number | string | null;
  achieved: number;
  /**
   * Also decides the keyboard: a cell with a unit takes decimals, one without takes whole numbers.
   */
  unit?: string;
  isEditing: boolean;
  /** Absent: the target follows from others. */
  onChange?: (typed: string) => void;
}

/** One target: what has been achieved of it, or the place to type it in. */
export function TargetCell({ title, icon, unit = '', isEditing, ...cell }: Props) {
  return (
    <View style={styles.cell}>
      <View style={styles.top}>
        <Text style={styles.title}>
          {title}
          {isEditing && <Text style={styles.required}> *</Text>}
        </Text>
        {icon && <Picture source={icon} color={cell.colors[0]} style={styles.icon} />}
      </View>
      {isEditing ? <Entry unit={unit} {...cell} /> : <Progress unit={unit} {...cell} />}
    </View>
  );
}

type PartProps = Omit<Props, 'title' | 'icon' | 'isEditing'>;

/**
 * A target of 0, null or undefined leaves the field empty, so that the placeholder shows instead
 * of a zero. Without onChange the field is read-only, as for the total, which is worked out from
 * other targets. The text goes on as typed; the parent decides which characters stay.
 */
const Entry = ({ placeholder, target, unit, onChange }: PartProps) => (
  <View style={styles.entry}>
    <FieldInput
      value={String(target || '')}
      placeholder={placeholder}
      keyboardType={unit ? 'decimal-pad' : 'number-pad'}
      editable={Boolean(onChange)}
      onChangeText={onChange}
      inputStyle={styles.input}
      height={scaleSize(72)}
    />
    {/* The hint needs the whole width. */}
    {Boolean(target) && <Text style={styles.unit}>{unit}</Text>}
  </View>
);

/**
 * The bar stops at its full width while the text tells the true figure: 50 achieved of 40 gives a
 * full bar and 125%. With no target percentOf returns 0, so the bar is empty and the figures end
 * in a dash. An achieved 0 is shown as a dash, too.
 */
function Progress({ target, achieved, unit, colors }: PartProps) {
  const percent = percentOf(achieved, target);
  return (
    <>
      <Text style={styles.figures} numberOfLines={1} adjustsFontSizeToFit>
        <Text style={styles.achieved}>{achieved || '-'}</Text>
        {`/${target ? `${Number(target)}${unit}` : '-'}`}
      </Text>
      <View style={styles.progress}>
        <View style={styles.bar}>
          <LinearGradient
            colors={colors}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={[styles.filled, { width: `${Math.min(percent, 100)}%` }]}
          />
        </View>
        <Text style={styles.percent}>{`${percent}%`}</Text>
      </View>
    </>
  );
}

/**
 * Shared by the track and its filling, whose radius is half of it, so that both have round ends.
 * It must be set before the styles are created.
 */
const BAR = scaleSize(12);

const styles = StyleSheet.create({
  cell: { flex: 1, gap: scaleSize(16), paddingVertical: scaleSize(24) },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.SUBTITLE },
  required: { color: TEXT_COLOR.TEXT_E64340_COLOR },
  icon: { width: scaleSize(40), height: scaleSize(40) },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
    paddingHorizontal: scaleSize(16),
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR,
  },
  input: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  figures: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, fontVariant: ['tabular-nums'], color: TEXT_COLOR.T_999 },
  achieved: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  progress: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  bar: {
    flex: 1,
    height: BAR,
    borderRadius: BAR / 2,
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
  },
  filled: { height: BAR, borderRadius: BAR / 2 },
  percent: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, fontVariant: ['tabular-nums'], color: TEXT_COLOR.SUBTITLE },
});
