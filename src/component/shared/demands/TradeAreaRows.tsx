/*
 * Edits the list of trade areas that the caller holds. A row stores only a key and an id; the
 * names shown are looked up through districts at each render. Pressing a row loads the districts,
 * opens a two-column picker and writes the choice back under the same key, while adding and
 * removing pass a new list to onChange.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import MapPin from 'lucide-react-native/icons/map-pin';
import Plus from 'lucide-react-native/icons/plus';
import { Pressable, StyleSheet } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { Toast } from '@/component/PQComponent/Toast';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { AreaWithTrades } from '@/services/baseService';
import { FormSelectRow } from '../forms/FormSelectRow';
import { RemovableRow } from '../forms/RemovableRow';
import { useOpenRow } from '../lists/useOpenRow';
import { usePickers } from '../pickers/usePickers';
import type { TradeAreaRow } from './demandForms';
import type { Districts } from './useDistricts';

interface Props {
  rows: TradeAreaRow[];
  onChange: (rows: TradeAreaRow[]) => void;
  districts: Districts;
  required?: boolean;
  title?: string;
  /** Said to whoever adds a fourth one, where it is not enough that he cannot. */
  tooMany?: string;
  tooFew?: string;
  /** The minus sign takes out the last one, too. */
  canBeEmpty?: boolean;
}

/**
 * Serves both as the supply of row keys and as the limit: three keys, so three rows.
 */
const KEYS = [0, 1, 2];
const NO_TRADE_AREAS = '暂无数据';

/**
 * One wheel entry per district. A district without trade areas gets a placeholder, so that its
 * second column is not empty.
 */
const wheelOf = (districts: AreaWithTrades[]) =>
  districts.map(({ areaName, tradeAreaList }) => ({
    [areaName]: tradeAreaList.length ? tradeAreaList.map(({ name }) => name) : [NO_TRADE_AREAS],
  }));

/** Where a customer looks: up to three trade areas of the city. */
export function TradeAreaRows({
  rows,
  onChange,
  districts,
  required,
  title = '意向商圈',
  canBeEmpty,
  ...refusals
}: Props) {
  // Without tooMany, a fourth row is refused silently and the plus icon disappears at three rows;
  // tooFew has a default text.
  const { tooMany, tooFew = '必须填写至少一个商圈' } = refusals;
  const { pick } = usePickers();
  const openRow = useOpenRow();

  const namesOf = (row: TradeAreaRow) => {
    // Finds nothing for a row not yet filled in. Then the row shows the district without trade
    // areas if one was picked, or else the prompt.
    const [place] = districts.findPlaces([row]);
    if (place) return [place.districtName, place.name];
    return row.emptyDistrict ? [row.emptyDistrict, NO_TRADE_AREAS] : [];
  };
  const add = () => {
    // Takes the lowest key not in use: with rows 0 and 2 left, the new one gets 1. Using the
    // length would give 2 again and make two rows share a key.
    const key = KEYS.find((free) => rows.every((row) => row.key !== free));
    if (key !== undefined) onChange([...rows, { key, id: '' }]);
    else if (tooMany) Toast.show(tooMany);
  };
  // Has no lower limit; remove guards the last row, and the minus sign comes here directly only
  // with canBeEmpty.
  const takeOut = ({ key }: TradeAreaRow) => onChange(rows.filter((row) => row.key !== key));
  const remove = (row: TradeAreaRow) => {
    if (rows.length === 1) Toast.show(tooFew);
    else takeOut(row);
  };
  const choose = async (row: TradeAreaRow) => {
    // A failed load ends the attempt without opening the picker, and the rows stay as they were.
    const found = await districts.load().catch(() => undefined);
    if (!found) return;
    const choice = await pick({ data: wheelOf(found), selected: namesOf(row) });
    if (!choice) return;
    // The indexes point into the same array the wheel was built from, so both must keep the same
    // order.
    const [area, position] = [found[choice.indexes[0]], choice.indexes[1]];
    // Behind the placeholder there is no trade area, so the id becomes empty.
    const id = String(area.tradeAreaList[position]?.id ?? '');
    // Built anew instead of spread from the old row, so an earlier emptyDistrict vanishes once a
    // real trade area is picked.
    const picked = { key: row.key, id, ...(!id && { emptyDistrict: area.areaName }) };
    onChange(rows.map((held) => (held.key === row.key ? picked : held)));
  };

  return (
    <>
      <FormSelectRow
        Title={title}
        Require={required}
        placeholder="最多三个"
        showRightIcon={rows.length < KEYS.length || Boolean(tooMany)}
        icon={Plus}
        Click={add}
      />
      {rows.map((row) => (
        <RemovableRow
          key={row.key}
          name="商圈"
          openRow={openRow}
          onRemove={() => remove(row)}
          onMinus={canBeEmpty ? () => takeOut(row) : undefined}
        >
          <MapPin size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
          <Pressable style={styles.place} onPress={() => choose(row)} accessibilityRole="button">
            <Text style={styles.label}>地址</Text>
            <Text style={[styles.text, !namesOf(row).length && styles.hint]} numberOfLines={1}>
              {namesOf(row).join(',') || '请选择'}
            </Text>
            <ChevronRight size={scaleSize(36)} color={TEXT_COLOR.T_999} />
          </Pressable>
        </RemovableRow>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: scaleSize(96) },
  label: { width: scaleSize(116), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_333 },
  text: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_333 },
  hint: { color: TEXT_COLOR.T_999 },
});
