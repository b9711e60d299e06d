/*
 * Builds the header of the user's own page: a role switch at the left and up to three controls at
 * the right, all of them opening other pages. The rights decide whether the shop's QR code and the
 * scanner are offered, while the settings are there for everybody. DetailsHeader does the drawing
 * and gets the page's scroll offset along with the point where its fade ends.
 */
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import QrCode from 'lucide-react-native/icons/qr-code';
import ScanLine from 'lucide-react-native/icons/scan-line';
import Settings from 'lucide-react-native/icons/settings';
import { type Animated, Pressable, StyleSheet, Text } from 'react-native';
import { DETAILS_HEADER, DetailsHeader, type HeaderControl } from '@/component/shared/details/DetailsHeader';
import type { Authenticate } from '@/core/api/Authenticate';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { UserInfo } from '@/services/accountService';
import { useCareMode } from './useCareMode';

interface Props {
  rights: Authenticate;
  user?: UserInfo;
  /**
   * Owned and written by the page; an Animated.Value changes without a new render of the header.
   */
  scrolled: Animated.Value;
}

/** Of the picture behind the header. */
export const TOP_HEIGHT = (deviceWidth * 469) / 750;

export function MineHeader({ rights, user, scrolled }: Props) {
  // The QR code page gets an object in each case: it is empty for a role type other than 2, while
  // the user is still loading, and when the organisation has no shop details.
  const storeInfo = user?.roleType === 2 ? (user.orgnzInfoVO?.storeInfo ?? {}) : {};
  const storeCode: HeaderControl = {
    icon: QrCode,
    label: '门店二维码',
    onPress: () => NavigationService.goPage({ storeInfo }, 'StoreQrCodeShare'),
  };
  const settings: HeaderControl = {
    icon: Settings,
    label: '设置',
    onPress: () => NavigationService.goPage({}, 'Setting'),
  };
  const scanner: HeaderControl = {
    icon: ScanLine,
    label: '扫一扫',
    onPress: () => NavigationService.goPage({}, 'ScanImage'),
  };
  // The fade ends at the picture's height less DETAILS_HEADER. At a screen width of 375 the
  // picture is 375 * 469 / 750 = 234.5 high.
  return (
    <DetailsHeader
      isTitled
      left={(color) => <RoleSwitch color={color} />}
      controls={[
        ...(rights.storeQrCode ? [storeCode] : []),
        settings,
        ...(rights.commonFuncationScan ? [scanner] : []),
      ]}
      scrolled={scrolled}
      fadeEnd={TOP_HEIGHT - DETAILS_HEADER}
    />
  );
}

/**
 * The colour is handed in by DetailsHeader through the left callback, so icon and text follow the
 * header's and set none of their own.
 */
function RoleSwitch({ color }: { color: string }) {
  const isCare = useCareMode();
  return (
    <Pressable
      style={({ pressed }) => [styles.switch, pressed && styles.pressed]}
      onPress={() => NavigationService.goPage({}, 'ChooseRole')}
      accessibilityRole="button"
    >
      <ArrowLeftRight size={scaleSize(32)} color={color} strokeWidth={1.75} />
      <Text style={[styles.text, isCare && styles.large, { color }]}>切换角色</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  switch: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8), padding: scaleSize(12) },
  pressed: { opacity: 0.7 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  large: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE },
});
