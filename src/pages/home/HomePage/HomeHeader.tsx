/*
 * Draws the bar at the top of the home page: a logo, then a search box or the app's name, then a
 * message button and, where permitted, a scan button. The flags in authenticate decide which parts
 * appear, and isDark picks the colours that stand out from the ground below. Nothing is kept in
 * state here, so two mounted copies given the same props look the same. Presses leave through
 * NavigationService, and the message button also writes to the store. The exported height lets the
 * page place its content under the bar.
 */
import MapIcon from 'lucide-react-native/icons/map';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Scan from 'lucide-react-native/icons/scan-line';
import Search from 'lucide-react-native/icons/search';
import { memo } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { headerH } from '@/component/shared/page/StatusBarSpacer';
import type { Authenticate } from '@/core/api/Authenticate';
import { BURIED_API } from '@/core/BURIED_API';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { messageCategoryActions } from '@/store/actions/messageCategoryActions';
import { useAppDispatch } from '@/store/appStore';

const BAR = scaleSize(88);
/**
 * The header style takes this as its full height and headerH as its top padding, so the row of
 * icons keeps exactly BAR to itself. HomePage uses the same number to start its content and its
 * pinned category bar, so they move along if BAR changes.
 */
export const HEADER_HEIGHT = headerH + BAR;

interface Props {
  authenticate: Authenticate;
  /** Over a light ground; otherwise a banner lies under the header. */
  isDark: boolean;
  hasUnread: boolean;
}

/**
 * memo compares props by identity, so authenticate has to stay the same object between renders for
 * it to help. HomePage keeps it in state for its whole life.
 */
export const HomeHeader = memo(function HomeHeader({ authenticate, isDark, hasUnread }: Props) {
  const color = isDark ? TEXT_COLOR.TITLE : '#FFFFFF';
  const dispatch = useAppDispatch();
  /** On its first page, wherever the message tab was left. */
  const openMessages = () => {
    // The tab is reset before the page is opened, so that MessageCategory does not first render
    // with the index left over from the last visit.
    dispatch(messageCategoryActions.messageCategorySwitchTab({ tabViewIndex: 0 }));
    NavigationService.goPage({}, 'MessageCategory');
  };
  // One of the three house permissions is enough. Without any, the name takes the place of the
  // box; both have flex 1, so the buttons stay at the right edge either way.
  const canSearch =
    authenticate.houseModulespreownedHouse || authenticate.houseModulesrentHouse || authenticate.houseModulesnewHouse;
  return (
    <View style={styles.header}>
      <Image source={require('@/images/logo.png')} style={styles.logo} />
      {canSearch ? (
        <SearchBox isDark={isDark} hasMap={authenticate.homeModulesfunctionButtonListhouseMap} />
      ) : (
        <Text style={[styles.name, { color }]}>Pelqo</Text>
      )}
      <IconButton icon={MessageCircle} color={color} label="消息" onPress={openMessages} hasDot={hasUnread} />
      {authenticate.commonFuncationScan && (
        <IconButton
          icon={Scan}
          color={color}
          label="扫一扫"
          onPress={() => NavigationService.goPage({}, 'ScanImage', BURIED_API.HOME_SCAN)}
        />
      )}
    </View>
  );
});

/**
 * The text part and the map button are siblings, not nested, so a press on the map does not also
 * open the search. A missing hasMap counts as no permission.
 */
function SearchBox({ isDark, hasMap }: { isDark: boolean; hasMap?: boolean }) {
  const color = isDark ? TEXT_COLOR.T_999 : '#FFFFFF';
  return (
    <View style={[styles.search, isDark ? styles.searchDark : styles.searchLight]}>
      <Pressable
        style={styles.searchText}
        accessibilityRole="search"
        accessibilityLabel="搜索小区名称/楼盘名称"
        onPress={() => NavigationService.goPage({}, 'HomeSearchHouse', BURIED_API.HOME_SEARCH)}
      >
        <Picture source={Search} style={styles.searchIcon} color={color} />
        <Text style={[styles.hint, { color }]} numberOfLines={1}>
          搜索小区名称/楼盘名称
        </Text>
      </Pressable>
      {hasMap && (
        <IconButton
          icon={MapIcon}
          color={isDark ? TEXT_COLOR.SUBTITLE : '#FFFFFF'}
          label="地图找房"
          onPress={() => NavigationService.goPage({}, 'FindHouseOnMap', BURIED_API.HOME_MAP)}
        />
      )}
    </View>
  );
}

interface IconButtonProps {
  icon: PictureSource;
  color: string;
  label: string;
  onPress: () => void;
  hasDot?: boolean;
}

/**
 * The dot is positioned absolutely inside the Pressable, on the icon's top right corner, so its
 * coming and going does not shift the row. Since the icon has no text, label is what a screen
 * reader speaks.
 */
function IconButton({ icon, color, label, onPress, hasDot }: IconButtonProps) {
  return (
    <Pressable onPress={onPress} hitSlop={16} accessibilityRole="button" accessibilityLabel={label}>
      <Picture source={icon} style={styles.icon} color={color} />
      {hasDot && <View style={styles.dot} testID="unread" />}
    </Pressable>
  );
}

const ICON = scaleSize(48);

/**
 * Radii are half of the heights to get round ends: 34 of 68 for the search box, 8 of 16 for the
 * dot. searchText stretches to the box's full height, so the whole left part can be pressed and
 * not just the line of text.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: HEADER_HEIGHT,
    paddingTop: headerH,
    paddingHorizontal: scaleSize(24),
  },
  logo: { width: scaleSize(52), height: scaleSize(52), borderRadius: scaleSize(12) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(68),
    paddingRight: scaleSize(16),
    borderRadius: scaleSize(34),
    borderWidth: pixelRatio(2),
  },
  searchDark: { borderColor: '#E4E6EA', backgroundColor: '#FFFFFF' },
  searchLight: { borderColor: 'rgba(255,255,255,0.7)', backgroundColor: 'rgba(0,0,0,0.12)' },
  searchText: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    paddingLeft: scaleSize(24),
  },
  searchIcon: { width: scaleSize(32), height: scaleSize(32) },
  hint: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
  icon: { width: ICON, height: ICON },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: scaleSize(16),
    height: scaleSize(16),
    borderRadius: scaleSize(8),
    backgroundColor: TEXT_COLOR.TEXT_E64340_COLOR,
  },
});
