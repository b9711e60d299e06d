interface ErrorUtils {
  setGlobalHandler(handler: (error: unknown) => void): void;
}

/** The handler takes the place of the system's own, which would close the app. */
export const onUncaughtError = (handler: (error: unknown) => void) =>
  (globalThis as unknown as { ErrorUtils: ErrorUtils }).ErrorUtils.setGlobalHandler(handler);
