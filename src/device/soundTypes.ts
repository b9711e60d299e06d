export interface SoundListeners {
  /** Its place in seconds, a few times a second while it plays. */
  onPlace: (seconds: number) => void;
  onEnd: () => void;
  onFailed: () => void;
}

export interface Sound {
  play(): void;
  pause(): void;
  /** Ends it, and what it tells. */
  close(): void;
}
