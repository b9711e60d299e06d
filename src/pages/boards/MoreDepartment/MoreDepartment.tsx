/*
 * Shows the department text that came with the route in a single card and loads nothing itself; a
 * missing text and an empty one both become a dash.
 */
import { StyleSheet, Text } from 'react-native';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Params {
  /** Of an agent, with his departments, one on each line. */
  data: { departmentListText?: string };
}

/** All departments that somebody belongs to. */
const MoreDepartment = ({ params: { data } }: ScreenProps<Params>) => (
  <Page title="更多组织架构" scroll>
    <TitledCard title="组织架构">
      <Text style={styles.text}>{data.departmentListText || '-'}</Text>
    </TitledCard>
  </Page>
);

export default MoreDepartment;

/**
 * Read only while the component renders, by which time the whole module has run, so it can stand
 * below its use.
 */
const styles = StyleSheet.create({
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.T_666 },
});
