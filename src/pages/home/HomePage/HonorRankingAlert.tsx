/*
 * Shows the month's rankings as a dialog over the page, one carousel page per ranking. The outer
 * component loads the pages and decides whether the dialog may appear; Honours draws it and keeps
 * the page in view and the state of the tick. The cross, the back key and the button to the full
 * list all end in the same close, which lasts as long as the outer component stays mounted. The
 * tick is written to AppStorage at once, not on closing.
 */
import dayjs from 'dayjs';
import { LinearGradient } from 'expo-linear-gradient';
import CircleIcon from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Crown from 'lucide-react-native/icons/crown';
import Trophy from 'lucide-react-native/icons/trophy';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { OverlayPortal } from '@/component/PQComponent/overlay/OverlayPortal';
import { Picture } from '@/component/PQComponent/Picture';
import { Carousel } from '@/component/shared/photos/Carousel';
import { RemoteImageBackground } from '@/component/shared/photos/RemoteImageBackground';
import { AppStorage } from '@/core/AppStorage';
import { useIsShown } from '@/core/hooks/useIsShown';
import { useLoad } from '@/core/hooks/useLoad';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { weekOfYear } from '@/core/utils/weekOfYear';
import { useBackKey } from '@/device/useBackKey';
import type { RankingRow } from '@/services/rankingService';
import type { SkinResource } from '@/store/slices/appReducer';
import { loadRankingPages, type RankingPage } from './honourPages';

interface Props {
  modalVisible: boolean;
  /** Something is being asked, which it must not cover, or may have to be. */
  isHeld: boolean;
  skinResource: SkinResource;
}

/** The best three stores and agents of the month so far. */
export function HonorRankingAlert({ modalVisible, isHeld, skinResource }: Props) {
  // Keeps the value of the first render; a later change of modalVisible neither starts nor
  // withdraws the alert.
  const [isWanted] = useState(modalVisible);
  // The load depends on isWanted but not on isHeld, so the pages can be ready by the time the
  // other questions are answered. Until there is data, pages is empty and nothing is drawn.
  const { data: pages = [] } = useLoad(loadRankingPages, [], { isWaiting: !isWanted, isOnce: true });
  // Held out here because Honours unmounts on closing and would forget it.
  const [isClosed, setClosed] = useState(false);
  const isShown = useIsShown();

  // Stands after all the hooks, since React needs the same hooks on every render. If one of these
  // conditions changes while the dialog is open, Honours unmounts and would start again at its
  // first page.
  if (!pages.length || isClosed || isHeld || !isShown) return null;
  return (
    <OverlayPortal>
      <Honours pages={pages} skin={skinResource} close={() => setClosed(true)} />
    </OverlayPortal>
  );
}

interface HonoursProps {
  pages: RankingPage[];
  skin: SkinResource;
  close: () => void;
}

/**
 * A component of its own, so that the back key is bound while the dialog is on screen and released
 * when it goes.
 */
function Honours({ pages, skin, close }: HonoursProps) {
  const [weekShow, setWeekShow] = useState(false);
  const [swipIndex, setSwipIndex] = useState(0);
  // Returning true follows React Native's BackHandler, where it marks the press as dealt with, so
  // that the page underneath does not go back as well.
  useBackKey(() => {
    close();
    return true;
  });

  // What is saved is whether to show, the opposite of the tick. weekShow still holds the old value
  // when it is saved: ticking goes from false to true and stores show: false, unticking stores
  // show: true. Saving the new value instead would turn the meaning round. The current week is
  // stored alongside as text.
  const toggle = () => {
    AppStorage.save('ModalShow7Days', { weeks: String(weekOfYear()), show: weekShow });
    setWeekShow(!weekShow);
  };
  // Closes first, so the overlay does not lie over the ranking it leads to and is gone on the way
  // back. The type comes from the page whose button was pressed, not from swipIndex.
  const showAll = ({ key }: RankingPage) => {
    close();
    NavigationService.goPage({ type: key }, 'AgentRank');
  };

  // Every carousel page has its own checkbox, but they share weekShow, so ticking one ticks them
  // all. swipIndex serves the dots alone. Their row stays in place, at its fixed height, even for
  // a single page without dots, which keeps the cross where it is. Each page names its own skin
  // entries for head and bottom through bgHeard and bgBottom.
  return (
    <View style={styles.veil} role="dialog" aria-modal aria-label="月度荣誉榜">
      <Carousel
        height={scaleSize(950)}
        onPage={setSwipIndex}
        pages={pages.map((page) => (
          <View key={page.key} style={styles.page}>
            <View style={styles.card}>
              <Head page={page} url={textOf(skin[page.bgHeard])} />
              <View style={styles.rows}>
                {page.list.map((row, place) => (
                  <Row key={place} row={row} place={place} isAgent={page.key === 'agent'} />
                ))}
              </View>
              <Pressable style={styles.never} hitSlop={8} role="checkbox" aria-checked={weekShow} onPress={toggle}>
                <Picture
                  source={weekShow ? CircleCheck : CircleIcon}
                  style={styles.tick}
                  color={weekShow ? TEXT_COLOR.THEME : TEXT_COLOR.T_999}
                />
                <Text style={styles.neverText}>本周不再提示</Text>
              </Pressable>
              <RemoteImageBackground url={textOf(skin[page.bgBottom])} imageStyle={styles.bottom}>
                <Pressable style={styles.more} accessibilityRole="button" onPress={() => showAll(page)}>
                  <Text style={styles.moreText}>查看完整榜单</Text>
                </Pressable>
              </RemoteImageBackground>
            </View>
          </View>
        ))}
      />
      <View style={styles.dots}>
        {pages.length > 1 &&
          pages.map(({ key }, index) => (
            <View key={key} style={[styles.dot, index === swipIndex && styles.dotInView]} />
          ))}
      </View>
      <Pressable hitSlop={16} accessibilityRole="button" accessibilityLabel="关闭" onPress={close}>
        <Picture source={CircleX} style={styles.close} color="#FFFFFF" />
      </Pressable>
    </View>
  );
}

/**
 * Skin entries that are missing or not text give undefined, which makes Head write its own title.
 */
const textOf = (value: SkinResource[string]) => (typeof value === 'string' ? value : undefined);

/**
 * A picture from the skin brings its own title, so trophy and words are left out when there is a
 * url. The month is written in both cases and comes from the device's clock, not from the loaded
 * ranking.
 */
function Head({ page, url }: { page: RankingPage; url?: string }) {
  return (
    <RemoteImageBackground
      url={url}
      drawn={<LinearGradient colors={['#F9B24E', '#F08A24']} style={StyleSheet.absoluteFill} />}
      imageStyle={styles.head}
    >
      {!url && (
        <>
          <Picture source={Trophy} style={styles.trophy} color="rgba(255,255,255,0.9)" />
          <Text style={styles.title}>{page.key === 'store' ? '门店荣誉榜' : '经纪人荣誉榜'}</Text>
        </>
      )}
      <Text style={styles.month}>{dayjs().format('YYYY-MM')}</Text>
    </RemoteImageBackground>
  );
}

/**
 * Looked up by place, counted from 0. There are three colours for three rows; a row at place 3
 * would find none.
 */
const medals = ['#F0A020', '#9AA6B8', '#C98A5A'];

/**
 * Serves both rankings: an agent's row is headed by the person with the store beneath, a store's
 * row by the store itself. Places 0 and 1 get the golden ground, and place 0 a crown instead of a
 * number; place 2 has the plain ground and reads 3.
 */
function Row({ row, place, isAgent }: { row: RankingRow; place: number; isAgent: boolean }) {
  const { userName, storeName, totalAcDesc, cityAreaName } = row;
  // The two cases treat an empty area differently: for a store it is replaced by the fallback
  // text, for an agent only null or undefined is.
  const area = isAgent ? (cityAreaName ?? '暂无大区') : cityAreaName || '暂无大区';
  return (
    <View style={[styles.row, place < 2 && styles.golden]}>
      <View style={[styles.medal, { backgroundColor: medals[place] }]}>
        {place === 0 ? (
          <Picture source={Crown} style={styles.crown} color="#FFFFFF" />
        ) : (
          <Text style={styles.place}>{place + 1}</Text>
        )}
      </View>
      <View style={styles.who}>
        <Text style={styles.name} numberOfLines={1}>
          {isAgent ? userName : storeName}
        </Text>
        <Text style={styles.area} numberOfLines={2}>
          {isAgent && storeName ? `${area} - ${storeName}` : area}
        </Text>
      </View>
      <Text style={styles.amount} numberOfLines={1}>
        {totalAcDesc}
      </Text>
    </View>
  );
}

/**
 * A page is as wide as the screen, so each swipe brings one card to the middle with the veil
 * showing on both sides. The card clips its content, otherwise the square corners of the head
 * would stick out over its rounded ones.
 */
const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFillObject,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  page: { width: deviceWidth, height: '100%', alignItems: 'center', justifyContent: 'center' },
  card: { width: scaleSize(620), borderRadius: scaleSize(32), backgroundColor: '#FFFFFF', overflow: 'hidden' },
  head: { height: scaleSize(220), alignItems: 'center', justifyContent: 'center', gap: scaleSize(8) },
  trophy: { width: scaleSize(72), height: scaleSize(72) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  month: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: '#FFFFFF' },
  rows: { gap: scaleSize(16), padding: scaleSize(24) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    minHeight: scaleSize(124),
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(16),
    backgroundColor: '#F8F9FB',
  },
  golden: { backgroundColor: '#FFF8EA' },
  medal: {
    width: scaleSize(52),
    height: scaleSize(52),
    borderRadius: scaleSize(26),
    alignItems: 'center',
    justifyContent: 'center',
  },
  crown: { width: scaleSize(32), height: scaleSize(32) },
  place: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  who: { flex: 1, gap: scaleSize(6) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  area: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  amount: { maxWidth: scaleSize(200), fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: '#DF7E2E' },
  never: { alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  tick: { width: scaleSize(32), height: scaleSize(32) },
  neverText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  bottom: { padding: scaleSize(24) },
  more: {
    height: scaleSize(80),
    borderRadius: scaleSize(16),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: TEXT_COLOR.THEME,
  },
  moreText: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: '#FFFFFF' },
  dots: { flexDirection: 'row', gap: scaleSize(12), height: scaleSize(12), marginBottom: scaleSize(32) },
  dot: {
    width: scaleSize(12),
    height: scaleSize(12),
    borderRadius: scaleSize(6),
    backgroundColor: 'rgba(255,255,255,0.4)',
  },
  dotInView: { backgroundColor: '#FFFFFF' },
  close: { width: scaleSize(64), height: scaleSize(64) },
});
