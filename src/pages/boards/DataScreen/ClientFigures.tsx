/*
 * Holds the bodies of three cards about clients: users, clicks and videos. They load nothing
 * themselves but lay out the data they are given, and each begins with a divider line. Figures
 * pass through formatAmountThousand on their way to the screen, either directly or inside Box, the
 * tinted tile that clicks and videos share.
 */
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import Clock from 'lucide-react-native/icons/clock';
import Eye from 'lucide-react-native/icons/eye';
import FilePlay from 'lucide-react-native/icons/file-play';
import MousePointerClick from 'lucide-react-native/icons/mouse-pointer-click';
import Radio from 'lucide-react-native/icons/radio';
import UserPen from 'lucide-react-native/icons/user-pen';
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { FigureRow } from '@/component/shared/figures/FigureRow';
import { GradientText } from '@/component/shared/figures/GradientText';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { formatAmountThousand } from '@/core/utils/money';
import type { ClientUserData, ClientVideoData } from '@/services/dataScreenService';
import { Change } from '../parts/Change';
import { TurningRing } from './TurningRing';

/**
 * The flag comes from outside, because the data alone does not tell how long its period is.
 */
interface UsersProps {
  data: ClientUserData;
  /** There is no period before that they could be compared with. */
  hasSeveralYears: boolean;
}

/**
 * Sets the running total inside the ring and the new users in a line below. The total may be
 * missing and then shows as 0; Number turns it into a number before it is formatted. Over several
 * years the ratio is withheld even if the data carries one, and Change gets undefined instead.
 */
export const ClientUsers = ({ data, hasSeveralYears }: UsersProps) => (
  <>
    <DividerLine />
    <TurningRing>
      <Text style={styles.total}>{formatAmountThousand(Number(data.customerTotal ?? 0))}</Text>
      <Text style={styles.label}>累计用户数</Text>
    </TurningRing>
    <View style={styles.row}>
      <Text style={styles.label}>新增用户数：</Text>
      <Text style={styles.added}>{formatAmountThousand(data.newCustomerNum)}</Text>
      <Change change={hasSeveralYears ? undefined : data.newCustomerNumRatio} />
    </View>
  </>
);

/**
 * Four counts in two rows of two come first, then two tiles. FigureRow takes values that are
 * already formatted, whereas Box wants the raw number and formats it itself.
 */
export const ClientClicks = ({ data }: { data: ClientUserData }) => (
  <>
    <DividerLine />
    <FigureRow
      figures={[
        { name: '买卖房源', value: formatAmountThousand(data.tradeHouseNum) },
        { name: '新房房源', value: formatAmountThousand(data.newHouseNum) },
      ]}
    />
    <FigureRow
      figures={[
        { name: '短视频', value: formatAmountThousand(data.videoNum) },
        { name: '线上签约', value: formatAmountThousand(data.signOnlineNum) },
      ]}
    />
    <View style={styles.boxes}>
      <Box icon={MousePointerClick} name="PV数据" value={data.pvNum} color="#1677FF" />
      <Box icon={Users} name="UV数据" value={data.uvNum} color="#21BE78" />
    </View>
  </>
);

/**
 * Each field is a key of ClientVideoData and reads its figure in the last row below. The const
 * assertion keeps the keys literal, so that a misspelt one fails to compile. The units stand in
 * the names, as the figures are printed without any.
 */
const streams = [
  { name: '直播人数(人)', field: 'liveUserCount', icon: Radio },
  { name: '直播时长(min)', field: 'liveDuration', icon: Clock },
  { name: '直播观看人数(人)', field: 'personViewers', icon: Eye },
] as const;

/**
 * Four tiles in two rows, then the three live figures side by side. In the last row the icon is
 * renamed to Icon while destructuring, because JSX takes a lower-case tag for a built-in element
 * and not for a variable.
 */
export const ClientVideos = ({ data }: { data: ClientVideoData }) => (
  <>
    <DividerLine />
    <View style={styles.boxes}>
      <Box icon={Clapperboard} name="短视频个数" value={data.videoTotal} color="#1677FF" />
      <Box icon={FilePlay} name="新增视频数" value={data.addVideo} color="#21BE78" />
    </View>
    <View style={styles.boxes}>
      <Box icon={UserPen} name="创作者人数" value={data.publishUserNum} color="#F5A623" />
      <Box icon={Eye} name="浏览人数" value={data.viewUserNum} color="#FF6010" />
    </View>
    <View style={styles.boxes}>
      {streams.map(({ name, field, icon: Icon }) => (
        <View key={name} style={styles.stream}>
          <GradientText text={name} colors={['#1677FF', '#7444FC']} size={22} />
          <Text style={styles.streamed}>{formatAmountThousand(data[field])}</Text>
          <Icon size={scaleSize(36)} color={TEXT_COLOR.T_CCC} strokeWidth={1.5} />
        </View>
      ))}
    </View>
  </>
);

/**
 * What a tile needs: the tile picks nothing by itself, so each caller chooses icon and colour.
 */
interface BoxProps {
  /**
   * The component itself, not an element; Box creates it with its own size and stroke. The type is
   * borrowed from Eye, as the icons share one shape.
   */
  icon: typeof Eye;
  name: string;
  /**
   * Raw, since Box does the formatting; a text formatted beforehand does not fit the type.
   */
  value: number;
  /**
   * Used for both the figure and the icon, which is drawn at half opacity so that the figure
   * stands out.
   */
  color: string;
}

/**
 * The texts take all the room the icon leaves. A long figure stays on one line and shrinks to fit,
 * so tiles side by side keep the same height.
 */
const Box = ({ icon: Icon, name, value, color }: BoxProps) => (
  <View style={styles.box}>
    <View style={styles.texts}>
      <Text style={[styles.value, { color }]} numberOfLines={1} adjustsFontSizeToFit>
        {formatAmountThousand(value)}
      </Text>
      <Text style={styles.name}>{name}</Text>
    </View>
    <Icon size={scaleSize(52)} color={color} strokeWidth={1.25} opacity={0.5} />
  </View>
);

/**
 * Every box and stream has flex 1, so the tiles of a row share its width equally, whether there
 * are two or three. The same flex on added pushes the change to the right edge of its line.
 */
const styles = StyleSheet.create({
  total: { fontSize: TEXT_FONTSIZE.TEXT_22_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.T_1677FF },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  row: { flexDirection: 'row', alignItems: 'center' },
  added: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  boxes: { flexDirection: 'row', gap: scaleSize(20) },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    padding: scaleSize(24),
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR,
  },
  texts: { flex: 1, gap: scaleSize(8) },
  value: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT },
  name: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
  stream: { flex: 1, alignItems: 'center', gap: scaleSize(8) },
  streamed: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
