/*
 * Lists the sort options as radio rows and reports the key of a tapped one; it holds no state, so
 * the caller works out the next type and order and passes them back in.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

/** Design units of one option. */
export const SORT_ROW = 90;

interface Props {
  options: { key?: string; value: string }[];
  type: string | undefined;
  order: string;
  onPick: (key: string | undefined) => void;
}

/** The sort menu of a list, with the direction of the one that applies. */
export const SortOptions = ({ options, type, order, onPick }: Props) => (
  <View>
    <DividerLine />
    {options.map(({ key, value }) => {
      // A missing key and an empty one both mean the usual order, so with `type` undefined the
      // option without a key is picked. That row shows no direction, as `key` is asked for below;
      // elsewhere any order but 'desc' reads as ascending.
      const isPicked = (key ?? '') === (type ?? '');
      return (
        <Pressable
          key={value}
          style={styles.row}
          onPress={() => onPick(key)}
          accessibilityRole="radio"
          aria-checked={isPicked}
        >
          <Text style={[styles.text, isPicked && styles.picked]}>{value}</Text>
          {isPicked && key && <Text style={styles.picked}>{order === 'desc' ? '倒序' : '正序'}</Text>}
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(SORT_ROW),
    paddingHorizontal: scaleSize(32),
  },
  text: { fontSize: setSpText(28), color: TEXT_COLOR.TITLE },
  picked: { fontSize: setSpText(28), color: TEXT_COLOR.THEME },
});
