import { StyleSheet } from 'react-native';
import { FormChooseRow } from '@/component/shared/forms/FormChooseRow';
import { TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  title: string;
  required?: boolean;
  answers: readonly string[];
  /** The position of the chosen one. */
  chosen?: number;
  onChoose: (position: number) => void;
}

/** A form row with its few answers beside each other. */
export const AnswersRow = ({ title, required = false, answers, chosen, onChoose }: Props) => (
  <FormChooseRow
    lable={title}
    isShowMandatory={required}
    type={2}
    chooseArr={answers}
    currentSeletedIndex={chosen}
    chooseItemClickFunc={onChoose}
    containerStyle={styles.row}
    titleStyle={styles.title}
  />
);

const styles = StyleSheet.create({
  row: { borderBottomWidth: 0 },
  title: { fontWeight: '600', color: TEXT_COLOR.TEXT_VVI_COLOR },
});
