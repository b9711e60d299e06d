/*
 * Shows a modal with two columns: the districts of the current city, and the trade areas of the
 * district last tapped. A tap on a district changes only local state, which makes the second
 * column load again. A tap on a trade area hands both places to the caller and then closes the
 * modal, so closing it earlier leaves the applied region as it was.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import type { FilterPanelProps } from '@/component/shared/filters/FilterBar';
import { PickColumn, PickColumns } from '@/component/shared/houseFilters/PickColumn';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { isSameId } from '@/core/utils/isSameId';
import { baseApi } from '@/services/baseService';

interface Place {
  id: string;
  name: string;
}

export interface AppliedRegion {
  district: Place;
  tradeArea: Place;
}

interface Props extends FilterPanelProps {
  value: AppliedRegion;
  onPick: (region: AppliedRegion) => void;
}

/**
 * Its empty id is falsy, and Columns relies on that to skip the request for trade areas.
 */
export const ANYWHERE: Place = { id: '', name: '不限' };
const ROW = 70;

/** Districts and their trade areas. Only a trade area, or "不限" among them, applies what was chosen. */
export const RegionPanel = ({ isOpen, onClose, value, onPick }: Props) => (
  <PQModalBox
    isOpen={isOpen}
    onClosed={onClose}
    style={styles.panel}
    contentView={
      <Columns
        value={value}
        onPick={(region) => {
          onPick(region);
          onClose();
        }}
      />
    }
  />
);

function Columns({ value, onPick }: Pick<Props, 'value' | 'onPick'>) {
  const [district, setDistrict] = useState(value.district);
  const districts = useLoad(() => baseApi.getCityArea(AppStorage.get('regionCode') ?? ''), []);
  // Depends on the district object rather than its id, so a fresh copy with the same id loads
  // again. "不限" resolves to an empty list without a request.
  const tradeAreas = useLoad(async () => (district.id ? baseApi.getTradeArea(district.id) : []), [district]);
  /** Those of the district before must not be chosen for this one. */
  const offered = tradeAreas.status === 'ready' ? tradeAreas.data : undefined;
  // A trade area is marked only when its district is the applied one too, because "不限" carries the
  // same id under every district. The keys remount a column when its load changes status, and the
  // second one also when the district changes.
  return (
    <PickColumns>
      <PickColumn
        key={districts.status}
        width={300}
        rowHeight={ROW}
        items={[ANYWHERE, ...(districts.data ?? [])]}
        isPicked={({ id }) => isSameId(id, district.id)}
        // Made anew, so that another tap asks again.
        onPick={(tapped) => setDistrict({ ...tapped })}
      />
      <PickColumn
        key={`${district.id} ${tradeAreas.status}`}
        rowHeight={ROW}
        items={[ANYWHERE, ...(offered ?? [])]}
        isPicked={({ id }) => isSameId(id, value.tradeArea.id) && isSameId(district.id, value.district.id)}
        onPick={(tradeArea) => onPick({ district, tradeArea })}
      />
    </PickColumns>
  );
}

const styles = StyleSheet.create({
  panel: { height: scaleSize(600) },
});
