/*
 * Shows courses of one category under a heading that leads to the full list, while each card leads
 * to its own course. The name of the category settles the layout: kinds that take enrolment come
 * as rows of horizontal cards, the others as a grid of vertical ones.
 */
import { StyleSheet, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { MoreLink } from '@/component/shared/details/MoreLink';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { CourseCategory, CourseRecord } from '@/services/collegeRecords';
import { CourseCardHorizontal } from '../parts/CourseCardHorizontal';
import { takesEnrolment } from '../parts/courseTexts';
import { CourseCardVertical } from './CourseCardVertical';

interface Props {
  category: CourseCategory;
  courses: CourseRecord[];
}

/** Some courses of one kind, and the way to all of them. */
export function CourseSection({ category: { id, categoryName }, courses }: Props) {
  // Decided once for the whole section, not for each course: the card, the container and the cell
  // margin all follow it and have to agree.
  const isLed = takesEnrolment(categoryName);
  const Card = isLed ? CourseCardHorizontal : CourseCardVertical;
  return (
    <TitledCard
      title={categoryName}
      beside={<MoreLink text="更多" onPress={() => NavigationService.goPage({ id, categoryName }, 'CourseList')} />}
      style={styles.section}
    >
      <View style={isLed ? styles.rows : styles.grid}>
        {courses.map((course) => (
          <PressableCard
            key={course.id}
            style={({ pressed }) => [!isLed && styles.cell, pressed && styles.pressed]}
            onPress={() => NavigationService.goPage({ id: course.id ?? '', categoryName }, 'CourseDetail')}
          >
            <Card item={course} />
          </PressableCard>
        ))}
      </View>
    </TitledCard>
  );
}

/**
 * In the grid each cell has a margin of 8, which makes 16 between neighbours. The container's
 * margin of -8 cancels the outer ones, so the cards line up with the section's padding.
 */
const styles = StyleSheet.create({
  section: { marginTop: scaleSize(16), paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(12) },
  rows: { marginTop: -scaleSize(24) },
  /** Each card has its margin around it. */
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -scaleSize(8) },
  cell: { margin: scaleSize(8) },
  pressed: { opacity: 0.7 },
});
