import { type ReactElement, type ReactNode, useEffect, useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { PQBigList } from '@/component/PQComponent/PQBigList/PQBigList';
import type { VirtualListHandle } from '@/component/PQComponent/PQBigList/virtualListProps';
import type { PagedListSource } from '@/component/shared/lists/usePagedList';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { MaterialItem } from '@/services/postersService';

interface Props {
  list: PagedListSource<MaterialItem>;
  header: ReactNode;
  /** Both in design units. */
  headerHeight: number;
  titleHeight: number;
  /** Stays at the top while the pictures scroll. */
  title: ReactElement;
  onEndReachedThreshold: number;
  /** Other pictures are read from the first one on: whose title has reached the top keeps it there. */
  startsAtTitle?: boolean;
}

const COLUMNS = 3;

/** Published posters, three a row; a tap makes one the agent's own. */
export function MaterialGrid({ list, header, headerHeight, title, titleHeight, ...props }: Props) {
  const { onEndReachedThreshold, startsAtTitle = false } = props;
  const scroller = useRef<VirtualListHandle>(null);
  const scrolled = useRef(0);
  const shown = useRef(list.version);
  useEffect(() => {
    const top = scaleSize(headerHeight);
    if (startsAtTitle && shown.current !== list.version && scrolled.current > top)
      scroller.current?.scrollToOffset(top);
    shown.current = list.version;
  }, [startsAtTitle, list.version, headerHeight]);

  return (
    <PQBigList
      ref={scroller}
      data={list.rows}
      numColumns={COLUMNS}
      itemHeight={scaleSize(336)}
      keyExtractor={({ id }) => id}
      refreshState={list.refreshState}
      loaderSkeletonType="materialList"
      renderHeader={() => header}
      headerHeight={scaleSize(headerHeight)}
      renderSectionHeader={() => title}
      sectionHeaderHeight={scaleSize(titleHeight)}
      onHeaderRefresh={list.refresh}
      onFooterRefresh={list.loadNext}
      onEndReachedThreshold={onEndReachedThreshold}
      onScroll={(offset) => {
        scrolled.current = offset;
      }}
      renderItem={(material, place) => (
        <Pressable
          style={({ pressed }) => [
            styles.place,
            { marginLeft: EDGE - (place % COLUMNS) * STEP },
            pressed && styles.pressed,
          ]}
          onPress={() => NavigationService.goPage({ postersData: material }, 'MaterialSharePosters')}
          accessibilityRole="button"
          accessibilityLabel={`素材${place + 1}`}
        >
          <NetworkPicture uri={material.imageUrl + watermark.default.s} style={styles.picture} />
        </Pressable>
      )}
    />
  );
}

/** Of the first picture; the others stand closer together than the thirds of the row that hold them. */
const EDGE = scaleSize(24);
const STEP = scaleSize(11);

const styles = StyleSheet.create({
  place: { width: scaleSize(223), height: scaleSize(320) },
  pressed: { opacity: 0.7 },
  picture: { width: '100%', height: '100%', borderRadius: scaleSize(10), overflow: 'hidden' },
});
