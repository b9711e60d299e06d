import { useCallback, useEffect, useRef, useState } from 'react';
import { isSameId } from '@/core/utils/isSameId';
import type { ReportConfigEntry } from '@/services/newHomeReportRecords';
import { newHomeReportApi } from '@/services/newHomeReportService';
import type { ReportEstate } from '../parts/reportEstate';
import { mergeEntries, withoutEntry } from './reportForm';

/** Whether the store model is on. A question that failed is asked again. */
function useStoreModel() {
  const [isOn, setOn] = useState(false);
  const asked = useRef<Promise<boolean>>(undefined);
  const check = useCallback(() => {
    asked.current ??= newHomeReportApi.checkStoreModelEnable(true).then(
      (answer) => {
        setOn(answer);
        return answer;
      },
      (error) => {
        asked.current = undefined;
        throw error;
      },
    );
    return asked.current;
  }, []);
  return { isOn, check };
}

/** What the picked projects ask for, where the store model is on; elsewhere a remark takes its place. */
export function useProjectFields(projects: ReportEstate[]) {
  const { isOn, check } = useStoreModel();
  const [entries, setEntries] = useState<ReportConfigEntry[]>([]);
  const held = useRef(entries);
  const picked = useRef(projects);
  picked.current = projects;
  const underWay = useRef<Promise<unknown>>(Promise.resolve());

  const change = useCallback((next: ReportConfigEntry[]) => {
    held.current = next;
    setEntries(next);
  }, []);

  /**
   * Asks for what is not there yet, after a failure too, and gives the fields of all picked projects, or nothing where
   * there are none. One question waits for the other.
   */
  const complete = useCallback(() => {
    const answer = underWay.current
      .catch(() => {})
      .then(async () => {
        if (!(await check())) return undefined;
        const houseIds = withoutEntry(picked.current, held.current);
        if (houseIds.length) {
          const added = (await newHomeReportApi.getHouseReportConfigAdd({ houseIds })) ?? [];
          change(mergeEntries(held.current, added, picked.current));
        }
        return held.current;
      });
    underWay.current = answer;
    return answer;
  }, [change, check]);

  useEffect(() => {
    change(mergeEntries(held.current, [], projects));
    complete().catch(() => {});
  }, [projects, change, complete]);

  const type = (houseId: string, fieldCode: string, fieldValue: string) =>
    change(
      held.current.map((entry) =>
        isSameId(entry.houseId, houseId)
          ? {
              ...entry,
              fields: entry.fields.map((field) => (field.fieldCode === fieldCode ? { ...field, fieldValue } : field)),
            }
          : entry,
      ),
    );

  return { isOn, entries, complete, type };
}
