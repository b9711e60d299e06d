import { addBackKeyHandler } from './backKey';

/** Takes the back key while its owner is open; `backPress` returns true when it took the press. */
export class BackPressListener {
  private remove: (() => void) | undefined;

  constructor(private readonly props: { backPress: () => boolean }) {}

  addListener() {
    this.remove ??= addBackKeyHandler(() => this.props.backPress());
  }

  removeListener() {
    this.remove?.();
    this.remove = undefined;
  }
}
