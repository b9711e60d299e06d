/*
 * Offers the one action a user may take on the video of a house type, uploading or deleting, or
 * shows nothing. The choice depends on whether the record has a video, on the rights kept in
 * `AppStorage` and on who owns the video. A deletion calls the service, reports success, and a
 * second later emits `changeHouseBelongShop`, on which `useProject` reloads its record. Until then
 * the delete button hides itself through local state.
 */
import Trash2 from 'lucide-react-native/icons/trash-2';
import Upload from 'lucide-react-native/icons/upload';
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { entrustApi } from '@/services/entrustService';
import type { HouseTypeItem } from '@/services/newHomeRecords';

/** The platform needs a moment before the record is without the video. */
const SETTLING = 1000;

/**
 * Resolves without waiting for the event. If the request fails, it rejects before the toast and
 * the event, so neither claims a deletion.
 */
async function deleteHouseVideo(houseVideoId: string) {
  await entrustApi.deleteHouseVideo({ houseVideoId });
  Toast.show('删除成功');
  setTimeout(() => events.emit('changeHouseBelongShop'), SETTLING);
}

interface OwnedVideo {
  id: string;
  userId?: string | number;
}

/**
 * Read anew on each call, so changed rights count from the next render on; with none stored, both
 * flags are missing and count as no.
 */
const rights = () => AppStorage.get('Authenticate') ?? {};

/**
 * Either is enough: the general right, or being the user whose id the video carries.
 */
const mayDelete = ({ userId }: OwnedVideo) =>
  Boolean(rights().newHouseDeleteVideo) || isSameId(userId, AppStorage.get('Id'));

/** What the user can do about the promotional video of a house type: upload one, or delete the one there is. */
export function videoActionOf({ houseDetailVideoInfoVO: video }: HouseTypeItem) {
  // An existing video rules out uploading, even for a user who may not delete it.
  if (video?.hasUpload) return mayDelete(video) ? 'delete' : undefined;
  return rights().newHouseUploadVideo ? 'upload' : undefined;
}

interface Props {
  item: HouseTypeItem;
  /** The project. */
  houseId?: string;
  /**
   * Called with the video's id after the request has succeeded, before the delayed event.
   */
  onDeleted?: (id: string) => void;
}

/**
 * The video is checked first, so past that point `videoActionOf` can only answer upload or
 * undefined.
 */
export function HouseTypeVideoButton({ item, houseId, onDeleted }: Props) {
  const { id, houseDetailVideoInfoVO: video } = item;
  if (video?.hasUpload) return <DeleteVideoButton video={video} onDeleted={onDeleted} />;
  if (videoActionOf(item) !== 'upload') return null;
  const upload = () =>
    NavigationService.goPage({ houseId, houseType: 'new', houseModelId: id }, 'UploadHousePopularizeVideo');
  return <VideoButton text="上传视频" icon={Upload} onPress={upload} />;
}

/** For those who may: without a question. */
export function DeleteVideoButton({ video, onDeleted }: { video: OwnedVideo; onDeleted?: (id: string) => void }) {
  const [, run] = useBusy();
  /** The record still names it for a moment. */
  const [deleted, setDeleted] = useState<string>();
  // Keeps the id and not a plain flag, so a later video with another id gets its button back. The
  // right is checked here again because the button is exported and can be used without
  // `videoActionOf`.
  if (isSameId(video.id, deleted) || !mayDelete(video)) return null;
  // The order matters: only a finished deletion hides the button and tells the parent.
  const remove = async () => {
    await deleteHouseVideo(video.id);
    setDeleted(video.id);
    onDeleted?.(video.id);
  };
  return <VideoButton text="删除视频" icon={Trash2} onPress={() => void run(remove).catch(() => undefined)} />;
}

/**
 * `icon` is renamed because JSX needs a capitalised name for a component.
 */
const VideoButton = ({ text, icon: Icon, onPress }: { text: string; icon: typeof Upload; onPress: () => void }) => (
  <Pressable style={styles.button} hitSlop={scaleSize(5)} onPress={onPress} accessibilityRole="button">
    <Icon size={scaleSize(24)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(6) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.THEME },
});
