/*
 * Shows the college's start page: a search entry on top, then banners and one section of courses
 * for each category that has any. The categories are loaded first and their courses after them, as
 * each course request needs a category's id. Banners load on their own beside this, but appear
 * only once the sections are there. Both use the region kept in storage.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { SearchEntry } from '@/component/shared/lists/SearchEntry';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { pendingRequests } from '@/core/http/PendingRequests';
import { whatCame } from '@/core/http/request';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { CourseCategory } from '@/services/collegeRecords';
import { collegeApi } from '@/services/collegeService';
import { takesEnrolment } from '../parts/courseTexts';
import { CourseBanners } from './CourseBanners';
import { CourseSection } from './CourseSection';

/** Some courses of a kind: two rows of two cards, or three rows. */
async function loadSection(category: CourseCategory) {
  // Only the first page is asked for, and its size follows the layout: 3 for a category that takes
  // enrolment, 4 for the others.
  const reply = await collegeApi.getCourseList({
    data: {
      courseCategoryId: category.id,
      courseName: '',
      shelfStatus: 2,
      cityCodeList: [AppStorage.get('regionCode') ?? ''],
    },
    pageIndex: 1,
    pageSize: takesEnrolment(category.categoryName) ? 3 : 4,
  });
  // A reply without data counts as no courses. The category travels along, since the section needs
  // it for its key and its props.
  return { category, courses: reply?.data ?? [] };
}

async function loadSections() {
  // Taken before the first await; the course requests, which start only after the categories have
  // come, are then run through it.
  const step = pendingRequests.steps();
  const categories = (await collegeApi.getCourseCategoryList()) ?? [];
  // The course requests start together, one for each category, instead of waiting for one another.
  const sections = await step(() => whatCame(categories.map(loadSection)));
  // Drops a section that is missing as well as one without courses. Of A with 3 courses, B with
  // none and an undefined one, only A is left.
  return sections.flatMap((section) => (section?.courses.length ? [section] : []));
}

/**
 * No answer becomes an empty list, so the banners get an array in either case.
 */
const loadBanners = async () =>
  (await collegeApi.getRotationChartList({ cityCode: AppStorage.get('regionCode') ?? '' })) ?? [];

/** What the college has to teach. */
export function CollegeHomeTab() {
  const { closeScreen } = useScreen();
  const load = useLoad(loadSections, []);
  // Handed on as a whole load rather than as data, so slow or failed banners do not hold back the
  // sections.
  const banners = useLoad(loadBanners, []);
  // Becomes the padding at the end of the scrolled content, so that the last section can be
  // scrolled clear of what lies below.
  const roomBelow = useRoomBelow({ footer: true }, true);

  return (
    <>
      <View style={styles.header}>
        <IconButton icon={ChevronLeft} label="返回" size={48} color={TEXT_COLOR.TITLE} onPress={closeScreen} />
        <SearchEntry
          placeholder="搜索课程名称"
          onPress={() => NavigationService.goPage({}, 'CourseSearch')}
          style={styles.search}
        />
      </View>
      <View style={styles.body}>
        <LoadedRecord load={load} skeleton="details">
          {(sections) => (
            <ScrollView contentContainerStyle={{ paddingBottom: roomBelow }}>
              <CourseBanners load={banners} />
              {sections.map((section) => (
                <CourseSection key={section.category.id} {...section} />
              ))}
            </ScrollView>
          )}
        </LoadedRecord>
      </View>
    </>
  );
}

/**
 * body takes all the height that the header leaves, which gives the scroll view its bounds.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    height: scaleSize(88),
    paddingLeft: scaleSize(20),
    paddingRight: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  search: { flex: 1 },
  body: { flex: 1 },
});
