import { type ComponentType, memo, useContext, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { ShownContext, useIsShown } from '@/core/hooks/useIsShown';
import { ScreenContext } from '@/core/hooks/useScreen';
import type { TabNavigation, TabProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { BrokenScreen } from '../BrokenScreen';
import { type ScreenCode, useScreenCode } from '../screenLoader';
import { WaitingScreen } from '../WaitingScreen';

interface Props {
  screen: ScreenCode<TabProps>;
  isShown: boolean;
  params: object;
  navigation: TabNavigation;
}

/**
 * Keeps the screen of a tab while others show; only the one that shows counts as being on top. The tab bar below it
 * leaves the room for the phone's home bar.
 */
export function TabScreen({ screen, isShown, params, navigation }: Props) {
  const page = useContext(ScreenContext);
  const insets = useSafeAreaInsets();
  const isPageShown = useIsShown();
  const shown = useRef(isShown);
  shown.current = isShown;
  const handle = useMemo(() => ({ ...page, isOnTop: () => shown.current && page.isOnTop() }), [page]);

  return (
    <View style={[styles.tab, !isShown && styles.hidden]}>
      <ScreenContext.Provider value={handle}>
        <SafeAreaInsetsContext.Provider value={useMemo(() => ({ ...insets, bottom: 0 }), [insets])}>
          <ShownContext.Provider value={isShown && isPageShown}>
            <BrokenScreen>
              <Loaded screen={screen} params={params} navigation={navigation} />
            </BrokenScreen>
          </ShownContext.Provider>
        </SafeAreaInsetsContext.Provider>
      </ScreenContext.Provider>
    </View>
  );
}

/** A change of tabs alone draws none of them again. */
const Loaded = memo(function Loaded({ screen, ...props }: TabProps & { screen: ScreenCode<TabProps> }) {
  const Screen: ComponentType<TabProps> | undefined = useScreenCode(screen);
  return Screen ? <Screen {...props} /> : <WaitingScreen />;
});

const styles = StyleSheet.create({
  tab: { ...StyleSheet.absoluteFillObject, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  hidden: { display: 'none' },
});
