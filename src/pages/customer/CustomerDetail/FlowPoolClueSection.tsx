/*
 * Shows where a recommended lead came from and what he is interested in: a gradient band with the
 * channel's name, above pages for the remark and the wanted houses. The two are checked
 * separately, so one page can show the empty state while the other has content. The link to
 * further information depends on the remark alone.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { MoreLink } from '@/component/shared/details/MoreLink';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import type { CustomRecord, WantedHouse } from '@/services/customerRecords';
import { LeadPages } from '../parts/LeadPages';
import { WantedHouseRow } from '../parts/WantedHouseRow';

interface Props {
  customerId: string;
  custom: CustomRecord;
  /**
   * Undefined until the houses have come, which looks the same as an empty list. The default []
   * replaces undefined but not null, so the parent turns null into undefined.
   */
  followHouseList?: WantedHouse[];
}

/**
 * Indexed by the channel code, so the order carries the meaning: code 2 is 新媒体. Inserting a name
 * in the middle would rename those after it.
 */
const channels = ['未知', '天猫', '新媒体', '高德', 'Pelqo新媒体'];

/** How a recommended lead has come, and what interests him. */
export const FlowPoolClueSection = memo(function FlowPoolClueSection({
  customerId,
  custom,
  followHouseList = [],
}: Props) {
  const { llcChannel, llcRemark } = custom;
  // Number lets the code be text: '2' gives 新媒体. A code beyond the list, such as 9, gives
  // undefined, and the badge is left out just as for a missing code.
  const channel = llcChannel === undefined ? undefined : channels[Number(llcChannel)];
  const openAll = () => NavigationService.goPage({ custom, customerId }, 'FlowPoolCustomerClue');
  const nothing = <EmptyStates Type="emptyData" _Flex />;

  return (
    <View style={styles.card}>
      <LinearGradient colors={['#337DE0', '#6FA8F2']} start={[0, 0]} end={[1, 0]} style={styles.band}>
        <Text style={styles.title} accessibilityRole="header">
          推荐线索
        </Text>
        {channel !== undefined && <Text style={styles.channel}>{channel}</Text>}
      </LinearGradient>
      <LeadPages
        remark={
          llcRemark ? (
            <Text style={styles.remark} numberOfLines={6}>
              {llcRemark}
            </Text>
          ) : (
            nothing
          )
        }
        houses={
          followHouseList.length
            ? followHouseList.map((house) => <WantedHouseRow key={house.id} house={house} />)
            : nothing
        }
      />
      {Boolean(llcRemark) && (
        <View style={styles.more}>
          <MoreLink text="查看更多信息" onPress={openAll} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { backgroundColor: '#FFFFFF' },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    height: scaleSize(80),
    paddingHorizontal: scaleSize(32),
  },
  title: { fontSize: setSpText(32), fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  channel: {
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(4),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: setSpText(20),
    color: '#FFD48C',
    backgroundColor: '#222222',
  },
  remark: { fontSize: setSpText(28), lineHeight: scaleSize(44), color: TEXT_COLOR.T_666 },
  more: { alignItems: 'center', paddingVertical: scaleSize(24) },
});
