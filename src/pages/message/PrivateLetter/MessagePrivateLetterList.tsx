/*
 * Lists private letters in two boxes, each with its own filter by state. The page holds the tab,
 * the filter of each box and the open panel, and hands box and filter to an inner list that does
 * the loading. Switching the box replaces that inner list, while the filters stay with the page
 * and so survive the switch. A letter opened from here reports back through an event that may
 * renew the rows.
 */
import Funnel from 'lucide-react-native/icons/funnel';
import { useState } from 'react';
import { ChoicePanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { isSameId } from '@/core/utils/isSameId';
import { type LetterBox, privateLetterApi } from '@/services/privateLetterService';
import { LetterBoxTabs } from './LetterBoxTabs';
import { LETTER_ROW_HEIGHT, LetterRow } from './LetterRow';
import { letterBoxes, UNREAD } from './letterBoxes';

/**
 * A box without an entry is unfiltered.
 */
type ChosenStatus = Partial<Record<LetterBox, number>>;

/** The notes that colleagues have written to each other, those sent beside those received. */
export default function MessagePrivateLetterList() {
  const [tabIndex, setTabIndex] = useState(0);
  const [status, setStatus] = useState<ChosenStatus>({});
  // Undefined means that no filter panel is open.
  const [panel, setPanel] = useState<string>();
  const { key, options } = letterBoxes[tabIndex];

  // The open panel offers the states of the old box, so it is closed before the other box shows.
  const showTab = (index: number) => {
    setPanel(undefined);
    setTabIndex(index);
  };

  // The list's key is the box, so a switch mounts a fresh list and rows of one box never appear
  // under the other.
  return (
    <Page title="私信消息" hideUnderLine>
      <FilterBar
        left={<LetterBoxTabs index={tabIndex} onChange={showTab} />}
        open={panel}
        onOpen={setPanel}
        filters={[
          {
            label: '状态',
            text: status[key] ? '状态' : '',
            icon: Funnel,
            // Changes the current box alone. Choosing 2 under initiated gives { initiated: 2 },
            // and received stays unfiltered.
            panel: (shown) => (
              <ChoicePanel
                {...shown}
                title="状态"
                column={3}
                options={options}
                value={status[key]}
                onConfirm={(next) => setStatus({ ...status, [key]: next })}
              />
            ),
          },
        ]}
      >
        <LetterList key={key} box={key} status={status[key]} />
      </FilterBar>
    </Page>
  );
}

function LetterList({ box, status }: { box: LetterBox; status?: number }) {
  // The box is no dependency because the key at the call remounts the list for each box. The
  // filter is one, since it can change while the list lives.
  const list = usePagedList((page) => privateLetterApi.getPrivateLetterList({ box, status, page, size: 10 }), [status]);
  // Renews only for a received letter that is loaded here and still shown as unread. Opening an
  // already read letter again therefore causes no request, and the list of sent letters does not
  // react.
  useEvent('PrivateLetterRead', (read) => {
    if (box === 'received' && list.rows.some((letter) => isSameId(letter.id, read) && letter.status === UNREAD))
      list.renew();
  });

  // Each row has the same height, taken from LetterRow, so the two must be changed together.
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
