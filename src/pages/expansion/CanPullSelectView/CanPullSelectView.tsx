/*
 * Lets the user pick one record from a list and hands it to the opener. A tap only marks a record;
 * the save button passes it on and closes the page. Typing narrows the list by name, and on
 * opening it scrolls to the record that was chosen before.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { TickedRow } from '@/component/shared/lists/TickedRow';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { isSameId } from '@/core/utils/isSameId';

interface Option {
  id: number | string;
  name?: string;
}

interface Params {
  /** What is chosen, such as "品牌". */
  title?: string;
  data?: readonly Option[];
  /** Chosen before. */
  selected?: Option;
  /** Gets the chosen record itself, with all that it holds beside name and id. */
  morecallBack?(chosen: Option): void;
}

/**
 * Must be the real height of each row, because the first scroll is counted from it: the record at
 * index 4 begins at 4 * 93 = 372 before scaling.
 */
const ROW_HEIGHT = scaleSize(93);

/**
 * With nothing chosen no row is ticked.
 */
const isSame = (one: Option, other?: Option) => other !== undefined && isSameId(one.id, other.id);

/** One record of a list that the opener hands over, found by its name. */
export default function CanPullSelectView({ params }: ScreenProps<Params>) {
  const { title = '', data = [], selected, morecallBack } = params;
  const { closeScreen } = useScreen();
  const [text, setText] = useState<string>();
  // Kept apart from the search, so a marked record stays chosen while the filter hides it.
  const [chosen, setChosen] = useState(selected);
  const list = useRef<ScrollView>(null);
  // Worked out once, against the whole list, which is what the page shows before anything is
  // typed. Later taps must not make the list jump.
  const [firstShown] = useState(() => data.findIndex((option) => isSame(option, selected)));
  // Matches a part of the name, with upper and lower case told apart; a record without a name
  // matches no text.
  const shown = text === undefined ? data : data.filter(({ name }) => name?.includes(text));

  useEffect(() => {
    // -1 means that nothing was chosen or it is not in the list, and 0 is at the top already, so
    // neither needs a scroll.
    if (firstShown <= 0) return;
    // Put off by a timer so that it doesn't run within the effect itself; the jump is not
    // animated, so the list seems to open there.
    const timer = setTimeout(() => list.current?.scrollTo({ y: firstShown * ROW_HEIGHT, animated: false }));
    return () => clearTimeout(timer);
  }, [firstShown]);

  const save = () => {
    // The page stays open until something is chosen.
    if (!chosen) return void Toast.show(`请选择${title}`);
    morecallBack?.(chosen);
    closeScreen();
  };

  return (
    <Page title={title} rightTitle="保存" rightClick={save}>
      <SearchBar
        value={text ?? ''}
        onChangeText={setText}
        placeholder="搜索"
        onSubmit={() => setText(text ?? '')}
        onCancel={() => {
          setText('');
          Keyboard.dismiss();
        }}
      />
      {shown.length > 0 ? (
        <ScrollView ref={list} keyboardShouldPersistTaps="handled">
          {shown.map((option) => (
            <TickedRow
              key={option.id}
              text={option.name ?? ''}
              isChosen={isSame(option, chosen)}
              onPress={() => setChosen(option)}
              style={styles.row}
            />
          ))}
        </ScrollView>
      ) : (
        <EmptyStates Type="emptyData" TabBar _Flex />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ row: { height: ROW_HEIGHT } });
