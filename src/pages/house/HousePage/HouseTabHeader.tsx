/*
 * Draws the bar above the house lists: a video button on the left, the tabs in the middle, search
 * and an add button on the right. Tab changes and search are reported to the parent, while the
 * video and add buttons navigate by themselves. The add button depends on both the tab and the
 * user's rights.
 */
import CirclePlay from 'lucide-react-native/icons/circle-play';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Search from 'lucide-react-native/icons/search';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import type { Authenticate } from '@/core/api/Authenticate';
import { BURIED_API } from '@/core/BURIED_API';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { HouseTab } from './houseTabs';

interface Props {
  tabs: HouseTab[];
  /**
   * A tab's key, which need not be its place in the tabs.
   */
  tabIndex: number;
  rights: Authenticate;
  onShow: (key: number) => void;
  onSearch: () => void;
}

const LOOK = { size: 44, color: TEXT_COLOR.TITLE };

/**
 * Each of the first two tabs has its own right; new homes match neither, so nothing can be added
 * there.
 */
const canAdd = (tabIndex: number, rights: Authenticate) =>
  (tabIndex === 0 && rights.houseModulespreownedHouseAdd) || (tabIndex === 1 && rights.houseModulesrentHouseAdd);

/**
 * HeaderTabs counts positions while the parent deals in keys, so both directions are translated
 * here. With tabs 0 and 2, key 2 is shown as index 1, and a press on index 1 reports key 2.
 */
export const HouseTabHeader = ({ tabs, tabIndex, rights, onShow, onSearch }: Props) => (
  <View style={styles.header}>
    <View style={styles.side}>
      <IconButton
        {...LOOK}
        icon={CirclePlay}
        label="房源视频"
        onPress={() => NavigationService.goPage({}, 'HouseShortVideo')}
      />
    </View>
    <HeaderTabs
      tabs={tabs}
      index={tabs.findIndex(({ key }) => key === tabIndex)}
      onChange={(position) => onShow(tabs[position].key)}
      isLarge
    />
    <View style={[styles.side, styles.right]}>
      <IconButton {...LOOK} icon={Search} label="搜索" onPress={onSearch} />
      {canAdd(tabIndex, rights) && (
        <IconButton
          {...LOOK}
          icon={CirclePlus}
          label="新增房源"
          onPress={() => NavigationService.goPage({ tabIndex }, 'AddNewHouse', BURIED_API.PERLIST_ADDHOUSE)}
        />
      )}
    </View>
  </View>
);

/**
 * Both sides have the same fixed width, which keeps the tabs centred whether or not the add button
 * is there.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(96),
    paddingHorizontal: scaleSize(32),
  },
  side: { flexDirection: 'row', alignItems: 'center', width: scaleSize(124), gap: scaleSize(32) },
  right: { justifyContent: 'flex-end' },
});
