import { useEffect, useRef } from 'react';
import { reportLearning } from './learningReports';

/**
 * Counts the time in which a film runs, each second once, and reports it whenever the film stops or its screen closes:
 * `<VideoPlayer {...useLearningTime(courseId)} … />`.
 */
export function useLearningTime(courseId?: string) {
  const runsSince = useRef<number>(undefined);
  /** In milliseconds, what ran before it last waited for more of itself. */
  const watched = useRef(0);

  const onRunningChange = (isRunning: boolean) => {
    const now = Date.now();
    if (runsSince.current !== undefined) watched.current += now - runsSince.current;
    runsSince.current = isRunning ? now : undefined;
  };
  const onPlayingChange = (isPlaying: boolean) => {
    if (isPlaying || !watched.current) return;
    if (courseId) reportLearning({ courseId, learnDuration: watched.current / 1000 });
    watched.current = 0;
  };

  const end = useRef(() => {});
  end.current = () => {
    onRunningChange(false);
    onPlayingChange(false);
  };
  useEffect(() => () => end.current(), []);

  return { onRunningChange, onPlayingChange };
}
