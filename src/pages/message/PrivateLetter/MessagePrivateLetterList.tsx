import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox, PQModalBox } from '@/component/PQComponent';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { type LetterBox, privateLetterApi } from '@/services/privateLetterService';
import { LetterBoxTabs } from './LetterBoxTabs';
import { LETTER_ROW_HEIGHT, LetterRow } from './LetterRow';
import { letterBoxes, UNREAD } from './letterBoxes';

type ChosenStatus = Partial<Record<LetterBox, number>>;

/** The notes that colleagues have written to each other, those sent beside those received. */
export default function MessagePrivateLetterList() {
  const [tabIndex, setTabIndex] = useState(0);
  const [status, setStatus] = useState<ChosenStatus>({});
  const [isFiltering, setFiltering] = useState(false);
  /** What is picked in the open panel and not confirmed yet. */
  const [statusShow, setStatusShow] = useState<number>();
  const { key, options } = letterBoxes[tabIndex];

  const showTab = (index: number) => {
    setFiltering(false);
    setTabIndex(index);
  };
  const toggleFilter = () => {
    setStatusShow(status[key]);
    setFiltering(!isFiltering);
  };
  const confirm = () => {
    setStatus({ ...status, [key]: statusShow });
    setFiltering(false);
  };

  return (
    <Page title="私信消息" hideUnderLine>
      <LetterBoxTabs index={tabIndex} onChange={showTab} isFiltered={Boolean(status[key])} onFilter={toggleFilter} />
      <View style={styles.body}>
        <LetterList key={key} box={key} status={status[key]} />
        <PQModalBox
          isOpen={isFiltering}
          onClosed={() => setFiltering(false)}
          style={styles.panel}
          hasFooter
          onReset={() => setStatusShow(undefined)}
          onConfirm={confirm}
          contentView={
            <CheckBox
              title="状态"
              column={3}
              listData={options}
              value={statusShow}
              handleChange={setStatusShow}
              style={styles.options}
            />
          }
        />
      </View>
    </Page>
  );
}

function LetterList({ box, status }: { box: LetterBox; status?: number }) {
  const list = usePagedList((page) => privateLetterApi.getPrivateLetterList({ box, status, page, size: 10 }), [status]);
  useEvent('PrivateLetterRead', (read) => {
    if (box === 'received' && list.rows.some((letter) => letter.id === read && letter.status === UNREAD))
      list.refresh();
  });

  return (
    <PagedList
      list={list}
      skeleton="companyList"
      rowHeight={() => LETTER_ROW_HEIGHT}
      onEndReachedThreshold={0.1}
      showsVerticalScrollIndicator={false}
      renderItem={(letter) => (
        <LetterRow
          letter={letter}
          onPress={() => NavigationService.goPage({ id: letter.id }, 'MessagePrivateLetterDetail')}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  panel: { height: scaleSize(320) },
  options: { padding: scaleSize(24) },
});
