/*
 * Loads a community and lays out its page, with optional sections and a footer for claiming. The
 * claim status is kept apart from the loaded data: it starts with the row that opened the page,
 * follows each load that brings a status, and changes at once after a claim. A successful claim
 * also tells the lists through events, and then loads the page again.
 */
import { useEffect, useState } from 'react';
import { DetailsPage } from '@/component/shared/details/DetailsPage';
import { followControl } from '@/component/shared/details/followControl';
import { useCommunityFollow } from '@/component/shared/details/useCommunityFollow';
import { SurroundingsCard } from '@/component/shared/houseCards/SurroundingsCard';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import type { ExpertCommunityItem } from '@/services/communityRecords';
import { estateApi } from '@/services/estateService';
import { claimCommunity, giveUpCommunity } from '../parts/claims';
import { isClaimed } from '../parts/preemptStateEnum';
import { ClaimButton } from './ClaimButton';
import { CommunityBaseInfoSection } from './CommunityBaseInfoSection';
import { CommunityExpertsSection } from './CommunityExpertsSection';
import { CommunityFloorPlanSection } from './CommunityFloorPlanSection';
import { CommunityHeaderBlock } from './CommunityHeaderBlock';

interface Params {
  /**
   * Also the key of the inner component.
   */
  estateId: string;
  /** 1 where communities are claimed. */
  type?: number;
  /** The row it was opened from. */
  estateDetail?: ExpertCommunityItem;
}

/** A community: its price and figures, its experts, homes and surroundings. */
export default function ExpertVillageDetail({ params }: ScreenProps<Params>) {
  // The key makes another community start afresh, so no status is carried over from the one
  // before.
  return <Community key={params.estateId} {...params} />;
}

function Community({ estateId, type: routerType, estateDetail }: Params) {
  const community = useLoad(() => estateApi.getEstateDetails(estateId), [estateId]);
  const { isFollowed, toggle } = useCommunityFollow(estateId, community.data?.hasFollowEstate);
  // Gives the button a state before the load is done, if the page was opened from a row.
  const [status, setStatus] = useState(estateDetail?.status);
  useEffect(() => {
    // An answer without a status leaves the known one as it is.
    if (community.data?.status !== undefined) setStatus(community.data.status);
  }, [community.data]);

  const onPressEvent = async () => {
    const wasClaimed = isClaimed(status);
    const isDone = await (wasClaimed ? giveUpCommunity(estateId) : claimCommunity(estateId));
    // A claim or return that did not go through changes nothing and sends no events.
    if (!isDone) return;
    // 1 stands for claimed and 2 for given up. Set before the reload, so the button need not wait
    // for it; the reloaded status may then replace it.
    setStatus(wasClaimed ? 2 : 1);
    events.emit('refreshExpertVillageList');
    events.emit('refreshMyCommunityList');
    await community.reload();
  };

  return (
    <DetailsPage
      load={community}
      title="小区详情"
      controls={[followControl(isFollowed, toggle)]}
      intro={(estate) => <CommunityHeaderBlock estateDetailList={estate} />}
      sections={({ estateSpecialist = [], baseData = {}, houseTypeArr = [], location }) => [
        { content: estateSpecialist.length > 0 && <CommunityExpertsSection data={estateSpecialist} /> },
        { content: <CommunityBaseInfoSection baseData={baseData} /> },
        { content: houseTypeArr.length > 0 && <CommunityFloorPlanSection houseTypeArr={houseTypeArr} /> },
        { content: <SurroundingsCard houseId={estateId} houseType={2} location={location} /> },
      ]}
      footer={routerType ? <ClaimButton status={status} onPress={onPressEvent} /> : undefined}
    />
  );
}
