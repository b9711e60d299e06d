import CirclePlay from 'lucide-react-native/icons/circle-play';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Search from 'lucide-react-native/icons/search';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { Authenticate } from '@/core/api/Authenticate';
import { BURIED_API } from '@/core/BURIED_API';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import type { HouseTab } from './houseTabs';

interface Props {
  tabs: HouseTab[];
  tabIndex: number;
  rights: Authenticate;
  onShow: (key: number) => void;
  onSearch: () => void;
}

const ICON = { size: scaleSize(44), color: TEXT_COLOR.TITLE, strokeWidth: 1.75 };

const canAdd = (tabIndex: number, rights: Authenticate) =>
  NavigationService.hasRoute('AddNewHouse') &&
  ((tabIndex === 0 && rights.houseModulespreownedHouseAdd) || (tabIndex === 1 && rights.houseModulesrentHouseAdd));

export const HouseTabHeader = ({ tabs, tabIndex, rights, onShow, onSearch }: Props) => (
  <View style={styles.header}>
    <View style={styles.side}>
      {NavigationService.hasRoute('HouseShortVideo') && (
        <Pressable
          onPress={() => NavigationService.goPage({}, 'HouseShortVideo')}
          hitSlop={8}
          accessibilityRole="button"
          accessibilityLabel="房源视频"
        >
          <CirclePlay {...ICON} />
        </Pressable>
      )}
    </View>
    <View style={styles.titles} accessibilityRole="tablist">
      {tabs.map(({ key, title }) => {
        const isShown = key === tabIndex;
        return (
          <Pressable key={key} onPress={() => onShow(key)} hitSlop={8} accessibilityRole="tab" aria-selected={isShown}>
            <Text style={[styles.title, isShown && styles.shownTitle]}>{title}</Text>
            <View style={[styles.mark, isShown && styles.shownMark]} />
          </Pressable>
        );
      })}
    </View>
    <View style={[styles.side, styles.right]}>
      <Pressable onPress={onSearch} hitSlop={8} accessibilityRole="button" accessibilityLabel="搜索">
        <Search {...ICON} />
      </Pressable>
      {canAdd(tabIndex, rights) && (
        <Pressable
          onPress={() => NavigationService.goPage({ tabIndex }, 'AddNewHouse', BURIED_API.PERLIST_ADDHOUSE)}
          hitSlop={8}
          accessibilityRole="button"
          accessibilityLabel="新增房源"
        >
          <CirclePlus {...ICON} />
        </Pressable>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', height: scaleSize(96), paddingHorizontal: scaleSize(32) },
  side: { flexDirection: 'row', alignItems: 'center', width: scaleSize(124), gap: scaleSize(32) },
  right: { justifyContent: 'flex-end' },
  titles: { flex: 1, flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end', gap: scaleSize(48) },
  title: { fontSize: setSpText(32), lineHeight: scaleSize(52), color: TEXT_COLOR.T_666, textAlign: 'center' },
  shownTitle: { fontSize: setSpText(38), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  mark: { alignSelf: 'center', width: scaleSize(36), height: scaleSize(6), borderRadius: scaleSize(3) },
  shownMark: { backgroundColor: TEXT_COLOR.THEME },
});
