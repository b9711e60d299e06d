/*
 * Shows the audits in four tabs, one list per filter, and opens on the waiting ones. The chosen
 * index drives both the captions and the pages, and a short pause after each accepted tap keeps
 * quick taps from switching again.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { AuditedPapers, type AuditFilter } from './AuditedPapers';

/**
 * Kept outside the component so that each filter stays the same object and its list is not
 * reloaded on every render. Results 1 and 2 are both passes, the second run out, as auditStatus
 * reads them.
 */
const tabs: { name: string; filter: AuditFilter }[] = [
  { name: '全部', filter: {} },
  { name: '待审核', filter: { examinationStatus: 0 } },
  { name: '已通过', filter: { examinationStatus: 1, examinationResult: [1, 2] } },
  { name: '已驳回', filter: { examinationStatus: 1, examinationResult: [0] } },
];
/**
 * A place in tabs, not an examination status; reordering the tabs means changing it.
 */
const WAITING = 1;
/** Between two taps on the tabs. */
const PAUSE = 300;

/** The papers that agents have filed for houses, for whoever judges them. */
export default function LCertificateList() {
  const [index, setIndex] = useState(WAITING);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const turn = (next: number) => {
    // A tap 200 ms after an accepted one is dropped, one after 350 ms counts.
    if (pause.current) return;
    setIndex(next);
    pause.current = setTimeout(() => {
      // Without this reset no tap after the first would be taken.
      pause.current = undefined;
    }, PAUSE);
  };

  return (
    <Page title="证件审核">
      <CaptionTabs captions={tabs.map(({ name }) => name)} index={index} onChange={turn} style={styles.tabs} />
      <TabPages
        index={index}
        pages={tabs.map(({ name, filter }) => ({ key: name, content: <AuditedPapers filter={filter} /> }))}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ tabs: { backgroundColor: '#FFFFFF' } });
