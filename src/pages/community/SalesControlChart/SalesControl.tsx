/*
 * Shows the sales chart of one unit and the filters that choose its building, unit and, for users
 * with the permission, its brand. The choices loaded beforehand only seed the state; from then on
 * the building panel and the brand page change it. One request brings the figures of a whole
 * building, from which the chosen unit is picked out here. Nothing is requested until both a
 * building and a brand are known.
 */
import Funnel from 'lucide-react-native/icons/funnel';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { type Filter, FilterBar } from '@/component/shared/filters/FilterBar';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import type { SalesControlUnit } from '@/services/communityRecords';
import { estateApi } from '@/services/estateService';
import { BuildingPanel, firstPlace, type Place } from './BuildingPanel';
import { DoorGrid } from './DoorGrid';
import type { Choices } from './loadChoices';
import { SalesLegend } from './SalesLegend';

interface Props {
  estateId: string;
  estateName?: string;
  choices: Choices;
}

/** The chart of one unit, with the brand and building it is for. */
export function SalesControl({ estateId, estateName, choices }: Props) {
  const authenticate = AppStorage.get('Authenticate') ?? {};
  const roomBelow = useRoomBelow({}, true);
  // Decides both whether the brand filter is offered and whose brand id the request carries.
  const canSelectBrand = Boolean(authenticate.houseModuleSalesControlChartSelectBrand);
  const [blockData, setBlockData] = useState(choices.blockData);
  const [selectedBrand, setSelectedBrand] = useState(choices.firstBrand);
  const [{ blockId, blockDoorId }, setPlace] = useState(() => firstPlace(choices.blockData));
  // With the permission the chosen brand counts, even if none is chosen yet; the user's own brand
  // is no fallback then. Otherwise the user's own is taken, and null becomes an empty string,
  // which holds the request back.
  const brandId = (canSelectBrand ? selectedBrand?.id : choices.brandId) ?? '';

  // The unit is not among the dependencies, since the answer holds all units in unitVOList and
  // another one of the same building needs no other request. The brand counts as an object, so a
  // new object with the same id loads again.
  const chart = useLoad(
    () => estateApi.getEstateSalesControlChartData({ blockIdList: [blockId], brandId, estateId }),
    // A brand that is chosen once more asks anew.
    [blockId, selectedBrand],
    { isWaiting: !blockId || !brandId },
  );
  const controlChartData = chart.data ?? {};
  // A unit that is not in the answer becomes an empty object: its title then reads "-" and its
  // grid has no floors.
  const unitData: Partial<SalesControlUnit> =
    controlChartData.unitVOList?.find(({ unitId }) => isSameId(unitId, blockDoorId)) ?? {};
  /** While another building loads, the doors of the one before would stand under its name. */
  const isReady = chart.status === 'ready';

  const blockName = blockData.find(({ id }) => isSameId(id, blockId))?.name ?? '';

  // True only when there is a building, so a community without buildings shows the empty state and
  // no message about the brand.
  const isBrandMissing = blockId !== '' && !brandId;
  // Speaks when the brand is found missing, not at each render.
  useEffect(() => {
    if (isBrandMissing) Toast.show('请先选择品牌');
  }, [isBrandMissing]);

  // Confirming the same building changes no dependency of the load, so it is reloaded by hand.
  // Another building loads through its changed blockId; a reload here as well would still use the
  // blockId of this render.
  const confirm = (place: Place) => {
    setPlace(place);
    if (isBrandMissing) Toast.show('请先选择品牌');
    else if (isSameId(place.blockId, blockId)) chart.reload();
  };

  const filters: Filter[] = [
    {
      label: '选择楼栋',
      icon: Funnel,
      // The units are merged into the latest state by an updater, because they arrive after a
      // request and other buildings may have got theirs meanwhile.
      panel: (panel) => (
        <BuildingPanel
          {...panel}
          blockData={blockData}
          onUnits={(id, children) =>
            setBlockData((known) => known.map((block) => (isSameId(block.id, id) ? { ...block, children } : block)))
          }
          value={{ blockId, blockDoorId }}
          onConfirm={confirm}
        />
      ),
    },
  ];
  if (canSelectBrand) {
    // Put in front, so the brand stands before the building in the bar.
    filters.unshift({
      label: '请先选择品牌',
      text: selectedBrand?.name,
      // The state setter itself travels as goBack; the page calls it with the brand chosen, and
      // the new object starts the load.
      onPress: () =>
        NavigationService.goPage(
          { selectedBrand: selectedBrand?.id, goBack: setSelectedBrand },
          'SalesControlChartSelectBrand',
        ),
    });
  }

  return (
    <FilterBar
      filters={filters}
      left={<Text style={styles.buildings}>{`楼栋共${controlChartData.blockNum ?? '-'}栋`}</Text>}
    >
      <ScrollView contentContainerStyle={{ paddingBottom: roomBelow }}>
        <View style={styles.card}>
          <Text style={styles.name}>{estateName || '-'}</Text>
          <Text style={styles.unit}>{unitData.unit ? `${blockName}${unitData.unit}` : '-'}</Text>
          <SalesLegend data={isReady ? controlChartData : undefined} />
        </View>
        {blockId && brandId ? (
          <LoadedRecord load={{ ...chart, data: isReady ? unitData : undefined }} skeleton="ControlChartData">
            {({ floorList = [] }) => <DoorGrid floorListData={floorList} />}
          </LoadedRecord>
        ) : (
          <EmptyStates Type="emptyData" />
        )}
      </ScrollView>
    </FilterBar>
  );
}

const styles = StyleSheet.create({
  buildings: { paddingLeft: scaleSize(16), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  card: {
    gap: scaleSize(12),
    margin: scaleSize(24),
    padding: scaleSize(28),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
});
