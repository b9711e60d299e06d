/*
 * Feeds a paged list from a simulated server whose behaviour is chosen by the buttons on top. The
 * chosen answer goes into the loader, which waits and then returns a page of generated rows,
 * returns nothing, or throws. The list hook passes its result on to the list component, which
 * draws the rows.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

const PAGES = 10;
/**
 * The keys double as the Answer type and the order of the buttons, so a new entry adds a button by
 * itself; its behaviour must be added in loadExamples.
 */
const answers = { normal: '正常', slow: '很慢', failing: '失败', empty: '没有数据' };
type Answer = keyof typeof answers;

interface Example {
  id: number;
  title: string;
  text: string;
}

/**
 * The text is repeated one to three times by id (0 once, 1 twice, 2 three times, 3 once again),
 * which gives rows of different heights.
 */
const example = (id: number): Example => ({
  id,
  title: `第 ${id + 1} 行`,
  text: '南北通透，精装修，近地铁，随时看房。'.repeat((id % 3) + 1),
});

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Pages count from 1: page 2 of size 10 starts at id 10, titled 第 11 行. With that size the total
 * is 100 records on 10 pages.
 */
async function loadExamples(page: number, size: number, answer: Answer) {
  // The wait comes before any outcome, so failing and empty answers also take 300 ms and the
  // loading state can be seen.
  await wait(answer === 'slow' ? 3000 : 300);
  if (answer === 'failing') throw new Error('failing');
  if (answer === 'empty') return { data: [], totalRecords: 0, totalPages: 0, page };
  const data = Array.from({ length: size }, (_, index) => example((page - 1) * size + index));
  return { data, totalRecords: PAGES * size, totalPages: PAGES, page };
}

/** Shows how lists load, fail and end. */
export default function ListDemo({ params }: ScreenProps<{ size?: number }>) {
  const [answer, setAnswer] = useState<Answer>('normal');
  // The loader reads both the size and the answer, so both are listed as dependencies. A missing
  // size counts as 10.
  const list = usePagedList((page) => loadExamples(page, params.size ?? 10, answer), [params.size, answer]);

  return (
    <Page title="列表演示">
      <View style={styles.answers}>
        {(Object.keys(answers) as Answer[]).map((name) => (
          <Pressable key={name} accessibilityRole="button" onPress={() => setAnswer(name)} style={styles.answer}>
            <Text style={[styles.name, name === answer && styles.chosen]}>{answers[name]}</Text>
          </Pressable>
        ))}
      </View>
      <PagedList list={list} skeleton="list" renderItem={(row) => <ExampleRow example={row} />} />
    </Page>
  );
}

function ExampleRow({ example: { title, text } }: { example: Example }) {
  return (
    <View style={styles.row}>
      <View style={styles.picture} />
      <View style={styles.words}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  );
}

/**
 * The chosen style holds only a colour and comes after name in the style array, so it overrides
 * the grey.
 */
const styles = StyleSheet.create({
  answers: { flexDirection: 'row', backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  answer: { flex: 1, height: scaleSize(88), alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  chosen: { color: TEXT_COLOR.THEME },
  row: {
    flexDirection: 'row',
    gap: scaleSize(24),
    marginTop: scaleSize(16),
    padding: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  picture: {
    width: scaleSize(160),
    height: scaleSize(120),
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR,
  },
  words: { flex: 1, gap: scaleSize(8) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TITLE },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
});
