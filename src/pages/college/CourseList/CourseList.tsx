/*
 * Lists the courses of one kind, page by page, narrowed by a name, a price and a role. The search
 * field and the filter panels write into state here, and the paged list builds its requests from
 * that state. Tapping a row opens the course's detail page. The refreshCourseList event lets other
 * code have the list renewed.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ChoicePanel } from '@/component/shared/filters/ChoicePanel';
import { type Filter, FilterBar } from '@/component/shared/filters/FilterBar';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchablePage } from '@/component/shared/lists/SearchablePage';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { collegeApi } from '@/services/collegeService';
import { takesEnrolment } from '../parts/courseTexts';
import { CourseRow } from './CourseRow';

interface Params {
  /** Of the kind of courses. */
  id: string;
  /**
   * Does more than fill the title: through takesEnrolment it decides whether the price filter is
   * offered, and it goes on to the rows and the detail page.
   */
  categoryName?: string;
}

type Price = 0 | 1 | 2;
/**
 * The values go out as expenseType, except 0, which is sent as an empty string.
 */
const prices: { label: string; value: Price }[] = [
  { label: '全部', value: 0 },
  { label: '免费', value: 1 },
  { label: '付款', value: 2 },
];

/** All courses of a kind that can be had in the user's city. */
export default function CourseList({ params: { id, categoryName } }: ScreenProps<Params>) {
  const [courseName, setCourseName] = useState('');
  // Starts at 0 so that the filter shows 全部 from the beginning. Where the price filter is not
  // offered it stays 0, and no price is asked for.
  const [price, setPrice] = useState<Price | undefined>(0);
  const [role, setRole] = useState<string>();
  // Which filter panel is open, undefined for none. FilterBar sets it, and opening the search
  // clears it.
  const [panel, setPanel] = useState<string>();
  // Until the roles have arrived the role panel has an empty list of options.
  const { data: roles = [] } = useLoad(() => collegeApi.getCourseRoleList(), []);

  // The second argument has to name each prop and state value that the request reads; one left out
  // would let the list go on showing results for an old choice. The region code is not state: it
  // is read from storage whenever a page is requested.
  const list = usePagedList(
    (pageIndex) =>
      collegeApi.getCourseList({
        data: {
          courseCategoryId: id,
          courseName,
          expenseType: price || '',
          roles: role ?? '',
          shelfStatus: 2,
          cityCodeList: [AppStorage.get('regionCode') ?? ''],
        },
        pageIndex,
        pageSize: 10,
      }),
    [id, courseName, price, role],
  );
  useEvent('refreshCourseList', () => void list.renew());

  const priceFilter: Filter = {
    label: '价格',
    text: prices.find(({ value }) => value === price)?.label,
    panel: (shown) => <ChoicePanel {...shown} title="价格" options={prices} value={price} onConfirm={setPrice} />,
  };
  // Its text is set only once a role is chosen, and is then the same word as the label, not the
  // name of the role.
  const roleFilter: Filter = {
    label: '筛选',
    text: role && '筛选',
    panel: (shown) => (
      <ChoicePanel
        {...shown}
        title="适用角色"
        options={roles.map(({ roleId, roleName }) => ({ label: roleName, value: roleId }))}
        value={role}
        onConfirm={setRole}
      />
    ),
  };

  return (
    <SearchablePage
      title={categoryName || '课程'}
      placeholder="请输入课程名称"
      searchText={courseName}
      onSearch={setCourseName}
      onOpenSearch={() => setPanel(undefined)}
      hideUnderLine
    >
      <FilterBar
        left={
          <Text style={styles.count}>
            课程共<Text style={styles.number}>{list.totalRecords}</Text>个
          </Text>
        }
        open={panel}
        onOpen={setPanel}
        filters={takesEnrolment(categoryName) ? [priceFilter, roleFilter] : [roleFilter]}
      >
        <PagedList
          list={list}
          skeleton="examineList"
          failureText="加载失败, 点击重新加载"
          onEndReachedThreshold={0.1}
          renderItem={(course) => (
            <CourseRow
              course={course}
              kind={categoryName}
              onPress={() => NavigationService.goPage({ id: course.id ?? '', categoryName }, 'CourseDetail')}
            />
          )}
        />
      </FilterBar>
    </SearchablePage>
  );
}

const styles = StyleSheet.create({
  count: { paddingLeft: setSpText(8), fontSize: setSpText(26), color: TEXT_COLOR.T_666 },
  number: { color: TEXT_COLOR.THEME },
});
