import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import type { FilterPanelProps } from '@/component/shared/filters/FilterBar';
import { PickColumn } from '@/component/shared/houseFilters/PickColumn';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { customerListActions } from '@/store/actions/customerListActions';
import { appStore, useAppDispatch, useAppSelector } from '@/store/appStore';

const ROW = 70;
const KINDS = [{ id: 0, name: '区域' }];

const { customerListChangeFields, getCustomerTradeArea, refreshCustomerList } = customerListActions;

/** The district and the trade area that customers look in. */
export function RegionPanel({ isOpen, onClose }: FilterPanelProps) {
  const dispatch = useAppDispatch();
  const [resets, setResets] = useState(0);

  const resetCityTradeArea = () => {
    setResets(resets + 1);
    dispatch(customerListChangeFields('', { cityAreaId: '', tradeAreaId: '' }));
    dispatch(getCustomerTradeArea());
  };
  const confirmCityTradeArea = () => {
    const { cityAreaId, tradeAreaId, tradeArea } = appStore.getState().customerList;
    const chosen = tradeArea.find(({ id }) => String(id) === String(tradeAreaId));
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

function Columns() {
  const dispatch = useAppDispatch();
  const { cityArea, tradeArea, cityAreaId, tradeAreaId, regionTypeIndex } = useAppSelector(
    (state) => state.customerList,
  );
  return (
    <View style={styles.columns}>
      <PickColumn
        style={styles.kinds}
        rowHeight={ROW}
        items={KINDS}
        isPicked={({ id }) => id === regionTypeIndex}
        onPick={({ id }) => dispatch(customerListChangeFields('', { regionTypeIndex: id }))}
      />
      <PickColumn
        style={styles.areas}
        rowHeight={ROW}
        items={cityArea}
        isPicked={({ id }) => id === cityAreaId}
        onPick={({ id, name }) => {
          dispatch(customerListChangeFields('', { cityAreaId: id, tradeAreaId: '' }));
          dispatch(getCustomerTradeArea(id, name));
        }}
      />
      <PickColumn
        key={cityAreaId}
        style={styles.tradeAreas}
        rowHeight={ROW}
        hasTick
        items={tradeArea}
        isPicked={({ id }) => id === tradeAreaId}
        onPick={({ id }) => dispatch(customerListChangeFields('', { tradeAreaId: id }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { height: scaleSize(800) },
  columns: { flex: 1, flexDirection: 'row' },
  kinds: { flexGrow: 0, width: scaleSize(140), backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR },
  areas: { flexGrow: 0, width: scaleSize(216), backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  tradeAreas: { flex: 1 },
});
