/*
 * Reviews a house whose address was not found, and lets the approver match it to an estate and a
 * door. The record loads first and its audit is put into state, which starts the second load, the
 * agent's feedback; the page counts as ready only when that has arrived. The door is chosen on
 * other screens and comes back through an event, while the estate is set directly. On passing,
 * both are combined into the address that is sent.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { ApprovalDetailPage } from '@/component/shared/approval/ApprovalDetailPage';
import { type Fact, FactGroup } from '@/component/shared/approval/FactGroup';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { HousePlaceRows } from '@/component/shared/forms/HousePlaceRows';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { useEvent } from '@/core/events';
import { type Load, useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { isCode } from '@/core/utils/isCode';
import type { LocationAuditRecord, LocationFeedback } from '@/services/approvalRecords';
import { approvalApi } from '@/services/approvalService';
import type { DoorAddress, EstateSummary } from '@/services/estateService';

/**
 * The status in which the card for matching an estate is shown; in any other the approver sees the
 * facts alone.
 */
const WAITS = 1;

/** An agent has not found the address of a house; whoever passes it chooses the right one. */
export default function ApprovalNoDictionaryDetail({ params }: ScreenProps<{ taskId?: string }>) {
  // The steps that choose a door come back without it.
  const [{ taskId = '' }] = useState(params);
  const [selectEstate, setSelectEstate] = useState<EstateSummary>();
  // Belongs to `selectEstate`: a door is only meaningful together with the estate it was chosen
  // for.
  const [detailInformation, setDetailInformation] = useState<DoorAddress>();
  // The event's name is also given to `HousePlaceRows` as `asker`; the two must stay equal, or the
  // chosen door would not arrive here.
  useEvent('ApprovalNoDictionaryDetailInformation', setDetailInformation);
  // A copy of the audit inside the record, kept because the feedback load runs outside the page's
  // own and needs its id and house type.
  const [audit, setAudit] = useState<Audit>();
  // Waits until there is an audit, then runs again only for another audit id; a reload that brings
  // the same id leaves the feedback as it is.
  const feedback = useLoad(
    async () => audit && approvalApi.getHouseLocationAuditDetail(audit.id, audit.houseType),
    [audit?.id],
    { isWaiting: !audit },
  );

  // The address to pass with, or undefined and a toast. The estate is asked for first, as the door
  // depends on it. The `id` is that of the audit, while the estate's own goes out as `estateId`.
  const matchedAddress = (id: string) => {
    if (!selectEstate) return void Toast.show('请上传楼盘名称');
    if (!detailInformation) return void Toast.show('请选择具体地址');
    // Picks the needed fields by name, so anything else that came with the event is not sent.
    const { buildingCell, buildingNumberId, floor, doorplate, locationId } = detailInformation;
    return { estateId: selectEstate.id, buildingCell, buildingNumberId, floor, doorplate, locationId, id };
  };

  return (
    <ApprovalDetailPage
      title="无字典房源审核"
      taskId={taskId}
      getRecord={async () => {
        // Uses the id kept from the first render, so a later change of the params cannot switch
        // the record.
        const record = await approvalApi.getLocationAuditDetail(taskId);
        // Setting the audit here is what releases the feedback load. Without a record it becomes
        // undefined, and that load goes on waiting.
        setAudit(record?.locationAuditPageVO);
        return record;
      }}
      isReady={feedback.status === 'ready'}
      getPass={({ locationAuditPageVO }) => matchedAddress(locationAuditPageVO.id)}
      below={({ status, locationAuditPageVO }) => (
        <>
          <FeedbackCard load={feedback} houseType={locationAuditPageVO.houseType} />
          {isCode(status, WAITS) && (
            <TitledCard title="匹配楼盘信息">
              <HousePlaceRows
                asker="ApprovalNoDictionaryDetailInformation"
                estate={selectEstate}
                onEstate={(estate) => {
                  setSelectEstate(estate);
                  // A door of the previous estate must not be passed with the new one; clearing it
                  // makes `matchedAddress` ask for a door again.
                  setDetailInformation(undefined);
                }}
                door={detailInformation}
              />
            </TitledCard>
          )}
        </>
      )}
    >
      {({ locationAuditPageVO: audit }) => (
        <TitledCard title="详情">
          <FactGroup facts={[...matchOf(audit), ...applicationOf(audit)]} />
        </TitledCard>
      )}
    </ApprovalDetailPage>
  );
}

type Audit = LocationAuditRecord['locationAuditPageVO'];

/**
 * Rows for an address that was already matched; without an estate name there are none, and the
 * card begins with the application.
 */
const matchOf = (audit: Audit): Fact[] => {
  if (!audit.matchingEstateName) return [];
  const { matchingBlock, matchingCell, matchingFloor, matchingDoorplate } = audit;
  // The floor falls back only on null or undefined, so floor 0 is kept. Block "3", no cell, floor
  // 0 and doorplate "101" give "3---0-101".
  const door = [matchingBlock || '-', matchingCell || '-', matchingFloor ?? '-', matchingDoorplate || '-'];
  return [
    ['楼盘名称：', audit.matchingEstateName],
    ['楼栋信息：', door.join('-')],
  ];
};

const applicationOf = ({ createBy, phone, createStore, createTime }: Audit): Fact[] => [
  ['创建人姓名：', createBy || '-'],
  ['创建人电话：', phone || '-'],
  ['创建人店组名称：', createStore || '-'],
  ['申请时间：', createTime],
];

/**
 * Indexed by the feedback's `type`: 1 is the first real text, 0 a dash, and a number beyond 2
 * finds undefined.
 */
const feedbackTypes = ['-', '仅反馈无字典房源', '反馈无字典房源并创建房源'];

/**
 * Pairs each photo list with its label in the order of display. A list may be undefined; the card
 * treats it as empty and leaves the row out.
 */
const photosOf = (feedback: LocationFeedback) =>
  [
    ['房产证图：', feedback.imgList],
    ['楼盘名称图：', feedback.nameList],
    ['栋座图：', feedback.blockList],
    ['单元图：', feedback.blockCellList],
    ['楼层图：', feedback.floorList],
    ['门牌图：', feedback.doorplateList],
  ] as const;

/** The address as the agent knows it. */
const FeedbackCard = ({ load, houseType }: { load: Load<LocationFeedback>; houseType: Audit['houseType'] }) => (
  <LoadedCard title="原房源反馈信息" load={load}>
    {(feedback) => (
      <>
        <FactGroup
          facts={[
            ['反馈类型：', feedbackTypes[feedback.type]],
            ['委托类型：', isCode(houseType, 0) ? '买卖' : '租赁'],
            ['楼盘名称：', feedback.estateName],
            ['栋座：', feedback.block],
            ['单元：', feedback.cell || '-'],
            ['楼层：', feedback.floor],
            ['门牌：', feedback.doorplate || '-'],
          ]}
        />
        {photosOf(feedback).map(
          ([label, photos = []]) => photos.length > 0 && <PhotoRow key={label} label={label} photos={photos} />,
        )}
      </>
    )}
  </LoadedCard>
);

/**
 * The label is drawn as a fact row of its own above the photos, which keeps it in line with the
 * facts before it.
 */
const PhotoRow = ({ label, photos }: { label: string; photos: string[] }) => (
  <>
    <FactGroup facts={[[label, '']]} />
    <PhotoBlock photos={photos} canSave />
  </>
);
