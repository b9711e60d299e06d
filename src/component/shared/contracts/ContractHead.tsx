/*
 * Draws the upper part of a contract card: a title line that copies the contract number when
 * tapped, then both parties with the price beside them. The wording of kind and price comes from
 * `contractCardTexts`, and the copying, with its toast, from `copyText`. Nothing is kept here; all
 * of it follows from the contract passed in.
 */
import Copy from 'lucide-react-native/icons/copy';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ExamineDetail } from '@/services/commissionExamineService';
import { copyText } from '../contact/copyText';
import { DividerLine } from '../details/DividerLine';
import { contractKindName, contractPriceText } from './contractCardTexts';

interface Props {
  contract: Pick<ExamineDetail, 'contractNo' | 'contractType' | 'saler' | 'buyer' | 'contractRealPrice'>;
}

/** A contract's kind and number, both parties and the price. */
export const ContractHead = ({ contract }: Props) => {
  // `contractType` feeds both the title and the price text, so a wrong type spoils both. The
  // placeholder for a missing number is only drawn: the tap copies `contractNo` itself, without
  // the kind before it.
  const { contractNo, contractType, saler, buyer, contractRealPrice } = contract;
  return (
    <>
      <Pressable style={styles.head} onPress={() => copyText(contractNo)} accessibilityLabel="复制合同编号">
        <Text
          style={styles.title}
          numberOfLines={1}
        >{`${contractKindName(contractType)}：${contractNo || '暂无数据'}`}</Text>
        <Copy size={scaleSize(28)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
      </Pressable>
      <DividerLine />
      <View style={styles.deal}>
        <View style={styles.parties}>
          <Party tag="业主" color={TEXT_COLOR.THEME} name={saler} />
          <Party tag="客户" color={TEXT_COLOR.T_3CB298} name={buyer} />
        </View>
        <Text style={styles.price}>{contractPriceText(contractRealPrice, contractType)}</Text>
      </View>
    </>
  );
};

/**
 * The name may shrink and the tag may not, so a long name is cut to one line while the coloured
 * tag stays whole.
 */
const Party = ({ tag, color, name }: { tag: string; color: string; name?: string }) => (
  <View style={styles.party}>
    <Text style={[styles.tag, { backgroundColor: color }]}>{tag}</Text>
    <Text style={styles.name} numberOfLines={1}>
      {name || '暂无数据'}
    </Text>
  </View>
);

/**
 * `parties` takes the width that the price leaves over, so a long price narrows the names and is
 * not cut itself. The tag needs `overflow` hidden for its background to follow the rounded
 * corners.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  title: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  deal: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  parties: { flex: 1, gap: scaleSize(16) },
  party: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  tag: {
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(2),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: '#FFFFFF',
  },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  price: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_RED_VI_COLOR },
});
