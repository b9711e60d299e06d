/*
 * Shows one store's record together with the steps towards its opening, both found by the detailId
 * from the route. Two loads run side by side: the record fills the state, company, store and
 * specialist blocks, while getSteps asks for the permitted steps and then for their details to
 * fill the card below. Each has its own loading state, so either part can appear before the other.
 * A user in the specialist role also gets a footer button that leads to the guide for the store's
 * owner.
 */
import Share2 from 'lucide-react-native/icons/share-2';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { SkeletonScreen } from '@/component/PQComponent/skeleton/SkeletonScreen';
import { ApprovalStatus } from '@/component/shared/approval/ApprovalDetailPage';
import { FactGroup } from '@/component/shared/approval/FactGroup';
import { ContactButton } from '@/component/shared/contact/ContactButton';
import { CopyButton } from '@/component/shared/contact/CopyButton';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { FactList, FactRow } from '@/component/shared/details/FactRow';
import { LoadedCard, LoadedPart } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { pendingRequests } from '@/core/http/PendingRequests';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { expansionApi, type StoreRecord } from '@/services/expansionService';
import { callSpecialist } from '../parts/callSpecialist';
import { StoreOpeningStepsStateEnum, stateIn } from '../parts/states';
import { useIsSpecialist } from '../parts/useIsSpecialist';
import { isConfirmed, shownSteps } from './openingSteps';
import { StepRow } from './StepRow';

/**
 * Asks first which steps the user may see, then how far the store has come, and joins both through
 * shownSteps. With no permitted steps it returns early with an empty list, and the details are not
 * requested.
 */
async function getSteps(detailId: string) {
  const step = pendingRequests.steps();
  const authorityList = await expansionApi.getStoreOpenList();
  if (!authorityList?.length) return { steps: [], storeHasConfirm: false };
  const reply = await step(() => expansionApi.getStoreOpeningStepsDetails(detailId));
  // The confirmation is read from eleAccountVO, a field that gets no row of its own; the answer
  // goes to every StepRow alike. If the reply is null, the permitted steps still appear, each
  // without data, and storeHasConfirm is false.
  return { steps: shownSteps(authorityList, reply), storeHasConfirm: isConfirmed(reply?.eleAccountVO) };
}

/** What a store has done, and has yet to do, before it opens. */
export default function StoreOpeningStepsDetails({ params: { detailId } }: ScreenProps<{ detailId: string }>) {
  const isExpandRole = useIsSpecialist();
  const store = useLoad(() => expansionApi.getStoreDetails(detailId), [detailId]);
  const opening = useLoad(() => getSteps(detailId), [detailId]);

  // The skeleton stands in only while loading without a record. Once there is data, or loading has
  // ended in whatever way, LoadedPart takes over, so loading again doesn't hide a record already
  // held. In the card a band goes before each step but the first: three steps get two bands. The
  // title is the React key, so two steps must not share one.
  return (
    <Page
      title="开业清单"
      scroll
      style={styles.page}
      footer={
        isExpandRole && (
          <Button
            type="primary"
            line
            icon={Share2}
            text="分享店东"
            onPress={() => NavigationService.goPage({}, 'shareGuideImage')}
            iconStyle={styles.shareIcon}
            style={styles.share}
          />
        )
      }
    >
      {store.data || store.status !== 'loading' ? (
        <LoadedPart load={store}>{(record) => <Store store={record} />}</LoadedPart>
      ) : (
        <SkeletonScreen _Type="LcertificateDetail" />
      )}
      <LoadedCard load={opening} title="开业清单">
        {({ steps, storeHasConfirm }) =>
          steps.map((step, index) => (
            <Fragment key={step.title}>
              {index > 0 && <View style={styles.band} />}
              <StepRow {...step} storeHasConfirm={storeHasConfirm} />
            </Fragment>
          ))
        }
      </LoadedCard>
    </Page>
  );
}

/**
 * Lays out the loaded record. An absent company or store name stays blank, while an absent or
 * empty legal person shows a dash. The parts of the address are joined without a separator, and
 * missing ones are dropped first.
 */
function Store({ store }: { store: StoreRecord }) {
  const { expandName, expandPhone } = store;
  // A missing openingStatus counts as 0 and shows 未开业. A code outside the table, say 5, gives the
  // name '-' and no color, hence the empty fallback for the color below.
  const { name, color } = stateIn(StoreOpeningStepsStateEnum, store.openingStatus);
  return (
    <>
      <ApprovalStatus record={{ statusValue: name, statusColor: color ?? '' }} />
      <TitledCard title="公司信息">
        <FactGroup
          facts={[
            ['公司名称：', store.companyName ?? ''],
            ['公司法人：', store.legalPerson || '-'],
          ]}
        />
      </TitledCard>
      <TitledCard title="门店信息">
        <FactGroup
          facts={[
            ['门店名称：', store.name ?? ''],
            ['具体地址：', [store.cityName, store.countryName, store.address].filter(Boolean).join('')],
          ]}
        />
      </TitledCard>
      <Specialist name={expandName} phone={expandPhone} />
    </>
  );
}

/** Who has handed the store in, and helps it until it opens. */
const Specialist = ({ name, phone }: { name?: string | null; phone?: string | null }) => (
  <View style={styles.specialist}>
    <View style={styles.facts}>
      <FactList>
        <FactRow label="拓展专员：" value={name || '-'} />
        <FactRow
          label="专员电话："
          value={phone || '-'}
          valueStyle={Boolean(phone) && styles.phone}
          style={styles.number}
        >
          {phone && <CopyButton text={phone} />}
        </FactRow>
      </FactList>
    </View>
    <View style={styles.side}>
      <ColorLabel text="拓展专员" tone="blue" />
      {phone && <ContactButton way="call" name="拓展专员" onPress={() => callSpecialist(phone)} />}
    </View>
  </View>
);

/**
 * In the specialist block, facts takes the free width and side keeps its own at the right. There
 * space-between puts the label at the top and the call button at the bottom; without a phone
 * number only the label is left.
 */
const styles = StyleSheet.create({
  page: { gap: scaleSize(16) },
  share: { flex: 1 },
  shareIcon: { width: scaleSize(36), height: scaleSize(36), marginRight: scaleSize(12) },
  specialist: {
    flexDirection: 'row',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  /** Across the whole page, which the card does not reach. */
  band: { height: scaleSize(16), marginHorizontal: scaleSize(-32), backgroundColor: '#F5F5F5' },
  facts: { flex: 1, justifyContent: 'center', gap: scaleSize(16) },
  number: { alignItems: 'center' },
  phone: { color: TEXT_COLOR.THEME },
  side: { alignItems: 'flex-end', justifyContent: 'space-between', gap: scaleSize(16) },
});
