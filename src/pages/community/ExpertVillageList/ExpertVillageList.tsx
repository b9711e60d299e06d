/*
 * Lists communities page by page, narrowed by a region and a name, and lets the user claim them or
 * give them up. The region is state, and a new one makes the list load anew. The name has two
 * forms: `typed` follows the input, while `asked` is what the requests use, so typing alone does
 * not change what further pages are asked for. After a claim only the row concerned is changed,
 * without a new load.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { events, useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { isLoading } from '@/core/paging/RefreshState';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import type { ClaimStatus, ExpertCommunityItem } from '@/services/communityRecords';
import { communityExpertApi } from '@/services/communityService';
import { COMMUNITY_ROW, CommunityRow } from '../parts/CommunityRow';
import { claimCommunity, giveUpCommunity } from '../parts/claims';
import { isClaimed } from '../parts/preemptStateEnum';
import { ANYWHERE, type AppliedRegion, RegionPanel } from './RegionPanel';

const REGION = '地区选择';
const SIZE = 10;

/** Every community of the city, for agents to claim as its experts. */
export default function ExpertVillageList() {
  const [typed, setTyped] = useState('');
  /** What the rows were asked for, by a search, a region or a pull. */
  const asked = useRef('');
  // Has to run before a load starts, because the loader reads `asked` at the moment it is called.
  const take = () => {
    asked.current = typed.trim();
  };
  // A dependency of the list below, unlike the name, which sits in a ref.
  const [region, setRegion] = useState<AppliedRegion>({ district: ANYWHERE, tradeArea: ANYWHERE });
  const [open, setOpen] = useState<string>();
  const [, run] = useBusy();
  const list = usePagedList(
    (page) =>
      communityExpertApi.getCommunityList({
        tradeAreaId: region.tradeArea.id,
        cityAreaId: region.district.id,
        name: asked.current,
        page,
        size: SIZE,
        isMyEstate: false,
      }),
    [region],
  );
  // Claims made on a community's own page reach this list through the event.
  useEvent('refreshExpertVillageList', list.renew);

  // Given to `PagedList` in place of the list's own refresh, so that a pull also takes the name
  // typed by then.
  const refresh = () => {
    take();
    return list.refresh();
  };
  const search = () => {
    setOpen(undefined);
    take();
  };
  const clear = () => {
    setOpen(undefined);
    // Emptied directly, as `take` would read the `typed` of this rendering, which may still hold
    // the old text.
    asked.current = '';
    events.emit('FilterSubmitted');
  };
  const pick = (picked: AppliedRegion) => {
    // A name typed but not yet submitted goes along with the new region.
    take();
    setRegion(picked);
  };

  // Copies the matching row with its new status and passes on the others untouched, so the rows
  // keep their order.
  const mark = (id: string, status: ClaimStatus) =>
    list.changeRows((rows) => rows.map((row) => (isSameId(row.id, id) ? { ...row, status } : row)));
  // Both calls report success, and a falsy result leaves the row as it is. 1 marks a claimed row,
  // 2 one given up. A new claim is not started while the list is loading.
  const claimOrGiveUp = ({ id, status }: ExpertCommunityItem) => {
    if (isClaimed(status)) return run(async () => (await giveUpCommunity(id)) && mark(id, 2));
    if (!isLoading(list.refreshState)) run(async () => (await claimCommunity(id)) && mark(id, 1));
  };

  return (
    <Page title="小区专家" rightTitle="我的小区" rightClick={() => NavigationService.goPage({}, 'MyCommunity')}>
      <FilterBar
        open={open}
        onOpen={setOpen}
        filters={[
          {
            label: REGION,
            text: nameOf(region),
            panel: (panel) => <RegionPanel {...panel} value={region} onPick={pick} />,
          },
        ]}
        right={
          <View style={styles.search}>
            <View style={styles.rule} />
            <SearchInput
              value={typed}
              onChangeText={setTyped}
              onSubmit={search}
              onClear={clear}
              placeholder="搜索小区名称"
            />
            {open && (
              <Pressable onPress={() => setOpen(undefined)} hitSlop={10} accessibilityRole="button">
                <Text style={styles.cancel}>取消</Text>
              </Pressable>
            )}
          </View>
        }
      >
        <PagedList
          list={{ ...list, refresh }}
          skeleton="examineList"
          rowHeight={() => COMMUNITY_ROW}
          onEndReachedThreshold={0.2}
          renderItem={(item) => <CommunityRow item={item} onClaim={() => claimOrGiveUp(item)} />}
        />
      </FilterBar>
    </Page>
  );
}

/**
 * The narrower choice wins: a trade area with an id gives its name, otherwise a district with one
 * does. With neither, the result is undefined.
 */
const nameOf = ({ district, tradeArea }: AppliedRegion) => [tradeArea, district].find(({ id }) => id)?.name;

const styles = StyleSheet.create({
  search: { flexGrow: 3, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  rule: { width: 1, height: scaleSize(32), marginLeft: scaleSize(16), backgroundColor: LINE_COLOR.LINE_DDDDDD },
  cancel: { fontSize: setSpText(28), color: TEXT_COLOR.T_666 },
});
