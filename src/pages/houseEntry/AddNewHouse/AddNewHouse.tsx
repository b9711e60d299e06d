/*
 * Settles where a new house stands and lets the server judge that place before the second step
 * opens. The estate is picked in the card, while the door arrives through the 'detailInformation'
 * event; both are held in local state together with the kind, and all three are watched for the
 * leave question. The main button checks estate, then door, then calls validByLocation. A valid
 * answer carries the place and the clue on to AddNewHouseOne, and any other answer ends in a
 * toast.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { addressText } from '@/component/shared/forms/HousePlaceRows';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import type { DoorAddress, EstateSummary } from '@/services/estateService';
import { houseApi } from '@/services/houseService';
import { KINDS, PlaceCard } from '../parts/PlaceCard';

/** A clue of the call centre. */
export interface Clue {
  callCenterLogId?: string;
  callCenterLogType?: number;
  ownerInfo?: { name?: string; phoneNumber?: string };
}

interface Params {
  /** 0 for a sale, 1 for a rent. */
  tabIndex?: number | null;
  callCenter?: Clue;
}

const RIGHTS = ['houseModulespreownedHouseAdd', 'houseModulesrentHouseAdd'] as const;

/** The first step to a new house: where it is, and whether it is known already. */
export default function AddNewHouse({ params }: ScreenProps<Params>) {
  // The params are read once, so later params change neither the clue nor the kind. A missing
  // callCenter becomes {}, which inputOf later takes as no clue.
  const [{ tabIndex, callCenter = {} }] = useState(params);
  const [selectIndex, setSelectIndex] = useState(tabIndex === 1 ? 1 : 0);
  const [selectEstate, setSelectEstate] = useState<EstateSummary>();
  const [detailInformation, setDetailInformation] = useState<DoorAddress>();
  const { leave, question } = useFormLeaving({ selectIndex, selectEstate, detailInformation });
  useEvent('detailInformation', setDetailInformation);

  const chooseKind = (kind: number) => {
    const rights = AppStorage.get('Authenticate');
    // The kind is also the position in RIGHTS: 0 asks for the first right, 1 for the second.
    // Without stored rights the switch is refused.
    if (rights?.[RIGHTS[kind]]) setSelectIndex(kind);
    else Toast.show('暂无权限');
  };
  const goNext = async () => {
    if (!selectEstate) return Toast.show('请选择楼盘');
    if (!detailInformation) return Toast.show('请选择具体地址');
    const { id: estateId, name: selectEstateI } = selectEstate;
    // unitId and selectTitle stay out of the location check; the rest of the door goes along with
    // the estate.
    const { unitId, selectTitle, ...door } = detailInformation;
    // A failed request turns into undefined, and the step then ends here with the choices kept.
    const found = await houseApi.validByLocation({ estateId, ...door }, selectIndex === 0).catch(() => undefined);
    if (!found) return;
    if (found.isValid) {
      const address = addressText(detailInformation, '暂无数据');
      const place = { estateId, selectEstateI, detailInformation, address };
      const next = { tabIndex: selectIndex, selectIndexI: KINDS[selectIndex], ...place, callCenter };
      NavigationService.goPage(next, 'AddNewHouseOne');
    } else if (found.type === 0) {
      Toast.show(
        `该房源已存在，房源编号${found.houseCode ?? ''}，如您搜索不到该房源编号，则该房源可能是签约中，请勿重复提交`,
        { lines: 3, duration: 4000, hideOnPress: true },
      );
    } else Toast.show('该房源和资料盘房源重复，请进入资料盘认领');
  };

  return (
    <Page title="新增房源" backClick={leave} mainButton={{ text: '下一步', onPress: goNext }}>
      <PlaceCard
        kind={selectIndex}
        onKind={chooseKind}
        estate={selectEstate}
        onEstate={(estate) => {
          // A door belongs to its estate, so both change together. Otherwise goNext could send the
          // new estate's id with a door of the old one.
          setSelectEstate(estate);
          setDetailInformation(undefined);
        }}
        door={detailInformation}
      />
      <ConfirmModal {...question} />
    </Page>
  );
}
