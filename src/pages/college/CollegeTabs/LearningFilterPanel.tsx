/*
 * Offers three choices, the state of learning, the kind of course and its validity, inside a
 * PendingPanel that supplies a pending filter and a function to change it. Each choice passes on a
 * copy with one field replaced, so the other two survive. An unset field is '' in the filter but
 * null for a CheckBox, and each control translates both ways.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { PendingPanel, type PendingPanelProps } from '@/component/shared/filters/PendingPanel';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize, windowSize } from '@/core/metrics';
import type { LearningFilter } from '@/services/collegeRecords';
import { collegeApi } from '@/services/collegeService';

/**
 * MyLearningTab starts its lists with this and takes a filter as set once one field is truthy, so
 * an unset field has to stay falsy.
 */
export const EVERYTHING: LearningFilter = { categoryId: '', shelfStatus: '', learnState: '' };

/**
 * Both values are truthy, so "|| null" in the panel turns only '' into no choice; a value of 0
 * would be lost there.
 */
const states = [
  { label: '未学完', value: 1 },
  { label: '已学完', value: 2 },
] as const;
/**
 * The numbers run against the order shown: valid courses are 2, expired ones 1.
 */
const validities = [
  { label: '有效课程', value: 2 },
  { label: '过期课程', value: 1 },
] as const;

interface Props extends PendingPanelProps<LearningFilter> {
  /** 2: only kinds that take enrolment. */
  prelectWay?: number;
}

/** Which of the courses that somebody has learned he wants to see. */
export const LearningFilterPanel = ({ prelectWay, ...panel }: Props) => (
  <PendingPanel {...panel} empty={EVERYTHING}>
    {(pending, change) => (
      <ScrollView style={{ maxHeight: windowSize().width * 0.9 }} contentContainerStyle={styles.choices}>
        <CheckBox<(typeof states)[number], 1 | 2>
          title="全部浏览"
          listData={states}
          value={pending.learnState || null}
          hasControlled
          handleChange={(learnState) => change({ ...pending, learnState: learnState ?? '' })}
        />
        <Kinds
          prelectWay={prelectWay}
          value={pending.categoryId}
          onChange={(categoryId) => change({ ...pending, categoryId })}
        />
        <CheckBox<(typeof validities)[number], 1 | 2>
          title="课程是否有效"
          listData={validities}
          value={pending.shelfStatus || null}
          hasControlled
          handleChange={(shelfStatus) => change({ ...pending, shelfStatus: shelfStatus ?? '' })}
        />
      </ScrollView>
    )}
  </PendingPanel>
);

interface KindsProps extends Pick<Props, 'prelectWay'> {
  value: string;
  /**
   * Receives '' when the choice is taken back.
   */
  onChange: (id: string) => void;
}

/** Fill in once they are there; the panel does not wait for them. */
function Kinds({ prelectWay, value, onChange }: KindsProps) {
  // Another prelectWay loads another list. Without data there are no options, yet a categoryId
  // chosen earlier stays in the pending filter.
  const { data } = useLoad(() => collegeApi.getCourseCategoryList(prelectWay), [prelectWay]);
  return (
    <CheckBox
      title="所有形式"
      listData={(data ?? []).map(({ id, categoryName }) => ({ label: categoryName, value: id }))}
      value={value || null}
      hasControlled
      handleChange={(id?: string) => onChange(id ?? '')}
    />
  );
}

const styles = StyleSheet.create({
  choices: {
    gap: scaleSize(28),
    paddingHorizontal: scaleSize(32),
    paddingTop: scaleSize(32),
    paddingBottom: scaleSize(28),
  },
});
