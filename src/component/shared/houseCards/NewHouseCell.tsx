/*
 * Draws one project row of a list and opens the project's page on a press. The theme decides
 * between two layouts: picture beside the texts, or a wide picture above larger texts without
 * videos. The list sets the row's height, and the row cuts off what doesn't fit.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { LINE_COLOR } from '@/core/ThemeTokens';
import { getHouseImgWatermark } from '@/core/watermark';
import type { NewHouseListItem } from '@/services/houseRows';
import { HousePicture } from './HousePicture';
import { isProofRunning } from './houseItems';
import { ProjectTexts } from './ProjectTexts';
import { VideoStrip } from './VideoStrip';

interface Props {
  item: NewHouseListItem;
  /** Layout units, worked out by the list. */
  cellHeight: number;
  appTheme: string;
}

/**
 * Shared with the map sheet and the search results, so a project opens the same way from each.
 * Only the id travels to the page.
 */
export const openProject = ({ id }: NewHouseListItem) => NavigationService.goPage({ id }, 'NewHouseDetail');

/** A new-home project on the house tab. */
export const NewHouseCell = memo(function NewHouseCell({ item, cellHeight, appTheme }: Props) {
  // Each theme name other than 'default' gets the large layout.
  const isElderly = appTheme !== 'default';
  // The defaults keep a missing part from being joined into the address as the word undefined. The
  // three parts are run together without a separator.
  const { projectAddressName = '', tradeAreaName = '', buildingAddress = '', houseVideoList } = item;
  // This flag also goes to the card as holdsButton, since the strip is a pressable of its own
  // inside the pressable row. An empty list counts as having no videos.
  const hasVideoStrip = !isElderly && Boolean(houseVideoList?.length);
  return (
    <PressableCard
      style={[styles.cell, { height: cellHeight }]}
      onPress={() => openProject(item)}
      holdsButton={hasVideoStrip}
    >
      <View style={isElderly ? styles.column : styles.row}>
        <View>
          <HousePicture
            uri={getHouseImgWatermark(item.firstImg, 2, 'm')}
            style={isElderly ? styles.widePicture : styles.picture}
            isBeingTaken
            isNew={isProofRunning(item)}
            hasVr={item.isVR === 1}
          />
          {hasVideoStrip && (
            <View style={styles.videos}>
              <VideoStrip houseVideoList={houseVideoList ?? []} />
            </View>
          )}
        </View>
        <ProjectTexts
          item={item}
          address={projectAddressName + tradeAreaName + buildingAddress}
          skipsVrTag
          isLarge={isElderly}
        />
      </View>
    </PressableCard>
  );
});

/**
 * Content beyond cellHeight is clipped, so a change to the picture heights, gaps or paddings here
 * has to be matched in the height that the list works out.
 */
const styles = StyleSheet.create({
  cell: {
    paddingHorizontal: scaleSize(32),
    paddingTop: scaleSize(32),
    borderBottomWidth: pixelRatio(2),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: scaleSize(24) },
  column: { gap: scaleSize(20) },
  picture: { width: scaleSize(232), height: scaleSize(173) },
  widePicture: { width: '100%', height: scaleSize(220) },
  videos: { marginTop: scaleSize(12) },
});
