import { StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { MenuRow } from '@/component/shared/menus/MenuRow';
import { Page } from '@/component/shared/page/Page';
import { config } from '@/core/config';
import { DeviceInfo } from '@/core/DeviceInfo';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { AppLogo } from '../AppLogo';

export default function AboutUs() {
  return (
    <Page title="关于我们" style={styles.page}>
      <AppLogo />
      <Text style={styles.version}>V{DeviceInfo.version}</Text>
      <View style={styles.documents}>
        <DividerLine />
        <MenuRow title="隐私政策" onPress={() => NavigationService.goPage({}, 'Privacy')} />
        <MenuRow title="用户协议" onPress={() => NavigationService.goPage({}, 'Contract')} />
      </View>
      <Text style={styles.rights}>{`Copyright © ${new Date().getFullYear()}\n${config.operator}\n版权所有`}</Text>
    </Page>
  );
}

/**
 * The page centres its children, so the documents stretch themselves to get rows of full width.
 * The automatic top margin of the notice takes up all the free height and thereby pushes it to the
 * bottom of the page.
 */
const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    paddingTop: scaleSize(88),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  version: { marginTop: scaleSize(24), fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.T_666 },
  documents: { alignSelf: 'stretch', marginTop: scaleSize(72) },
  rights: {
    marginTop: 'auto',
    marginBottom: scaleSize(48),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    lineHeight: scaleSize(36),
    color: TEXT_COLOR.T_999,
  },
});
