/*
 * Edits the user's texts and two portraits and saves them together. Texts and portraits are copied
 * from the user into state at first, so later changes to that prop do not reach the form. A
 * portrait can change by two ways, the sheet and the large view, and both end in `hold`. Saving
 * checks the form first, sends it, then updates storage and announces the change so that other
 * pages load the user anew. What may be touched depends on the settings in `editable`, which are
 * asked through `mayEdit`.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { Toast } from '@/component/PQComponent';
import type { FieldHandle } from '@/component/PQComponent/Field';
import { InputRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { useSend } from '@/component/shared/forms/useSend';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import type { UserInfo } from '@/services/accountService';
import type { Configurations } from '@/services/baseService';
import { personalCenterApi } from '@/services/personalCenterService';
import type { AvatarKind } from '../avatarKinds';
import { AvatarRow } from './AvatarRow';
import { AvatarSheet } from './AvatarSheet';
import { type ProfileForm, profileFault } from './profileFault';

interface Props {
  user: UserInfo;
  /** What the network has opened. */
  editable: Partial<Configurations['app_user_info']>;
}

export interface Portrait {
  /** Its address. */
  url: string;
  /** Of the file. */
  id: string;
}

export type Portraits = Record<AvatarKind, Portrait>;

const FOCUS_AFTER = 300;

/**
 * `right` is the key in the settings and can differ from the form's field: `cellPhone` is opened
 * by `phone`. `as const` keeps the literal names, so that `texts[field]` and `mayEdit(right)` are
 * checked by type.
 */
const rows = [
  { field: 'name', title: '姓名', right: 'name' },
  { field: 'cellPhone', title: '手机号码', right: 'phone' },
  { field: 'certificateNumber', title: '证件号码', right: 'certificate' },
] as const;

export function ProfileEditor({ user, editable }: Props) {
  // The general switch and the single right must both be on: `{ available: false, name: true }`
  // still locks the name.
  const mayEdit = (right: keyof typeof editable) => Boolean(editable.available && editable[right]);
  const [texts, setTexts] = useState({
    name: user.name ?? '',
    cellPhone: user.cellPhone ?? '',
    certificateNumber: user.certificateNumber ?? '',
  });
  // Kind 1 comes from the `onePhoto` fields and kind 2 from the `photo` ones. The form below maps
  // the ids back in the same way, so the two places must agree.
  const [portraits, setPortraits] = useState<Portraits>({
    1: { url: user.onePhotoUrl ?? '', id: user.onePhotoId ?? '' },
    2: { url: user.photo ?? '', id: user.photoId ?? '' },
  });
  const [uploading, setUploading] = useState<AvatarKind>();
  const [isSheetOpen, setSheetOpen] = useState(false);
  // The same object lasts through all renders, and filling it causes none.
  const inputs = useRef<Record<string, FieldHandle | null>>({}).current;
  const { leaveAfter } = useScreen();
  const [isSending, send] = useSend();

  // Read once on mounting, so the account shown and the one sent with the form stay the same while
  // the page is open.
  const [loginName] = useState(() => AppStorage.get('loginName') ?? '');
  // One object serves for the check on leaving, the validation and the saving. It holds the
  // portraits' ids but not their addresses, so a new address alone does not change the form.
  const form: ProfileForm = { ...texts, onePhotoId: portraits[1].id, photoId: portraits[2].id };
  const { leave, question } = useFormLeaving(form);

  // Focus comes after a pause that follows the closing of the keyboard. If the input is gone by
  // then, the optional chain makes this do nothing.
  const edit = (field: string) => {
    Keyboard.dismiss();
    leaveAfter(FOCUS_AFTER, () => inputs[field]?.textInputRefs[0]?.focus());
  };
  // Merges into the newest state: the other kind stays untouched, and a portrait given with only a
  // `url` keeps its id.
  const hold = (kind: AvatarKind, portrait: Partial<Portrait>) =>
    setPortraits((held) => ({ ...held, [kind]: { ...held[kind], ...portrait } }));

  const show = (kind: AvatarKind) =>
    NavigationService.goPage(
      {
        imgUrl: portraits[kind].url,
        avatarType: kind,
        avatarEdit: mayEdit('avatar'),
        // The large view answers even if the user merely looked, and then the id is empty. Storing
        // that would erase the id of the existing file, so only the address is taken over.
        getImageCallback: (url, id) => hold(kind, id ? { url, id } : { url }),
      },
      'PersonalAvatar',
    );

  const save = () => {
    // Missing portraits are complained about only if the user has the right to change them.
    const fault = profileFault(form, mayEdit('avatar'));
    if (fault) return Toast.show(fault);
    const { name, cellPhone, onePhotoId, photoId } = form;
    return send(
      () => personalCenterApi.savePersonalInfo({ id: user.id, itCode: loginName, certificateType: 1, ...form }),
      {
        doneText: '保存成功',
        // Storage is written before the event goes out, so listeners that read it find the new
        // values. `PhotoId` prefers kind 1: with an empty `onePhotoId` and a `photoId` of `b`, `b`
        // is stored.
        tell() {
          const stored = { PhotoId: onePhotoId || photoId, Name: name, CellPhone: cellPhone };
          for (const [key, value] of Object.entries(stored)) AppStorage.save(key, value);
          events.emit('refreshUserInfo');
        },
      },
    );
  };

  return (
    <Page
      title="个人信息"
      scroll
      backClick={leave}
      mainButton={editable.available ? { text: '保存', onPress: save, disabled: isSending } : undefined}
    >
      <FormCard>
        {([1, 2] as const).map((kind) => (
          <AvatarRow
            key={kind}
            kind={kind}
            url={portraits[kind].url}
            onPress={() => show(kind)}
            onEdit={
              mayEdit('avatar')
                ? () => {
                    // Choosing the kind along with opening means that the sheet's upload buttons
                    // work at once. Closing the sheet leaves the choice, but the next pencil tap
                    // overwrites it.
                    setUploading(kind);
                    setSheetOpen(true);
                  }
                : undefined
            }
          />
        ))}
      </FormCard>
      <FormCard>
        <InputRow title="账号" value={loginName} editable={false} />
        <InputRow title="证件类型" value="居民身份证" editable={false} />
        {rows.map(({ field, title, right }) => (
          <InputRow
            key={field}
            ref={(input) => {
              // React passes null when the input goes away, so the entry can be null and `edit`
              // has to allow for that.
              inputs[field] = input;
            }}
            title={title}
            value={texts[field]}
            editable={mayEdit(right)}
            keyboardType={field === 'cellPhone' ? 'phone-pad' : undefined}
            onChangeText={(text) => setTexts((held) => ({ ...held, [field]: text }))}
            {...(mayEdit(right) && { icon: Pencil, iconLabel: `修改${title}`, onIconPress: () => edit(field) })}
          />
        ))}
      </FormCard>
      <AvatarSheet
        isOpen={isSheetOpen}
        portraits={portraits}
        kind={uploading}
        onChoose={setUploading}
        onChange={hold}
        onClose={() => setSheetOpen(false)}
      />
      <ConfirmModal {...question} />
    </Page>
  );
}
