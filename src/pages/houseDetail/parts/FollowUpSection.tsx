import SquarePen from 'lucide-react-native/icons/square-pen';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { FollowUpEntry } from '@/services/houseRecords';
import { followUpMarks } from './followUpMarks';

interface Props {
  /** Not there before they were loaded. */
  followUps?: FollowUpEntry[];
  isShowButton: boolean;
  /** The house was opened from the visitors of a web shop: nothing is written there. */
  isReadOnly: boolean;
  onMore: () => void;
  onAdd: () => void;
}

const SHOWN = 2;

/** The first notes on a house. */
export function FollowUpSection({ followUps, isShowButton, isReadOnly, onMore, onAdd }: Props) {
  const shown = (followUps ?? []).slice(0, SHOWN);
  const isShort = isShowButton && shown.length < SHOWN;
  return (
    <TitledCard title="跟进" onMore={isShowButton ? onMore : undefined} style={isShort && styles.short}>
      {shown.map((entry, index) => (
        <View key={entry.id} style={[styles.entry, index === 0 && styles.first]}>
          <Avatar onePhotoId={entry.authorPhotoId} style={styles.photo} />
          <View style={styles.texts}>
            <View style={styles.line}>
              <Text style={styles.author} numberOfLines={1}>
                {entry.author}
              </Text>
              {followUpMarks(entry).map((mark) => (
                <Text key={mark} style={styles.mark}>
                  {mark}
                </Text>
              ))}
              <Text style={styles.time}>{entry.createTime}</Text>
            </View>
            <Text style={styles.content} numberOfLines={3}>
              {entry.content}
            </Text>
          </View>
        </View>
      ))}
      {followUps && !shown.length && isShowButton && <AddLink isDisabled={isReadOnly} onPress={onAdd} />}
    </TitledCard>
  );
}

function AddLink({ isDisabled, onPress }: { isDisabled: boolean; onPress: () => void }) {
  const color = isDisabled ? TEXT_COLOR.TEXT_X_COLOR : TEXT_COLOR.TEXT_BLUE_VV_COLOR;
  return (
    <Pressable style={styles.add} disabled={isDisabled} onPress={onPress} accessibilityRole="button">
      <SquarePen size={scaleSize(32)} color={color} strokeWidth={1.75} />
      <Text style={[styles.addText, { color }]}>添加跟进信息</Text>
    </Pressable>
  );
}

const PHOTO = scaleSize(64);

const styles = StyleSheet.create({
  short: { height: scaleSize(406) },
  entry: { flexDirection: 'row', gap: scaleSize(20) },
  first: { paddingBottom: scaleSize(24), borderBottomWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10), minHeight: scaleSize(36) },
  author: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  time: { marginLeft: 'auto', fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  mark: {
    paddingHorizontal: scaleSize(8),
    borderRadius: scaleSize(4),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.T_999,
    backgroundColor: BACKGROUND_COLOR.BG_F5F5F5,
  },
  content: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.T_666 },
  add: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: scaleSize(10) },
  addText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
});
