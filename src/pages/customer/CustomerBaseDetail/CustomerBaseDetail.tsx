/*
 * Loads one customer's full record and shows it through BaseInformation, with a button in the
 * header that leads to editing. Header and content read the same load, so a reload brings both up
 * to date.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { isRecommended } from '@/core/customerOrigins';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { customerApi } from '@/services/customerService';
import { BaseInformation } from './BaseInformation';

/** Who the customer is, in full. */
export default function CustomerBaseDetail({ params: { id } }: ScreenProps<{ id: string }>) {
  const load = useLoad(() => customerApi.getCustomerDetail(id, true), [id]);
  const { data: mainData, reload } = load;
  // Whoever emits this event makes an open page fetch the record again, so edits made elsewhere
  // can appear here.
  useEvent('refreshCustomerDetail', reload);
  // Falsy until the record is there, which also keeps the button away during loading. Spreading a
  // falsy value into the props below adds nothing, so the header then has neither title nor
  // handler.
  const canEdit = mainData && !mainData.noShow && !isRecommended(mainData.refId);
  // Checks mainData again because canEdit is not tested inside this function, so TypeScript can't
  // rule out a missing record. The record itself is handed on to the edit page.
  const edit = () => mainData && NavigationService.goPage({ id, mainData }, 'EditCustomBaseInfor');

  return (
    <Page title="基本信息" {...(canEdit && { rightTitle: '修改', rightClick: edit })}>
      <LoadedRecord
        load={load}
        skeleton="noImgdetails"
        empty={<EmptyStates Type="emptyData" StatesText="客源已无效，暂不支持查看" _Flex />}
      >
        {(record) => (
          <ScrollView contentContainerStyle={styles.page}>
            <BaseInformation id={id} mainData={record} />
          </ScrollView>
        )}
      </LoadedRecord>
    </Page>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: scaleSize(16), gap: scaleSize(16) } });
