/*
 * Shows the voucher for a house's keys, as a form to fill in when add is set and otherwise as a
 * read-only record. useDocument holds the values and photos; in add mode useStartingStore offers
 * stores to start with, and the user's entries go through change. The type of key decides whether
 * a count or a password is asked for. On submission voucherOf first reduces the values to what
 * fits that type, then faultOf checks the result and addKeyEntrust sends it.
 */
import Search from 'lucide-react-native/icons/search';
import { useEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { NoticeBar } from '@/component/shared/details/NoticeBar';
import { ChoiceRow, InputRow, NoteRow, NUMBERS, NumberRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { accountService } from '@/services/accountService';
import type { KeyEntrust } from '@/services/entrustRecords';
import { entrustApi } from '@/services/entrustService';
import { houseKindCodes } from '@/services/houseKindCodes';
import { houseApi } from '@/services/houseService';
import type { FoundStore } from '../KeyStoreSearch/KeyStoreSearch';
import { DocumentPage } from '../parts/DocumentPage';
import { type DocumentParams, useDocument } from '../parts/useDocument';
import { faultOf, KEY_TYPES, voucherOf, WITH_PASSWORD } from './keyVoucher';

const MISSING = '暂无数据';
/**
 * Letters, digits and the underscore. The star admits an empty text too, so the field can be
 * cleared, and a missing password is left to faultOf.
 */
const PASSWORD = /^[0-9a-zA-Z_]*$/;

const empty: KeyEntrust = {
  no: '',
  keyType: 1,
  keyCount: '',
  keyPassword: '',
  shopSpace: '',
  storeId: '',
  uploadShopSpace: '',
  remark: '',
};

/** The voucher for the keys of a house, or for the password of its door. */
export default function KeyEntrustEdit({ params }: ScreenProps<DocumentParams & { estateId?: string }>) {
  const { id: houseId = '', type, add = false, estateId = '' } = params;
  const isSale = type === 'preOwned';
  const { pick } = usePickers();
  const form = useDocument<KeyEntrust>({
    add,
    empty,
    async read() {
      // Neither request needs the other's answer, so they run together; if one fails, the whole
      // read fails.
      const [uploader, stored] = await Promise.all([uploaderStore(), entrustApi.getKeyEntrust(houseId, true)]);
      // Not awaited and its answer is not used, so the record appears without waiting for it.
      entrustApi.getKeyEntrustMarkLog(houseId);
      const { keyCount, keyPassword, remark } = stored ?? {};
      return {
        ...stored,
        uploadShopSpace: stored?.uploadShopSpace || uploader,
        keyCount: keyCount || MISSING,
        keyPassword: keyPassword || MISSING,
        remark: remark || MISSING,
      };
    },
  });
  const { values, photos, change } = form;
  // Until isKnown the store row cannot be pressed. After that, isConfigStore true allows a choice
  // from the search alone, while false lets the user type a name as well.
  const { isConfigStore, isKnown } = useStartingStore(add, form.offer);

  const chooseType = async () => {
    // keyType counts from 1 but the picker's list from 0: type 2 is shown as KEY_TYPES[1], and
    // picking index 1 stores 2.
    const choice = await pick({ title: '选择钥匙类型', data: KEY_TYPES, selected: [KEY_TYPES[values.keyType - 1]] });
    if (choice) change({ keyType: choice.indexes[0] + 1 });
  };
  // The search page gets a callback that sets id and name together. Typing a name into the row
  // clears storeId instead, since the earlier id would belong to another store.
  const findStore = () =>
    NavigationService.goPage(
      { searchStore: ({ id, name }: FoundStore) => change({ storeId: id, shopSpace: name }), isConfigStore, estateId },
      'KeyStoreSearch',
    );
  const submit = () => {
    // Done before the check, so a password typed before a change of type is neither judged nor
    // sent. The photo ids join the values here because the form holds them apart.
    const voucher = voucherOf({ ...values, uploadImageIds: photos.ids.join(',') });
    const delegateType = houseKindCodes(isSale).businessType;
    const send = () => entrustApi.addKeyEntrust({ houseId, ...voucher, delegateType });
    return form.submit(faultOf(voucher), send, { isSale });
  };

  return (
    <DocumentPage title="钥匙委托协议" form={form} onSubmit={submit}>
      {add && <NoticeBar text="系统默认的存放店面与实际存放店面不符，必须及时修改，以免产生客诉和争议" />}
      <FormCard>
        <InputRow title="协议编号" editable={add} value={values.no} onChangeText={(no) => change({ no })} />
        <ChoiceRow
          title="钥匙类型"
          required={add}
          value={KEY_TYPES[values.keyType - 1]}
          onPress={add ? chooseType : undefined}
        />
        {values.keyType === WITH_PASSWORD ? (
          <NumberRow
            title="钥匙密码"
            required={add}
            pattern={PASSWORD}
            keyboardType="default"
            autoCapitalize="none"
            autoCorrect={false}
            editable={add}
            value={values.keyPassword}
            onChangeText={(keyPassword) => change({ keyPassword })}
          />
        ) : (
          <NumberRow
            title="钥匙数量"
            required={add}
            pattern={NUMBERS.count}
            keyboardType="number-pad"
            rightText="把"
            editable={add}
            value={values.keyCount}
            onChangeText={(keyCount) => change({ keyCount })}
          />
        )}
        {add && isKnown && !isConfigStore ? (
          <InputRow
            title="存放店面"
            required
            value={values.shopSpace}
            onChangeText={(shopSpace) => change({ shopSpace, storeId: '' })}
            icon={Search}
            onIconPress={findStore}
          />
        ) : (
          <ChoiceRow
            title="存放店面"
            required={add}
            value={values.shopSpace}
            onPress={add && isKnown ? findStore : undefined}
          />
        )}
        <InputRow title="上传人店面" editable={false} value={values.uploadShopSpace} />
        <NoteRow value={values.remark ?? ''} onChangeText={add ? (remark) => change({ remark }) : undefined} />
        <Text style={styles.note}>钥匙委托凭证的标准以各城市规定为准</Text>
      </FormCard>
    </DocumentPage>
  );
}

/**
 * Gives MISSING where the reply has no store name, so callers get a text to show unless the
 * request fails.
 */
const uploaderStore = async () =>
  (await entrustApi.getKeyUploadShopSpace(AppStorage.get('Id') ?? '', true))?.ogzStoreName || MISSING;

/** Where the key will be kept unless somebody says otherwise: nowhere yet where the network names the stores. */
function useStartingStore(add: boolean, offer: (entries: Partial<KeyEntrust>) => void) {
  // those that the network names are right in either case
  const { data: isConfigStore } = useLoad(() => houseApi.getHouseUnionStatus('house_key_store').catch(() => true), []);
  // Held back when an existing voucher is read, since read fetches the same name itself.
  const { data: uploader } = useLoad(uploaderStore, [], { isWaiting: !add });
  // Waits until the status is known to be false: undefined means there is no answer yet, and true
  // leaves the store for the user to pick.
  const { data: own } = useLoad(() => accountService.getUserInfo(true), [], {
    isWaiting: !add || isConfigStore !== false,
  });
  // Keeps the first offer in a ref, so the effects run when their data arrives and not on each
  // render that brings a new function.
  const fillIn = useRef(offer);
  useEffect(() => {
    if (uploader) fillIn.current({ uploadShopSpace: uploader });
  }, [uploader]);
  useEffect(() => {
    // A missing step on the way to the store gives empty texts instead of an error.
    const { ogzStoreName = '', ogzStoreId = '' } = own?.orgnzInfoVO?.storeInfo ?? {};
    // Name and id are offered together, so they belong to the same store.
    if (own) fillIn.current({ shopSpace: ogzStoreName, storeId: ogzStoreId });
  }, [own]);
  // false is a real answer, so the comparison is with undefined. A failed status request counts as
  // true, which makes it known as well.
  return { isConfigStore, isKnown: isConfigStore !== undefined };
}

const styles = StyleSheet.create({
  note: { paddingBottom: scaleSize(20), fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
