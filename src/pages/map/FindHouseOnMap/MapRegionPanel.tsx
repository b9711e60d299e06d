/*
 * Lets the user pick a region either by district and trade area or by metro line and station. Each
 * pick is written to the houseMap slice at once, but into the panel's own fields, not those ending
 * in Used that the map draws from. The parent carries them over on confirm. The first column sets
 * screenType, which decides which pair of columns follows.
 */
import { StyleSheet } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { PickColumn, PickColumns } from '@/component/shared/houseFilters/PickColumn';
import { Loading } from '@/component/shared/overlays/Loading';
import { scaleSize } from '@/core/metrics';
import { isSameId } from '@/core/utils/isSameId';
import { houseMapActions } from '@/store/actions/houseMapActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import type { HouseMapState, MapMetroLine } from '@/store/slices/houseMapReducer';
import { pickedLine } from './regionRules';

/**
 * One height for every column, so that their rows line up.
 */
const ROW = 75;
/**
 * The ids are the values of screenType: 1 brings up the metro columns, 0 the district ones.
 */
const modes = [
  { id: 0, name: '区域' },
  { id: 1, name: '地铁' },
];

interface Props {
  isOpen: boolean;
  onClosed: () => void;
  /** Applies what the panel holds. */
  onConfirm: () => void;
}

/** District and trade area, or metro line and station. */
export function MapRegionPanel({ isOpen, onClosed, onConfirm }: Props) {
  const dispatch = useAppDispatch();
  const houseMap = useAppSelector((state) => state.houseMap);
  const write = (picks: Partial<HouseMapState>) => {
    for (const [field, value] of Object.entries(picks)) {
      dispatch(houseMapActions.houseMapChangeParams(field as keyof HouseMapState, value));
    }
  };

  // Empties the picks of both modes, the hidden one included, but leaves screenType alone, so the
  // user stays in the same mode. The trade areas are then asked for without a district.
  const areaFilterReset = () => {
    write({ metroLineId: '', screenMetroSiteId: '', screenCityAreaId: '', screenTradeId: '' });
    dispatch(houseMapActions.getHouseMapTradeArea());
  };

  return (
    <PQModalBox
      isOpen={isOpen}
      onClosed={onClosed}
      hasFooter
      onReset={areaFilterReset}
      onConfirm={onConfirm}
      style={styles.panel}
      contentView={
        <PickColumns>
          <PickColumn
            width={150}
            isOfKinds
            rowHeight={ROW}
            items={modes}
            isPicked={({ id }) => isSameId(id, houseMap.screenType)}
            onPick={({ id }) => write({ screenType: id })}
          />
          {houseMap.screenType === 1 ? (
            <MetroColumns houseMap={houseMap} write={write} />
          ) : (
            <AreaColumns houseMap={houseMap} write={write} />
          )}
        </PickColumns>
      }
    />
  );
}

interface ColumnsProps {
  houseMap: HouseMapState;
  write: (picks: Partial<HouseMapState>) => void;
}

function AreaColumns({ houseMap, write }: ColumnsProps) {
  const dispatch = useAppDispatch();
  const { cityArea, tradeArea, screenCityAreaId, screenTradeId } = houseMap;
  // The second key holds the district, so another district mounts a fresh column, which does not
  // inherit the scroll position of the last one.
  return (
    <>
      <PickColumn
        key="districts"
        width={230}
        rowHeight={ROW}
        items={cityArea}
        isPicked={({ id }) => isSameId(id, screenCityAreaId)}
        onPick={({ id, name }) => {
          // The trade area belongs to the district before, so it is emptied in the same step.
          write({ screenCityAreaId: id, screenTradeId: '' });
          dispatch(houseMapActions.getHouseMapTradeArea(id, name));
        }}
      />
      <PickColumn
        key={`district ${screenCityAreaId}`}
        rowHeight={ROW}
        items={tradeArea}
        isPicked={({ id }) => isSameId(id, screenTradeId)}
        onPick={({ id }) => write({ screenTradeId: id })}
      />
    </>
  );
}

function MetroColumns({ houseMap, write }: ColumnsProps) {
  const dispatch = useAppDispatch();
  const { metroLineList, metroLineId, screenMetroSiteId } = houseMap;
  // Makes sure a line has its stations before it becomes the picked one.
  const pickLine = async ({ id, name, children }: MapMetroLine) => {
    // Confirmed without its stations, a line would be none. The first entry of both columns is "不限".
    if (id !== '' && children.length === 1) {
      // A single child is just the "不限" entry, so the stations are still to be loaded; with two or
      // more children the line is picked at once. If the loading rejects, the write below is not
      // reached, the earlier pick stands, and the catch at the call ends the matter.
      await Loading.during(dispatch(houseMapActions.getHouseMapMetroSiteListInterface(name)));
    }
    write({ metroLineId: id, screenMetroSiteId: '' });
  };
  // The stations are read from the store through pickedLine, not from the line that was pressed,
  // so freshly loaded ones appear. The key with the line's id gives each line a new column.
  return (
    <>
      <PickColumn
        key="lines"
        width={230}
        rowHeight={ROW}
        items={metroLineList}
        isPicked={({ id }) => isSameId(id, metroLineId)}
        onPick={(line) => pickLine(line).catch(() => {})}
      />
      <PickColumn
        key={`line ${metroLineId}`}
        rowHeight={ROW}
        items={pickedLine(houseMap)?.children ?? []}
        isPicked={({ id }) => isSameId(id, screenMetroSiteId)}
        onPick={({ id }) => write({ screenMetroSiteId: id })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  panel: { height: scaleSize(736) },
});
