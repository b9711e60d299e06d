/*
 * Shows one district of an agent: a banner with three counts, then a bar for each trade area of
 * the chosen house type. The banner is drawn from the record that came with the route, so it is
 * there at once and stays the same when the tab changes. Only the bars are loaded, and they are
 * asked for again with each new house type. An answer without rows gives the empty state in place
 * of the bars.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type DistrictRecord, type HouseTopType, personalCenterApi } from '@/services/personalCenterService';
import { HouseTypeTabs } from '../parts/HouseTypeTabs';
import { TotalBars } from '../parts/TotalBars';

/**
 * Both are handed over by the page before; the district record is not loaded again here.
 */
interface Params {
  data: DistrictRecord;
  agentId: string;
}

/**
 * Captions paired with the fields of the record, in the order they are drawn. The const assertion
 * keeps the field names literal, so data[field] is checked against DistrictRecord.
 */
const counts = [
  { caption: '二手', field: 'two' },
  { caption: '租赁', field: 'lease' },
  { caption: '新房', field: 'xin' },
] as const;

/** What an agent looks after in one district, by its trade areas. */
export default function MainBusinessArea({ params: { data, agentId } }: ScreenProps<Params>) {
  // Starts at type 1 and affects the bars alone.
  const [houseType, setHouseType] = useState<HouseTopType>(1);
  // The id goes into the request, the name only onto the banner.
  const { districtId, districtName } = data;
  // All three values of the request are listed as dependencies, so the bars belong to the current
  // type, agent and district. The second argument is false for a quiet load. A row without num
  // becomes a bar of 0 and is still listed.
  const tradeAreas = useLoad(
    (isQuiet) => personalCenterApi.getAgentTopTradeArea({ houseType, agentId, districtId }, !isQuiet),
    [houseType, agentId, districtId],
  );
  return (
    <Page title="主营区域" scroll>
      <LinearGradient colors={['#337DE0', '#6FA8F2']} start={[0, 0]} end={[1, 1]} style={styles.banner}>
        <Text style={styles.district}>{districtName}</Text>
        <View style={styles.counts}>
          {counts.map(({ caption, field }) => (
            <View key={field} style={styles.count} accessible accessibilityLabel={`${caption} ${data[field] ?? 0}`}>
              <Text style={styles.number}>{data[field] ?? 0}</Text>
              <Text style={styles.caption}>{caption}</Text>
            </View>
          ))}
        </View>
      </LinearGradient>
      <View style={styles.card}>
        <HouseTypeTabs houseType={houseType} onChange={setHouseType} />
        <DividerLine />
        <LoadedPart load={tradeAreas}>
          {({ hotHouseDetailVOS: rows = [] }) =>
            rows.length ? (
              <TotalBars
                valueText={(value) => `${value}套`}
                bars={rows.map(({ name, num = 0 }) => ({ name, value: num, colors: ['#337DE0', '#7CBBFF'] }))}
              />
            ) : (
              <EmptyStates Type="emptyData" StatesText="空空如也，暂无数据" />
            )
          }
        </LoadedPart>
      </View>
    </Page>
  );
}

/**
 * The banner's height follows its width: 375 wide gives 375 × 280 / 750 = 140. The card's least
 * height adds a scaled 140 to an unscaled 220, so only the first part changes with the screen.
 */
const styles = StyleSheet.create({
  banner: { aspectRatio: 750 / 280, justifyContent: 'space-evenly', paddingHorizontal: scaleSize(40) },
  district: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  counts: { flexDirection: 'row' },
  count: { flex: 1, gap: scaleSize(4) },
  number: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: 'rgba(255,255,255,0.85)' },
  card: { minHeight: scaleSize(140) + 220, padding: scaleSize(24), backgroundColor: '#FFFFFF' },
});
