export interface SoundListeners {
  /** Its place and its length in seconds, a few times a second while it plays; 0 for a length that is not known yet. */
  onPlace: (seconds: number, length: number) => void;
  onEnd: () => void;
  onFailed: () => void;
}

export interface Sound {
  play(): void;
  pause(): void;
  /** Ends it, and what it tells. */
  close(): void;
}
