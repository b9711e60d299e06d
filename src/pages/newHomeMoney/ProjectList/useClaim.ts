import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { Loading } from '@/component/shared/overlays/Loading';
import { useBusy } from '@/core/hooks/useBusy';
import { type TakeLookBonusItem, TakeLookBonusService } from '@/services/takeLookBonusService';

/** Claims bonuses after a question. Until the answer is there nothing else can be tapped, so none is claimed twice. */
export function useClaim(onClaimed: (takeLookIds: Set<string>) => void) {
  const [asked, setAsked] = useState<readonly TakeLookBonusItem[]>([]);
  const [, run] = useBusy();

  const sureApply = async () => {
    const projectApplyDTOS = asked.map(({ takeLookId, newHouseId, lookPrize }) => ({
      takeLookId,
      newHouseId,
      lookPrize,
    }));
    try {
      await Loading.during(TakeLookBonusService.sureApply(projectApplyDTOS));
    } catch {
      return;
    }
    Toast.show('申请成功');
    onClaimed(new Set(projectApplyDTOS.map(({ takeLookId }) => takeLookId)));
  };

  return {
    ask: setAsked,
    question: {
      modalVisible: asked.length > 0,
      onClose: () => setAsked([]),
      rightBtnClick: () => run(sureApply),
    },
  };
}
