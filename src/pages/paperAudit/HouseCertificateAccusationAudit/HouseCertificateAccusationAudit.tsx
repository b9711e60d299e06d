/*
 * Offers one tab per entry of CertificateStateTab, each with its own list of accusations. Captions
 * and pages are built from the same array, and the position of an entry is also the status that
 * its list asks for, so reordering the array would change which accusations stand under a caption.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { CertificateStateTab } from '../parts/auditStatus';
import { Accusations } from './Accusations';

/** What colleagues say against the papers of houses, for whoever judges it. */
export default function HouseCertificateAccusationAudit() {
  const [index, setIndex] = useState(0);
  return (
    <Page title="房源证件举报审批">
      <CaptionTabs
        captions={CertificateStateTab.map(({ text }) => text)}
        index={index}
        onChange={setIndex}
        style={styles.tabs}
      />
      <TabPages
        index={index}
        pages={CertificateStateTab.map(({ text }, status) => ({ key: text, content: <Accusations status={status} /> }))}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ tabs: { backgroundColor: '#FFFFFF' } });
