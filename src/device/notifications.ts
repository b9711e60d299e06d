interface Listener {
  onToken(token: string): void;
  /** Gets the tapped notification's `key`. */
  onTap(key: unknown): void;
}

/** Android's notifications come through the phone makers' channels. */
export function listenToNotifications(_listener: Listener) {}
