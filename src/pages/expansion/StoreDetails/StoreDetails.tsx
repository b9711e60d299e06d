/*
 * Shows one store: its audit state, the facts of its company and its own, and its pictures. The
 * store and the list of opening steps are loaded separately, and the page does not wait for the
 * steps. The audit state decides what can be done next: a refused store can be handed in again by
 * a specialist, and a passed one can lead to its opening progress.
 */
import Clock from 'lucide-react-native/icons/clock';
import { StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { ApprovalStatus } from '@/component/shared/approval/ApprovalDetailPage';
import { FactGroup } from '@/component/shared/approval/FactGroup';
import { PictureGroups } from '@/component/shared/companies/PictureGroups';
import { attachmentEnum } from '@/component/shared/companies/pictureKinds';
import { picturesByKind } from '@/component/shared/companies/picturesByKind';
import { companyFacts, storeFacts } from '@/component/shared/companies/storeFacts';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { expansionApi, type StoreRecord } from '@/services/expansionService';
import { RejectionSummary } from '../parts/RejectionSummary';
import { companyStateEnum, PASSED, REFUSED, stateIn } from '../parts/states';
import { useIsSpecialist } from '../parts/useIsSpecialist';

/**
 * Shared by both groups of facts, so that missing values read the same in each.
 */
const reading = { missing: '暂无数据', knowsZero: true };

/** These two alone are nothing that leads to an opening. */
const NO_STEPS = ['Openinglist', 'eleAccount'];

/** A store of a company that joins the network. */
export default function StoreDetails({ params }: ScreenProps<{ storeDetails: { id: string } }>) {
  const { id } = params.storeDetails;
  const isSpecialist = useIsSpecialist();
  // Loads again when the id changes, and through the event below after a rejection or a renewed
  // submission.
  const load = useLoad(() => expansionApi.getStoreDetails(id), [id]);
  // Does not depend on the store, hence the empty list of dependencies.
  const steps = useLoad(() => expansionApi.getStoreOpenList(), []);
  useEvent('refreshOrgStoreDetails', load.reload);
  // Undefined until the store has loaded, so the button to hand it in again cannot appear before.
  const store = load.data;
  // One step outside NO_STEPS is enough: ['Openinglist', 'eleAccount'] gives false, and any
  // further entry makes it true. It is false as well while there is no data, which keeps the
  // progress button hidden.
  const isOpenSteps = Boolean(steps.data?.some((step) => !NO_STEPS.includes(step)));

  return (
    <Page
      title="门店信息"
      scroll
      style={styles.page}
      {...(store?.auditStatus === REFUSED &&
        isSpecialist && {
          mainButton: {
            text: '重新提交',
            // The `storeId` makes EditStore start from the stored facts and update this store
            // instead of creating another.
            onPress: () => NavigationService.goPage({ storeId: id, companyId: store.companyId }, 'EditStore'),
          },
        })}
    >
      <LoadedRecord load={load} skeleton="LcertificateDetail">
        {(record) => <Store store={record} isOpenSteps={isOpenSteps} />}
      </LoadedRecord>
    </Page>
  );
}

/**
 * Receives a loaded record, so nothing here has to deal with an absent store. The reasons for a
 * rejection appear just while the state is refused, not for a store that has since moved on to
 * another state.
 */
function Store({ store, isOpenSteps }: { store: StoreRecord; isOpenSteps: boolean }) {
  const { id, auditStatus } = store;
  const { name, color } = stateIn(companyStateEnum, auditStatus);
  // Sorted by the kinds in `attachmentEnum`, the list that the photo step of the form is built
  // from too. With no groups the picture part is left out altogether.
  const groups = picturesByKind(store.pictureMap, attachmentEnum);
  return (
    <>
      <ApprovalStatus record={{ statusValue: name, statusColor: color ?? '' }} />
      {auditStatus === REFUSED && <RejectionSummary logList={store.logList} />}
      <TitledCard
        title="公司信息"
        beside={
          auditStatus === PASSED &&
          isOpenSteps && (
            <Button
              type="primary"
              line
              size="small"
              icon={Clock}
              text="开业进度"
              onPress={() => NavigationService.goPage({ detailId: id }, 'StoreOpeningStepsDetails')}
              style={styles.progress}
            />
          )
        }
      >
        <FactGroup facts={companyFacts(store, reading)} />
      </TitledCard>
      <TitledCard title="门店信息">
        <FactGroup facts={storeFacts(store, reading)} />
      </TitledCard>
      {groups.length > 0 && <PictureGroups groups={groups} isOneAlbum canSave />}
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleSize(16) },
  progress: { width: scaleSize(208) },
});
