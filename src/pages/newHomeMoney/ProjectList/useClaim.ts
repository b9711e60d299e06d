import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { Loading } from '@/component/shared/overlays/Loading';
import { useBusy } from '@/core/hooks/useBusy';
import { type TakeLookBonusItem, TakeLookBonusService } from '@/services/takeLookBonusService';

interface Handlers {
  onClaimed: (takeLookIds: Set<string>) => void;
  /** The answer may have been lost, or one of them been claimed on another phone. */
  onFailed: () => void;
}

/** Claims bonuses after a question. Until the answer is there nothing else can be tapped, so none is claimed twice. */
export function useClaim({ onClaimed, onFailed }: Handlers) {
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
      return onFailed();
    }
    Toast.show('申请成功');
    onClaimed(new Set(projectApplyDTOS.map(({ takeLookId }) => String(takeLookId))));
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
