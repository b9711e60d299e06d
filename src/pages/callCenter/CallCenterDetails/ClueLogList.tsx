/*
 * Shows one log of one clue as a timeline that loads ten entries at a time. The clue's type picks
 * both the request and the dictionary by which entryParts turns an entry into text and perhaps a
 * recording. The list is renewed when a call ends, and the follow-up log also when a follow-up is
 * announced by event.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { TimelineRow } from '@/component/shared/lists/TimelineRow';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import type { Recordings } from '@/component/shared/media/useRecordings';
import { callCenterDictionary } from '@/core/callCenterDictionary';
import { useEvent } from '@/core/events';
import { useIsShown } from '@/core/hooks/useIsShown';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ClueLogEntry, ClueType } from '@/services/callCenterRecords';
import { type ClueLog, clueKinds } from '@/services/clueKinds';
import { RecordingBar } from '../parts/RecordingBar';
import { useCallEnd } from '../parts/useOwnerCall';
import { entryParts } from './entryParts';

interface Props {
  type: ClueType;
  id: string;
  /**
   * Picks the log to request, and also goes into row keys and recording ids, which keeps entries
   * of different logs apart.
   */
  log: ClueLog;
  /** One for all lists, of which only one entry is heard. */
  recordings: Recordings;
}

/** What was done about a clue, the newest first. */
export function ClueLogList({ type, id, log, recordings }: Props) {
  // Another clue or another log changes the dependencies. The list is told to wait while its
  // screen is not shown.
  const list = usePagedList((page) => clueKinds[type].log(log, { page, size: 10, id }), [type, id, log], {
    isWaiting: !useIsShown(),
  });
  useCallEnd(list.renew);
  // The event concerns follow-ups, so the other logs ignore it.
  useEvent('refreshCallCenterFollowUp', () => {
    if (log === 'follow') list.renew();
  });

  return (
    <PagedList
      list={list}
      skeleton="estateProgressInfo"
      onEndReachedThreshold={0.2}
      keyExtractor={(_entry, index) => `${log}${index}`}
      renderItem={(entry, index) => (
        <TimelineRow
          time={entry.operateTime}
          previousTime={list.rows[index - 1]?.operateTime}
          isLast={index === list.rows.length - 1}
          timeFormat="HH:mm:ss"
          name={entry.userName || '-'}
        >
          <EntryContent type={type} entry={entry} log={log} recordings={recordings} />
        </TimelineRow>
      )}
    />
  );
}

function EntryContent({
  type,
  entry,
  log,
  recordings,
}: Pick<Props, 'type' | 'log' | 'recordings'> & { entry: ClueLogEntry }) {
  // The same number means different things for the two clue types: 6 is a call for a house, while
  // for a customer it is 5.
  const { text, recording } = entryParts(entry, callCenterDictionary.operateLogType[type]);
  return (
    <View style={styles.content}>
      <Text style={styles.text}>{text}</Text>
      {recording && (
        <RecordingBar recordings={recordings} id={`${log} ${entry.operateTime} ${recording}`} url={recording} />
      )}
    </View>
  );
}

/**
 * Long text shrinks and wraps, which leaves room for the recording bar beside it.
 */
const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  text: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.T_666 },
});
