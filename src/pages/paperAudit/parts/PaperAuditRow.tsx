import Camera from 'lucide-react-native/icons/camera';
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { ReviewStamp } from '@/component/shared/details/ReviewStamp';
import { Facts } from '@/component/shared/houseCards/cardParts';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { photoAddress } from '@/core/watermark';

/** Layout units. */
export const AUDIT_ROW = scaleSize(286);

interface Props {
  /** Id or address of the house's picture. */
  photo?: string | null;
  name?: string | null;
  rooms: string;
  area: string;
  price: string;
  time?: string | null;
  /** The kind of paper. */
  paper: string;
  status?: { text: string; color: string };
  isStamped?: boolean;
  /** It was rejected. */
  isStruck?: boolean;
  onPress: () => void;
}

/** A paper of a house in a list of audits. */
export function PaperAuditRow({ isStamped = false, isStruck = false, status, onPress, ...texts }: Props) {
  const struck = isStruck && styles.struck;
  return (
    <PressableCard style={styles.row} onPress={onPress}>
      <View>
        <HousePicture uri={photoAddress(texts.photo)} style={styles.picture} />
        {isStruck && <View style={styles.veil} />}
      </View>
      <View style={styles.texts}>
        <View style={styles.top}>
          <Text style={[styles.name, struck]} numberOfLines={2}>
            {texts.name}
          </Text>
          <Text style={[styles.status, { color: status?.color }]}>{status?.text}</Text>
        </View>
        <Facts facts={[texts.rooms, texts.area]} style={struck} />
        <View style={styles.paper}>
          <Camera size={scaleSize(24)} color={TEXT_COLOR.THEME} />
          <Text style={[styles.paperText, struck]}>{texts.paper}</Text>
          {isStruck && <View style={styles.veil} />}
        </View>
        <Text style={[styles.price, struck]}>{texts.price}</Text>
        <Text style={[styles.time, struck]}>{texts.time}</Text>
      </View>
      {isStamped && <ReviewStamp style={styles.stamp} />}
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: AUDIT_ROW,
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: scaleSize(16),
    borderColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    backgroundColor: '#FFFFFF',
  },
  picture: { width: scaleSize(224), height: scaleSize(206) },
  veil: { ...StyleSheet.absoluteFillObject, backgroundColor: 'rgba(255,255,255,0.4)' },
  texts: { flex: 1, gap: scaleSize(8) },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: scaleSize(16) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  status: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
  paper: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: scaleSize(6),
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(4),
    borderRadius: scaleSize(6),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR,
  },
  paperText: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.THEME },
  price: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  struck: { color: TEXT_COLOR.T_CCC, textDecorationLine: 'line-through' },
  stamp: { position: 'absolute', right: scaleSize(24), bottom: scaleSize(16) },
});
