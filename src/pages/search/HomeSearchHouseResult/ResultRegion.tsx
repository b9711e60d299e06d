/*
 * Lets the user pick a place in two columns. Picking a district only writes CityAreaId, which
 * fills the right column; picking there applies district and trade area together and so closes the
 * panel.
 */
import { PickColumn, PickColumns } from '@/component/shared/houseFilters/PickColumn';
import type { FieldChanges } from '@/core/houseFilters/chips';
import { isSameId } from '@/core/utils/isSameId';
import type { CityArea } from '@/store/regions';

const ROW = 80;
/**
 * Its empty id clears the trade area when picked, which leaves the whole district.
 */
const WHOLE = { id: '', name: '不限' };

interface Props {
  districts: CityArea[];
  fields: Record<string, unknown>;
  write: (changes: FieldChanges) => void;
  apply: (changes: FieldChanges) => void;
}

/** District on the left, its trade areas on the right; a trade area applies at once. */
export function ResultRegion({ districts, fields, write, apply }: Props) {
  const ids = fields as Record<string, string | null | undefined>;
  // Undefined while no district is picked, and the right column then holds just WHOLE.
  const browsed = districts.find(({ id }) => isSameId(id, ids.CityAreaId));
  // With district 3 applied and 5 being looked at this is false, so no row on the right is marked.
  const isApplied = isSameId(ids.CityAreaId, ids.CityAreaIdFilter ?? '');

  // Copying CityAreaId into CityAreaIdFilter is what turns the browsed district into the applied
  // one.
  const choose = ({ id, name }: { id: string | number; name: string }) =>
    apply([
      ['CityAreaIdFilter', fields.CityAreaId],
      ['CityAreaName', browsed?.name ?? ''],
      ['TradeAreaId', id],
      ['TradeAreaIdFilter', id],
      ['TradeAreaName', name],
    ]);

  return (
    <PickColumns>
      <PickColumn
        width={260}
        rowHeight={ROW}
        items={districts}
        isPicked={({ id }) => isSameId(id, ids.CityAreaId)}
        onPick={({ id }) => write([['CityAreaId', id]])}
      />
      <PickColumn
        key={browsed?.id}
        rowHeight={ROW}
        items={[WHOLE, ...(browsed?.children ?? [])]}
        isPicked={({ id }) => isApplied && isSameId(id, ids.TradeAreaId ?? '')}
        onPick={choose}
      />
    </PickColumns>
  );
}
