/*
 * Loads a course by its id, reports the visit, and shows the course with a star, a way to share
 * and, for some kinds, a bar for enrolling. Marking and enrolling both go through one function
 * that sends the request, tells other screens by events and loads the course again. The star
 * therefore turns with the reloaded course and not with the tap. Below the head, the tabs come
 * from the course and remember the chosen one by its key.
 */
import Share2 from 'lucide-react-native/icons/share-2';
import Star from 'lucide-react-native/icons/star';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { Loading } from '@/component/shared/overlays/Loading';
import { LoadedPage } from '@/component/shared/page/LoadedPage';
import { Page } from '@/component/shared/page/Page';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useLoad } from '@/core/hooks/useLoad';
import { measured } from '@/core/measured';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { LINE_COLOR } from '@/core/ThemeTokens';
import type { CourseDetailRecord } from '@/services/collegeRecords';
import { collegeApi } from '@/services/collegeService';
import { takesEnrolment } from '../parts/courseTexts';
import { CourseHead } from './CourseHead';
import { bodiesOf } from './courseBodies';
import { EnrolBar } from './EnrolBar';
import { LecturerCard } from './LecturerCard';

/** A course: its film, its texts and papers, and a place in it. */
export default function CourseDetail({ params: { id } }: ScreenProps<{ id: string; categoryName?: string }>) {
  const load = useLoad(() => collegeApi.getCourseDetail(id), [id]);
  // Runs once for each id and not again when the course is reloaded. Its failure is swallowed, so
  // it cannot disturb the page.
  useEffect(() => {
    collegeApi.getBrowseAdd({ courseId: id, learnDuration: 0 }).catch(() => undefined);
  }, [id]);

  return (
    <LoadedPage title="课程详情" load={load} skeleton="details">
      {(course) => <CoursePage course={course} id={id} reload={load.reload} />}
    </LoadedPage>
  );
}

/**
 * Defined outside the page so that it stays the same component from render to render. It takes
 * only a size; its colour is fixed.
 */
const Marked = ({ size }: { size?: number }) => <Star size={size} color="#F5A623" fill="#F5A623" />;

interface Props {
  course: CourseDetailRecord;
  id: string;
  reload: () => Promise<void>;
}

function CoursePage({ course, id, reload }: Props) {
  const { isFavourite, favouriteId = '', posterBackGroundUrl, courseCategoryName } = course;

  // A function, asked once the answer is there, because the screen may have been left in the
  // meantime.
  const isOpen = useIsOpen();
  const [, run] = useBusy();
  const change = (send: () => Promise<void>, done: string) =>
    run(async () => {
      // Success and failure both become a boolean, so a refusal does not throw and the reload
      // below is still reached.
      const isDone = await Loading.during(send()).then(
        () => true,
        () => false,
      );
      if (isDone) {
        // Over another course it would seem to speak of that one.
        if (isOpen()) Toast.show(done);
        // Sent even if this screen has been closed, since the lists elsewhere have to follow the
        // change all the same.
        events.emit('refreshCollegeFavoritesList');
        events.emit('refreshCourseList');
      }
      // After a refusal too: the last place may be gone, or only the answer was lost.
      await reload();
    });
  // A mark is removed by its own favouriteId but set by the id of the course. The reload after
  // setting it brings the favouriteId that a later removal needs.
  const mark = () =>
    isFavourite
      ? change(() => collegeApi.postFavoritesCancel(favouriteId), '取消收藏')
      : change(() => collegeApi.postFavoritesAdd(id), '收藏成功');
  const share = () => {
    if (posterBackGroundUrl) NavigationService.goPage({ id, posterBackGroundUrl }, 'CourseShare');
    else Toast.show('暂无分享海报');
  };

  // False for kinds without enrolment, which leaves the page without a bar.
  const footer = takesEnrolment(courseCategoryName) && (
    <EnrolBar
      course={course}
      onEnrol={() => void change(() => collegeApi.postSignUpAdd(id), '报名成功')}
      onCancel={() => void change(() => collegeApi.postSignUpCancel(id), '取消报名')}
    />
  );
  // Takes the same footer as the Page, so the padding at the end of the scroller fits what is
  // really drawn.
  const roomBelow = useRoomBelow({ footer }, true);

  return (
    <Page
      title="课程详情"
      rightIconExtro={isFavourite ? Marked : Star}
      rightIconExtroLabel={isFavourite ? '取消收藏' : '收藏'}
      rightExtroClick={() => void mark()}
      rightIcon={Share2}
      rightIconLabel="分享"
      rightClick={share}
      footer={footer}
    >
      <CourseBody course={course} id={id} roomBelow={roomBelow} />
    </Page>
  );
}

/** The tabs stay at the top while what belongs to one of them scrolls by. */
function CourseBody({ course, id, roomBelow }: Omit<Props, 'reload'> & { roomBelow: number }) {
  const bodies = bodiesOf(course, id);
  // A key and not a position, so the choice holds if a reload changes the set of tabs. With
  // nothing chosen, or a key that is gone, findIndex gives -1 and Math.max makes it 0, the first
  // tab.
  const [chosen, setChosen] = useState<string>();
  const index = Math.max(
    bodies.findIndex(({ key }) => key === chosen),
    0,
  );
  const scroller = useRef<ScrollView>(null);
  const [height, setHeight] = useState(0);
  // A ref, because it is read only when a tab is tapped and needs no render.
  const headHeight = useRef(0);

  const choose = (position: number) => {
    setChosen(bodies[position].key);
    // Scrolling by the height of the head brings the tabs to the top edge and the new body to its
    // beginning.
    scroller.current?.scrollTo({ y: headHeight.current, animated: true });
  };

  // With a view 700 high and tabs of 50, the body is at least 650, so even a short one lets the
  // head scroll away completely. The View around the tabs is drawn even when there are none,
  // because sticky headers are counted by child and the body would move into that place.
  return (
    <ScrollView
      ref={scroller}
      bounces={false}
      stickyHeaderIndices={STICKY}
      onLayout={measured((place) => setHeight(place.height))}
    >
      <View
        style={styles.head}
        onLayout={measured((place) => {
          headHeight.current = place.height;
        })}
      >
        <CourseHead course={course} id={id} />
      </View>
      <View>
        {bodies.length > 0 && (
          <CaptionTabs captions={bodies.map(({ key }) => key)} index={index} onChange={choose} style={styles.tabs} />
        )}
      </View>
      <View style={[styles.body, { minHeight: height - TABS, paddingBottom: roomBelow }]}>
        {bodies.length ? <TabPages pages={bodies} index={index} /> : <LecturerCard course={course} />}
      </View>
    </ScrollView>
  );
}

/**
 * The second child of the ScrollView, the one around the tabs.
 */
const STICKY = [1];
/**
 * Sets the height of the tabs and is subtracted for the body; the two have to match.
 */
const TABS = scaleSize(100);

const styles = StyleSheet.create({
  head: { paddingBottom: scaleSize(24) },
  body: { backgroundColor: '#FFFFFF' },
  tabs: {
    height: TABS,
    backgroundColor: '#FFFFFF',
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
});
