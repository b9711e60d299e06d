import { Pressable, StyleSheet, Text, View } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { FilterPanelProps } from '../filters/FilterBar';
import { nextSort, type Sort, type SortOrder } from './nextSort';

interface Props<Key extends string> extends FilterPanelProps {
  /** One without a key is the usual order. */
  options: readonly { key?: Key; value: string }[];
  sort: { type?: string; order?: string };
  /** Of an option that was not chosen before. */
  firstOrder: SortOrder;
  /** The list closes the menu. */
  onSort: (next: Sort<Key>) => void;
  animationDuration?: number;
}

/** The sort menu of a list, with the direction of the one that applies. */
export const SortMenu = <Key extends string>({ onClose, options, sort, firstOrder, onSort, ...panel }: Props<Key>) => (
  <PQModalBox
    {...panel}
    onClosed={onClose}
    style={{ height: scaleSize(ROW * options.length) }}
    contentView={
      <View>
        <DividerLine />
        {options.map(({ key, value }) => {
          const isPicked = (key ?? '') === (sort.type ?? '');
          return (
            <Pressable
              key={value}
              style={styles.row}
              onPress={() => onSort(nextSort(key, sort, firstOrder))}
              accessibilityRole="radio"
              aria-checked={isPicked}
            >
              <Text style={[styles.text, isPicked && styles.picked]}>{value}</Text>
              {isPicked && key && <Text style={styles.picked}>{sort.order === 'desc' ? '倒序' : '正序'}</Text>}
            </Pressable>
          );
        })}
      </View>
    }
  />
);

/** Design units of one option. */
const ROW = 90;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(ROW),
    paddingHorizontal: scaleSize(32),
  },
  text: { fontSize: setSpText(28), color: TEXT_COLOR.TITLE },
  picked: { fontSize: setSpText(28), color: TEXT_COLOR.THEME },
});
