/*
 * Shows a community's records as titled groups, one below the other. `baseGroups` turns the record
 * from the route's params into titles and rows, and `BaseRows` draws the rows of each group. The
 * screen itself adds the headings, the icons and the dividers, and loads nothing.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import House from 'lucide-react-native/icons/house';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CommunityBaseData } from '@/services/communityRecords';
import { BaseRows } from '../parts/BaseRows';
import { baseGroups } from '../parts/baseGroups';

/**
 * Matched to the groups by position alone: the first icon goes to the first group that
 * `baseGroups` returns. If groups are added or change places there, this list has to follow.
 */
const pictures = [MapPinned, Building2, House];

/** All that is on record about a community. */
export default function BaseExpertHouse({ params: { baseData = {} } }: ScreenProps<{ baseData?: CommunityBaseData }>) {
  // A missing record counts as an empty one. Titles serve as keys, so they must differ from group
  // to group.
  return (
    <Page title="基础信息" scroll style={styles.page}>
      {baseGroups(baseData).map(({ title, rows }, index) => (
        <Fragment key={title}>
          {index > 0 && <DividerLine style={styles.divider} />}
          <View style={styles.heading}>
            <Picture source={pictures[index]} color={TEXT_COLOR.THEME} style={styles.icon} />
            <Text style={styles.title}>{title}</Text>
          </View>
          <BaseRows rows={rows} />
        </Fragment>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: scaleSize(16), backgroundColor: '#FFFFFF' },
  divider: { marginTop: scaleSize(32), marginLeft: scaleSize(24) },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    paddingTop: scaleSize(28),
    paddingHorizontal: scaleSize(24),
  },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.T_337DE0 },
});
