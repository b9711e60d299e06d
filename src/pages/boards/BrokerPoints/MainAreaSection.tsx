/*
 * Loads an agent's top districts and draws them as treemap blocks whose area depends on the place
 * in the list. A tap on a block leads back, through its index, to the district record, which goes
 * to the next page together with the agent's id.
 */
import { DividerLine } from '@/component/shared/details/DividerLine';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Chart } from '@/component/shared/figures/Chart';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ChartOption } from '@/device/chartTypes';
import { type DistrictRecord, personalCenterApi } from '@/services/personalCenterService';

/** The blocks show the rank, not the counts. */
const proportionList = [100, 60, 50, 40, 37, 35, 30, 28, 20, 16];

/**
 * Nine colours serve up to ten blocks: the tenth has index 9, and 9 % 9 = 0 gives it the first
 * colour again.
 */
const palette = ['#719EB5', '#F6C6BF', '#CF9E97', '#F0D185', '#AFD3CD', '#879DBC', '#F6CFD9', '#E4C074', '#9AB0CD'];

/** The districts where an agent looks after most; a tap opens one of them. */
export function MainAreaSection({ Id }: { Id: string }) {
  const { data } = useLoad((isQuiet) => personalCenterApi.getAgentTopDistrict(Id, !isQuiet), [Id]);
  // Without districts the whole card stays away, title included.
  if (!data?.length) return null;
  const open = (index: number) => {
    // An index that has no district behind it is ignored.
    const district = data[index];
    if (district) NavigationService.goPage({ data: district, agentId: Id }, 'MainBusinessArea');
  };
  return (
    <TitledCard title="主营区域">
      <DividerLine />
      <Chart height={scaleSize(402)} option={districtBlocks(data)} onTap={({ index }) => open(index)} />
    </TitledCard>
  );
}

/**
 * Takes the districts in the order given and cuts them to the length of proportionList, so each
 * block has an area. The third one, for example, gets the value 50 and the colour '#CF9E97',
 * whatever its num. A num of 0 or none leaves only the name on the label.
 */
const districtBlocks = (districts: DistrictRecord[]): ChartOption => ({
  series: {
    type: 'treemap',
    roam: false,
    nodeClick: false,
    breadcrumb: { show: false },
    left: 0,
    top: 0,
    right: 0,
    bottom: 0,
    label: {
      color: '#FFFFFF',
      // Some blocks are pale.
      textBorderColor: 'rgba(34,34,34,0.5)',
      textBorderWidth: 1.5,
      fontSize: 11,
      lineHeight: 16,
      padding: 0,
      // A narrow block goes on in the next line.
      overflow: 'break',
    },
    data: districts.slice(0, proportionList.length).map(({ districtName, num }, index) => ({
      name: districtName,
      value: proportionList[index],
      itemStyle: { color: palette[index % palette.length] },
      label: { formatter: num ? `${districtName}\n总房源${num}` : districtName },
    })),
  },
});
