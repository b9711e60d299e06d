/** What the core needs of the layers above it; the app hands it over before anything else runs. */
export interface Surroundings {
  /** Shows a request's error until its time is over, a tap, or the next toast. */
  showError(text: string): void;
  /** Shows the loading toast; the returned function ends this one and no other. */
  showLoading(): () => void;
  hasRememberedPassword(): boolean;
}

const none = () => undefined;

export const surroundings: Surroundings = {
  showError: none,
  showLoading: () => none,
  hasRememberedPassword: () => false,
};
