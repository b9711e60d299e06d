/*
 * Covers its parent with a picture, a reason and one or two buttons, all picked by a numeric kind.
 * The kind is a key of the reasons table, which supplies the text, the picture and whether
 * changing the role is offered. Changing the account is possible for each kind.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Reason {
  text: string;
  picture: ImageSourcePropType;
  /**
   * False leaves out the second button, as for 200, whose text speaks of the system and not of the
   * role.
   */
  canChangeRole: boolean;
}

const noAuthority = require('@/images/common/EmptyStates/no_authority.png');

/**
 * The satisfies check tests each entry against Reason but keeps the literal keys, so GateKind is
 * 100, 200 or 300. An annotation as Record<number, Reason> would widen it to number.
 */
const reasons = {
  100: { text: '暂无权限，请联系管理员', picture: noAuthority, canChangeRole: true },
  200: {
    text: '系统异常，正在维护中',
    picture: require('@/images/common/EmptyStates/sys_abnormal.png'),
    canChangeRole: false,
  },
  300: { text: 'APP暂不支持该角色相关功能, 请至电脑端查看', picture: noAuthority, canChangeRole: true },
} satisfies Record<number, Reason>;

export type GateKind = keyof typeof reasons;

/** Stands before the main page while the user may not use the app, and shows the ways out. */
export function RoleGate({ errorKind }: { errorKind: GateKind }) {
  // A kind without an entry would throw here, so a new result of refusalOf needs its entry in the
  // table first.
  const { text, picture, canChangeRole } = reasons[errorKind];
  return (
    <View style={styles.page}>
      <Image source={picture} resizeMode="contain" style={styles.picture} />
      <Text style={styles.text}>{text}</Text>
      <Button type="primary" text="切换账号" onPress={NavigationService.resetToLoginPage} style={styles.button} />
      {canChangeRole && (
        <Button line text="切换角色" onPress={() => NavigationService.goPage({}, 'ChooseRole')} style={styles.button} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFillObject,
    alignItems: 'center',
    justifyContent: 'center',
    padding: scaleSize(60),
    backgroundColor: '#FFFFFF',
  },
  picture: { width: scaleSize(350), height: scaleSize(350) },
  text: {
    marginBottom: scaleSize(60),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    lineHeight: scaleSize(44),
    color: TEXT_COLOR.T_666,
  },
  button: { width: scaleSize(400), marginBottom: scaleSize(28) },
});
