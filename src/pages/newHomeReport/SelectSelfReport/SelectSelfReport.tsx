/*
 * Lists reports page by page, hands the pressed one to the caller and closes the screen. The typed
 * text and the text used in requests are kept apart: typing changes the state, while a submit or a
 * refresh copies it into the ref `asked`. Page requests read the ref, so typing alone does not
 * alter what the next page of a loaded list is asked for. The report picked earlier is marked by
 * comparing its id with `selectedReportId`.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { codesOf } from '@/core/utils/labels';
import type { SelfReportItem } from '@/services/newHomeReportRecords';
import { newHomeReportApi } from '@/services/newHomeReportService';
import { CustomerAvatar } from '../parts/CustomerAvatar';

interface Params {
  selectedReport: (report: SelfReportItem) => void;
  selectedReportId?: string;
}

const SIZE = 20;

/** Picks one of the user's own reports, after which something was bought. */
export default function SelectSelfReport({ params: { selectedReport, selectedReportId } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  const [searchText, setSearchText] = useState('');
  /** What the rows were asked for, by a search or a pull. */
  const asked = useRef('');
  // Spaces around the text are cut off here, so " abc " is asked for as "abc", while the input
  // keeps what was typed.
  const take = () => {
    asked.current = searchText.trim();
  };
  // The dependencies are empty because the request reads a ref, and changing a ref causes no
  // render. The value is looked up at the moment of each call, so the function needs no rebuilding
  // to see the latest text.
  const list = usePagedList(
    (page) => newHomeReportApi.getSelfReportList({ page, size: SIZE, searchText: asked.current }),
    [],
  );
  // Takes over the typed text before the reload starts; in the other order the first page could
  // still be asked for with the earlier text. This function replaces the list's own `refresh` in
  // the object given to PagedList, and it passes on the result so that a caller can wait for it.
  const refresh = () => {
    take();
    return list.refresh();
  };
  // The caller receives the whole report, not just its id, and gets it before the screen closes.
  const pick = (report: SelfReportItem) => {
    selectedReport(report);
    closeScreen();
  };

  return (
    <Page title="报备信息">
      <SearchBar
        onCancel={Keyboard.dismiss}
        value={searchText}
        onChangeText={setSearchText}
        onSubmit={take}
        placeholder="客源姓名、电话、楼盘名称、地址、报备单号"
      />
      <PagedList
        list={{ ...list, refresh }}
        skeleton="estateOperationList"
        onEndReachedThreshold={0.2}
        showsVerticalScrollIndicator={false}
        renderItem={(report) => (
          <Row report={report} isChosen={isSameId(report.id, selectedReportId)} onPress={() => pick(report)} />
        )}
      />
    </Page>
  );
}

interface RowProps {
  report: SelfReportItem;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The mark and `aria-checked` both come from `isChosen`, so sight and screen reader agree. Of the
 * phone numbers only the first is printed; without one, the name stands alone.
 */
const Row = ({ report, isChosen, onPress }: RowProps) => (
  <PressableCard style={styles.row} onPress={onPress} aria-checked={isChosen}>
    <View style={styles.head}>
      <Text style={styles.name} numberOfLines={1}>
        {report.estateName}
      </Text>
      <ChosenMark isChosen={isChosen} />
    </View>
    <DividerLine />
    <Text style={styles.text} numberOfLines={1}>
      报备单号：{report.reportNum}
    </Text>
    <Text style={styles.text} numberOfLines={10}>
      楼盘地址：{report.estateAddress}
    </Text>
    <DividerLine />
    <View style={styles.customer}>
      <CustomerAvatar sex={report.customSex} size={56} />
      <Text style={styles.text} numberOfLines={1}>
        {report.customName} {codesOf(report.customPhone)[0]}
      </Text>
    </View>
  </PressableCard>
);

/**
 * The space between cards is a top margin, so the first card keeps its distance from the search
 * bar as well.
 */
const styles = StyleSheet.create({
  row: {
    gap: scaleSize(18),
    marginTop: scaleSize(20),
    marginHorizontal: scaleSize(24),
    padding: scaleSize(28),
    borderRadius: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(40), color: TEXT_COLOR.T_666 },
  customer: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
});
