/*
 * Shows the note of a project as a PDF, with buttons in the title bar to share it through WeChat
 * and to download it. Everything comes from the record in the route params, and no request for the
 * record is made here. One address feeds all three uses: the viewer, the shared text and the
 * download. Sharing goes through the wrapper from `useWeChat`, downloading through the one from
 * `useBusy`.
 */
import Clock from 'lucide-react-native/icons/clock';
import Download from 'lucide-react-native/icons/download';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { FileDownloader } from '@/component/shared/media/FileDownloader';
import { PdfView } from '@/component/shared/media/PdfView';
import { Page } from '@/component/shared/page/Page';
import { useWeChat } from '@/component/shared/sharing/useWeChat';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { shareText } from '@/device/weChat';
import type { NewHouseDetailRecord } from '@/services/newHomeRecords';

/** What agents have to know about a project, to read, to send and to keep. */
export default function NewHouseNote({ params: { detailData } }: ScreenProps<{ detailData: NewHouseDetailRecord }>) {
  // The default covers only an undefined `noteUrl`; a null would pass through as it is.
  const { noteUrl = '', noteName, newHouseName, noteUpdateTime, noteCreateTime } = detailData;
  // Takes the share as a callback, so that the hook decides when it runs.
  const withWeChat = useWeChat();
  // Only the runner is taken; the first entry is skipped because the page draws nothing from it.
  const [, run] = useBusy();
  // Sends plain text that ends in the address, not the PDF itself. The name falls back with `||`,
  // so an empty note name also gives way to the project's name: no note name and a project A give
  // A-楼盘笔记： and then the address. The catch is needed because the press handler drops the promise,
  // and a failed share would otherwise end as an unhandled rejection.
  const shareWechat = () =>
    withWeChat(() => shareText(`${noteName || newHouseName || ''}-楼盘笔记：${noteUrl}`, 0)).catch(() => undefined);

  // A note without an update time shows its creation time under the same 更新时间 tag.
  return (
    <Page
      title="楼盘笔记"
      rightView={
        <View style={styles.controls}>
          <Pressable style={styles.share} onPress={() => void shareWechat()} accessibilityRole="button">
            <MessageCircle size={scaleSize(20)} color="#FFFFFF" fill="#FFFFFF" />
            <Text style={styles.shareText}>分享</Text>
          </Pressable>
          <IconButton
            icon={Download}
            label="下载"
            size={36}
            color={TEXT_COLOR.TITLE}
            onPress={() => void run(() => FileDownloader.download(noteUrl))}
          />
        </View>
      }
    >
      <View style={styles.times}>
        <Text style={styles.tag}>更新时间</Text>
        <Clock size={scaleSize(26)} color={TEXT_COLOR.T_999} />
        <Text style={styles.time}>{noteUpdateTime || noteCreateTime}</Text>
      </View>
      <PdfView url={noteUrl} />
    </Page>
  );
}

/**
 * `overflow: 'hidden'` on the tag makes its text background follow the rounded corners on iOS.
 */
const styles = StyleSheet.create({
  controls: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), paddingRight: scaleSize(24) },
  share: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(4),
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(8),
    borderRadius: scaleSize(24),
    backgroundColor: '#1AAD19',
  },
  shareText: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: '#FFFFFF' },
  times: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    marginBottom: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
  tag: {
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(4),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.THEME,
    backgroundColor: '#E5EDF9',
  },
  time: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
});
