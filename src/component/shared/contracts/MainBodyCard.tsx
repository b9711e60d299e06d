/*
 * Frames the signed contract body in a titled card. MainBodyCard builds the title and lays a
 * divider above whatever children it gets; MainBodyPdf fills that same card with one pressable row
 * for the PDF.
 */
import FileText from 'lucide-react-native/icons/file-text';
import { StyleSheet, Text } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { DividerLine } from '../details/DividerLine';
import { TitledCard, type TitledCardProps } from '../details/TitledCard';

/**
 * The title is left out of the props because the card sets it: a count of 3 gives 主体合同信息（3）, and 0
 * still gives （0）, since just undefined drops the brackets.
 */
interface Props extends Omit<TitledCardProps, 'title'> {
  /** Behind the title, such as 3 or "3/12". */
  count?: string | number;
}

/** The signed main body of a contract, page by page or as a PDF. */
export const MainBodyCard = ({ count, children, ...card }: Props) => (
  <TitledCard {...card} title={count === undefined ? '主体合同信息' : `主体合同信息（${count}）`}>
    <DividerLine />
    {children}
  </TitledCard>
);

interface PdfProps {
  /**
   * When missing, the time stays blank and the row is drawn all the same.
   */
  signTime?: string;
  onPress: () => void;
}

export const MainBodyPdf = ({ signTime, onPress }: PdfProps) => (
  <MainBodyCard>
    <PressableCard style={styles.pdf} onPress={onPress}>
      <FileText size={scaleSize(56)} color={TEXT_COLOR.TEXT_RED_VI_COLOR} strokeWidth={1.5} />
      <Text style={styles.name}>主体合同.pdf</Text>
      <Text style={styles.time}>{signTime}</Text>
    </PressableCard>
  </MainBodyCard>
);

const styles = StyleSheet.create({
  pdf: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    padding: scaleSize(20),
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
