import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { QrCode } from '../codes/QrCode';

interface Props {
  /** Address of a picture of the code; without code and `codeText` the agent stands alone. */
  code?: string;
  /** What a code says that is drawn here. */
  codeText?: string;
  /** Under the code. */
  caption?: string;
  /** Under the agent's name; his telephone number when absent. */
  detail?: string | null;
  /** Of his portrait; the one that belongs to the session when absent. */
  photoId?: string;
  style?: StyleProp<ViewStyle>;
}

/** The foot of a poster: the signed-in agent, and the code that leads to what he shares. */
export function PosterAgent({ code, codeText, caption = '长按识别详情', detail, photoId, style }: Props) {
  return (
    <View style={[styles.agent, style]}>
      <Avatar onePhotoId={photoId ?? AppStorage.get('PhotoId')} style={styles.photo} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {AppStorage.get('Name')}
        </Text>
        <Text style={styles.detail} numberOfLines={1}>
          {detail ?? AppStorage.get('CellPhone')}
        </Text>
      </View>
      {Boolean(code || codeText) && (
        <View style={styles.codeBox}>
          <View style={styles.code}>
            {code ? (
              <Image source={{ uri: code }} style={StyleSheet.absoluteFill} />
            ) : (
              <QrCode text={codeText ?? ''} size={CODE - 2 * EDGE} />
            )}
          </View>
          <Text style={styles.caption}>{caption}</Text>
        </View>
      )}
    </View>
  );
}

const PHOTO = scaleSize(76);
const CODE = scaleSize(128);
/** Phones find a code by the white around it. */
const EDGE = scaleSize(6);

const styles = StyleSheet.create({
  agent: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    minHeight: scaleSize(176),
    paddingHorizontal: scaleSize(28),
    paddingVertical: scaleSize(20),
    backgroundColor: '#F5F8FD',
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(4) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  detail: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
  codeBox: { alignItems: 'center', gap: scaleSize(4) },
  code: { width: CODE, height: CODE, padding: EDGE, backgroundColor: '#FFFFFF' },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_9_SIZE, color: TEXT_COLOR.T_999 },
});
