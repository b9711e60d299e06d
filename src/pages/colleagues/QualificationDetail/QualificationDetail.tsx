/*
 * Shows the licence of one person and lets the user submit the number of his own. Two loads run
 * side by side: one completes the holder's card, the other brings the licence record, on which the
 * body of the page depends. Whether the page is the user's own decides which requests are made and
 * whether the number can be edited. Typed text is kept apart from the record until it is
 * submitted.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSend } from '@/component/shared/forms/useSend';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { isSameId } from '@/core/utils/isSameId';
import { accountService } from '@/services/accountService';
import { personalCenterApi } from '@/services/personalCenterService';
import { qualificationApi } from '@/services/qualificationService';
import { CertificateState } from './CertificateState';
import { type Holder, HolderCard } from './HolderCard';
import { Notes } from './Notes';
import { NumberField } from './NumberField';

interface Params extends Holder {
  /** Whose licence it is; the user's own without it. */
  userId?: string;
}

/**
 * Status given to the user's own licence when the service answers with none; it opens the field at
 * once, without a press on '编辑'.
 */
const MISSING = 0;
/** States in which a number was given before. */
const LOOKED_UP = [2, 3];

/** Somebody's licence to practise; the user gives the number of his own here. */
export default function QualificationDetail({ params }: ScreenProps<Params>) {
  // The loads in Licence have empty dependency lists, so a different person is loaded only because
  // the key mounts it anew.
  return <Licence key={params.userId} {...params} />;
}

const ownCard = (): Holder => ({
  name: AppStorage.get('Name') ?? '',
  photoId: AppStorage.get('PhotoId') ?? '',
  roleName: AppStorage.get('RoleName') ?? '',
  groupName: AppStorage.get('GroupName') ?? '',
  userCode: AppStorage.get('userCode') ?? '',
});

/** Most openers know only name and photo, or not even that yet. */
async function loadHolder(userId: string, isOwn: boolean): Promise<Holder> {
  // The rest of the user's own card comes from storage through ownCard, so the score is all there
  // is to fetch.
  if (isOwn) return { goldCoins: await accountService.getUserCreditScore(userId) };
  const card = (await personalCenterApi.getUserDetailCardInfo(userId)) ?? {};
  const { userName: name, roleName, orgnzInfoVO, userCode } = card;
  // Uses "||" so that an empty onePhotoId gives way to photoId, and two empty ones to undefined.
  const photoId = card.onePhotoId || card.photoId || undefined;
  return { photoId, name, roleName, groupName: orgnzInfoVO?.storeGroupInfo?.ogzGroupName, userCode };
}

function Licence({ userId = AppStorage.get('Id') ?? '', ...given }: Params) {
  const isOwn = isSameId(userId, AppStorage.get('Id'));
  // Until this arrives, spreading its data adds nothing and the card shows what the opener gave.
  // In the card later sources win: the opener's values, then storage for the user himself, then
  // this.
  const holder = useLoad(() => loadHolder(userId, isOwn), []);
  const licence = useLoad(
    async () =>
      isOwn
        ? ((await qualificationApi.getQualificationDetail()) ?? { status: MISSING })
        : qualificationApi.getQualificationDetailByPerson(userId),
    [],
  );
  const [isEdited, setEdited] = useState(false);
  // Undefined means nothing typed yet, which is not the same as an emptied field.
  const [typed, setTyped] = useState<string>();
  const [, send] = useSend();
  // Tells listeners that the page is gone; the empty list keeps the cleanup from running before
  // the unmount.
  useEffect(() => () => events.emit('qualificationUnmount'), []);

  const record = licence.data;
  // Somebody else's licence can never be edited here. The check for undefined also lets the main
  // button read record.status without asking again.
  const isEditable = isOwn && record !== undefined && (isEdited || record.status === MISSING);
  // With a stored code of 'A1' the field starts as 'A1'; once cleared, typed is '' and "??" keeps
  // it empty, where "||" would bring 'A1' back.
  const code = typed ?? record?.code ?? '';
  // The id goes along if the record has one; a first submission has none to send.
  const submit = () =>
    send(() => qualificationApi.submitQualification({ code, ...(record?.id && { id: record.id }) }), {
      doneText: '提交成功',
      tell: () => events.emit('refreshQualificationStatus'),
    });

  return (
    <Page
      title="从业资质"
      scroll
      rightTitle={isOwn && record && !isEditable ? '编辑' : undefined}
      rightClick={() => setEdited(true)}
      mainButton={
        isEditable
          ? { text: LOOKED_UP.includes(record.status) ? '重新提交' : '提交', disabled: !code.trim(), onPress: submit }
          : undefined
      }
    >
      <HolderCard {...given} {...(isOwn && ownCard())} {...holder.data} />
      <LoadedRecord load={licence} skeleton="singleImgeLine">
        {(shown) => (
          <View style={styles.body}>
            <NumberField code={code} onChange={isEditable ? setTyped : undefined} />
            <Notes archive={shown.qualificationUrl} />
            <CertificateState record={shown} />
          </View>
        )}
      </LoadedRecord>
    </Page>
  );
}

const styles = StyleSheet.create({ body: { gap: scaleSize(20), marginTop: scaleSize(20) } });
