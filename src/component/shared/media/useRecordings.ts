import { useEffect, useRef, useState } from 'react';
import { Toast } from '@/component/PQComponent';
import { isSameId } from '@/core/utils/isSameId';
import { openSound } from '@/device/sound';
import type { Sound } from '@/device/soundTypes';

interface Playing {
  /** Of the recording that plays or is paused. */
  id: string | undefined;
  isPaused: boolean;
  /** In seconds. */
  place: number;
  /** The same of the whole recording; 0 until that is known. */
  length: number;
}

const NOTHING: Playing = { id: undefined, isPaused: true, place: 0, length: 0 };

/** The recordings of a screen, of which one plays at a time; it ends with the screen. */
export function useRecordings() {
  const [playing, setPlaying] = useState(NOTHING);
  const sound = useRef<Sound>(undefined);

  const stop = () => {
    sound.current?.close();
    sound.current = undefined;
    setPlaying(NOTHING);
  };
  useEffect(() => () => sound.current?.close(), []);

  function start(id: string, url: string) {
    stop();
    setPlaying({ ...NOTHING, id, isPaused: false });
    sound.current = openSound(url, {
      onPlace: (place, length) => setPlaying((now) => ({ ...now, place, length })),
      onEnd: stop,
      onFailed() {
        stop();
        Toast.show('录音播放失败');
      },
    });
    sound.current.play();
  }

  return {
    playing,
    /** Plays a recording from its start; the one that plays pauses, and goes on where it stands. */
    press(id: string, url: string | undefined) {
      if (!url) return Toast.show('播放地址为空');
      if (!isSameId(id, playing.id)) return start(id, url);
      if (playing.isPaused) sound.current?.play();
      else sound.current?.pause();
      setPlaying({ ...playing, isPaused: !playing.isPaused });
    },
  };
}

export type Recordings = ReturnType<typeof useRecordings>;
