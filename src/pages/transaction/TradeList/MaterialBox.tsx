/*
 * Gives a short view of what both sides must bring for a step and opens the full list in the mode
 * that suits the reader. Two questions drive it: whether something is written already, and whether
 * this user may write. Saving is left to the page it opens.
 */
import { StyleSheet, Text, View } from 'react-native';
import { MoreLink } from '@/component/shared/details/MoreLink';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { materialMode } from '../parts/materialMode';
import type { ProcessStep } from './processSteps';

interface Props {
  step: ProcessStep;
  warrantId: string;
  isWritable: boolean;
}

/** What seller and buyer must bring for a step, in short. */
export function MaterialBox({ step: { warrantStatus, sellerHtml, buyerHtml }, warrantId, isWritable }: Props) {
  const isWritten = Boolean(sellerHtml || buyerHtml);
  // Without a status the step has no key to open the list with. Without text the box is of use
  // only to someone who can fill it in, so other readers see nothing.
  if (warrantStatus === undefined || !(isWritten || isWritable)) return null;
  // A writer gets `modify` when either side has text and `submit` when both are empty. A reader
  // gets `view`, and then text surely exists, because the line above has returned otherwise.
  const upLoadType = isWritable ? (isWritten ? materialMode.modify : materialMode.submit) : materialMode.view;
  const open = () => NavigationService.goPage({ warrantId, warrantStatus, upLoadType }, 'TransferMaterialList');
  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <Text style={styles.title}>过户材料清单</Text>
        <MoreLink text={isWritten ? '查看更多' : '填写'} onPress={open} />
      </View>
      {isWritten && (
        <>
          <Side name="出卖方" text={sellerHtml} />
          <Side name="买受方" text={buyerHtml} />
        </>
      )}
    </View>
  );
}

/**
 * Line breaks become spaces so that the two visible lines hold as much text as possible.
 */
const Side = ({ name, text }: { name: string; text?: string }) => (
  <Text style={styles.text} numberOfLines={2}>
    <Text style={styles.side}>{`${name}　`}</Text>
    {text?.replaceAll('\n', ' ')}
  </Text>
);

const styles = StyleSheet.create({
  box: {
    gap: scaleSize(8),
    marginTop: scaleSize(8),
    padding: scaleSize(20),
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: setSpText(26), color: TEXT_COLOR.TITLE },
  text: { fontSize: setSpText(24), lineHeight: scaleSize(36), color: TEXT_COLOR.T_666 },
  side: { color: TEXT_COLOR.T_999 },
});
