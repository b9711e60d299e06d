/*
 * Shows a code for borrowing from a store, built from the route's storeId; the loaded user only
 * supplies the names above it. A missing storeId is sent as null, which JSON.stringify keeps.
 */
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { accountService } from '@/services/accountService';
import type { KeyOwner } from '@/services/keyService';
import { KeyCodePage } from './KeyCodePage';

/** The code that lends the keys of a store. */
export default function StoreKeyQRCode({ params }: ScreenProps<Pick<KeyOwner, 'storeId'>>) {
  const user = useLoad(() => accountService.getUserInfo(), []);
  return (
    <KeyCodePage
      title="门店钥匙码"
      payload={{ QRCodeType: 'borrowStoreKey', storeId: params.storeId ?? null }}
      user={user.data}
      caption="门店钥匙码 [扫一扫]"
    />
  );
}
