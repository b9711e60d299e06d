/*
 * Draws the recommended houses for one kind of demand as a heading with a carousel of cards, and a
 * blank of the same height to stand in while they load. houseType picks both the list and the
 * card: 3 gives project cards, while 1 and 2 share a house card that differs in price unit and in
 * the page it opens. The blank and the carousel read their heights from the same table, so what
 * stands below does not jump when the houses arrive.
 */
import { StyleSheet, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Text } from '@/component/PQComponent/Text';
import { Facts, HouseLabels, PriceLine } from '@/component/shared/houseCards/cardParts';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { LABEL } from '@/component/shared/houseCards/houseItems';
import { ProjectTexts } from '@/component/shared/houseCards/ProjectTexts';
import { Carousel } from '@/component/shared/photos/Carousel';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { floorLevelShow, orientationShow } from '@/core/utils/houseDictionaries';
import { watermark } from '@/core/watermark';
import type { RecommendData, RecommendedHouse, RecommendedProject } from '@/services/customerRecords';

interface Props {
  /** 1 second-hand, 2 rental, 3 new home. */
  houseType: 1 | 2 | 3;
  /**
   * Carries the lists of all three kinds at once, of which only the one for houseType is turned
   * into cards.
   */
  recommendData: RecommendData;
}

/**
 * Height of the title row in design units, used by the blank and by the style of the row alike.
 * For second-hand houses the blank is scaleSize(64 + 306), that is scaleSize(370).
 */
const TITLE = 64;
/** Design units of the cards, below the title. */
const heights = { 1: 306, 2: 246, 3: 266 };

/** In place of the houses, until they have come. */
export const AwaitedHouses = ({ houseType }: Pick<Props, 'houseType'>) => (
  <View style={{ height: scaleSize(TITLE + heights[houseType]) }} />
);

/** The houses that the platform recommends for one demand, one at a time. */
export function RecommendHouseCarousel({ houseType, recommendData: { date, houseList } }: Props) {
  // A list that is absent counts as empty, so the lengths and maps below need no further checks.
  const { tradeHouseList = [], rentHouseList = [], newHouseList = [] } = houseList;
  // The block vanishes only when all three lists are empty. If houseType is 1 and only rentals
  // came, the title and date still show, with no carousel under them.
  if (!tradeHouseList.length && !rentHouseList.length && !newHouseList.length) return null;
  // Types 1 and 2 go through the same card, and isForSale carries the difference on to the price
  // unit and to openHouse.
  const pages =
    houseType === 3
      ? newHouseList.map((project) => <ProjectCard key={project.id} project={project} />)
      : (houseType === 1 ? tradeHouseList : rentHouseList).map((house) => (
          <HouseCard key={house.id} house={house} isForSale={houseType === 1} />
        ));

  // The key on the carousel makes React mount a new one when the kind changes, so the position
  // reached in one list is not carried over to another of different length.
  return (
    <View>
      <View style={styles.top}>
        <Text style={styles.title}>房源推荐</Text>
        <Text style={styles.date}>{`更新于${date}`}</Text>
      </View>
      {pages.length > 0 && (
        <Carousel
          key={houseType}
          pages={pages}
          height={scaleSize(heights[houseType])}
          loop
          showsDots
          dotColor="#CCCCCC"
        />
      )}
    </View>
  );
}

/**
 * The status that sends a press to DiskDataDetail and not to HouseDetail.
 */
const BANKED = 2;

/**
 * An empty address stays empty, since the suffix alone would look like an address and be asked for
 * as a picture.
 */
const withMark = (address: string) => (address ? address + watermark.pqzf.s : '');

/**
 * The two pages take the sale flag in different forms: DiskDataDetail gets the boolean itself as
 * detailKind, HouseDetail gets the name of a list as kind. Changing one does not change the other.
 */
function openHouse({ id, status }: RecommendedHouse, isForSale: boolean) {
  if (status === BANKED) NavigationService.goPage({ id, detailKind: isForSale }, 'DiskDataDetail');
  else NavigationService.pushPage({ id, kind: isForSale ? 'PreOwnedList' : 'RentList' }, 'HouseDetail');
}

function HouseCard({ house, isForSale }: { house: RecommendedHouse; isForSale: boolean }) {
  // The default matters twice: tags is mapped to numbers to look for the VR label, and is also
  // passed to HouseLabels.
  const { tags = [], locationFloor } = house;
  // The order must match the characters 室厅卫厨, which are picked by index below. Counts of 3, 1, 1
  // and undefined read 3室1厅1卫0厨, as a missing count is shown as 0.
  const rooms = [house.houseTypeRooms, house.houseTypeParlor, house.houseTypeBathroom, house.houseTypeKitchen];
  // Stands before the slash when locationFloor is known, and alone when it is missing or 0.
  const floor = floorLevelShow(house.floorAttributes);
  return (
    <PressableCard style={styles.card} onPress={() => openHouse(house, isForSale)}>
      <HousePicture
        uri={withMark(house.houseImgUrl)}
        style={styles.picture}
        hasVr={tags.map(Number).includes(LABEL.vr)}
        hasVideo={house.isVideo}
      />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {house.name}
        </Text>
        <Facts
          facts={[
            rooms.map((count, kind) => `${count ?? 0}${'室厅卫厨'[kind]}`).join(''),
            `${house.area}m²`,
            orientationShow(house.formatOrientations),
          ]}
        />
        <HouseLabels tags={tags} />
        <View style={styles.last}>
          <PriceLine amount={house.salePrice ?? 0} unit={isForSale ? '万' : '元/月'} />
          <Text style={styles.date}>{locationFloor ? `${floor}/${locationFloor}` : floor}</Text>
        </View>
      </View>
    </PressableCard>
  );
}

/**
 * Fits a recommended project to ProjectTexts, which takes the name as newHouseName and the VR flag
 * as 1 or 0, while HousePicture takes the same flag as it came.
 */
function ProjectCard({ project }: { project: RecommendedProject }) {
  // The empty defaults keep the word "undefined" out of the joined address. The district decides
  // alone whether there is an address: without countryAreaName the card says 暂无数据, even if the
  // other two parts are known.
  const { id, url, name, isVR, countryAreaName, tradeAreaName = '', newHouseAddress = '' } = project;
  return (
    <PressableCard
      style={styles.card}
      onPress={() => NavigationService.goPage({ id, isOpenShop: false }, 'NewHouseDetail')}
    >
      <HousePicture uri={withMark(url)} style={styles.picture} hasVr={isVR} />
      <ProjectTexts
        item={{ ...project, newHouseName: name, isVR: isVR ? 1 : 0 }}
        address={countryAreaName ? countryAreaName + tradeAreaName + newHouseAddress : '暂无数据'}
        skipsVrTag
        noArea="暂无数据"
      />
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(TITLE),
    paddingHorizontal: scaleSize(32),
  },
  title: { fontSize: setSpText(30), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  date: { fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
  card: {
    flex: 1,
    flexDirection: 'row',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(32),
    // The dots stand below the picture.
    paddingBottom: scaleSize(52),
  },
  picture: { width: scaleSize(260), height: '100%' },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { fontSize: setSpText(30), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  last: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
});
