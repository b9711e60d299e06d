/*
 * Searches courses by name, starting only when the user submits. The page keeps the text being
 * typed apart from the name last submitted; the latter mounts the result list and drives its
 * requests. Tapping a result opens the course's detail page.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { useFocus } from '@/component/shared/lists/useFocus';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { AppStorage } from '@/core/AppStorage';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { collegeApi } from '@/services/collegeService';
import { CourseCardHorizontal } from '../parts/CourseCardHorizontal';

/** Courses by their names. */
export default function CourseSearch() {
  const { closeScreen } = useScreen();
  // Follows the field with every change, spaces included; it is trimmed where it is used.
  const [typed, setTyped] = useState('');
  // Undefined until the first submit, which keeps the result list unmounted and sends no request.
  // An empty submit is not undefined, so it does mount the list. Submitting the same name twice
  // changes no state and starts no new search.
  const [courseName, search] = useState<string>();

  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <View style={styles.head}>
        <IconButton icon={ChevronLeft} label="返回" size={48} color={TEXT_COLOR.TITLE} onPress={closeScreen} />
        <View style={styles.field}>
          <SearchBar
            ref={useFocus()}
            value={typed}
            onChangeText={setTyped}
            onSubmit={() => search(typed.trim())}
            placeholder="搜索课程名称"
          />
        </View>
      </View>
      <WatermarkContainer>
        {courseName !== undefined && <Found courseName={courseName} typed={typed.trim()} />}
      </WatermarkContainer>
    </View>
  );
}

/**
 * Keeps the paged list in a component of its own, so that its hook first runs when there is a name
 * to look for. courseName is what is requested; typed, the current input, only picks what an empty
 * result shows.
 */
function Found({ courseName, typed }: { courseName: string; typed: string }) {
  const list = usePagedList(
    (pageIndex) => {
      // Read anew for each page requested. Without a stored region the request carries an empty
      // string in place of the one-element list.
      const city = AppStorage.get('regionCode');
      return collegeApi.getCourseList({
        data: { courseName, cityCodeList: city ? [city] : '' },
        pageIndex,
        pageSize: 10,
      });
    },
    [courseName],
  );
  // An empty result names the keyword if the field holds one, and otherwise shows a general text
  // for no data.
  return (
    <PagedList
      list={list}
      skeleton="examineList"
      failureText="加载失败, 点击重新加载"
      onEndReachedThreshold={0.1}
      empty={
        typed ? (
          <NothingFound keyword={typed} ellipsis="" />
        ) : (
          <EmptyStates Type="loadingFailed" StatesText="暂无数据" _Flex />
        )
      }
      renderItem={(course) => (
        <PressableCard
          style={styles.row}
          onPress={() =>
            NavigationService.goPage({ id: course.id ?? '', categoryName: course.courseCategoryName }, 'CourseDetail')
          }
        >
          <CourseCardHorizontal item={course} pageType="search" />
        </PressableCard>
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  head: { flexDirection: 'row', alignItems: 'center', paddingLeft: scaleSize(20) },
  field: { flex: 1, marginLeft: -scaleSize(8) },
  row: { paddingHorizontal: scaleSize(24) },
});
