/*
 * Shows the buildings of a project one at a time, grouped by status. The cover picks the group,
 * and the strip of names or the picker picks the building in it; all of them write to one `chosen`
 * state, from which the current building is derived. Below follow the facts of that building and
 * the house types sold in it. The groups are built from the record handed over in the route
 * params, so this component requests nothing itself.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { InfoRow } from '@/component/shared/details/InfoRow';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { splitStrings } from '@/core/utils/dates';
import { returnbuildingType } from '@/core/utils/newHomeDictionaries';
import { restImageList } from '@/core/utils/projectAlbums';
import type { NewHouseDetailRecord, ProjectBuilding } from '@/services/newHomeRecords';
import { BuildingPicker } from './BuildingPicker';
import { buildingInfo } from './buildingInfo';
import { HouseTypeCell } from './HouseTypeCell';
import { StatusCover } from './StatusCover';

interface Params {
  detailData: NewHouseDetailRecord;
  houseId?: string;
}

/**
 * Width of one name in the strip. The scroll offset is computed from it, so every name must be
 * exactly this wide, with no gap between them.
 */
const NAME = scaleSize(140);

/** The buildings of a project by their status, one at a time, with what is sold in it. */
export default function BuildingInformation({ params: { detailData, houseId } }: ScreenProps<Params>) {
  // Built once on the first render and then kept, so changed params on a mounted screen would not
  // regroup the buildings.
  const [groups] = useState(() => buildingInfo(detailData));
  // Two positions, not ids: `building` counts within the list of the chosen `group`. They are kept
  // in one object so that both change in the same update. A new group resets `building` to 0,
  // since the old position may lie beyond the end of the new list.
  const [chosen, setChosen] = useState({ group: 0, building: 0 });
  const [isPicking, setPicking] = useState(false);
  const strip = useRef<ScrollView>(null);
  // Without any group the lookup gives undefined and the list falls back to an empty one, which
  // leads to the bare page below.
  const buildings = groups[chosen.group]?.buidingList ?? [];
  const building = buildings[chosen.building];
  // Covers a project with no groups as well as a chosen group without buildings. It has to stay
  // below the hooks, which must run on every render, and everything after it may rely on
  // `building` being there.
  if (!building) return <Page title="楼栋信息" />;

  const choose = (index: number) => setChosen({ ...chosen, building: index });
  // Has one entry per building in the same order, so an index from the strip or the picker fits
  // `buildings` too. A missing name gets a placeholder and is not dropped, which would shift the
  // later ones. Several buildings can share that placeholder, hence the index as key in the strip.
  const names = buildings.map(({ buildName }) => buildName ?? '暂无');

  // `stickyHeaderIndices` counts the direct children of the outer scroll view: 0 is the cover and
  // 1 the strip, which stays at the top. A child put in front of the strip would make another one
  // stick. The strip cannot be dragged by hand, so names beyond the edge are reached through the
  // picker.
  return (
    <Page title="楼栋信息">
      <ScrollView stickyHeaderIndices={[1]} contentContainerStyle={styles.page}>
        <StatusCover
          detailData={detailData}
          groups={groups}
          current={chosen.group}
          onChange={(group) => setChosen({ group, building: 0 })}
        />
        <View style={styles.strip}>
          <ScrollView ref={strip} horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false}>
            {names.map((name, index) => (
              <Pressable
                key={index}
                style={styles.name}
                onPress={() => choose(index)}
                accessibilityRole="tab"
                aria-selected={index === chosen.building}
              >
                <Text style={[styles.nameText, index === chosen.building && styles.chosenName]} numberOfLines={1}>
                  {name}
                </Text>
                <View style={[styles.bar, index === chosen.building && styles.chosenBar]} />
              </Pressable>
            ))}
          </ScrollView>
          <IconButton
            icon={LayoutGrid}
            label="选择楼栋"
            size={34}
            color={TEXT_COLOR.T_666}
            style={styles.pick}
            onPress={() => setPicking(true)}
          />
        </View>
        <BuildingFacts building={building} detailData={detailData} />
        <View style={styles.card}>
          {building.modelInfos?.map((item) => (
            <HouseTypeCell key={item.id} item={item} detailData={detailData} houseId={houseId} />
          ))}
        </View>
      </ScrollView>
      <BuildingPicker
        isOpen={isPicking}
        onClosed={() => setPicking(false)}
        typeArray={names}
        currentSelectIndex={chosen.building}
        changeType={(index) => {
          choose(index);
          // Brings the chosen name to the left edge. The fourth building has index 3, so the strip
          // moves by 3 × 140 = 420 before scaling. A press on a name in the strip needs no such
          // move, as that name is already in view.
          strip.current?.scrollTo({ x: index * NAME, animated: true });
        }}
      />
    </Page>
  );
}

/**
 * Titles and contents are paired by position, so both arrays must keep the same order. `||`
 * replaces an empty time with the placeholder, while `??` does so only for null and undefined and
 * lets a 0 through. The link opens the image viewer at the first picture of the contract images,
 * with both indexes at 0.
 */
const BuildingFacts = ({ building, detailData }: { building: ProjectBuilding; detailData: NewHouseDetailRecord }) => (
  <View style={styles.card}>
    <InfoRow
      title={['开盘', '交房']}
      content={[splitStrings(building.startSaleTime) || '暂无', building.makingRoomTime || '暂无']}
      addStyle={styles.pair}
    />
    <InfoRow
      title={['单元', '层数']}
      content={[building.unit ?? '暂无', building.floorNum ?? '暂无']}
      addStyle={styles.pair}
    />
    <InfoRow
      title={['户数', '结构']}
      content={[building.familyNum ?? '暂无', returnbuildingType(building.newHouseType)]}
      addStyle={styles.pair}
    />
    <Text style={styles.presale}>{building.saleNumber ? `预售证号:${building.saleNumber}` : '暂无'}</Text>
    <Pressable
      style={styles.link}
      hitSlop={8}
      onPress={() =>
        NavigationService.goPage(
          {
            data: restImageList(detailData.contractImgList),
            indexI: 0,
            indexII: 0,
            title: '预售证图片',
            issale: true,
            detailKind: 3,
            fromPage: 0,
            intoType: 'more',
          },
          'ImageWatch',
        )
      }
      accessibilityRole="button"
    >
      <Text style={styles.linkText}>查看预售证图片</Text>
      <ChevronRight size={scaleSize(28)} color={TEXT_COLOR.THEME} />
    </Pressable>
  </View>
);

/**
 * `bar` keeps its size under every name and only gains a colour when chosen, so the names do not
 * jump. `pick` lies over the right end of the strip, slightly see-through, and covers the 88 units
 * of names beneath it.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: scaleSize(68) },
  strip: { height: scaleSize(88), backgroundColor: '#FFFFFF' },
  name: { width: NAME, height: scaleSize(88), alignItems: 'center', justifyContent: 'center', gap: scaleSize(8) },
  nameText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  chosenName: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  bar: { width: scaleSize(36), height: scaleSize(6), borderRadius: scaleSize(3) },
  chosenBar: { backgroundColor: TEXT_COLOR.THEME },
  pick: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: scaleSize(88),
    height: scaleSize(88),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.9)',
  },
  card: {
    marginBottom: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    paddingBottom: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
  pair: { marginLeft: 0 },
  presale: {
    marginTop: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  link: { flexDirection: 'row', alignItems: 'center', marginTop: scaleSize(20) },
  linkText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
});
