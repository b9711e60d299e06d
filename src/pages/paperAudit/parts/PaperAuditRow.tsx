/*
 * Draws one paper of a house as a row in a list of audits. It adds the picture, the facts and a
 * badge with the kind of paper, and leaves the rest, such as name, price, time and state, to
 * AuditRow. A rejected paper has its texts struck through and its badge faded.
 */
import Camera from 'lucide-react-native/icons/camera';
import { StyleSheet, Text, View } from 'react-native';
import { AuditRow, struckText } from '@/component/shared/houseCards/AuditRow';
import type { AuditState } from '@/component/shared/houseCards/auditStates';
import { Facts } from '@/component/shared/houseCards/cardParts';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { photoAddress } from '@/core/watermark';

/** Layout units. */
export const AUDIT_ROW = scaleSize(286);

interface Props {
  /** Id or address of the house's picture. */
  photo?: string | null;
  name?: string | null;
  /**
   * Comes ready to show, as do area and price; the caller deals with missing values.
   */
  rooms: string;
  area: string;
  price: string;
  priceUnit: string;
  time?: string | null;
  /** The kind of paper. */
  paper: string;
  state?: AuditState;
  /** It was rejected. */
  isStruck?: boolean;
  onPress: () => void;
}

/** A paper of a house in a list of audits. */
export function PaperAuditRow({ photo, rooms, area, paper, ...row }: Props) {
  // False or undefined when not struck, which React Native ignores in a style list.
  const struck = row.isStruck && struckText;
  // The list reserves AUDIT_ROW for each row too, so the height must come from that constant in
  // both places.
  return (
    <AuditRow {...row} height={AUDIT_ROW} picture={<HousePicture uri={photoAddress(photo)} style={styles.picture} />}>
      <Facts facts={[rooms, area]} style={struck} />
      <View style={[styles.paper, row.isStruck && styles.faded]}>
        <Camera size={scaleSize(24)} color={TEXT_COLOR.THEME} />
        <Text style={[styles.paperText, struck]}>{paper}</Text>
      </View>
    </AuditRow>
  );
}

/**
 * The picture must stay lower than the row: 206 of 286 units leaves 80. In paper, alignSelf keeps
 * the badge as wide as its content.
 */
const styles = StyleSheet.create({
  picture: { width: scaleSize(224), height: scaleSize(206) },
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
  faded: { opacity: 0.6 },
  paperText: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.THEME },
});
