import { type ComponentType, createElement } from 'react';

type TextModule = { default: ComponentType<{ allowFontScaling?: boolean }> };

/** The system's font-size setting changes no text of the app: its layouts are drawn for one size. */
function withoutFontScaling(module: TextModule) {
  const Original = module.default;
  module.default = (props) => createElement(Original, { allowFontScaling: false, ...props });
}

// The package offers no public place for a default of these two.
// biome-ignore lint/suspicious/noReactNativeDeepImports: see above
withoutFontScaling(require('react-native/Libraries/Text/Text'));
// biome-ignore lint/suspicious/noReactNativeDeepImports: see above
withoutFontScaling(require('react-native/Libraries/Components/TextInput/TextInput'));
