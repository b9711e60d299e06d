/*
 * Shows one complaint about a house and lets it be passed here or rejected on another screen. The
 * record is loaded by id and business type, and one load feeds the house card, the report and the
 * action bar. A second load, inside the report, fetches the user card shown as the maintainer. The
 * screen loads again when its refresh event fires.
 */
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { ApprovalActionBar } from '@/component/shared/approval/ApprovalActionBar';
import { FactGroup } from '@/component/shared/approval/FactGroup';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { HouseStatusCard } from '@/component/shared/houseCards/HouseStatusCard';
import { MISSING } from '@/component/shared/houseCards/reviewedHouse';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { LabelledPhotos } from '@/component/shared/papers/LabelledPhotos';
import { useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { isCode } from '@/core/utils/isCode';
import { type TipOffRecord, tipOffExamineApi } from '@/services/tipOffExamineService';
import { PASSED, tipOffStates, WAITING } from '../parts/auditStates';
import { judgeTipOff, type TipOffParams } from '../parts/judgements';
import { reasonText } from './reasonText';

/** The report of a wrong listing, to be passed or rejected. */
export default function HouseTipOffExamineDetail({ params }: ScreenProps<TipOffParams>) {
  // The tab index isn't used for loading. It travels on with the params to the judgement and the
  // reject screen.
  const { id, businessType, tabIndex } = params;
  // Both values are dependencies because both are in the request.
  const detail = useLoad(() => tipOffExamineApi.getHouseTipOffExamineDetail({ id, businessType }), [id, businessType]);
  useEvent('refreshHouseTipOffExamineDetail', detail.reload);
  const [, run] = useBusy();
  // Business type 0 is a sale. This one flag picks the price unit and the list in which the reason
  // ids are looked up.
  const isForSale = isCode(businessType, 0);

  // Run through useBusy by the action bar. The message depends on the result of judgeTipOff, so a
  // falsy answer shows nothing here.
  const pass = async () => {
    if (await judgeTipOff(params, { status: PASSED })) Toast.show('已通过');
  };

  return (
    <View style={styles.screen}>
      <Page title="审核详情" scroll style={styles.page}>
        <LoadedRecord load={detail} skeleton="LcertificateDetail">
          {(tipOffDetail) => (
            <>
              <HouseStatusCard
                house={reviewedHouse(tipOffDetail, isForSale)}
                status={tipOffStates[tipOffDetail.status]}
              />
              <Report tipOff={tipOffDetail} isForSale={isForSale} />
            </>
          )}
        </LoadedRecord>
      </Page>
      <ApprovalActionBar
        canExamine={isCode(detail.data?.status, WAITING)}
        onPressReject={() => NavigationService.goPage({ id, businessType, tabIndex }, 'TipOffRejectReason')}
        onPressPass={() => run(pass)}
      />
    </View>
  );
}

/**
 * Renames the record's fields to those of the status card. The order of rooms matters because the
 * four counts carry no labels: rooms, parlor, bathroom, kitchen.
 */
const reviewedHouse = (house: TipOffRecord, isForSale: boolean) => ({
  photo: house.imgUrl,
  name: house.name,
  code: house.houseCode,
  rooms: [house.houseTypeRooms, house.houseTypeParlor, house.houseTypeBathroom, house.houseTypeKitchen],
  area: house.area,
  price: house.salePrice,
  priceUnit: isForSale ? '万' : '元/月',
});

function Report({ tipOff, isForSale }: { tipOff: TipOffRecord; isForSale: boolean }) {
  // A record without a creator gives an empty id, which holds the next load back; one without
  // files gives an empty list, so the photo block is left out.
  const { createId = '', uploadFileList = [] } = tipOff;
  // Kept apart from the main load, so the other facts show at once and the name and phone read as
  // missing until this answers.
  const userInfo = useLoad(() => tipOffExamineApi.getDetailUserCard(createId), [createId], { isWaiting: !createId });
  return (
    <TitledCard title="举报详情">
      <FactGroup
        facts={[
          ['举 报 人:', tipOff.createBy || MISSING],
          ['举报时间:', tipOff.createTime || MISSING],
          ['举报理由:', reasonText(tipOff, isForSale)],
          ['房源维护人:', userInfo.data?.userName || MISSING],
          ['维护人手机号:', userInfo.data?.phone || MISSING],
          ['业主手机号:', tipOff.ownerPhone || MISSING],
          ...(tipOff.remark ? ([['驳回原因:', tipOff.remark]] as const) : []),
        ]}
      />
      {uploadFileList.length > 0 && <LabelledPhotos label="举报附件:" photos={uploadFileList} />}
    </TitledCard>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, page: { gap: scaleSize(16) } });
