/*
 * Lists a project's house types in cards by group, each row leading to the details page. The
 * incoming data is never changed: ids of videos deleted here are collected in state, and the
 * affected items are drawn from copies without their video. The picture, the facts, the video
 * button and the details page all receive that same adjusted item.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { LINE_COLOR } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import type { HouseTypeItem } from '@/services/newHomeRecords';
import { HouseTypeFacts, HouseTypePicture } from '../gallery/HouseTypeCard';
import { HouseTypeVideoButton, videoActionOf } from '../gallery/HouseTypeVideoButton';
import type { HouseTypeGroup } from '../gallery/TabbedGallery';
import { GroupedPage } from './GroupedPage';

interface Props {
  title: string;
  data: HouseTypeGroup[];
  /**
   * Passed on to the video button; the details page is opened without it.
   */
  houseId?: string;
}

/** The house types of a project by their rooms. */
export function HouseTypesPage({ title, data, houseId }: Props) {
  // Holds ids of videos, not of house types. It grows through the functional update, so one
  // deletion can't overwrite another.
  const [deleted, setDeleted] = useState<string[]>([]);
  const isDeleted = ({ houseDetailVideoInfoVO: video }: HouseTypeItem) => deleted.some((id) => isSameId(id, video?.id));

  return (
    <GroupedPage
      title={title}
      groups={data}
      unit="居"
      renderGroup={({ imageList }) =>
        imageList.map((each, place) => {
          // A shallow copy, so the record in the route params keeps its video. Going on with
          // `each` instead of `item` below would bring the deleted video back.
          const item = isDeleted(each) ? { ...each, houseDetailVideoInfoVO: undefined } : each;
          return (
            <PressableCard
              key={item.id}
              style={[styles.row, place > 0 && styles.next]}
              onPress={() => NavigationService.goPage({ houseTypeItem: item }, 'HouseTypeDetails')}
              holdsButton={Boolean(videoActionOf(item))}
            >
              <HouseTypePicture item={item} place={place} />
              <View style={styles.facts}>
                <HouseTypeFacts item={item}>
                  <HouseTypeVideoButton
                    item={item}
                    houseId={houseId}
                    onDeleted={(id) => setDeleted((others) => [...others, id])}
                  />
                </HouseTypeFacts>
              </View>
            </PressableCard>
          );
        })
      }
    />
  );
}

/**
 * `next` applies from the second row of a group on, so the dividing line stands between rows and
 * not above the first.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaleSize(24) },
  next: { paddingTop: scaleSize(20), borderTopWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  facts: { flex: 1, gap: scaleSize(10) },
});
