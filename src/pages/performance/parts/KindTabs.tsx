/*
 * Shows the titles of the kinds as tabs and passes on the index of a tapped one. A tap on the
 * current tab is dropped, so onChange hears of real changes only.
 */
import { StyleSheet } from 'react-native';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';

export interface KindChoice {
  kinds: { title: string }[];
  index: number;
  onChange: (index: number) => void;
}

/** Which kind of figures a table shows. */
export const KindTabs = ({ kinds, index, onChange }: KindChoice) => (
  <CaptionTabs
    captions={kinds.map(({ title }) => title)}
    index={index}
    onChange={(next) => next !== index && onChange(next)}
    style={styles.tabs}
  />
);

const styles = StyleSheet.create({ tabs: { backgroundColor: '#FFFFFF' } });
