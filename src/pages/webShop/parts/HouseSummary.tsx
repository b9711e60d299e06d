/*
 * Draws a house or a project as a row, with the picture on the left and name, facts and price on
 * the right. `kind` settles the differences: `ProjectLines` or `HomeLines` for the facts, the unit
 * and layout in `Price`, and whether a score is shown. All of them read the same `ShopHouse`, and
 * each has its own answer to missing fields.
 */
import Hash from 'lucide-react-native/icons/hash';
import { StyleSheet, Text, View } from 'react-native';
import { CopyButton } from '@/component/shared/contact/CopyButton';
import { Facts, HouseLabels, PriceLine } from '@/component/shared/houseCards/cardParts';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { floorText, hasLabel, LABEL } from '@/component/shared/houseCards/houseItems';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { orientationShow } from '@/core/utils/houseDictionaries';
import { houseLabelVr } from '@/core/utils/houseTags';
import { showRoomsStr } from '@/core/utils/newHomeDictionaries';
import { watermark } from '@/core/watermark';
import type { ShopHouse, ShopHouseKind } from '@/services/onlineShopService';

interface Props {
  house: ShopHouse;
  /**
   * Tells how `house` is read: 0 for sale, 2 a project, and whatever else as a rental.
   */
  kind: ShopHouseKind;
}

/**
 * Counted like the positions in `houseKinds`. Rentals have no constant here, being what the other
 * two leave over.
 */
const FOR_SALE = 0;
const PROJECT = 2;

/** A house or a project as it stands in the agent's shop, and where he chooses what joins it. */
export function HouseSummary({ house, kind }: Props) {
  // An empty first picture gives way to the living room. The watermark's suffix is added only to a
  // picture that exists, or else the suffix alone would pass for an address.
  const picture = house.firstHouseImg || house.livingRoomImg;
  return (
    <View style={styles.row}>
      <HousePicture
        uri={picture ? picture + watermark.default.s : ''}
        hasVr={house.isVr || hasLabel(house, LABEL.vr)}
        style={styles.picture}
      />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {house.name || '暂无数据'}
          </Text>
          {kind === FOR_SALE && Boolean(house.score) && <Text style={styles.score}>{house.score}分</Text>}
        </View>
        {kind === PROJECT ? <ProjectLines {...house} /> : <HomeLines {...house} />}
        <Price house={house} kind={kind} />
      </View>
    </View>
  );
}

/**
 * Takes out the fields for the lower lines; the rest stays in `house`, from which the rooms are
 * read.
 */
function HomeLines({ houseCode, tags, floor, totalFloor, ...house }: ShopHouse) {
  // The defaults keep the word "undefined" out of the text: 3, 2, 1 and 1 give 3室2厅1卫1厨, and a
  // missing number leaves just its unit.
  const { roomNum = '', parlorNum = '', bathroomNum = '', kitchenNum = '', area = '', orientation } = house;
  return (
    <>
      <Facts
        facts={[
          `${roomNum}室${parlorNum}厅${bathroomNum}卫${kitchenNum}厨`,
          `${area}m²`,
          orientation ? orientationShow(orientation) : '',
        ]}
      />
      <View style={styles.line}>
        <View style={styles.code}>
          <Hash size={scaleSize(24)} color={TEXT_COLOR.T_999} strokeWidth={2} />
          <Text style={styles.small}>{houseCode}</Text>
          {houseCode && <CopyButton text={houseCode} />}
        </View>
        <Text style={styles.small}>{floorText({ floor, locationTotalFloor: totalFloor })}</Text>
      </View>
      <HouseLabels tags={houseLabelVr(tags)} />
    </>
  );
}

/**
 * An area from 80 to 120 reads 80-120m², one without an end 80m²; without a start the fact is
 * false instead of a text.
 */
const ProjectLines = ({ newHouseAddress, roomModel, areaStart, areaEnd }: ShopHouse) => (
  <>
    <Text style={styles.address} numberOfLines={1}>
      {newHouseAddress}
    </Text>
    <Facts
      facts={[showRoomsStr(roomModel), Boolean(areaStart) && `${[areaStart, areaEnd].filter(Boolean).join('-')}m²`]}
    />
  </>
);

/**
 * The order of the tests counts: sales and rentals have left before `cellPrice` is tried as the
 * main price. For a sale it only stands beside the total.
 */
function Price({ house: { salePrice, rentPrice, cellPrice }, kind }: Props) {
  if (kind === FOR_SALE) return <PriceLine amount={salePrice ?? 0} unit="万" beside={`${cellPrice ?? '-'}元/m²`} />;
  if (kind !== PROJECT) return <PriceLine amount={rentPrice ?? 0} unit="元/月" />;
  // Missing and 0 are treated alike, so a project never shows a price of 0.
  if (!cellPrice) return <Text style={styles.undecided}>价格待定</Text>;
  return <PriceLine amount={cellPrice} unit="元/m²" />;
}

/**
 * `flexShrink` lets a long name be cut short, so that the score beside it keeps its room.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: scaleSize(20) },
  picture: { width: scaleSize(208), height: scaleSize(180) },
  lines: { flex: 1, gap: scaleSize(8) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(12) },
  name: {
    flexShrink: 1,
    fontSize: setSpText(32),
    lineHeight: scaleSize(42),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  score: { fontSize: setSpText(26), color: TEXT_COLOR.TEXT_ORANGE_COLOR },
  address: { fontSize: setSpText(26), lineHeight: scaleSize(38), color: TEXT_COLOR.T_666 },
  code: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  small: { fontSize: setSpText(24), lineHeight: scaleSize(36), color: TEXT_COLOR.T_999 },
  undecided: { fontSize: setSpText(30), lineHeight: scaleSize(46), color: TEXT_COLOR.TEXT_PRICE_COLOR },
});
