/*
 * Collects name, number and two photo addresses, and hands them in after a confirmation. All
 * fields share one `form` object, filled from the earlier record and changed only through
 * `change`. While a review is running the fields are locked and the submit button is gone. A first
 * submission and a repeated one go to different endpoints.
 */
import { useState } from 'react';
import { NoticeBar } from '@/component/shared/details/NoticeBar';
import { InputRow, NumberRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useSend } from '@/component/shared/forms/useSend';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { REAL_NAME } from '@/core/realNameStatus';
import { certificationApi, type IdentityEntered } from '@/services/certificationService';
import type { PersonRecord } from '@/services/personalCenterService';
import { CardPhotos } from './CardPhotos';
import { ReviewState } from './ReviewState';

interface Props {
  /** What was handed in before. */
  before: PersonRecord | null;
  onSent?: () => unknown;
}

/** The last sign of a number may be an X. */
const IDENTITY_NUMBER = /^[\dXx]*$/;

/** Name, number and both sides of the identity card, for the platform to review. */
export function IdentityForm({ before, onSent }: Props) {
  // The defaults cover both a missing record and missing fields, so a first-time user starts with
  // four empty strings.
  const { id, status, userName = '', identityNum = '', identityFront = '', identityBack = '' } = before ?? {};
  // The earlier record only sets the starting values; a later change of `before` doesn't overwrite
  // what was typed.
  const [form, setForm] = useState<IdentityEntered>({ userName, identityNum, identityFront, identityBack });
  // Stays true once something was edited, even if the old text is typed in again. It keeps refused
  // papers from being sent again untouched.
  const [isChanged, setChanged] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const [, send] = useSend();
  const isLocked = status === REAL_NAME.underReview;
  // A single empty field is enough to disable the button.
  const isComplete = Object.values(form).every(Boolean);

  const change = (entered: Partial<IdentityEntered>) => {
    // Merges into the newest state and not into the `form` of some render. An upload may end long
    // after it began, and a name typed meanwhile would otherwise be lost.
    setForm((held) => ({ ...held, ...entered }));
    setChanged(true);
  };

  const submit = async () => {
    try {
      // An `id` means that a record exists, which is then sent again under it; without one the
      // papers are filed under the user's id.
      if (id) await certificationApi.postPersonInforAgain({ ...form, id }, true);
      else await certificationApi.postPersonInfor({ ...form, userId: AppStorage.get('Id') ?? '' }, true);
      // Reached only when the request succeeded.
      AppStorage.save('userAuthState', REAL_NAME.underReview);
    } finally {
      // Sent after a failure too. As there is no `catch`, the error still goes on to `send`.
      events.emit('RefreshAuthenticationStatus');
    }
  };

  return (
    <Page
      title="实名认证"
      scroll
      mainButton={
        isLocked ? undefined : { text: '提交审核', disabled: !isChanged || !isComplete, onPress: () => setAsking(true) }
      }
    >
      <NoticeBar text="请准确填写个人的身份证件信息，身份证件信息认证后将不可随意更改！" />
      <FormCard title="基本信息">
        <InputRow
          title="姓名"
          required
          editable={!isLocked}
          placeholder="请输入真实姓名"
          maxLength={10}
          value={form.userName}
          onChangeText={(name) => change({ userName: name })}
        />
        <NumberRow
          title="身份证"
          required
          editable={!isLocked}
          placeholder="请输入身份证号"
          maxLength={18}
          pattern={IDENTITY_NUMBER}
          keyboardType="default"
          autoCapitalize="characters"
          autoCorrect={false}
          value={form.identityNum}
          onChangeText={(number) => change({ identityNum: number })}
        />
      </FormCard>
      <CardPhotos
        up={form.identityFront}
        down={form.identityBack}
        isLocked={isLocked}
        onChange={(side, address) => change(side === 'up' ? { identityFront: address } : { identityBack: address })}
      />
      {Boolean(status) && <ReviewState isWaiting={isLocked} />}
      <ConfirmModal
        type="confirm"
        modalVisible={isAsking}
        content="确认信息无误提交"
        rightBtnClick={() => send(submit, { doneText: '提交成功，等待审核', tell: onSent })}
        onClose={() => setAsking(false)}
      />
    </Page>
  );
}
