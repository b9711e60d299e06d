/*
 * Shows the questions about a house and their answers, all of it driven by the state that
 * `useHouseQuiz` returns. If `drawAgain` is there, the questions give way to a line that loads
 * them again. Otherwise each question is a row to choose an answer in, until a passed check turns
 * the rows into plain text with a mark. The warning needs a result of exactly false, so it stays
 * away before the first check.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ChoiceRow, InputRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { useHouseQuiz } from './useHouseQuiz';

/** Whoever drafts a contract for a house has to know it. */
export const QuizCard = ({ quiz }: { quiz: ReturnType<typeof useHouseQuiz> }) => (
  <FormCard>
    <View style={styles.heading}>
      <Text style={styles.title}>信息校验</Text>
      {quiz.result === false && (
        <>
          <CircleAlert size={scaleSize(28)} color={TEXT_COLOR.TEXT_E64340_COLOR} />
          <Text style={styles.failed}>校验失败，请重新校验！</Text>
        </>
      )}
    </View>
    {quiz.drawAgain ? (
      <Pressable style={styles.again} onPress={quiz.drawAgain} accessibilityRole="button">
        <Text style={styles.againText}>加载失败，点击重新加载</Text>
      </Pressable>
    ) : (
      quiz.subjects.map(({ desc }, index) => {
        // Answers go by the position of their question, and one not yet given leaves the row
        // empty.
        const value = quiz.answers[index]?.value;
        // Once passed, the answers can no longer be changed.
        return quiz.result ? (
          <InputRow key={desc} title={desc} value={value} editable={false} icon={PassedMark} />
        ) : (
          <ChoiceRow key={desc} title={desc} value={value} onPress={() => quiz.answer?.(index)} />
        );
      })
    )}
  </FormCard>
);

/**
 * Passed as a component, so the row can decide on the size.
 */
const PassedMark = ({ size }: { size?: number }) => <CircleCheck size={size} color={TEXT_COLOR.T_3CB298} />;

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8), height: scaleSize(80) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: '600', color: TEXT_COLOR.TITLE },
  failed: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_E64340_COLOR },
  again: { alignItems: 'center', justifyContent: 'center', height: scaleSize(160) },
  againText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
});
