/*
 * Shows a project's buildings as a small table under an optional cover picture, with a button
 * leading to the page with all details. The rows come straight from the project's record, but the
 * presale column is worked out once from the contract images and is the same in every row. Without
 * buildings nothing but the titled card remains.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { config } from '@/core/config';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { NewHouseDetailRecord, ProjectBuilding } from '@/services/newHomeRecords';
import { coverOf } from '../projectAlbum';

interface Props {
  /**
   * Passed on whole to the page behind "查看更多", together with the id.
   */
  detailData: NewHouseDetailRecord;
  houseId: string;
}

/** The buildings in short. */
export function BuildingsSection({ detailData, houseId }: Props) {
  // The empty list stands in for missing contract images, so that the search below simply finds
  // none.
  const { newHouseBuildings: buildings, contractImgList = [] } = detailData;
  // Missing and empty lists are treated alike: no cover, no table and no button.
  if (!buildings?.length) return <TitledCard title="楼栋信息" />;

  // May be empty, in which case the picture is left out; the size suffix is added only when it is
  // drawn.
  const cover = coverOf(detailData);
  // One image of type 2 is enough for the whole project. Number() lets both 2 and "2" match, so
  // the types 1 and "2" give true and each row reads "有".
  const hasPresale = contractImgList.some(({ imgType }) => Number(imgType) === 2);
  return (
    <TitledCard title="楼栋信息">
      {cover && <NetworkPicture uri={cover + config.IMAGE_COMMON} style={styles.cover} />}
      <View style={styles.table}>
        <View style={[styles.row, styles.heading]}>
          {['楼栋名称', '单元数', '预售证', '户数'].map((column) => (
            <Text key={column} style={[styles.cell, styles.headingText]}>
              {column}
            </Text>
          ))}
        </View>
        {buildings.map((building, index) => (
          <BuildingRow key={index} building={building} hasPresale={hasPresale} />
        ))}
      </View>
      <Button
        text="查看更多"
        onPress={() => NavigationService.goPage({ houseId, detailData }, 'BuildingInformation')}
        style={styles.more}
        textStyle={styles.moreText}
      />
    </TitledCard>
  );
}

/**
 * Only null and undefined become "暂无"; a count of 0 is shown as 0. The tag sits in a View of its
 * own so that its coloured ground is as wide as the word and not as the column.
 */
const BuildingRow = ({ building, hasPresale }: { building: ProjectBuilding; hasPresale: boolean }) => (
  <View style={styles.row}>
    <Text style={[styles.cell, styles.name]} numberOfLines={1}>
      {building.buildName ?? '暂无'}
    </Text>
    <Text style={styles.cell}>{building.unit ?? '暂无'}</Text>
    <View style={styles.tagCell}>
      <Text style={[styles.tag, hasPresale && styles.green]}>{hasPresale ? '有' : '无'}</Text>
    </View>
    <Text style={styles.cell}>{building.familyNum ?? '暂无'}</Text>
  </View>
);

/**
 * The table clips its content, otherwise the grey heading would stick out over the rounded
 * corners. Rows have a fixed height, which is why a long building name is cut to one line.
 */
const styles = StyleSheet.create({
  cover: { width: '100%', height: scaleSize(320), borderRadius: scaleSize(12) },
  table: {
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(12),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', height: scaleSize(76) },
  heading: { backgroundColor: '#F8F9FB' },
  cell: { flex: 1, textAlign: 'center', fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: '#000000' },
  headingText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  name: { color: TEXT_COLOR.TEXT_425987_COLOR },
  tagCell: { flex: 1, alignItems: 'center' },
  tag: {
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(2),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: '#FFFFFF',
    backgroundColor: '#CCCCCC',
  },
  green: { backgroundColor: TEXT_COLOR.T_3CB298 },
  more: { width: '100%', borderWidth: 0, backgroundColor: '#F5F6F8' },
  moreText: { color: TEXT_COLOR.T_666 },
});
