/*
 * Shows districts beside the trade areas of the tapped district in a modal box. The district is
 * local state that drives the second column's load, while a tap on a trade area reports the place
 * and closes the panel.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import type { FilterPanelProps } from '@/component/shared/filters/FilterBar';
import { PickColumn, PickColumns } from '@/component/shared/houseFilters/PickColumn';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { useShowing } from '@/core/hooks/useReturn';
import { scaleSize } from '@/core/metrics';
import { isSameId } from '@/core/utils/isSameId';
import { baseApi } from '@/services/baseService';

export interface Place {
  id: string;
  name: string;
}

interface Props extends FilterPanelProps {
  value: Place;
  /** A tap on a trade area applies it at once. */
  onPick: (place: Place) => void;
}

const ANYWHERE: Place = { id: '', name: '不限' };
const ROW = 80;

/** The trade areas of a district; the district alone changes nothing. */
export function PlacePanel({ isOpen, onClose, value, onPick }: Props) {
  const [areaId, setAreaId] = useState('');
  const areas = useLoad(() => baseApi.getCityArea(AppStorage.get('regionCode') ?? '320500'), []);
  // With no district chosen the column offers ANYWHERE without a request, which is how a user
  // takes the place filter off.
  const tradeAreas = useLoad(async () => (areaId ? baseApi.getTradeArea(areaId) : [ANYWHERE]), [areaId]);
  useShowing(isOpen, () => {
    // Only failed loads are started again; lists that have arrived are kept.
    for (const { status, reload } of [areas, tradeAreas]) if (status === 'failed') reload();
  });

  return (
    <PQModalBox
      isOpen={isOpen}
      onClosed={onClose}
      style={styles.panel}
      contentView={
        <PickColumns>
          <PickColumn
            width={260}
            rowHeight={ROW}
            items={[ANYWHERE, ...(areas.data ?? [])]}
            isPicked={({ id }) => isSameId(id, areaId)}
            onPick={({ id }) => setAreaId(id)}
          />
          <PickColumn
            key={areaId}
            rowHeight={ROW}
            items={tradeAreas.data ?? []}
            isPicked={({ id }) => isSameId(id, value.id)}
            onPick={({ id, name }) => {
              // When the id is falsy it takes the name's place too, so the text 不限 is not handed
              // on as if it were the name of a chosen place.
              onPick({ id, name: id && name });
              onClose();
            }}
          />
        </PickColumns>
      }
    />
  );
}

const styles = StyleSheet.create({
  panel: { height: scaleSize(800) },
});
