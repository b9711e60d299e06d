/*
 * Shows the record of one member and offers the actions on it. The record loaded in Member drives
 * the page: its status decides whether the leave button appears, its disabled flag sets the text
 * and colour of the main button, and Record draws the facts. The main button merely opens a
 * question, and confirming that runs changeAccount. Pages opened from here report back through an
 * event that reloads the record.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { FactList, FactRow } from '@/component/shared/details/FactRow';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { MenuRow } from '@/component/shared/menus/MenuRow';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { events, useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type RosterMember, rosterApi } from '@/services/rosterService';
import { CardHead } from '../parts/CardHead';
import { StaffTags } from '../parts/StaffTags';

/**
 * The one type shown by name; with another the row stays blank.
 */
const IDENTITY_CARD = 1;
/**
 * Both the leave button and the editing of pictures depend on this status.
 */
const WORKS_HERE = 1;

/** Somebody on the books: his account, his papers, and the way out. */
export default function RosterMemberDetail({ params: { userId } }: ScreenProps<{ userId: string }>) {
  // The key mounts Member anew for another person, so an open question about the last one does not
  // carry over.
  return <Member key={userId} userId={userId} />;
}

function Member({ userId }: { userId: string }) {
  const member = useLoad(() => rosterApi.getMemberDetail(userId), [userId]);
  const [isAsking, setAsking] = useState(false);
  const [, run] = useBusy();
  // Emitted after the pictures were saved and after somebody was let go.
  useEvent('refreshMemberDetailListen', member.reload);
  const record = member.data;
  // False as long as no record is there, so the leave button is absent until then.
  const isWorking = record?.status === WORKS_HERE;
  // Names what pressing will do, not the present state: a blocked account reads '解封'. The button
  // and the question share it.
  const action = record?.disabled ? '解封' : '封号';

  /**
   * The request turns the state round: somebody else may have done that meanwhile, and an answer that was lost is looked
   * up as well.
   */
  const changeAccount = () =>
    run(async () => {
      // If either request fails, the list event is skipped, but the reload still runs; the error
      // then ends at the catch outside run.
      try {
        const { disabled } = await rosterApi.getMemberDetail(userId);
        // Sent only if the state is still the one the user saw. Say the page shows an open account
        // that somebody else has blocked meanwhile: the fresh answer is true against false here,
        // and turning it round would unblock it, so the request is left out and the reload shows
        // the new state.
        if (disabled === record?.disabled) await rosterApi.getRosterDisabledChange(userId);
        events.emit('refreshMemberListListen');
      } finally {
        // Awaited inside run, so the action is not over before the page has tried to fetch the
        // present state.
        await member.reload();
      }
    }).catch(() => undefined);

  return (
    <Page
      title="人员详情"
      scroll
      style={styles.page}
      footer={
        isWorking && (
          <Button
            type="danger"
            line
            text="离职"
            onPress={() => NavigationService.goPage({ userId: record.id }, 'DimissionConfirm')}
            style={styles.leave}
          />
        )
      }
      mainButton={
        record && {
          text: action,
          type: record.disabled ? 'success' : 'danger',
          // Nothing is sent yet; the request waits for the confirmation in the modal.
          onPress: () => setAsking(true),
        }
      }
    >
      <LoadedRecord load={member} skeleton="singleImgeLine">
        {(loaded) => <Record member={loaded} />}
      </LoadedRecord>
      <ConfirmModal
        type="confirm"
        modalVisible={isAsking}
        showTitle={false}
        content={`请确定${action}吗?`}
        rightBtnText="确定"
        rightBtnClick={changeAccount}
        onClose={() => setAsking(false)}
      />
    </Page>
  );
}

/**
 * Draws the loaded record: photo and name on top, then the account and the papers. The row for the
 * pictures has two forms, a menu row leading to the upload page for a member who works here and a
 * plain fact row for one who has left.
 */
function Record({ member }: { member: RosterMember }) {
  const { name, photoUrl, onePhotoId, photoId, certificateType, attachmentUrlList: pictures } = member;
  // The list may be missing as well as empty; both count as no pictures.
  const hasPictures = Boolean(pictures?.length);
  // Hands over the whole member, because the upload page starts from the stored pictures and sends
  // the id and photo addresses back with them.
  const editPictures = () => NavigationService.goPage({ userInfo: member }, 'CertificationRoster');
  const mayEdit = member.status === WORKS_HERE;
  // Built once for both forms of the row; with pictures it is false and draws nothing.
  const none = !hasPictures && (
    <>
      <View style={styles.dot} />
      <Text style={styles.none}>暂无</Text>
    </>
  );
  return (
    <>
      <CardHead photo={onePhotoId || photoId} avatar={photoUrl}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <StaffTags {...member} />
      </CardHead>
      <FactList>
        <TitledCard title="基本信息" style={styles.card}>
          <FactRow label="账号" value={member.itCode || '-'} />
          <FactRow label="系统号" value={member.userCode || '-'} />
          <FactRow label="手机号" value={member.cellPhone || '-'} />
        </TitledCard>
        <TitledCard title="证件信息" style={styles.card}>
          <FactRow label="证件类型" value={certificateType === IDENTITY_CARD ? '身份证' : ''} />
          <FactRow label="证件号码" value={member.certificateNumber || '-'} />
          {mayEdit ? (
            <MenuRow title="证件图片" onPress={editPictures} style={styles.row} isLast>
              {none}
            </MenuRow>
          ) : (
            <FactRow label="证件图片" value="">
              {none}
            </FactRow>
          )}
          {hasPictures && <PhotoBlock photos={pictures ?? []} />}
        </TitledCard>
      </FactList>
    </>
  );
}

/**
 * Half of it is the radius, which makes the mark round.
 */
const DOT = scaleSize(12);

const styles = StyleSheet.create({
  page: { gap: scaleSize(20), padding: scaleSize(24) },
  leave: { flex: 1 },
  name: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_VVI_COLOR },
  card: { borderRadius: scaleSize(16) },
  /** As close to the rows beside it as they are to each other. */
  row: { marginVertical: scaleSize(-24), paddingHorizontal: 0 },
  dot: {
    alignSelf: 'center',
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: TEXT_COLOR.TEXT_E64340_COLOR,
  },
  none: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});
