import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/DividerLine';
import { FilterModalBox } from '@/component/shared/FilterModalBox';
import { kindAt, paraAt, resAt } from '@/core/houseKinds';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { houseListActions } from '@/store/actions/houseListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { scrollToTopOf } from './useHouseSearch';

const ROW = 90;

interface Props {
  tabIndex: 0 | 1 | 2;
  isOpen: boolean;
  onClose: () => void;
}

export function SortPanel({ tabIndex, isOpen, onClose }: Props) {
  const dispatch = useAppDispatch();
  const prefix = paraAt(tabIndex);
  const options = useAppSelector(({ houseList }) => houseList[`${kindAt(tabIndex)}_Sort`]);
  const type = useAppSelector(({ houseList }) => houseList[`${prefix}OrderByType`]);
  const order = useAppSelector(({ houseList }) => houseList[`${prefix}OrderByOrder`]);

  /** Taps on one option run through descending, ascending and unsorted. */
  const changeOrder = (key: string | undefined) => {
    const { houseListChangeFilter } = houseListActions;
    const isSame = key !== undefined && key === type;
    const isOver = isSame && order === 'asc';
    dispatch(houseListChangeFilter('OrderByOrder', isSame && !isOver ? 'asc' : 'desc', tabIndex));
    dispatch(houseListChangeFilter('OrderByType', isOver ? undefined : key, tabIndex));
    dispatch(houseListActions.refreshHouseList(resAt(tabIndex)));
    scrollToTopOf(tabIndex);
    onClose();
  };

  return (
    <FilterModalBox
      isOpen={isOpen}
      onClosed={onClose}
      style={{ height: scaleSize(ROW * options.length) }}
      contentView={
        <View>
          <DividerLine />
          {options.map(({ key, value }) => {
            const isPicked = key === type;
            return (
              <Pressable
                key={value}
                style={styles.row}
                onPress={() => changeOrder(key)}
                accessibilityRole="radio"
                aria-checked={isPicked}
              >
                <Text style={[styles.text, isPicked && styles.picked]}>{value}</Text>
                {isPicked && key && <Text style={styles.picked}>{order === 'desc' ? '倒序' : '正序'}</Text>}
              </Pressable>
            );
          })}
        </View>
      }
    />
  );
}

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
