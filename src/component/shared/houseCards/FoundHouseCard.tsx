/*
 * Draws search results as cards, one kind for houses for sale or rent and one for new-home
 * projects. Both put a picture and their texts into the same frame, which also takes the press and
 * an optional line below. A house with a running proof period fills that line with a countdown,
 * and foundCardHeight uses the same test to give such a card more height. The two have to stay in
 * step, since the card cuts off whatever exceeds its height.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { orientationShow } from '@/core/utils/houseDictionaries';
import type { HouseListItem, NewHouseListItem } from '@/services/houseRows';
import { Facts, HouseLabels, PriceLine, ProofCountDown } from './cardParts';
import { HousePicture } from './HousePicture';
import { floorText, hasLabel, isProofRunning, LABEL, priceTrend } from './houseItems';
import { ProjectTexts } from './ProjectTexts';

/**
 * Picture and children stand side by side; below spans the full width under both.
 */
interface FrameProps {
  picture: ReactNode;
  children: ReactNode;
  below?: ReactNode;
  /**
   * Left out, the content decides the height.
   */
  height?: number;
  onPress: () => void;
}

/**
 * Holds what both cards share, so that a change of padding, border or press behaviour reaches
 * houses and projects alike.
 */
function Frame({ picture, children, below, height, onPress }: FrameProps) {
  return (
    <PressableCard style={[styles.card, { height }]} onPress={onPress}>
      <View style={styles.row}>
        {picture}
        {children}
      </View>
      {below}
    </PressableCard>
  );
}

/** A house whose proof period runs has a line more. */
export const foundCardHeight = (item: Parameters<typeof isProofRunning>[0]) =>
  scaleSize(isProofRunning(item) ? 302 : 260);

interface HouseProps {
  item: HouseListItem;
  /**
   * Chooses between sale and rent texts. A sale shows one title line, the labels and a price per
   * square metre; a rental has two title lines and neither of the others.
   */
  forSale: boolean;
  pictureUri: string;
  /** A film takes the place of the tour's mark. */
  marksFilms?: boolean;
  /**
   * Has to fit the item: a height of 260 units for a house whose proof period runs lacks the 42
   * that foundCardHeight adds for the countdown.
   */
  height?: number;
  onPress: () => void;
}

/** A house for sale or rent in the results of a search. */
export function FoundHouseCard({ item, forSale, pictureUri, marksFilms = true, height, onPress }: HouseProps) {
  // The film mark goes before the tour mark. A sale house with both labels shows only the film;
  // with marksFilms off, the same house shows the tour. A rental shows no tour mark in either
  // case.
  const hasVideo = marksFilms && hasLabel(item, LABEL.video);
  // Missing room counts read as 0, so a house with only roomNum 3 gives 3室0厅0卫0厨, while a missing
  // area or unit price becomes a dash. The line below is false when no proof period runs, and
  // React then draws nothing there.
  return (
    <Frame
      height={height}
      onPress={onPress}
      picture={
        <HousePicture
          uri={pictureUri}
          style={styles.picture}
          isNew={item.examineType === 0}
          hasVideo={hasVideo}
          hasVr={forSale && !hasVideo && hasLabel(item, LABEL.vr)}
        />
      }
      below={isProofRunning(item) && <ProofCountDown date={item.houseExpirationTime ?? ''} />}
    >
      <View style={styles.lines}>
        <View style={styles.titleRow}>
          <Text style={styles.title} numberOfLines={forSale ? 1 : 2}>
            {item.name}
          </Text>
          <Text style={styles.score}>{item.score ?? 0}分</Text>
        </View>
        <Facts
          facts={[
            `${item.roomNum ?? 0}室${item.parlorNum ?? 0}厅${item.bathroomNum ?? 0}卫${item.kitchenNum ?? 0}厨`,
            `${item.area ?? '-'}m²`,
            orientationShow(item.orientation),
          ]}
        />
        {forSale && <HouseLabels tags={item.tags} />}
        <View style={styles.priceRow}>
          {forSale ? (
            <PriceLine
              amount={item.salePrice}
              unit="万"
              trend={priceTrend(item.salePrice, item.lastSalePrice)}
              beside={`${item.cellPrice ?? '-'}元/m²`}
            />
          ) : (
            <PriceLine amount={item.rentPrice} unit="元/月" trend={priceTrend(item.rentPrice, item.lastRentPrice)} />
          )}
          <Text style={styles.floor}>{floorText(item)}</Text>
        </View>
      </View>
    </Frame>
  );
}

/**
 * A project's mark for new follows its running proof period, unlike a house, where examineType
 * decides. It gets no countdown, so its card needs no extra line.
 */
interface ProjectProps {
  item: NewHouseListItem;
  pictureUri: string;
  hasGrade?: boolean;
  height?: number;
  onPress: () => void;
}

/** A new-home project in the results of a search. */
export const FoundProjectCard = ({ item, pictureUri, hasGrade, height, onPress }: ProjectProps) => (
  <Frame
    height={height}
    onPress={onPress}
    picture={
      <HousePicture uri={pictureUri} style={styles.picture} isNew={isProofRunning(item)} hasVr={item.isVR === 1} />
    }
  >
    <ProjectTexts item={item} address={item.buildingAddress ?? ''} hasGrade={hasGrade} />
  </Frame>
);

/**
 * Picture and lines are both 190 units high, so the texts spread evenly along the picture. With
 * the top padding of 32 the row ends at 222, which leaves 38 of a 260 card and 80 of a 302 one,
 * bottom border included.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: scaleSize(32),
    paddingTop: scaleSize(32),
    borderBottomWidth: pixelRatio(2),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', gap: scaleSize(24) },
  picture: { width: scaleSize(232), height: scaleSize(190) },
  lines: { flex: 1, height: scaleSize(190), justifyContent: 'space-between' },
  titleRow: { flexDirection: 'row', justifyContent: 'space-between', gap: scaleSize(12) },
  title: {
    flexShrink: 1,
    fontSize: setSpText(32),
    lineHeight: scaleSize(42),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  score: { fontSize: setSpText(26), lineHeight: scaleSize(42), color: TEXT_COLOR.TEXT_ORANGE_COLOR },
  priceRow: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  floor: { fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
});
