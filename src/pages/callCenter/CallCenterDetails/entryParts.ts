import type { callCenterDictionary } from '@/core/callCenterDictionary';
import type { ClueLogEntry } from '@/services/callCenterRecords';

type LogTypes = (typeof callCenterDictionary)['operateLogType']['house'];

/** What an entry of the log reads, and where its call can be heard. */
export function entryParts({ operateType, operateTypeName = '', operateContent }: ClueLogEntry, types: LogTypes) {
  const type = types[operateType];
  if (!type?.isVoice) return { text: `【${operateTypeName}】${operateContent || '-'}` };
  const recording = /https?:.*$/.exec(operateContent ?? '')?.[0];
  return recording ? { text: type.name, recording } : { text: `${type.name}-${operateContent ?? ''}` };
}
