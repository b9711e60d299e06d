/*
 * Draws one piece of project news as a row of a timeline, with its pictures below the text. The
 * row keeps no state: whether it is folded out and what a tap on the toggle does come from the
 * parent and are passed on together as `folding`. Entries without an image id are dropped before
 * the pictures are drawn, so the toggle appears only when there is something to unfold.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ImagePreview } from '@/component/PQComponent';
import { TimelineRow } from '@/component/shared/lists/TimelineRow';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { ProjectDynamic } from '@/services/newHomeRecords';

interface Props {
  dynamic: ProjectDynamic;
  /**
   * The time of the row above; undefined for the first row.
   */
  previousTime?: string;
  isLast: boolean;
  /** Its pictures are folded out. */
  isOpen: boolean;
  /**
   * Only reports the tap; the parent has to change `isOpen`.
   */
  onToggle: () => void;
}

/** One piece of news; its pictures fold out. */
export const DynamicRow = ({ dynamic, previousTime, isLast, ...folding }: Props) => (
  <TimelineRow
    time={dynamic.createTime}
    previousTime={previousTime}
    isLast={isLast}
    dayFormat="YYYY-MM-DD"
    timeFormat=""
    name={dynamic.dynamicTitle}
    text={dynamic.dynamicNote}
  >
    <Pictures
      addresses={(dynamic.dynamicImgs ?? []).flatMap(({ newHouseImgId }) => newHouseImgId || [])}
      {...folding}
    />
  </TimelineRow>
);

/**
 * The thumbnails ask for a marked, sized picture by a suffix on the address, while the preview
 * gets the plain addresses. It gets the whole list together with the index of the tapped one, so
 * both must come from the same filtered array; an index into the raw `dynamicImgs` would be off
 * after a dropped entry.
 */
function Pictures({ addresses, isOpen, onToggle }: Pick<Props, 'isOpen' | 'onToggle'> & { addresses: string[] }) {
  // No pictures means no toggle either, whatever `isOpen` says.
  if (!addresses.length) return null;
  // Capitalised because JSX takes a lower-case tag for a built-in element.
  const Arrow = isOpen ? ChevronUp : ChevronDown;
  return (
    <>
      {isOpen && (
        <View style={styles.pictures}>
          {addresses.map((address, index) => (
            <Pressable
              key={index}
              onPress={() => ImagePreview.show({ images: addresses, index, canSave: false })}
              accessibilityRole="button"
              accessibilityLabel={`图片${index + 1}`}
            >
              <NetworkPicture uri={address + watermark.ruze.m} style={styles.picture} />
            </Pressable>
          ))}
        </View>
      )}
      <Pressable style={styles.toggle} hitSlop={8} onPress={onToggle} accessibilityRole="button">
        <Text style={styles.toggleText}>{isOpen ? '收起' : '展开'}</Text>
        <Arrow size={scaleSize(26)} color={TEXT_COLOR.THEME} />
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(12) },
  picture: { width: scaleSize(88), height: scaleSize(88), borderRadius: scaleSize(6) },
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  toggleText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.THEME },
});
