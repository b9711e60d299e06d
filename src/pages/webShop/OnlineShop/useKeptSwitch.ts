import { useEffect, useState } from 'react';
import { useLoad } from '@/core/hooks/useLoad';

/** A switch that the platform keeps. It may move ahead of the answer; what is refused goes back to what the platform holds. */
export function useKeptSwitch(
  ask: () => Promise<boolean>,
  change: (isOn: boolean) => Promise<unknown>,
  isOnAtFirst: boolean,
) {
  const kept = useLoad(async () => ({ isOn: await ask() }), []);
  const [moved, setMoved] = useState<boolean>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer is newer than what was moved
  useEffect(() => setMoved(undefined), [kept.data]);

  /** True once it is stored. */
  const store = async (isOn: boolean) => {
    const isStored = await change(isOn).then(
      () => true,
      () => false,
    );
    setMoved(isStored ? isOn : undefined);
    // What has failed may have been stored all the same, its answer lost on the way.
    kept.reload();
    return isStored;
  };
  return {
    isOn: moved ?? (kept.data ? Boolean(kept.data.isOn) : isOnAtFirst),
    /** What the platform has said; nothing before its first answer. */
    kept: kept.data?.isOn,
    move: setMoved,
    store,
    reload: kept.reload,
  };
}
