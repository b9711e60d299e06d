/*
 * Draws the house tab's cells for second-hand and rental houses. Each of the two exported cells
 * builds its own price line and passes it as children to one common cell, together with the kind
 * that the detail page needs. The common cell picks the photo, the layout and the texts from the
 * item and handles the tap. Both exported cells are memoized with a shallow comparison, so they
 * draw again only when one of their props is a different value or object.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { orientationShow } from '@/core/utils/houseDictionaries';
import { getHouseImgWatermark, watermark } from '@/core/watermark';
import type { HouseListItem } from '@/services/houseRows';
import { Facts, FeatureLine, HouseLabels, PriceLine, ProofCountDown } from './cardParts';
import { isGone } from './foundHouse';
import { HousePicture } from './HousePicture';
import { doorText, floorText, hasLabel, isProofRunning, LABEL, priceTrend } from './houseItems';
import { ScoreBadge } from './ScoreBadge';
import { VideoStrip } from './VideoStrip';

/**
 * Because of the shallow comparison, a change made inside the same item object does not redraw the
 * cell, and an onPressItem created anew on each render of the list redraws every cell.
 */
interface HouseCellProps {
  item: HouseListItem;
  /** Layout units, worked out by the list. */
  cellHeight: number;
  /**
   * Adds the line with building, unit, floor and door, and raises the least height of the texts
   * for it.
   */
  showHouseAddress: boolean;
  /**
   * Every value but 'default' switches to the large layout: picture above the texts, bigger type,
   * no video strip and no feature line.
   */
  appTheme: string;
  /** Marks the house as visited. */
  onPressItem: (item: HouseListItem) => void;
}

/** A second-hand house on the house tab. */
export const PreOwnedHouseCell = memo(function PreOwnedHouseCell(props: HouseCellProps) {
  // The current and the last price go to priceTrend together, and a missing unit price is shown as
  // a dash.
  const { salePrice, lastSalePrice, cellPrice } = props.item;
  return (
    <HouseCell {...props} kind="PreOwnedList">
      <PriceLine
        amount={salePrice}
        unit="万"
        trend={priceTrend(salePrice, lastSalePrice)}
        beside={`${cellPrice ?? '-'}元/m²`}
        isLarge={props.appTheme !== 'default'}
      />
    </HouseCell>
  );
});

/** A rental house on the house tab. */
export const RentHouseCell = memo(function RentHouseCell(props: HouseCellProps) {
  // A rental has no text beside its price, so only the two rents are needed.
  const { rentPrice, lastRentPrice } = props.item;
  return (
    <HouseCell {...props} kind="RentList">
      <PriceLine
        amount={rentPrice}
        unit="元/月"
        trend={priceTrend(rentPrice, lastRentPrice)}
        isLarge={props.appTheme !== 'default'}
      />
    </HouseCell>
  );
});

/**
 * Chooses the photo by the tour label: without it the living room picture is looked up by its id,
 * with it the item's own imgUrl is used.
 */
function pictureOf(item: HouseListItem) {
  if (!hasLabel(item, LABEL.vr)) return getHouseImgWatermark(item.livingRoomImgId, 1, 'm');
  // The watermark suffix is added only to an existing imgUrl; otherwise a missing one would turn
  // into an address made of the text "undefined" and the suffix.
  return item.imgUrl ? item.imgUrl + watermark.default.m : '';
}

/**
 * The kind does double duty: it goes along to the detail page, and it tells isGone whether the
 * house is one for sale.
 */
interface Props extends HouseCellProps {
  kind: 'PreOwnedList' | 'RentList';
  /** The price. */
  children: ReactNode;
}

/**
 * Everything that sale and rental cells have in common; the price arrives as children and stands
 * last among the lines.
 */
function HouseCell({ item, cellHeight, showHouseAddress, appTheme, onPressItem, kind, children }: Props) {
  const isElderly = appTheme !== 'default';
  // Only decides about the strip below the picture. The film mark on the picture looks at the
  // video list itself, so it stays in the large layout, where the strip is left out.
  const hasVideoStrip = !isElderly && Boolean(item.houseVideoList?.length);
  // Stands last in the style arrays of title, address and facts, so its grey replaces their
  // colours but leaves the sizes alone.
  const visited = item.visited && styles.visited;
  const large = isElderly && styles.largeText;
  // False when addresses are not to be shown. The line is drawn only if doorText also returned
  // something, but the taller least height follows showHouseAddress alone.
  const address =
    showHouseAddress &&
    doorText(item.locationBuildingNumber, item.locationBuildingCell, item.floor, item.locationDoorplate);
  const open = () => {
    // Comes first, so that a house that is gone is neither marked as visited nor opened.
    if (isGone(item, kind === 'PreOwnedList')) return;
    onPressItem(item);
    NavigationService.goPage({ id: item.id, kind }, 'HouseDetail');
  };

  // The card's height is fixed by the list and its overflow is hidden, so cellHeight has to leave
  // room for each optional part that the item brings: the strip, the address line and the
  // countdown. Tour and film marks may appear together here.
  return (
    <PressableCard style={[styles.cell, { height: cellHeight }]} onPress={open} holdsButton={hasVideoStrip}>
      <View style={[styles.row, isElderly && styles.column]}>
        <View>
          <HousePicture
            uri={pictureOf(item)}
            style={isElderly ? styles.widePicture : styles.picture}
            isBeingTaken
            isNew={item.examineType === 0}
            hasVr={hasLabel(item, LABEL.vr)}
            hasVideo={Boolean(item.houseVideoList?.length)}
          />
          {hasVideoStrip && (
            <View style={styles.videos}>
              <VideoStrip houseVideoList={item.houseVideoList ?? []} />
            </View>
          )}
        </View>
        <View style={styles.texts}>
          <View style={[styles.lines, showHouseAddress && styles.linesWithAddress, isElderly && styles.largeLines]}>
            <View style={styles.titleRow}>
              <Text style={[styles.title, isElderly && styles.largeTitle, visited]} numberOfLines={1}>
                {item.name}
              </Text>
              <ScoreBadge score={item.score} isLarge={isElderly} />
            </View>
            {Boolean(address) && (
              <Text style={[styles.address, large, visited]} numberOfLines={1}>
                {address}
              </Text>
            )}
            <Facts
              style={[large, visited]}
              facts={[
                `${item.roomNum ?? 0}室${item.parlorNum ?? 0}厅`,
                `${item.area ?? '-'}m²`,
                orientationShow(item.orientation),
                floorText(item),
              ]}
            />
            <HouseLabels tags={item.tags} isLarge={isElderly} />
            {children}
          </View>
          {!isElderly && Boolean(item.houseCharacteristicCore) && (
            <FeatureLine text={item.houseCharacteristicCore ?? ''} />
          )}
        </View>
      </View>
      {isProofRunning(item) && <ProofCountDown date={item.houseExpirationTime ?? ''} isLarge={isElderly} />}
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  cell: {
    paddingHorizontal: scaleSize(32),
    paddingTop: scaleSize(32),
    borderBottomWidth: pixelRatio(2),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', gap: scaleSize(24) },
  column: { flexDirection: 'column', gap: scaleSize(20) },
  picture: { width: scaleSize(232), height: scaleSize(173) },
  widePicture: { width: '100%', height: scaleSize(220) },
  videos: { marginTop: scaleSize(12) },
  texts: { flex: 1 },
  lines: { minHeight: scaleSize(173), justifyContent: 'space-between' },
  linesWithAddress: { minHeight: scaleSize(229) },
  largeLines: { gap: scaleSize(10) },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(12) },
  title: {
    flexShrink: 1,
    fontSize: setSpText(32),
    lineHeight: scaleSize(42),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  largeTitle: { fontSize: setSpText(40), lineHeight: scaleSize(54) },
  largeText: { fontSize: setSpText(32), lineHeight: scaleSize(46) },
  address: { fontSize: setSpText(26), lineHeight: scaleSize(40), color: TEXT_COLOR.T_666 },
  visited: { color: TEXT_COLOR.T_999 },
});
