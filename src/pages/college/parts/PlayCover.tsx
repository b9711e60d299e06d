import { Pressable } from 'react-native';
import { windowSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { watermark } from '@/core/watermark';
import type { CourseRecord } from '@/services/collegeRecords';
import { CourseCover } from './CourseCover';
import { isWithdrawn } from './courseTexts';

interface Props {
  course: CourseRecord;
  /** Its film, or that of one of its lessons. */
  videoUrl?: string;
  courseId: string;
}

/** The picture at the top of a course, which leads to its film while it is on the shelf. */
export function PlayCover({ course, videoUrl, courseId }: Props) {
  const canPlay = Boolean(videoUrl) && !isWithdrawn(course);
  return (
    <Pressable
      disabled={!canPlay}
      onPress={() => NavigationService.goPage({ videoUrl, courseId }, 'CourseVideoPlay')}
      accessibilityRole={canPlay ? 'button' : 'image'}
      accessibilityLabel={canPlay ? '播放视频' : '课程封面'}
    >
      <CourseCover
        coverUrl={course.coverUrl}
        size={watermark.default.m}
        play={canPlay ? 96 : 0}
        isWithdrawn={isWithdrawn(course)}
        style={{ width: '100%', height: (windowSize().width * 9) / 16 }}
      />
    </Pressable>
  );
}
