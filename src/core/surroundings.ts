/** What the core needs of the layers above it; the app hands it over before anything else runs. */
export interface Surroundings {
  /** Shows a request's error until its time is over, a tap, or the next toast. */
  showError(text: string): void;
  showMessage(text: string): void;
  /** Shows the loading toast until its screen is left; the returned function ends this one and no other. */
  showLoading(text?: string): () => void;
  /** Asks in a dialog titled "提示". */
  ask(question: string, onConfirm: () => void): void;
  /** Asks for one of a few answers; gives its place, or nothing when the question was closed in any other way. */
  choose(title: string, answers: readonly string[]): Promise<number | undefined>;
  hasRememberedPassword(): boolean;
  /** Hides the customer service's button until the returned function is called. */
  hideServiceButton(): () => void;
  /** `version` and `url` name the package, everything else goes to the mini-program. */
  openMiniProgram(appId: string, options: { version: string; url: string; extraPros: object }): void;
}

const none = () => undefined;

export const surroundings: Surroundings = {
  showError: none,
  showMessage: none,
  showLoading: () => none,
  ask: none,
  choose: async () => undefined,
  hasRememberedPassword: () => false,
  hideServiceButton: () => none,
  openMiniProgram: none,
};
