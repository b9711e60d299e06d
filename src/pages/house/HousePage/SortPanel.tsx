import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { SORT_ROW, SortOptions } from '@/component/shared/houseFilters/SortOptions';
import { kindAt, paraAt, resAt } from '@/core/houseKinds';
import { scaleSize } from '@/core/metrics';
import { houseListActions } from '@/store/actions/houseListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { scrollToTopOf } from './useHouseSearch';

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
    <PQModalBox
      isOpen={isOpen}
      onClosed={onClose}
      style={{ height: scaleSize(SORT_ROW * options.length) }}
      contentView={<SortOptions options={options} type={type} order={order} onPick={changeOrder} />}
    />
  );
}
