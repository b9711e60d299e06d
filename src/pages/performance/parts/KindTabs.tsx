import { StyleSheet } from 'react-native';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';

interface Props {
  kinds: { title: string }[];
  index: number;
  onChange: (index: number) => void;
}

/** Which kind of figures a table shows. */
export const KindTabs = ({ kinds, ...tabs }: Props) => (
  <CaptionTabs captions={kinds.map(({ title }) => title)} {...tabs} style={styles.tabs} />
);

const styles = StyleSheet.create({ tabs: { backgroundColor: '#FFFFFF' } });
