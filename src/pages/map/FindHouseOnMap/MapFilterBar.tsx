/*
 * Shows the number of results beside the two buttons that open the region and filter panels. The
 * count and the open state come from the parent, while the region's name and the filter highlight
 * are read from the houseMap slice. A press only calls back; the parent decides whether it opens
 * or shuts a panel.
 */
import Funnel from 'lucide-react-native/icons/funnel';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { paraAt } from '@/core/houseKinds';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { useAppSelector } from '@/store/appStore';
import { PanelButton } from '../PanelButton';
import { isFilterSet } from './filterRules';
import { regionText } from './regionRules';

interface Props {
  selectedHouseType: number;
  houseCountNum: number;
  regionModalVisible: boolean;
  switchRegionModal: () => void;
  switchFilterModal: () => void;
}

/** How much the map has found, in which place and with which filters. */
export function MapFilterBar(props: Props) {
  const { selectedHouseType, houseCountNum, regionModalVisible, switchRegionModal, switchFilterModal } = props;
  // Kind 2 is counted in projects, the other kinds in homes, so both the noun and the measure word
  // change.
  const isProject = selectedHouseType === 2;
  // Selecting the finished text keeps other writes to the slice from rendering the bar again. An
  // empty text means no region: the button then reads "区域" and counts as not set.
  const region = useAppSelector(({ houseMap }) => regionText(houseMap));
  const isFiltered = useAppSelector(({ houseMap }) => isFilterSet(houseMap, paraAt(selectedHouseType)));
  const color = isFiltered ? TEXT_COLOR.THEME : TEXT_COLOR.T_333;

  return (
    <View style={styles.bar}>
      <Text style={styles.count}>
        {isProject ? '项目共' : '房源共'}
        <Text style={styles.number}>{houseCountNum}</Text>
        {isProject ? '个' : '套'}
      </Text>
      <PanelButton
        text={region || '区域'}
        isSet={region !== ''}
        isOpen={regionModalVisible}
        onPress={switchRegionModal}
      />
      <Pressable style={styles.filter} onPress={switchFilterModal} accessibilityRole="button">
        <Text style={[styles.filterText, { color }]}>筛选</Text>
        <Funnel size={scaleSize(26)} color={isFiltered ? TEXT_COLOR.THEME : TEXT_COLOR.T_999} />
      </Pressable>
    </View>
  );
}

/**
 * The zIndex draws the bar above sibling views that reach into its strip.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(80),
    paddingLeft: scaleSize(32),
    paddingRight: scaleSize(16),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
    zIndex: 3,
  },
  count: { flex: 1, fontSize: setSpText(26), color: TEXT_COLOR.T_666 },
  number: { color: TEXT_COLOR.THEME },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
    height: '100%',
    paddingHorizontal: scaleSize(16),
  },
  filterText: { fontSize: setSpText(26) },
});
