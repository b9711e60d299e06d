/*
 * Lists the photos of a survey with their room details, and the floor plan last. The same cells
 * and plan also form one list of addresses, so a tap on any photo opens a preview that leafs
 * through all of them, starting at the one tapped. `surveyRoomOf` supplies the details for each
 * cell except a title picture, which carries a badge instead. Rows are keyed by place, since
 * addresses can be absent or repeated.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ImagePreview } from '@/component/PQComponent/ImagePreview';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { SurveyCell } from '@/services/houseRecords';
import type { SurveyDescription } from '@/services/houseSurveyService';
import { surveyRoomOf } from './surveyRoomOf';

interface Props {
  cells?: SurveyCell[];
  /** The floor plan's address. */
  planUrl?: string | null;
  /** What photos can show. */
  rooms: SurveyDescription[];
}

/**
 * Matched by position with what `surveyRoomOf` returns, so the order here must follow the order
 * there. The captions are also the React keys of the columns and must stay distinct.
 */
const captions = ['功能间类型', '功能间名称', '类型'];

/** The photos of a survey one below the other; a tap shows them all in full. */
export function ReviewedPhotos({ cells = [], planUrl, rooms }: Props) {
  // In the order on the screen: with three cells and a plan, the plan has index 3. A cell without
  // an address still takes a place as an empty string, and an absent plan adds none.
  const addresses = [...cells.map(({ cellImgUrl = '' }) => cellImgUrl), ...(planUrl ? [planUrl] : [])];
  // Looks for the plain address, as `addresses` holds no watermark suffix. An address that occurs
  // twice opens at its first place.
  const open = (address: string) => ImagePreview.show({ images: addresses, index: addresses.indexOf(address) });

  return (
    <>
      {cells.map(({ cellImgUrl = '', isTitle, ...cell }, place) => (
        <View key={place} style={styles.entry}>
          <Photo address={cellImgUrl} badge={isTitle ? '标题图' : undefined} onPress={open} />
          {!isTitle && (
            <View style={styles.columns}>
              {surveyRoomOf(rooms, cell).map((room, column) => (
                <View key={captions[column]} style={styles.column}>
                  <Text style={styles.room} numberOfLines={1}>
                    {room?.name ?? '暂无'}
                  </Text>
                  <Text style={styles.caption}>{captions[column]}</Text>
                </View>
              ))}
            </View>
          )}
        </View>
      ))}
      {planUrl && (
        <View style={styles.entry}>
          <Photo address={planUrl} badge="户型图" isWhole onPress={open} />
        </View>
      )}
    </>
  );
}

interface PhotoProps {
  address: string;
  /**
   * Drawn over the top left corner and also read out: "户型图" gives the label "查看户型图". Without it
   * the label speaks of "房间图".
   */
  badge?: string;
  /** Nothing of it is cut off. */
  isWhole?: boolean;
  onPress: (address: string) => void;
}

/**
 * The picture loads with the watermark suffix, but `onPress` gets the address without it, which
 * `open` needs to find it. An empty address stays empty instead of becoming a bare suffix.
 */
const Photo = ({ address, badge, isWhole, onPress }: PhotoProps) => (
  <Pressable
    onPress={() => onPress(address)}
    accessibilityRole="button"
    accessibilityLabel={`查看${badge ?? '房间图'}`}
  >
    <NetworkPicture
      uri={address && address + watermark.default.l}
      isWhole={isWhole}
      style={[styles.photo, isWhole && styles.whole]}
    />
    {badge && <Text style={styles.badge}>{badge}</Text>}
  </Pressable>
);

const styles = StyleSheet.create({
  entry: {
    gap: scaleSize(20),
    paddingVertical: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  photo: { width: '100%', aspectRatio: 2, borderRadius: scaleSize(12), backgroundColor: '#F1F2F4' },
  whole: { backgroundColor: '#FFFFFF' },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: scaleSize(16),
    paddingVertical: scaleSize(6),
    borderTopLeftRadius: scaleSize(12),
    borderBottomRightRadius: scaleSize(12),
    overflow: 'hidden',
    backgroundColor: TEXT_COLOR.THEME,
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.T_FFF,
  },
  columns: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', gap: scaleSize(8) },
  room: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
