import { useState } from 'react';
import { isSameForm } from '@/component/shared/forms/useFormLeaving';
import type { StoreTargetRecord } from '@/services/targetManageService';
import { type TargetField, withTotal } from './targetRules';

/** The targets as they are typed in, over those that the platform holds. */
export function useTargets(record?: StoreTargetRecord) {
  const [loaded, setLoaded] = useState(record);
  const [saved, setSaved] = useState(record);
  const [targets, setTargets] = useState(record);
  if (record && record !== loaded) {
    setLoaded(record);
    setSaved(record);
    setTargets(record);
  }

  return {
    targets,
    /** Empty while nothing waits to be saved. */
    changes: isSameForm(saved, targets) ? {} : { targets },
    change: (field: TargetField, value: string) =>
      setTargets((present) => present && withTotal({ ...present, [field]: value })),
    restore: () => setTargets(saved),
    keep: setSaved,
  };
}
