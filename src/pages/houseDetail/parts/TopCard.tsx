/*
 * Draws the head of a house's detail page from two inputs: the record, which gives name, number,
 * labels, price and facts, and the house, which gives the sale or rent code, the status, the
 * survey and the roles. The card passes the record down to its labels, figures and fact grid, and
 * adds a countdown while a proof is running. The feedback link works out from the survey whether
 * it can be pressed, and gathers what the page it opens needs. The components here keep no state
 * of their own, so a change has to come in through the props.
 */
import Copy from 'lucide-react-native/icons/copy';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { copyText } from '@/component/shared/contact/copyText';
import { Chip, LabelChip, ProofCountDown } from '@/component/shared/houseCards/cardParts';
import { doorText, isProofRunning } from '@/component/shared/houseCards/houseItems';
import { BURIED_API } from '@/core/BURIED_API';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { houseLabelColor, houseLabelVr } from '@/core/utils/houseTags';
import type { HouseDetailRecord } from '@/services/houseRecords';
import type { House } from '../HouseDetail/useHouse';
import { albumOf, surveyRecord } from './albumOf';
import { FactGrid } from './FactGrid';
import { Figures } from './Figures';

/**
 * The part of the loaded house that the card and its feedback link read. Reading a further field
 * means naming it here first.
 */
type ShownHouse = Pick<House, 'id' | 'codes' | 'status' | 'survey' | 'basis' | 'roles'>;

interface Props {
  house: ShownHouse;
  record: HouseDetailRecord;
  /** Behind the name. */
  showsDoor?: boolean;
  /**
   * Without it the link is left out altogether; whether a visible link can be pressed is settled
   * by the survey.
   */
  showsFeedback?: boolean;
  onMinimumPrice?: () => void;
  /** Of the data bank, whose houses are told by more facts. */
  isBanked?: boolean;
}

/**
 * The place in the list is the status code, from 0 for 有效 to 3 for 签约中, so the order must stay as
 * it is.
 */
const statusNames = ['有效', '已成交', '暂缓', '签约中'];

/** What a house is: its name, its labels, its price and its facts. */
export function TopCard({ house, record, showsDoor, showsFeedback, onMinimumPrice, isBanked }: Props) {
  const { isForSale } = house.codes;
  // A missing status becomes -1, where the list has nothing, and the label is then left out.
  // Status 0 is kept, because ?? replaces null and undefined alone. A code beyond the list, such
  // as 4, gives no label either.
  const status = statusNames[house.status ?? -1];
  // This may be false, undefined or an empty text, so the markup wraps it in Boolean before it
  // decides on a second title.
  const door = showsDoor && doorText(record.buildNum, record.cell, record.floor, record.doorplate);
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <View style={styles.names}>
          <Text style={styles.title}>{record.name}</Text>
          {Boolean(door) && <Text style={styles.title}>{door}</Text>}
        </View>
        {status && <Text style={[styles.status, house.status !== 0 && styles.otherStatus]}>{status}</Text>}
        {showsFeedback && <Feedback house={house} record={record} />}
      </View>
      <Pressable
        style={styles.number}
        disabled={!record.number}
        hitSlop={8}
        onPress={() => copyText(record.number)}
        accessibilityRole="button"
        accessibilityLabel={`复制${record.number ?? ''}`}
      >
        <Text style={styles.numberText}>{`房源编号：${record.number ?? ''}`}</Text>
        {Boolean(record.number) && <Copy size={scaleSize(26)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />}
      </Pressable>
      <Labels {...record} />
      {isProofRunning(record) && (
        <ProofCountDown date={record.houseExpirationTime ?? ''} caption="距离举证结束仅剩：" />
      )}
      <Figures record={record} isForSale={isForSale} isBanked={isBanked} />
      <FactGrid
        houseId={house.id}
        isForSale={isForSale}
        record={record}
        maintainerName={house.roles.data?.people.maintainer?.userName}
        onMinimumPrice={onMinimumPrice}
        isBanked={isBanked}
      />
    </View>
  );
}

/**
 * Gets the whole record spread into its props. With neither kind of label it returns null, so the
 * card's gap is not spent on an empty row. The names in tagNameList come first and share the
 * colours of 店长力荐; they also serve as keys and therefore have to differ from one another.
 */
function Labels({ tags, tagNameList = [] }: HouseDetailRecord) {
  const labels = houseLabelVr(tags);
  if (!labels.length && !tagNameList.length) return null;
  return (
    <View style={styles.labels}>
      {tagNameList.map((name) => (
        <Chip
          key={name}
          text={name}
          color={houseLabelColor('店长力荐')}
          background={houseLabelColor('店长力荐', true)}
        />
      ))}
      {labels.map((label) => (
        <LabelChip key={label} label={label} />
      ))}
    </View>
  );
}

/** Says what is wrong with the floor plan; where that is a measured one, nobody can. */
function Feedback({ house, record }: { house: ShownHouse; record: HouseDetailRecord }) {
  // A missing reply or a bare list of pictures still gives an object here; both fields are then
  // undefined and the link stays open.
  const { surveyType, isHasHouseTypeUrl } = surveyRecord(house.survey);
  // Both conditions have to hold. A surveyType of 1 with isHasHouseTypeUrl undefined leaves the
  // link usable, and so does another type that has the flag.
  const isClosed = surveyType === 1 && isHasHouseTypeUrl === true;
  const color = isClosed ? TEXT_COLOR.TEXT_X_COLOR : TEXT_COLOR.THEME;
  const { isForSale } = house.codes;
  // Group 3 holds the floor plans. albumOf returns its four groups in a fixed order, empty ones
  // included, so the index holds for a house without plans, but reordering the groups there would
  // send the wrong pictures. Since this is albumOf and not shownAlbumOf, plans that wait for
  // review go along too.
  const open = () =>
    NavigationService.goPage(
      {
        id: house.id,
        detailKind: isForSale,
        houseData: record,
        houseBaseData: house.basis,
        houseTypeImgList: albumOf(house.survey).groups[3].imageList,
      },
      'HouseFeedback',
      isForSale ? BURIED_API.PERDETAIL_FEEDBACK : BURIED_API.RENTDETAIL_FEEDBACK,
    );
  return (
    <Pressable style={styles.feedback} disabled={isClosed} hitSlop={8} onPress={open} accessibilityRole="button">
      <SquarePen size={scaleSize(28)} color={color} strokeWidth={1.75} />
      <Text style={[styles.feedbackText, { color }]}>反馈</Text>
    </Pressable>
  );
}

/**
 * The names take the width that is left, which keeps status and feedback at the right edge. The
 * number aligns itself to the start, so the area that copies it is no wider than its content.
 * otherStatus works because it follows status in the style array and overrides its colours.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(32),
    gap: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: scaleSize(16) },
  /** A long address goes to a line of its own as a whole. */
  names: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: scaleSize(12) },
  title: {
    fontSize: setSpText(40),
    lineHeight: scaleSize(52),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  status: {
    marginTop: scaleSize(4),
    paddingHorizontal: scaleSize(14),
    borderRadius: scaleSize(8),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    lineHeight: scaleSize(44),
    color: '#1F9A80',
    backgroundColor: '#E6F5F0',
  },
  otherStatus: { color: TEXT_COLOR.T_666, backgroundColor: '#F1F2F4' },
  feedback: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(6), marginTop: scaleSize(8) },
  feedbackText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
  number: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: scaleSize(10) },
  numberText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(12) },
});
