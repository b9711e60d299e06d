/*
 * Lists the places of one type and kind in a sheet that snaps to two heights. The type and kind
 * belong to the parent: chips and tabs only report a press through onType and onKind, and the new
 * choice comes back as props. Only the snap point is kept here. The chips stand outside the loaded
 * part, so they are drawn whatever state the load is in.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { PlaceRow } from '@/component/shared/houseCards/PlaceRow';
import { PlaceTypeChips } from '@/component/shared/houseCards/PlaceTypeChips';
import { SnapSheet } from '@/component/shared/overlays/SnapSheet';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { PlaceGroup, PlaceNearby, PlaceType } from '@/services/houseEstateService';
import { Source } from './PlacePanel';

/** Shares of the screen. */
const POINTS = { low: 0.8 / 3, open: 0.5 };

interface Props {
  /**
   * The keys are type codes, looked up with typeCode. The groups must be the same ones the parent
   * counts, since kind is a position among them.
   */
  load: Load<Record<string, PlaceGroup[]>>;
  types: PlaceType[];
  typeCode: string;
  /** The position of the chosen kind among those of the type. */
  kind: number;
  onType: (typeCode: string) => void;
  onKind: (kind: number) => void;
  onPlace: (place: PlaceNearby) => void;
}

/** The places by type and kind; it can be drawn up over the map. */
export function PlacesSheet({ load, types, typeCode, kind, onType, onKind, onPlace }: Props) {
  // Names one of the POINTS: low is 0.8 / 3, about 27 % of the screen, and open is half of it.
  // Dragging and the handle both set it.
  const [snap, setSnap] = useState<keyof typeof POINTS>('low');
  const list = useRef<ScrollView>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list begins at its top
  useEffect(() => {
    // The same ScrollView serves each kind and would otherwise keep the old offset. It is mounted
    // only once there are groups to show, so the ref can still be empty here.
    list.current?.scrollTo({ y: 0, animated: true });
  }, [typeCode, kind]);

  // Arrow and label tell what a press will do, not how the sheet stands: while it is low they
  // point up and say 展开.
  const isLow = snap === 'low';
  const Arrow = isLow ? ChevronUp : ChevronDown;
  return (
    <SnapSheet
      points={POINTS}
      snap={snap}
      onSnap={setSnap}
      header={
        <Pressable
          style={styles.handle}
          onPress={() => setSnap(isLow ? 'open' : 'low')}
          accessibilityRole="button"
          accessibilityLabel={isLow ? '展开' : '收起'}
        >
          <Arrow size={scaleSize(40)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
        </Pressable>
      }
    >
      <View style={styles.content}>
        <View style={styles.types}>
          <PlaceTypeChips types={types} current={typeCode} onChoose={onType} />
        </View>
        <LoadedPart load={load}>
          {(places) => {
            // A type that is missing from the answer is treated like one whose groups were all
            // empty.
            const groups = places[typeCode] ?? [];
            // Leaves before the tabs are drawn, so CaptionTabs is not given an empty list of
            // captions.
            if (!groups.length) return <Text style={styles.none}>周边信息较少，暂无数据</Text>;
            return (
              <>
                <CaptionTabs captions={groups.map(({ typeName }) => typeName)} index={kind} onChange={onKind} />
                <ScrollView ref={list} contentContainerStyle={styles.list}>
                  {groups[kind]?.roundList.map((place, index) => (
                    <View key={`${typeCode} ${index}`} style={styles.place}>
                      <PlaceRow place={place} typeCode={typeCode} onPress={() => onPlace(place)} />
                      <DividerLine />
                    </View>
                  ))}
                  <Source />
                </ScrollView>
              </>
            );
          }}
        </LoadedPart>
      </View>
    </SnapSheet>
  );
}

/**
 * The content fills the sheet, so the list scrolls within the height that the snap point gives it.
 */
const styles = StyleSheet.create({
  handle: { alignItems: 'center', paddingVertical: scaleSize(8) },
  content: { flex: 1 },
  types: { paddingHorizontal: scaleSize(32) },
  list: {
    gap: scaleSize(20),
    paddingTop: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    paddingBottom: scaleSize(68),
  },
  place: { gap: scaleSize(20) },
  none: {
    paddingTop: scaleSize(80),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.T_999,
  },
});
