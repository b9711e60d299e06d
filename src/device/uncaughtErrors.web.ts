/**
 * Each call adds a listener; without a thrown value the handler gets the message.
 */
export const onUncaughtError = (handler: (error: unknown) => void) =>
  window.addEventListener('error', ({ error, message }) => handler(error ?? message));
