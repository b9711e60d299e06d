import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { Sound, SoundListeners } from './soundTypes';

/** A player falls back to the first, or says the second, when it can't go on. */
const BROKEN = ['idle', 'failed'];

export function openSound(url: string, { onPlace, onEnd, onFailed }: SoundListeners): Sound {
  // whoever presses play wants to hear it, also on a phone that does not ring
  setAudioModeAsync({ playsInSilentMode: true }).catch(() => undefined);
  const player = createAudioPlayer(url, { updateInterval: 250 });
  let hasBegun = false;

  player.addListener('playbackStatusUpdate', ({ currentTime, duration, didJustFinish, playbackState }) => {
    if (didJustFinish) return onEnd();
    if (hasBegun && BROKEN.includes(playbackState)) return onFailed();
    hasBegun ||= !BROKEN.includes(playbackState);
    onPlace(currentTime, duration);
  });

  return {
    play: () => player.play(),
    pause: () => player.pause(),
    close() {
      player.removeAllListeners('playbackStatusUpdate');
      player.remove();
      // Removed, it plays on until somebody collects what nobody needs any more.
      player.release();
    },
  };
}
