/*
 * Shows the login name and leads to the screens for devices, password and closing the account. It
 * changes nothing itself.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MenuRow } from '@/component/shared/menus/MenuRow';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';

export default function AccountSecurity() {
  // Read once when the screen mounts; a name stored later shows only after it is opened anew.
  const [loginName] = useState(() => AppStorage.get('loginName'));
  return (
    <Page title="账号与安全" scroll style={styles.rows}>
      <MenuRow title="账号" value={loginName} isLast />
      <MenuRow title="登录设备管理" onPress={() => NavigationService.goPage({}, 'DeviceManage')} isLast />
      <MenuRow title="修改密码" onPress={() => NavigationService.goPage({}, 'ChangePassword')} isLast />
      <MenuRow title="账号注销" onPress={() => NavigationService.goPage({}, 'AccountLogoff')} isLast />
    </Page>
  );
}

/**
 * The gap sets the rows apart as separate blocks, in line with each being marked as the last.
 */
const styles = StyleSheet.create({ rows: { gap: scaleSize(16), paddingTop: scaleSize(16) } });
