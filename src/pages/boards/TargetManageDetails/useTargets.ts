import { useState } from 'react';
import type { StoreTargetRecord, StoreTargets } from '@/services/targetManageService';
import { type TargetField, withEntries } from './targetRules';

/** The targets that the platform holds, and over them what the user has typed in and not saved yet. */
export function useTargets(record?: StoreTargetRecord) {
  const [loaded, setLoaded] = useState(record);
  const [held, setHeld] = useState(record);
  const [entries, setEntries] = useState<StoreTargets>({});
  if (record && record !== loaded) {
    setLoaded(record);
    setHeld(record);
  }

  return {
    targets: held && withEntries(held, entries),
    entries,
    change(field: TargetField, value: string) {
      const { [field]: _, ...others } = entries;
      const isAsHeld = value === String(held?.[field] ?? '');
      setEntries(isAsHeld ? others : { ...others, [field]: value });
    },
    /** Somebody else may have changed them meanwhile. */
    hold: setHeld,
    drop: () => setEntries({}),
  };
}
