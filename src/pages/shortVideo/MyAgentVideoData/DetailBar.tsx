/*
 * Shows the controls above the detail rows: tabs for agents or stores, a search button, and the
 * choice of period. It holds no state; the indexes come in as props, and each change goes back out
 * through a callback.
 */
import Search from 'lucide-react-native/icons/search';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/component/PQComponent/Divider';
import { IconButton } from '@/component/PQComponent/IconButton';
import { DETAILS_HEADER } from '@/component/shared/details/DetailsHeader';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { PeriodRow } from '../parts/PeriodRow';

/**
 * The keys are the date indexes that the queries send as their type, not numbers of days: choosing
 * 15 days reports 1.
 */
const dateList = [
  { key: 0, label: '近7天' },
  { key: 1, label: '近15天' },
  { key: 2, label: '近30天' },
];

interface Props {
  /**
   * The position in the captions below: 0 for agents, 1 for stores.
   */
  tabIndex: number;
  onTab: (index: number) => void;
  dateIndex: number;
  onDate: (id: number) => void;
  /** A keyword leaves out some of the rows. */
  isFiltered: boolean;
  onSearch: () => void;
}

/** Whose rows stand below, and of which days. Stuck at the top, it leaves room for the page's header. */
export const DetailBar = ({ tabIndex, onTab, dateIndex, onDate, isFiltered, onSearch }: Props) => (
  <View style={styles.place}>
    <View style={styles.ground}>
      <View style={styles.bar}>
        <View style={styles.tabLine}>
          <CaptionTabs captions={['经纪人', '门店']} index={tabIndex} onChange={onTab} isFitted style={styles.tabs} />
          <IconButton
            icon={Search}
            label="搜索"
            size={36}
            color={isFiltered ? TEXT_COLOR.THEME : TEXT_COLOR.T_666}
            onPress={onSearch}
          />
        </View>
        <Divider />
        <PeriodRow periods={dateList} value={dateIndex} onChange={onDate} style={styles.periods} />
      </View>
    </View>
  </View>
);

/**
 * Height of the white bar without the header's room above it. SummaryHead subtracts it from its
 * own height, so a change here moves both. The tab line takes 106 of the 212, and the periods
 * share the rest with the divider and the border.
 */
export const DETAIL_BAR = scaleSize(212);

/**
 * With box-none the empty padding at the top takes no touches itself, so they reach what lies
 * beneath it. The tabs' negative margin cancels the bar's padding on the left.
 */
const styles = StyleSheet.create({
  place: { paddingTop: DETAILS_HEADER, pointerEvents: 'box-none' },
  /** Hides the rows that scroll by beside the round corners. */
  ground: { paddingHorizontal: scaleSize(24), backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  bar: {
    height: DETAIL_BAR,
    paddingHorizontal: scaleSize(24),
    borderTopLeftRadius: scaleSize(20),
    borderTopRightRadius: scaleSize(20),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  tabLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: scaleSize(106) },
  tabs: { width: scaleSize(260), marginLeft: -scaleSize(24) },
  periods: { flex: 1 },
});
