/*
 * Lets the user change the certificate pictures of one member. The stored pictures in the
 * handed-over record fill the picker, the picker's paths give the count and go out on saving, and
 * the tell callback emits the event on which the member detail page reloads its record.
 */
import { StyleSheet, Text } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { useSend } from '@/component/shared/forms/useSend';
import { Page } from '@/component/shared/page/Page';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { usePhotos } from '@/component/shared/photos/usePhotos';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type RosterMember, rosterApi } from '@/services/rosterService';

/**
 * Both the picker's limit and the right side of the count, so one picture held reads 1/2.
 */
const MOST = 2;

/** The pictures of somebody's certificates, as his store keeps them. */
export default function CertificationRoster({ params: { userInfo } }: ScreenProps<{ userInfo?: RosterMember }>) {
  const { closeScreen } = useScreen();
  const [, send] = useSend();
  const { paths, block } = usePhotos({ limit: MOST, stored: userInfo?.attachmentUrlList ?? [] });

  // Sends the list of paths as the picker holds it at that moment, not the difference from the
  // stored one. The two photo addresses go back as they came, null if missing, as nothing here
  // changes them.
  const save = () =>
    send(
      () =>
        rosterApi.postMemberUpdata({
          id: userInfo?.id ?? '',
          attachmentUrlList: paths,
          photoUrl: userInfo?.photoUrl ?? null,
          onePhotoUrl: userInfo?.onePhotoUrl ?? null,
        }),
      { tell: () => events.emit('refreshMemberDetailListen') },
    );

  return (
    <Page
      title="证件上传"
      scroll
      footer={<Button line text="取消" onPress={closeScreen} style={styles.cancel} />}
      mainButton={{ text: '确认', onPress: save }}
    >
      <TitledCard title="证件上传" beside={<Text style={styles.count}>{`${paths.length}/${MOST}`}</Text>}>
        <PhotoBlock {...block} column={3} />
      </TitledCard>
    </Page>
  );
}

const styles = StyleSheet.create({
  cancel: { flex: 1 },
  count: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});
