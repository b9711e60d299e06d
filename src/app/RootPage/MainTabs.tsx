/*
 * Draws the tab bar and the screens of those tabs that have been opened. A tap, or a navigate call
 * from a screen, records the tab in opened and makes it the chosen one. A tab is mounted when it
 * is first opened and from then on only hidden. Both states change together, so the chosen tab is
 * always among the opened ones.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUnreadCount } from '@/component/shared/details/useUnreadCount';
import { TabBar } from '@/component/shared/tabs/TabBar';
import { AppStorage } from '@/core/AppStorage';
import { setPointParams } from '@/core/analytics';
import type { TabNavigation } from '@/core/routes';
import { useAppSelector } from '@/store/appStore';
import type { SkinResource } from '@/store/slices/appReducer';
import { tabScreens } from '../tabScreens';
import { firstTab, getTabPage, type Tab } from '../tabTable';
import { TabScreen } from './TabScreen';
import { useRealNameNotice } from './useRealNameNotice';

/** Which tabs there are follows from the rights the user signed in with. */
export function MainTabs({ isGated }: { isGated: boolean }) {
  // Read once on mounting: rights that are stored later do not alter the tabs until this component
  // mounts again.
  const [tabs] = useState(() => getTabPage(AppStorage.get('Authenticate') ?? {}));
  const [first] = useState(() => firstTab(tabs).name);
  const [chosen, setChosen] = useState<string>(first);
  /** The tabs that have been opened, with what they were opened with. */
  const [opened, setOpened] = useState<Record<string, object>>({ [first]: NO_PARAMS });
  const message = useMessageTab(chosen);
  // With a single tab, 1 > 1 is false, and the notice then shows only if no person comes back, not
  // for a status of 0.
  useRealNameNotice(!isGated, tabs.length > 1);

  // Keeps one object across renders, since a new one would make the memoised content of each open
  // tab draw again.
  const navigation = useMemo<TabNavigation>(
    () => ({
      navigate(name, params = NO_PARAMS) {
        // A name outside the user's tabs is ignored; choosing it would hide the current screen and
        // show none.
        if (!tabs.some((tab) => tab.name === name)) return;
        setOpened((held) => ({ ...held, [name]: params }));
        setChosen(name);
      },
    }),
    [tabs],
  );

  const onPress = ({ name, action }: Tab) => {
    // Hands back the params the tab already holds, so a tap does not count as a change of them.
    // For a tab not opened yet this is undefined, and the default NO_PARAMS steps in.
    navigation.navigate(name, opened[name]);
    if (action) setPointParams({ action });
  };

  return (
    <View style={styles.page}>
      <View style={styles.screens}>
        {tabs.map(
          ({ name }) =>
            opened[name] && (
              <TabScreen
                key={name}
                screen={tabScreens[name]}
                isShown={name === chosen}
                params={opened[name]}
                navigation={navigation}
              />
            ),
        )}
      </View>
      <TabBar
        tabs={tabs.map((tab) => (tab.name === 'MessagePage' ? { ...tab, ...message } : tab))}
        chosen={chosen}
        onPress={onPress}
      />
    </View>
  );
}

function useMessageTab(tab: string) {
  const unreadCount = useUnreadCount(tab);
  // The count may be missing and then adds 0 to the badge; undefined would turn the sum into NaN.
  const imTotalUnreadNum = useAppSelector(({ im }) => im.imTotalUnreadNum) ?? 0;
  const skinResource = useAppSelector(({ app }) => app.skinResource);
  return { badge: unreadCount + imTotalUnreadNum, pictures: getMessageTab(skinResource) };
}

/** The server may have other pictures for this tab. */
const getMessageTab = ({ tabbermessage, tabbermessageDisable }: SkinResource) => ({
  chosen: textOf(tabbermessage),
  other: textOf(tabbermessageDisable),
});

const textOf = (field: string | boolean | undefined) => (typeof field === 'string' ? field : undefined);

/**
 * Shared on purpose: a fresh object at each call would look like new params to memo.
 */
const NO_PARAMS = {};

const styles = StyleSheet.create({ page: { flex: 1 }, screens: { flex: 1 } });
