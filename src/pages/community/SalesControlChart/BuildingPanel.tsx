/*
 * Lets the user choose a building and then one of its units, as a pending choice that reaches the
 * caller only through PendingPanel. Units are loaded when a building without any is tapped, and
 * are handed up through onUnits. The parent must put them into blockData, because the second
 * column draws its rows from there and not from the pending choice.
 */
import { StyleSheet } from 'react-native';
import type { FilterPanelProps } from '@/component/shared/filters/FilterBar';
import { PendingPanel } from '@/component/shared/filters/PendingPanel';
import { PickColumn, PickColumns } from '@/component/shared/houseFilters/PickColumn';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { isSameId } from '@/core/utils/isSameId';
import type { EstateUnit } from '@/services/estateService';
import { type BuildingChoice, loadUnits } from './loadChoices';

/** A building and one of its units. */
export interface Place {
  blockId: string;
  blockDoorId: string;
}

interface Props extends FilterPanelProps {
  blockData: BuildingChoice[];
  /** The units of a building have been loaded. */
  onUnits: (blockId: string, units: EstateUnit[]) => void;
  value: Place;
  onConfirm: (place: Place) => void;
}

const ROW = 80;

/**
 * Both ids fall back to an empty string: no buildings give two empty ids, a first building without
 * units gives its id and an empty blockDoorId.
 */
export const firstPlace = ([first]: BuildingChoice[]): Place => ({
  blockId: first?.id ?? '',
  blockDoorId: first?.children[0]?.id ?? '',
});

export function BuildingPanel({ blockData, onUnits, ...panel }: Props) {
  const [, run] = useBusy();

  // Picks the first unit along with the building, so a unit of the building before is not kept.
  // Known units are used without a request. If loading fails, change is not reached and the
  // pending choice stays as it was.
  const selectBlock = async ({ id, children }: BuildingChoice) => {
    if (children.length) return { blockId: id, blockDoorId: children[0].id };
    const units = await loadUnits(id);
    // An empty result leaves children empty, so the next tap on this building asks again.
    onUnits(id, units);
    return { blockId: id, blockDoorId: units[0]?.id ?? '' };
  };

  return (
    <PendingPanel
      {...panel}
      empty={firstPlace(blockData)}
      refusalOf={({ blockDoorId }) => (blockDoorId ? undefined : '请选择查看单元')}
      style={styles.panel}
    >
      {(pending, change) => (
        <PickColumns>
          <PickColumn
            width={300}
            rowHeight={ROW}
            items={blockData}
            isPicked={({ id }) => isSameId(id, pending.blockId)}
            onPick={(block) => run(async () => change(await selectBlock(block))).catch(() => {})}
          />
          <PickColumn
            key={pending.blockId}
            rowHeight={ROW}
            items={(blockData.find(({ id }) => isSameId(id, pending.blockId))?.children ?? []).map(({ id, unit }) => ({
              id,
              name: unit,
            }))}
            isPicked={({ id }) => isSameId(id, pending.blockDoorId)}
            onPick={({ id }) => change({ ...pending, blockDoorId: id })}
          />
        </PickColumns>
      )}
    </PendingPanel>
  );
}

const styles = StyleSheet.create({
  panel: { height: scaleSize(660) },
});
