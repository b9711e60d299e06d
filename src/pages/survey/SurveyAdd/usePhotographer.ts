/*
 * Loads the photographers who may shoot a house and lets the user pick one from a wheel. With
 * `isSettled` the request is held back and no loading sign appears.
 */
import { useEffect, useState } from 'react';
import { Toast } from '@/component/PQComponent';
import { Loading } from '@/component/shared/overlays/Loading';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { useLoad } from '@/core/hooks/useLoad';
import { type Photographer, surveyApi } from '@/services/surveyService';

export const photographerText = ({ name, departmentName }: Photographer) =>
  [name, departmentName].filter(Boolean).join(' - ');

interface House {
  houseId: string;
  houseType?: 0 | 1;
  /** Nobody is to be chosen. */
  isSettled: boolean;
}

/** Who shoots the house, chosen on the wheel from those who may. */
export function usePhotographer({ houseId, houseType, isSettled }: House) {
  const { pick } = usePickers();
  // `useSlots` compares this object by identity, so setting a new one loads the slots again and
  // drops the slot picked before.
  const [photographer, setPhotographer] = useState<Photographer>();
  const { data, status, reload } = useLoad(
    () => surveyApi.surveyQueryUserList({ size: 100, page: 1, houseType, houseId }),
    [houseId, houseType],
    { isWaiting: isSettled },
  );
  const options = data?.data ?? [];
  const isLoading = !isSettled && status === 'loading';
  useEffect(() => {
    if (!isLoading) return;
    Loading.show();
    // The cleanup hides the sign when loading ends, and also when the screen is left before that.
    return Loading.hidden;
  }, [isLoading]);

  const choosePhotographer = async () => {
    // After a failed load, a press on the row tries again instead of opening the wheel.
    if (status === 'failed') return reload();
    if (!options.length) return Toast.show('暂无可选摄影师');
    const texts = options.map(photographerText);
    // The wheel opens at the current photographer, or at the first. The answer is read by index,
    // so two with the same text are still told apart.
    const choice = await pick({ data: texts, selected: [photographer ? photographerText(photographer) : texts[0]] });
    // Made anew, since the same one may have other slots by now.
    if (choice) setPhotographer({ ...options[choice.indexes[0]] });
  };
  return { photographer, choosePhotographer };
}
