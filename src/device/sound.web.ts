import type { Sound, SoundListeners } from './soundTypes';

export function openSound(url: string, { onPlace, onEnd, onFailed }: SoundListeners): Sound {
  const audio = new Audio(url);
  const leaving = new AbortController();
  const { signal } = leaving;
  audio.addEventListener('timeupdate', () => onPlace(audio.currentTime, audio.duration || 0), { signal });
  audio.addEventListener('ended', onEnd, { signal });
  audio.addEventListener('error', onFailed, { signal });

  return {
    // a play that is paused or closed before it begins is refused, one that fails tells so as an error
    play: () => void audio.play().catch(() => undefined),
    pause: () => audio.pause(),
    close() {
      leaving.abort();
      audio.pause();
      audio.removeAttribute('src');
    },
  };
}
