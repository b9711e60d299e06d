/*
 * Lists the visitors counted for the agent, page by page, under a heading with their total. Total
 * and rows come from two separate requests, so pulling to refresh and looking at the page anew
 * each reload both. Every total that loads is also sent out as an event, from which the LuckyCharm
 * page takes its own number.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Fish from 'lucide-react-native/icons/fish';
import Gift from 'lucide-react-native/icons/gift';
import Ribbon from 'lucide-react-native/icons/ribbon';
import { StyleSheet, Text, View } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { luckyCharmApi } from '@/services/postersService';
import { ROW_HEIGHT, VisitorRow } from './VisitorRow';

/**
 * The total is asked for with this as it stands; the list keeps the size and puts in its own page.
 */
const FIRST_PAGE = { page: 1, size: 10 };

/** Who came through the agent's poster of the lucky draw. */
export default function LuckyCharmLog() {
  const agentId = AppStorage.get('Id') ?? '';
  const count = useLoad(async () => {
    const num = (await luckyCharmApi.getLuckyCharmInviteUserNums({ ...FIRST_PAGE, agentId }))?.num ?? 0;
    // Emitted after the answer is in, so a request that throws leaves the other page's number as
    // it was.
    events.emit('refreshLuckyCharmInviteUserNums', num);
    return num;
  }, []);
  // page must follow the spread, or FIRST_PAGE would overwrite it and each request would fetch
  // page 1. For the third page the request holds page 3 and size 10.
  const list = usePagedList((page) => luckyCharmApi.getLuckyCharmLog({ ...FIRST_PAGE, page, agentId }), []);
  // Takes the place of the list's own refresh in PagedList below, so that the heading does not
  // fall behind the rows.
  const refresh = () => Promise.all([count.reload(), list.refresh()]);
  // A new look renews the list where a pull refreshes it; the total is reloaded the same way in
  // both cases.
  useNewLook(() => Promise.all([count.reload(), list.renew()]));

  // Rows are keyed by their position, since nothing in a row is used as an identity here; two
  // visits with the same data still get different keys. rowHeight hands out the constant that
  // VisitorRow also uses as its style height, so the two agree.
  return (
    <Page title="查看我的分享">
      <LinearGradient colors={['#E8442F', '#B01B15']} style={styles.ground}>
        <View style={styles.head}>
          <Gift size={scaleSize(90)} color="#FFE2A8" strokeWidth={1.25} />
          <Text style={styles.text}>
            当前活动已分享<Text style={styles.count}>{` ${count.data ?? 0} `}</Text>人
          </Text>
          <Fish size={scaleSize(90)} color="#FFE2A8" strokeWidth={1.25} />
        </View>
        <View style={styles.frame}>
          <View style={styles.label}>
            <Ribbon size={scaleSize(24)} color="#B01B15" />
            <Text style={styles.labelText}> 房源名称 </Text>
          </View>
          <PagedList
            list={{ ...list, refresh }}
            keyExtractor={(_, place) => String(place)}
            rowHeight={() => ROW_HEIGHT}
            skeleton="list"
            onEndReachedThreshold={0.2}
            renderItem={(visitor) => <VisitorRow visitor={visitor} />}
          />
        </View>
      </LinearGradient>
    </Page>
  );
}

/**
 * The label lies over the frame's top right corner and is 48 high; the frame's top padding of 52
 * lets the first row start below it.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, padding: scaleSize(24) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: scaleSize(180) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: '#FFF3DC' },
  count: { fontSize: TEXT_FONTSIZE.TEXT_24_SIZE, fontWeight: FONT_WEIGHT, color: '#FFE2A8' },
  frame: {
    flex: 1,
    paddingTop: scaleSize(52),
    borderWidth: scaleSize(6),
    borderRadius: scaleSize(20),
    borderColor: '#FFD98A',
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
  label: {
    position: 'absolute',
    top: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(48),
    paddingHorizontal: scaleSize(16),
    borderBottomLeftRadius: scaleSize(16),
    backgroundColor: '#FFE9C2',
  },
  labelText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: '#B01B15' },
});
