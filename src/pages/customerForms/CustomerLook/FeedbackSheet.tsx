/*
 * Asks what the customer said about one house and hands the answers back as a whole. The sheet is
 * open while a house is given, and remembers the last one so that its content does not vanish at
 * the moment of closing. The answers are a local draft, keyed by house: ticking changes the draft
 * alone, and the caller learns of it only through the save button.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { scaleSize, windowSize } from '@/core/metrics';
import { takeLookDislikes, takeLookFeedback } from '@/core/takeLookFeedback';
import type { TakeLookResult } from '@/services/customerRecords';
import { openedResult, type ShownHouse } from './takeLookForm';

interface Props {
  /** The house that is spoken of; without one the sheet is closed. */
  shown: ShownHouse | undefined;
  isForSale: boolean;
  onClose: () => void;
  onSave: (result: TakeLookResult) => void;
}

/**
 * A label's position is its code: the first is 0, the second 1. Reordering the labels would
 * therefore change the meaning of codes already stored.
 */
const optionsOf = (labels: readonly string[]) => labels.map((label, value) => ({ label, value }));

/** What the customer said about a house. */
export function FeedbackSheet({ shown, isForSale, onClose, onSave }: Props) {
  // Outlives `shown`, which turns undefined as soon as the sheet is to close.
  const [last, setLast] = useState(shown);
  // Set while rendering, so React renders again at once with the new house. The comparison ends
  // this after one round; without it the rendering would loop.
  if (shown && shown !== last) setLast(shown);

  return (
    <TitledSheet isOpen={shown !== undefined} title="客户反馈" onClose={onClose}>
      {last && <Answers key={last.house.houseId} opened={last.result} isForSale={isForSale} onSave={onSave} />}
    </TitledSheet>
  );
}

function Answers({ opened, isForSale, onSave }: { opened: TakeLookResult } & Pick<Props, 'isForSale' | 'onSave'>) {
  const dislikes = takeLookDislikes[isForSale ? 'sale' : 'rental'];
  // The opened result only seeds the draft; later changes of the prop are not taken over while
  // this stays mounted. `discontentType` is emptied whatever was stored.
  const [result, setResult] = useState({ ...openedResult(opened), discontentType: undefined });

  // A question with one answer. An undefined code is ignored, so an answer can be replaced but not
  // taken away.
  const one = (field: keyof typeof takeLookFeedback, title: string) => (
    <CheckBox<{ label: string; value: number }, number>
      title={title}
      listData={optionsOf(takeLookFeedback[field])}
      value={result[field]}
      hasControlled
      handleChange={(code) => code !== undefined && setResult({ ...result, [field]: code })}
      style={styles.choice}
    />
  );
  // A question with any number of answers; the new list of codes replaces the old one. It needs
  // the lists of numbers that openedResult prepares, since the option values are numbers.
  const several = (field: keyof typeof dislikes, title: string) => (
    <CheckBox<{ label: string; value: number }, number>
      multiple
      title={title}
      listData={optionsOf(dislikes[field])}
      value={result[field]}
      hasControlled
      handleChange={(codes) => setResult({ ...result, [field]: codes })}
      style={styles.choice}
    />
  );

  return (
    <>
      <ScrollView style={{ maxHeight: windowSize().height * 0.6 }} contentContainerStyle={styles.answers}>
        {one('feedback', '客户反馈')}
        {several('discontentPrice', '价格方面')}
        {several('discontentFloor', '楼层方面')}
        {several('discontentHousing', '房屋方面')}
        {several('discontentEnvironment', '环境方面')}
        {several('discontentOther', '其他方面')}
        {one('houseModel', '带看方式')}
        {one('isMaintenanceJoin', '维护人陪看')}
        {one('isShowMaintenance', '向维护人展示')}
      </ScrollView>
      <Button type="primary" text="保存反馈" onPress={() => onSave(result)} style={styles.save} />
    </>
  );
}

const styles = StyleSheet.create({
  answers: { paddingHorizontal: scaleSize(32), paddingBottom: scaleSize(24) },
  choice: { paddingTop: scaleSize(24) },
  save: {
    width: 'auto',
    marginHorizontal: scaleSize(32),
    marginTop: scaleSize(16),
    borderRadius: scaleSize(16),
  },
});
