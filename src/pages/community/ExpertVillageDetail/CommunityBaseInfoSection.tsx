import { StyleSheet, View } from 'react-native';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { CommunityBaseData } from '@/services/communityRecords';
import { BaseRows } from '../parts/BaseRows';
import { shortBaseRows } from '../parts/baseGroups';

/** The most important of what is on record about the community. */
export const CommunityBaseInfoSection = ({ baseData }: { baseData: CommunityBaseData }) => (
  <TitledCard title="基础信息" onMore={() => NavigationService.goPage({ baseData }, 'BaseExpertHouse')}>
    <View style={styles.rows}>
      <BaseRows rows={shortBaseRows(baseData)} />
    </View>
  </TitledCard>
);

const styles = StyleSheet.create({
  /** The rows bring a distance of their own. */
  rows: { marginHorizontal: scaleSize(-24), marginTop: scaleSize(-20) },
});
