import { View } from 'react-native';
import { useIsShown } from '@/core/hooks/useIsShown';
import { useLoad } from '@/core/hooks/useLoad';
import { Device, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { type CommissionShare, commissionExamineApi } from '@/services/commissionExamineService';
import { LoadedCard } from '../details/LoadedCard';
import { EmptyStates } from '../lists/EmptyStates';
import { ShareBlock } from './ShareBlock';

interface Props {
  contractId: string;
  /** Leaves out the space at the end, where more follows. */
  isHideBottom?: boolean;
}

const openShare = (roleAchievement: CommissionShare) =>
  NavigationService.goPage({ fromPage: 1, roleAchievement }, 'DistributionDetail');

/** Who gets which share of a contract's commission; it stands in a page that scrolls, and loads once it is shown. */
export function ContractTabThree({ contractId, isHideBottom = false }: Props) {
  const shares = useLoad(() => commissionExamineApi.performanceAllocatio(contractId), [contractId], {
    isWaiting: !useIsShown(),
  });
  return (
    <View style={!isHideBottom && { paddingBottom: scaleSize(Device.isiOSX_pro ? 68 : 24) }}>
      <LoadedCard title="居间代理费" load={shares}>
        {(rows) =>
          rows.length ? (
            rows.map((share) => <ShareBlock key={share.detailId} share={share} onPress={() => openShare(share)} />)
          ) : (
            <EmptyStates Type="emptyData" _Height={scaleSize(500)} reduceHeight={0} />
          )
        }
      </LoadedCard>
    </View>
  );
}
