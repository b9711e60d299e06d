/*
 * Shows one lesson of a course and lets the user switch to another from a sheet, without leaving
 * the page. The lesson on show is local state that starts from the route's parameters; the course
 * record is loaded separately and serves the film cover. Choosing a lesson in the sheet replaces
 * that state and closes the sheet.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize, windowSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CourseClassItem } from '@/services/collegeRecords';
import { collegeApi } from '@/services/collegeService';
import { AttachmentList } from '../parts/AttachmentList';
import { CourseText } from '../parts/CourseText';
import { OutlineList } from '../parts/OutlineList';
import { PlayCover } from '../parts/PlayCover';

interface Params {
  /** Of the course. */
  id: string;
  /**
   * Should be one of the very objects in onlineList, since its place is looked up by reference.
   */
  courseData: CourseClassItem;
  /** All its lessons. */
  onlineList: CourseClassItem[];
}

/** One lesson of a course: its film, its text and its papers. */
export default function OutlineDatail({ params: { id, courseData, onlineList } }: ScreenProps<Params>) {
  // The parameter only gives the first value; later choices live here.
  const [lesson, setLesson] = useState(courseData);
  const [isListed, setListed] = useState(false);
  // An empty record until the answer arrives, so the cover is first rendered without course data.
  // Switching lessons loads nothing, as only the id matters.
  const { data: course = {} } = useLoad(() => collegeApi.getCourseDetail(id), [id]);
  const { classTitle, classContent, classAttachment, classVideo } = lesson;

  // The sheet stands beside Page, not in it: a new lesson changes Page's key and remounts it,
  // while the sheet stays mounted and can close. Its list scrolls beyond 60% of the window height,
  // 480 of 800.
  return (
    <>
      <Page
        // Each lesson begins at its top.
        key={onlineList.indexOf(lesson)}
        title="课程大纲"
        scroll
        mainButton={{ text: '课程目录', onPress: () => setListed(true) }}
      >
        <PlayCover course={course} courseId={id} videoUrl={classVideo} />
        <Text style={styles.title} accessibilityRole="header">
          {classTitle}
        </Text>
        {Boolean(classContent) && <CourseText html={classContent ?? ''} />}
        <AttachmentList papers={classAttachment ?? []} />
      </Page>
      <TitledSheet isOpen={isListed} title="课程目录" onClose={() => setListed(false)}>
        <ScrollView style={{ maxHeight: windowSize().height * 0.6 }}>
          <OutlineList
            lessons={onlineList}
            current={lesson}
            onOpen={(next) => {
              // Gives Page a new key, and with it a fresh scroll position.
              setLesson(next);
              setListed(false);
            }}
          />
        </ScrollView>
      </TitledSheet>
    </>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: scaleSize(24),
    paddingTop: scaleSize(28),
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
    backgroundColor: '#FFFFFF',
  },
});
