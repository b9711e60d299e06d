/*
 * Draws one step of choosing an address: the trail on top and a list of rows to pick from below.
 * The page using it supplies the loading of the rows and what follows a choice, while this
 * component remembers the row that was taken. That row marks the list and fills in the trail.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { onlyPage } from '@/core/paging/pageLoader';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { StepTrail } from './StepTrail';

/**
 * The id tells rows apart and goes on to the next step; the text is what the list and the trail
 * show.
 */
interface AddressRow {
  id: string;
  text: string;
}

interface Props {
  title: string;
  /** What was chosen in the steps before; this one is the next. */
  chosen: readonly string[];
  load: () => Promise<AddressRow[] | undefined>;
  /** The row that the form holds already. */
  current?: string;
  /**
   * Called after the row is marked as taken; going on to the next page or returning the door is up
   * to the caller.
   */
  onChoose: (row: AddressRow) => void;
}

/** One step down to a door: a list of which one is taken. */
export function AddressStep({ title, chosen, load, current, onChoose }: Props) {
  // Undefined until a row is pressed on this page, which lets the mark fall back to current.
  const [taken, setTaken] = useState<AddressRow>();
  // The callers pass a new load function at each render, so it is left out of the dependencies,
  // which stay empty.
  const list = usePagedList(async () => onlyPage(await load()), []);

  const choose = (row: AddressRow) => {
    setTaken(row);
    onChoose(row);
  };

  return (
    <Page title={title}>
      <StepTrail step={chosen.length + 1} chosen={taken ? [...chosen, taken.text] : chosen} />
      <View style={styles.card}>
        <PagedList
          list={list}
          skeleton="singleLine"
          renderItem={(row) => {
            // A row pressed here outranks the one the form holds: with current '5' and '8' just
            // pressed, only '8' is marked.
            const isChosen = isSameId(row.id, taken?.id ?? current);
            return (
              <PressableCard style={styles.row} onPress={() => choose(row)}>
                <Text style={styles.text}>{row.text}</Text>
                <ChosenMark isChosen={isChosen} />
              </PressableCard>
            );
          }}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    margin: scaleSize(24),
    paddingHorizontal: scaleSize(28),
    borderRadius: scaleSize(20),
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(100),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});
