import Trash2 from 'lucide-react-native/icons/trash-2';
import Upload from 'lucide-react-native/icons/upload';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { AppStorage } from '@/core/AppStorage';
import type { Authenticate } from '@/core/api/Authenticate';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { entrustApi } from '@/services/entrustService';
import type { HouseTypeItem, HouseTypeVideo } from '@/services/newHomeRecords';

/** The platform needs a moment before the record is without the video. */
const SETTLING = 1000;

export async function deleteHouseVideo(houseVideoId: string) {
  await entrustApi.deleteHouseVideo({ houseVideoId });
  Toast.show('删除成功');
  setTimeout(() => events.emit('changeHouseBelongShop'), SETTLING);
}

const mayDelete = ({ userId }: HouseTypeVideo, { newHouseDeleteVideo }: Authenticate) =>
  newHouseDeleteVideo || String(userId) === String(AppStorage.get('Id'));

/** What the user can do about the promotional video of a house type: upload one, or delete the one there is. */
export function videoActionOf({ houseDetailVideoInfoVO: video }: HouseTypeItem) {
  const rights = AppStorage.get<Authenticate>('Authenticate') ?? {};
  if (video?.hasUpload) return mayDelete(video, rights) ? 'delete' : undefined;
  const canUpload = rights.newHouseUploadVideo && NavigationService.hasRoute('UploadHousePopularizeVideo');
  return canUpload ? 'upload' : undefined;
}

export function HouseTypeVideoButton({ item, houseId }: { item: HouseTypeItem; houseId?: string }) {
  const [, run] = useBusy();
  const action = videoActionOf(item);
  if (!action) return null;

  const Icon = action === 'upload' ? Upload : Trash2;
  const onPress = () =>
    action === 'upload'
      ? NavigationService.goPage({ houseId, houseType: 'new', houseModelId: item.id }, 'UploadHousePopularizeVideo')
      : void run(() => deleteHouseVideo(item.houseDetailVideoInfoVO?.id ?? '')).catch(() => undefined);

  return (
    <Pressable style={styles.button} hitSlop={scaleSize(5)} onPress={onPress} accessibilityRole="button">
      <Icon size={scaleSize(24)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
      <Text style={styles.text}>{action === 'upload' ? '上传视频' : '删除视频'}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(6) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.THEME },
});
