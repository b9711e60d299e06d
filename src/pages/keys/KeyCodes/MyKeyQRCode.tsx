/*
 * Shows the user's photo and name above a code for passing on keys. The code is built from the
 * route's userId alone, so it doesn't wait for the account data, which fills in only the photo,
 * the name and the store.
 */
import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize, setSpText } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { accountService } from '@/services/accountService';
import type { KeyOwner } from '@/services/keyService';
import { KeyCodePage } from './KeyCodePage';

/** The code by which a colleague takes over keys that the user holds. */
export default function MyKeyQRCode({ params }: ScreenProps<Pick<KeyOwner, 'userId'>>) {
  const { data: user } = useLoad(() => accountService.getUserInfo(), []);
  // The effect does nothing but return its cleanup, so the event goes out on unmount;
  // KeyManagement then renews its current list.
  useEffect(() => () => events.emit('refreshKeyManagement'), []);
  // JSON.stringify drops undefined fields but keeps null, so the code has a userId field either
  // way.
  return (
    <KeyCodePage
      title="我的二维码"
      payload={{ QRCodeType: 'borrowUserKey', userId: params.userId ?? null }}
      user={user}
      caption="该二维码支持钥匙转借操作"
    >
      <Avatar onePhotoId={user?.onePhotoId} style={styles.photo} />
      <Text style={styles.name}>{user?.name}</Text>
    </KeyCodePage>
  );
}

const PHOTO = scaleSize(120);

const styles = StyleSheet.create({
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  name: { fontSize: setSpText(34), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
