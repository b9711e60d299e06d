import { StyleSheet } from 'react-native';
import { SPACE } from '@/component/PQComponent/KitThemeConstants';
import { Radio } from '@/component/PQComponent/Radio';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  title: string;
  required?: boolean;
  answers?: readonly string[];
  /** The position of the chosen one. */
  chosen?: number;
  onChoose: (position: number) => void;
}

/** A form row with its few answers beside each other, "是" and "否" unless it gives others. */
export const FormAnswerRow = ({ title, required, answers, chosen, onChoose }: Props) => (
  <Radio
    title={title}
    required={required}
    data={answers}
    value={chosen}
    onChange={onChoose}
    border={false}
    titleStyle={styles.column}
    titleTextStyle={styles.title}
    radioViewStyle={styles.answers}
    radioItemStyle={styles.answer}
  />
);

const styles = StyleSheet.create({
  /** Two of four characters just find room side by side. */
  answers: { columnGap: scaleSize(40) },
  answer: { marginRight: 0 },
  column: { width: scaleSize(214) },
  /** The mark stands right behind it, as in the rows around. */
  title: { marginRight: -SPACE[8], fontWeight: '600', color: TEXT_COLOR.TEXT_VVI_COLOR },
});
