/*
 * Draws the settings screen: rows that open other screens, a switch for the large-text theme, two
 * clearing rows and a sign-out button in the footer. The theme lives in the app store and not in
 * the screen, so the switch dispatches an action and the new value comes back through the selector
 * to the switch, the rows and the button together. Cache size and both clearing handlers come from
 * useClearing. Signing out passes through a confirm dialog before anything is dispatched.
 */
import BrushCleaning from 'lucide-react-native/icons/brush-cleaning';
import FlaskConical from 'lucide-react-native/icons/flask-conical';
import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import Info from 'lucide-react-native/icons/info';
import MessageSquareX from 'lucide-react-native/icons/message-square-x';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { Pressable, StyleSheet } from 'react-native';
import { Button, Dialog } from '@/component/PQComponent';
import { MenuRow } from '@/component/shared/menus/MenuRow';
import { SwitchPicture } from '@/component/shared/menus/SwitchPicture';
import { Page } from '@/component/shared/page/Page';
import { config } from '@/core/config';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { appActions } from '@/store/actions/appActions';
import { signOut } from '@/store/actions/loginActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { useClearing } from './useClearing';

/**
 * Takes a route name and gives back the press handler, so open('AboutUs') in the markup builds a
 * function and navigates nowhere until the row is tapped. The screens opened this way get empty
 * params.
 */
const open = (route: string) => () => NavigationService.goPage({}, route);

/** The account's housekeeping on this phone, and the way out of the session. */
export default function Setting() {
  const dispatch = useAppDispatch();
  // Any theme but 'elderly' counts as normal size, and the switch below writes just the two values
  // 'elderly' and 'default'.
  const isLarge = useAppSelector(({ app }) => app.appTheme) === 'elderly';
  const { cacheSize, clearCache, clearChats } = useClearing();
  const [, run] = useBusy();

  const askToSignOut = () =>
    Dialog.show({
      type: 'confirm',
      title: '提示',
      content: '确认退出当前账号吗？',
      confirmAfterClose: true,
      // run gets a function and not a promise, so the sign-out is dispatched inside it rather than
      // while its argument is being built.
      onConfirm: () => run(() => dispatch(signOut())),
    });

  return (
    <Page
      title="设置中心"
      scroll
      footer={
        <Button
          size="large"
          line
          text="退出登录"
          onPress={askToSignOut}
          style={styles.button}
          textStyle={isLarge && styles.largeText}
        />
      }
    >
      <MenuRow icon={ShieldCheck} title="账号与安全" isLarge={isLarge} onPress={open('AccountSecurity')} />
      <MenuRow icon={HeartHandshake} title="关怀模式" isLarge={isLarge}>
        <Pressable
          onPress={() => dispatch(appActions.setAppTheme(isLarge ? 'default' : 'elderly'))}
          hitSlop={scaleSize(28)}
          role="switch"
          aria-checked={isLarge}
          aria-label="关怀模式"
        >
          <SwitchPicture isOn={isLarge} />
        </Pressable>
      </MenuRow>
      <MenuRow icon={Info} title="关于我们" isLarge={isLarge} onPress={open('AboutUs')} />
      <MenuRow icon={BrushCleaning} title="清除缓存" isLarge={isLarge} value={cacheSize} onPress={clearCache} />
      <MenuRow icon={MessageSquareX} title="清空聊天记录" isLarge={isLarge} onPress={clearChats} />
      {config.APP_ENV === 'test' && (
        <>
          <MenuRow icon={FlaskConical} title="组件测试页面" isLarge={isLarge} onPress={open('ComponentTest')} />
          <MenuRow icon={FlaskConical} title="PQ组件V2.0" isLarge={isLarge} onPress={open('PqUIMain')} />
        </>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1 },
  largeText: { fontSize: TEXT_FONTSIZE.TEXT_22_SIZE, color: TEXT_COLOR.T_333 },
});
