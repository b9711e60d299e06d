/*
 * Shows the houses of the chosen marker in a sheet that is closed, a third open or full. The
 * parent owns the state: it passes the marker and isFull, from which the snap point is derived,
 * and each movement of the sheet goes back through onSnap. The rows and their loading state come
 * from the houseMap slice under the kind's own prefix, and the list sends its refresh and paging
 * requests there too.
 */
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { FAILURE_TEXT } from '@/component/PQComponent/PQBigList/ListFooter';
import type { VirtualListHandle } from '@/component/PQComponent/PQBigList/virtualListProps';
import { MapHouseSheetItem, mapSheetItemHeight } from '@/component/shared/houseCards/MapHouseSheetItem';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SnapSheet } from '@/component/shared/overlays/SnapSheet';
import { resAt } from '@/core/houseKinds';
import { scaleSize } from '@/core/metrics';
import { isLoading, RefreshState } from '@/core/paging/RefreshState';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { HouseListItem } from '@/services/houseRows';
import { houseMapActions } from '@/store/actions/houseMapActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { MapListSheetHeader } from './MapListSheetHeader';
import type { PlacedMarker } from './mapRules';

/** A third open it leaves the map in sight. */
const POINTS = { closed: 0, middle: 0.35, full: 1 };
/**
 * Taken from the keys of POINTS, so a new point becomes a valid snap by itself.
 */
export type Snap = keyof typeof POINTS;

interface Props {
  selectedHouseType: number;
  /** None closes the sheet. */
  currentMarker?: PlacedMarker;
  /**
   * Has no effect on the snap point without a marker, since closed is decided first.
   */
  isFull: boolean;
  onSnap: (snap: Snap) => void;
}

/** The houses of the community, or the project, that was chosen on the map. */
export function MapHouseSheet({ selectedHouseType, currentMarker, isFull, onSnap }: Props) {
  // while the sheet slides shut it still shows what it was opened for
  const shown = useRef(currentMarker);
  // After marker A, an undefined currentMarker leaves A in the ref, so the header keeps A's name
  // during the slide. Before the first marker there is no header at all.
  if (currentMarker) shown.current = currentMarker;
  const snap = !currentMarker ? 'closed' : isFull ? 'full' : 'middle';

  return (
    <SnapSheet
      points={POINTS}
      snap={snap}
      onSnap={onSnap}
      header={
        shown.current && (
          <MapListSheetHeader
            selectedHouseType={selectedHouseType}
            currentMarker={shown.current}
            bottomSheetOpenEnd={isFull}
            hiddenAllList={() => onSnap('closed')}
          />
        )
      }
    >
      <HouseList selectedHouseType={selectedHouseType} isFull={isFull} />
    </SnapSheet>
  );
}

function HouseList({ selectedHouseType, isFull }: Pick<Props, 'selectedHouseType' | 'isFull'>) {
  const dispatch = useAppDispatch();
  const list = useRef<VirtualListHandle>(null);
  // This is the same field that FindHouseOnMap empties when it opens the sheet on another marker.
  const rows = useAppSelector(({ houseMap }) => houseMap[`${resAt(selectedHouseType)}ListData`]) as HouseListItem[];
  const refreshState = useAppSelector(({ houseMap }) => houseMap[`${resAt(selectedHouseType)}ListLoading`]);

  // Once the sheet is no longer full the list goes back to its top after 300 ms, because it cannot
  // be scrolled by hand there. Returning to full within that time cancels the timer, and the list
  // keeps its place.
  useEffect(() => {
    if (isFull) return;
    const timer = setTimeout(() => list.current?.scrollToTop(), 300);
    return () => clearTimeout(timer);
  }, [isFull]);

  // No rows, no failure and no loading leaves nothing to tell, so nothing is drawn. The return has
  // to stay below the hooks, which must run on every render.
  const isBlank = !rows.length && refreshState !== RefreshState.Failure && !isLoading(refreshState);
  if (isBlank) return null;
  const refresh = () => dispatch(houseMapActions.houseMapRefreshList(selectedHouseType));
  // The middle of the list lies below the screen while the sheet is half open.
  if (!isFull && !rows.length && refreshState === RefreshState.Failure) {
    // Pressing the text asks for the list again. When the sheet is full, or rows are already
    // there, a failure is left to PagedList.
    return (
      <Pressable style={styles.failed} onPress={refresh} accessibilityRole="button">
        <Text style={styles.retry}>{FAILURE_TEXT}</Text>
      </Pressable>
    );
  }
  // Scrolling is allowed only at full height, so that a drag on the half-open sheet does not move
  // the rows.
  return (
    <PagedList
      ref={list}
      list={{
        rows,
        refreshState,
        refresh,
        loadNext: () => dispatch(houseMapActions.houseMapLoadList(selectedHouseType)),
        catchUp: () => dispatch(houseMapActions.houseMapCatchUp(selectedHouseType)),
      }}
      renderItem={(item) => <MapHouseSheetItem item={item} showType={selectedHouseType} />}
      rowHeight={(item) => mapSheetItemHeight(item, selectedHouseType)}
      onEndReachedThreshold={0.1}
      scrollEnabled={isFull}
    />
  );
}

const styles = StyleSheet.create({
  failed: { alignItems: 'center', padding: scaleSize(60) },
  retry: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
});
