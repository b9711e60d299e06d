/*
 * Puts a contract's head, its house and, where a review is handed in, the people and dates of that
 * review on one card. Cells passed as children follow after these, so a page can add its own facts
 * without changing the card. The same review also decides on the stamp laid over the corner. Calls
 * from the person cells run through `callNumber`, which asks before it dials.
 */
import Phone from 'lucide-react-native/icons/phone';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Cell } from '@/component/PQComponent/Cell';
import { isByLinkage } from '@/core/customerOrigins';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ExamineDetail } from '@/services/commissionExamineService';
import { type CallQuestion, callNumber } from '../contact/callNumber';
import { DividerLine } from '../details/DividerLine';
import { LinkageBadge } from '../details/LinkageBadge';
import { ReviewStamp } from '../details/ReviewStamp';
import { ContractHead } from './ContractHead';

/**
 * Kept to the fields that are drawn, so a page with another kind of record can build this object
 * by hand, as `ContractFacts` does.
 */
type Contract = Pick<
  ExamineDetail,
  'contractNo' | 'contractType' | 'saler' | 'buyer' | 'contractRealPrice' | 'estateName' | 'contractAddress' | 'refId'
>;

interface Props {
  contract: Contract;
  /** Who has handed in the split of its commission, and who has judged that. */
  review?: ExamineDetail;
  /** Asked before one of them is called. */
  question?: CallQuestion;
  /** Further cells. */
  children?: ReactNode;
}

/** What a contract is about: its number, both parties, the price and the house. */
export function ContractCard({ contract, review, question, children }: Props) {
  const { estateName, contractAddress, refId } = contract;
  // Without a review this is NaN, which equals neither 1 nor -1, so no stamp is drawn; a result of
  // 0 or null draws none either. 1 gives the plain stamp, -1 the refused one, and "1" as text
  // counts like 1.
  const result = Number(review?.examineResult);
  return (
    <View style={styles.card}>
      <ContractHead contract={contract} />
      <View>
        <Cell
          title="楼盘名称："
          contentComponent={
            <View style={styles.estate}>
              <Text style={styles.value}>{estateName || NO_DATA}</Text>
              {isByLinkage(refId) && <LinkageBadge />}
            </View>
          }
        />
        <Cell title="房权地址：" content={contractAddress || NO_DATA} numberOfLines={2} />
        {review && <ReviewCells review={review} question={question} />}
        {children}
      </View>
      {(result === 1 || result === -1) && <ReviewStamp isRefused={result === -1} style={styles.stamp} />}
    </View>
  );
}

/**
 * A fragment, so that these cells lie in the same column as those around them. Submitter and
 * examiner are called with the same `question`.
 */
const ReviewCells = ({ review, question }: { review: ExamineDetail; question?: CallQuestion }) => (
  <>
    <DividerLine />
    <PersonCell
      title="业绩提交人："
      name={review.examineCreateBy}
      phone={review.submitterCellPhone}
      question={question}
    />
    <Cell title="签约日期：" content={review.signTime || NO_DATA} />
    <Cell title="店组：" content={review.groupName || NO_DATA} />
    <PersonCell title="审批人：" name={review.examiner} phone={review.examinerCellPhone} question={question} />
    <Cell title="审批时间：" content={review.examineTime || NO_DATA} />
  </>
);

/**
 * Name and phone are independent: a missing name shows the placeholder, a missing phone takes away
 * the icon. A `question` replaces the default as a whole, so one that holds only `text` has no
 * `confirmText`.
 */
interface PersonCellProps {
  title: string;
  name?: string | null;
  phone?: string | null;
  question?: CallQuestion;
}

/** Can be called where his number is known. */
export const PersonCell = ({ title, name, phone, question = { confirmText: '确认' } }: PersonCellProps) => (
  <Cell
    title={title}
    content={name || NO_DATA}
    icon={phone ? Phone : undefined}
    iconLabel={`拨打${phone}`}
    onIconPress={() => callNumber(phone, question)}
  />
);

/**
 * Stands below the components that use it, which works because they read it when they render,
 * after the module has loaded.
 */
const NO_DATA = '暂无数据';

const styles = StyleSheet.create({
  card: {
    gap: scaleSize(20),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    backgroundColor: '#FFFFFF',
  },
  estate: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  value: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  stamp: { position: 'absolute', top: 0, right: scaleSize(24) },
});
