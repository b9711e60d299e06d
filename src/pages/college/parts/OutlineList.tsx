/*
 * Turns the lessons into numbered rows and reports a tap on one through `onOpen`. Whether a lesson
 * has content decides everything about its row: the colours, the arrow and whether it can be
 * pressed. Which lesson is current is the caller's state; this component only compares against it.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CourseClassItem } from '@/services/collegeRecords';

interface Props {
  lessons: CourseClassItem[];
  /** The one being read. */
  current?: CourseClassItem;
  /**
   * Called only for lessons with content, since the other rows are disabled.
   */
  onOpen: (lesson: CourseClassItem) => void;
}

/**
 * One of text, attachments or video is enough. An empty string or an empty attachment array counts
 * as nothing, because its length of 0 is falsy.
 */
const hasContent = ({ classContent, classAttachment, classVideo }: CourseClassItem) =>
  Boolean(classContent || classAttachment?.length || classVideo);

/** The lessons of a course by number; those that have nothing yet cannot be opened. */
export const OutlineList = ({ lessons, current, onOpen }: Props) =>
  lessons.map((lesson, index) => {
    const canOpen = hasContent(lesson);
    // Missing content wins over being current, so an empty lesson stays grey even while it is
    // selected. The comparison is by reference: `current` must be the very object from `lessons`,
    // as an equal copy would not be highlighted.
    const color = !canOpen ? TEXT_COLOR.T_CCC : lesson === current ? TEXT_COLOR.THEME : TEXT_COLOR.TITLE;
    return (
      <View key={index}>
        <Pressable
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          disabled={!canOpen}
          onPress={() => onOpen(lesson)}
          accessibilityRole="button"
        >
          <View style={[styles.badge, canOpen && styles.openBadge]}>
            <Text style={[styles.number, canOpen && styles.openNumber]}>{lesson.classSort ?? 0}</Text>
          </View>
          <Text style={[styles.title, { color }]}>{lesson.classTitle}</Text>
          {canOpen && <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.T_999} />}
        </Pressable>
        <DividerLine type={1} />
      </View>
    );
  });

/**
 * Used for width and height, and halved for the radius, so the badge stays a circle when this
 * value changes.
 */
const BADGE = scaleSize(44);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    minHeight: scaleSize(104),
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
  pressed: { backgroundColor: '#F8F9FB' },
  badge: {
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F1F2F4',
  },
  openBadge: { backgroundColor: '#EAF2FD' },
  number: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_CCC },
  openNumber: { color: TEXT_COLOR.THEME },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE },
});
