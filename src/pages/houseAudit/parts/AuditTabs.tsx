/*
 * Puts a row of captions over the matching pages, both built from `auditTabs`, so an index means
 * the same in each. The index itself is kept by the caller, who gets changes through `onChange`.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { auditTabs } from './auditStates';

interface Props {
  index: number;
  onChange: (index: number) => void;
  /**
   * Gets the position in `auditTabs`, not the status: tab 1 is the one with status WAITING, which
   * is 0.
   */
  renderPage: (tab: number) => ReactNode;
}

/** All audits, and those that wait, have passed or were rejected. */
export const AuditTabs = ({ index, onChange, renderPage }: Props) => (
  <>
    <CaptionTabs captions={auditTabs.map(({ name }) => name)} index={index} onChange={onChange} style={styles.tabs} />
    <TabPages index={index} pages={auditTabs.map(({ name }, tab) => ({ key: name, content: renderPage(tab) }))} />
  </>
);

const styles = StyleSheet.create({ tabs: { backgroundColor: '#FFFFFF' } });
