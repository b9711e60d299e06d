/*
 * Shows one attached file with an icon for its kind, its name and its size, and saves it to the
 * device when pressed. While saving runs, a spinner takes the place of the download icon.
 */
import Download from 'lucide-react-native/icons/download';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { saveFile } from '@/device/saveFile';
import type { AnnouncementFile } from '@/services/announcementService';
import { fileStrToIcon, plainName, sizeText } from './attachments';

export function AttachmentRow({ file }: { file: AnnouncementFile }) {
  const [isLoading, run] = useBusy();
  // The stripped name serves for the icon, the label and the saved file alike, so what the user
  // reads is also the name handed to `saveFile`.
  const name = plainName(file.name);
  const { icon: Icon, color } = fileStrToIcon(name);

  const save = async () => {
    try {
      // There are three outcomes: a truthy result is announced as success, a thrown error as
      // failure, and a falsy result passes without any message.
      if (await saveFile(file.url, name)) Toast.show('下载成功');
    } catch {
      Toast.show('下载失败');
    }
  };

  // The size is left out when it is missing or 0, so `sizeText` is not called for an unknown size.
  // Long names are cut in the middle, which keeps the extension in sight.
  return (
    <Pressable
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={() => run(save)}
      accessibilityRole="button"
      accessibilityLabel={`下载 ${name}`}
    >
      <Icon size={scaleSize(56)} color={color} strokeWidth={1.5} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1} ellipsizeMode="middle">
          {name}
        </Text>
        {Boolean(file.size) && <Text style={styles.size}>{sizeText(file.size ?? 0)}</Text>}
      </View>
      {isLoading ? (
        <ActivityIndicator size="small" color={TEXT_COLOR.THEME} />
      ) : (
        <Download size={scaleSize(32)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
      )}
      <Text style={styles.download}>下载</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    minHeight: scaleSize(112),
    marginTop: scaleSize(16),
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR,
  },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: scaleSize(4) },
  name: { fontSize: setSpText(28), color: TEXT_COLOR.TITLE },
  size: { fontSize: setSpText(22), color: TEXT_COLOR.T_999 },
  download: { fontSize: setSpText(26), color: TEXT_COLOR.THEME },
});
