/*
 * Shows a form's options as rows or chips and keeps the chosen keys in state. Both kinds of list
 * report a whole new set of keys to `choose`, which holds it against the limit. `save` turns the
 * keys back into options, hands them to the form's callback and closes the screen. Going back
 * takes another path, through `useFormLeaving` and its question.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { Toast } from '@/component/PQComponent/Toast';
import { NoticeBar } from '@/component/shared/details/NoticeBar';
import { OptionRow } from '@/component/shared/forms/OptionRow';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { toggled } from '@/core/utils/toggled';

type Key = string | number;

interface SelectMoreOption {
  key: Key;
  value: string;
}

interface Params {
  title: string;
  data: readonly SelectMoreOption[];
  /** Of the field; handed back with the answer. "requirement" shows the options as chips. */
  Type: string;
  /** Without one any number may be chosen. */
  selectLimit?: number | '';
  /** The keys chosen at first. */
  defaultValue?: readonly Key[];
  /**
   * May be missing; saving then only closes the screen.
   */
  morecallBack?: (chosen: SelectMoreOption[], type: string) => void;
}

/** Lets the user choose several of a form's options, and hands them to the form. */
export default function SelectMoreView({ params }: ScreenProps<Params>) {
  const { title, data, Type, selectLimit, defaultValue = [], morecallBack } = params;
  const { closeScreen } = useScreen();
  // Defaults that match no option are dropped, since they would count towards the limit with no
  // row to take them off. With options 1 and 2, defaults of [1, 9] start as [1]. The comparison is
  // strict, so '1' does not match 1.
  const [keys, setKeys] = useState(defaultValue.filter((key) => data.some((option) => option.key === key)));
  const { leave, question } = useFormLeaving({}, { alwaysAsks: true, takesBackKey: false });

  const choose = (next: Key[]) => {
    // Only growth is refused: with a limit of 3 and three chosen, a fourth brings the toast, while
    // going down to two passes. A limit of 1 does not swap either; the old choice has to be taken
    // off first. An empty or missing limit skips the check.
    if (selectLimit && next.length > keys.length && keys.length >= selectLimit) Toast.show(`最多选择${selectLimit}项`);
    else setKeys(next);
  };
  const save = () => {
    // An empty choice never reaches the form.
    if (!keys.length) return void Toast.show(`请选择${title}`);
    // The answer keeps the order of `keys`, not that of `data`.
    const chosen = keys.flatMap((key) => data.filter((option) => option.key === key));
    morecallBack?.(chosen, Type);
    closeScreen();
  };

  return (
    <Page title={title} backClick={leave} rightTitle="保存" rightClick={save}>
      {Boolean(selectLimit) && selectLimit !== 1 && <NoticeBar text={`支持多选，最多选择${selectLimit}项`} />}
      {Type === 'requirement' ? (
        <View style={styles.chips}>
          <Text style={styles.title}>
            需求类型<Text style={styles.mark}>*</Text>
          </Text>
          <CheckBox<SelectMoreOption, Key>
            multiple
            column={3}
            listData={data}
            fieldNames={{ text: 'value', valueName: 'key' }}
            value={keys}
            handleChange={choose}
          />
        </View>
      ) : (
        <ScrollView>
          {data.map(({ key, value }) => (
            <OptionRow
              key={key}
              text={value}
              isChosen={keys.includes(key)}
              onPress={() => choose(toggled(keys, key))}
            />
          ))}
        </ScrollView>
      )}
      <ConfirmModal {...question} />
    </Page>
  );
}

const styles = StyleSheet.create({
  chips: { padding: scaleSize(32), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: '600', color: TEXT_COLOR.TITLE },
  mark: { fontWeight: '400', color: TEXT_COLOR.TEXT_E64340_COLOR },
});
