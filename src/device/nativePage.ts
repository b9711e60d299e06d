import { requireNativeComponent, UIManager, type ViewProps } from 'react-native';

const NAME = 'RNPQWebView';

/**
 * The app's own web view, where the build has it. It tells the title of its page as the event `nativeTitle`, and what the
 * page wants to share as `jsOpenShareMod`.
 */
export const NativePage =
  UIManager.hasViewManagerConfig(NAME) && UIManager.getViewManagerConfig(NAME)
    ? requireNativeComponent<ViewProps & { URLString: string }>(NAME)
    : undefined;
