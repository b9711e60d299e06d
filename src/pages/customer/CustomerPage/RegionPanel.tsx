/*
 * Lets the user pick a district and then one of its trade areas, and applies the pair to the
 * customer list on confirmation. The store holds two sets of fields: cityAreaId and tradeAreaId
 * follow each tap, while the ones ending in Used are written on confirm, just before the list is
 * reloaded. Picking a district loads the trade areas for the next column.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import type { FilterPanelProps } from '@/component/shared/filters/FilterBar';
import { PickColumn, PickColumns } from '@/component/shared/houseFilters/PickColumn';
import { scaleSize } from '@/core/metrics';
import { isSameId } from '@/core/utils/isSameId';
import { customerListActions } from '@/store/actions/customerListActions';
import { appStore, useAppDispatch, useAppSelector } from '@/store/appStore';

const ROW = 70;
const KINDS = [{ id: 0, name: '区域' }];

const { customerListChangeFields, getCustomerTradeArea, refreshCustomerList } = customerListActions;

/** The district and the trade area that customers look in. */
export function RegionPanel({ isOpen, onClose }: FilterPanelProps) {
  const dispatch = useAppDispatch();
  // Serves as the key of Columns: raising it makes React mount them anew.
  const [resets, setResets] = useState(0);

  // Clears the pending choice and reloads the trade areas without a district. The applied fields
  // keep their values until the user confirms.
  const resetCityTradeArea = () => {
    setResets(resets + 1);
    dispatch(customerListChangeFields('', { cityAreaId: '', tradeAreaId: '' }));
    dispatch(getCustomerTradeArea());
  };
  const confirmCityTradeArea = () => {
    // Read at the moment of the press, so the panel itself need not subscribe to the choices.
    const { cityAreaId, tradeAreaId, tradeArea } = appStore.getState().customerList;
    // The pending id counts just if it is among the loaded trade areas. If 12 is picked and
    // listed, 12 is applied; if it is not listed, the field is emptied.
    const chosen = tradeArea.find(({ id }) => isSameId(id, tradeAreaId));
    dispatch(customerListChangeFields('', { cityAreaIdUsed: cityAreaId, tradeAreaIdUsed: chosen?.id ?? '' }));
    dispatch(refreshCustomerList());
    onClose();
  };

  return (
    <PQModalBox
      isOpen={isOpen}
      onClosed={onClose}
      hasFooter
      onReset={resetCityTradeArea}
      onConfirm={confirmCityTradeArea}
      style={styles.panel}
      // New columns begin at the top.
      contentView={<Columns key={resets} />}
    />
  );
}

/**
 * Subscribes on its own, so a tap renders the columns and not the modal around them. The last
 * column is keyed by the district and starts afresh when that changes.
 */
function Columns() {
  const dispatch = useAppDispatch();
  const { cityArea, tradeArea, cityAreaId, tradeAreaId, regionTypeIndex } = useAppSelector(
    (state) => state.customerList,
  );
  return (
    <PickColumns>
      <PickColumn
        width={140}
        isOfKinds
        rowHeight={ROW}
        items={KINDS}
        isPicked={({ id }) => isSameId(id, regionTypeIndex)}
        onPick={({ id }) => dispatch(customerListChangeFields('', { regionTypeIndex: id }))}
      />
      <PickColumn
        width={216}
        rowHeight={ROW}
        items={cityArea}
        isPicked={({ id }) => isSameId(id, cityAreaId)}
        onPick={({ id, name }) => {
          // The old trade area belongs to the previous district, so it is dropped in the same
          // step.
          dispatch(customerListChangeFields('', { cityAreaId: id, tradeAreaId: '' }));
          dispatch(getCustomerTradeArea(id, name));
        }}
      />
      <PickColumn
        key={cityAreaId}
        rowHeight={ROW}
        items={tradeArea}
        isPicked={({ id }) => isSameId(id, tradeAreaId)}
        onPick={({ id }) => dispatch(customerListChangeFields('', { tradeAreaId: id }))}
      />
    </PickColumns>
  );
}

const styles = StyleSheet.create({
  panel: { height: scaleSize(800) },
});
