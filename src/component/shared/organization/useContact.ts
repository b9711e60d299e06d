import { type CallQuestion, callNumber } from '@/component/shared/contact/callNumber';
import { useChatWith } from '@/component/shared/contact/useChatWith';
import { Loading } from '@/component/shared/overlays/Loading';
import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { isSameId } from '@/core/utils/isSameId';
import { photoAddress } from '@/core/watermark';
import { baseApi } from '@/services/baseService';
import type { Contact } from '@/services/contactsService';
import { superLogin } from '@/store/actions/loginActions';
import { useAppDispatch } from '@/store/appStore';

/** What can be done with a colleague; what the user may not do is left out, and nobody calls himself. */
export function useContact(contact: Contact, question?: CallQuestion) {
  const dispatch = useAppDispatch();
  const chatWith = useChatWith();
  const rights = AppStorage.get('Authenticate') ?? {};
  const ownId = AppStorage.get('Id');
  const { id, userId = id ?? '', publicId = '', name = '' } = contact;
  const isOwn = [id, contact.userId].some((one) => isSameId(one, ownId));
  const photo = contact.onePhotoId || contact.photoId;

  async function call() {
    const number = await Loading.during(baseApi.getUserPrivatePhone(userId)).catch(() => undefined);
    // A refusal has been shown, and is no missing number.
    if (number !== undefined) callNumber(number ?? '', question);
  }

  return {
    openCard: () => NavigationService.goPage({ Id: userId }, 'BusinessCard'),
    chat:
      rights.messageIM && !isOwn
        ? () => chatWith({ userId: publicId, avatar: photo && photoAddress(photo), name })
        : undefined,
    call: isOwn ? undefined : call,
    signIn: rights.contactListSuperLogin ? () => Loading.during(dispatch(superLogin(userId))) : undefined,
  };
}
