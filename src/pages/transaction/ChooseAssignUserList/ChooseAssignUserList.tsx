/*
 * Lists the officers who can take on an order and gives the order to the one tapped. The order
 * comes in with the route's params and the officers are loaded when the screen opens. A tap sends
 * the request through `useSend`, whose `tell` step then reports success and lets other screens
 * know by events that their data is out of date.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Avatar } from '@/component/shared/contact/Avatar';
import { useSend } from '@/component/shared/forms/useSend';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { WarrantInfo, WarrantOfficer } from '@/services/warrantRecords';
import { warrantApi } from '@/services/warrantService';

/**
 * Handed to `send` along with the message, as the time left for reading it.
 */
const READING_TIME = 500;

/** Gives an order to the officer who is tapped. */
export default function ChooseAssignUserList({ params: { warrantInfo } }: ScreenProps<{ warrantInfo: WarrantInfo }>) {
  // The empty list of dependencies means that nothing chosen on this screen loads the officers
  // again.
  const officers = useLoad(warrantApi.getAllocationWarrantList, []);
  // While a request is under way `isSending` disables every row, not just the one tapped, so the
  // order can't go to a second officer in the meantime.
  const [isSending, send] = useSend();

  // Two ids meet here: the request's `id` is that of the order, while the officer's own goes out
  // as `warrantUserId`. Swapping them would still compile if both have the same type.
  const assign = ({ id }: WarrantOfficer) => {
    const { warrantId, warrantNo } = warrantInfo;
    return send(() => warrantApi.allocationWarrant({ id: warrantId, warrantNo, warrantUserId: id }), {
      tell() {
        Toast.success('分派成功');
        // Both events are sent, since the order may be on show in a list and in its details at
        // once. They belong in `tell`, next to the success message, and not beside the request,
        // which has yet to be answered there.
        events.emit('refreshWarrantList');
        events.emit('refreshTransactionDetail');
      },
      readingTime: READING_TIME,
    });
  };

  return (
    <Page title="分派权证专员" hideUnderLine>
      <LoadedRecord load={officers} skeleton="smallList">
        {(people) => (
          <ScrollView>
            {people.map((officer) => (
              <PressableCard
                key={officer.id}
                disabled={isSending}
                onPress={() => assign(officer)}
                style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              >
                <Avatar onePhotoId={officer.onePhotoId} imgId={officer.photoId} style={styles.photo} />
                <View style={styles.texts}>
                  <Text style={styles.name} numberOfLines={1}>
                    {officer.warrantUserName || '-'}
                  </Text>
                  <Text style={styles.code}>{`系统号：${officer.userCode || '-'}`}</Text>
                </View>
              </PressableCard>
            ))}
          </ScrollView>
        )}
      </LoadedRecord>
    </Page>
  );
}

/**
 * One number for width, height and, halved, the corner radius, which makes the photo round. In a
 * row of 144 its 96 leave 24 above and below.
 */
const PHOTO = scaleSize(96);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: scaleSize(144),
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  pressed: { opacity: 0.8 },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  code: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
