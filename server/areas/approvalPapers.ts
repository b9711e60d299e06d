import { DEFAULT_API } from '@/core/api';
import type { CertificateApprovalRecord } from '@/services/approvalRecords';
import type { Area } from '../area';
import { type HousePaper, type PaperKind, paperReviews } from '../world/housePapers';
import { storeOf } from '../world/stores';
import { roomsOf } from './approvalHouses';
import { detailHead } from './approvalRows';
import { dateTime, fileAt } from './houseRows';

const rejectReasons = {
  1: '照片不清晰',
  2: '证件信息与房源不符',
  3: '缺少业主签名',
  4: '证件已过期',
  5: '证件照片不完整',
  6: '协议编号填写有误',
};

const is = <Kind extends PaperKind>(paper: HousePaper, kind: Kind): paper is HousePaper<Kind> => paper.kind === kind;

/** The one paper that the task is about, under the name of its kind. */
function paperOf(paper: HousePaper): Partial<CertificateApprovalRecord> {
  const submitted = { submitBy: paper.holder.name, submitTime: dateTime(paper.filedAt) };
  if (is(paper, 'vip')) {
    const { no, startTime, endTime, type, exchangeMoney, deposit, remark, uploadImageIds, pledgeList } = paper.content;
    return {
      vipEntrustVO: {
        ...submitted,
        entrustSerialNumber: no,
        entrustDateStart: startTime,
        entrustDateEnd: endTime,
        entrustType: type,
        exChangeMoney: exchangeMoney,
        deposit,
        // the agreement counts those who are paid from 1 on
        callObject: (pledgeList?.[0]?.pledgeType ?? 3) - 1,
        remark,
        imgId: uploadImageIds,
      },
    };
  }
  if (is(paper, 'key')) {
    const { no, keyType, keyPassword, keyCount, shopSpace, remark, uploadImageIds } = paper.content;
    return {
      keyInfoEntrustVO: {
        ...submitted,
        entrustSerialNumber: no,
        keyType,
        keyPassWord: keyPassword?.replace(/./g, '*'),
        keyCount,
        store: shopSpace,
        heirStore: storeOf(paper.holder.storeId)?.name,
        remark,
        credentialsImgId: uploadImageIds,
      },
    };
  }
  if (is(paper, 'entrust')) {
    const { no, startTime, endTime, remark, uploadImageIds } = paper.content.paper ?? {};
    return {
      writtenEntrustVO: {
        ...submitted,
        entrustNumber: no,
        entrustDateStart: startTime,
        entrustDateEnd: endTime,
        remark,
        certificateImgId: uploadImageIds,
      },
    };
  }
  if (!is(paper, 'certificate')) return {};
  const { property, identity } = paper.content;
  return {
    houseDoubleCertPropertyVO: {
      housePropertyVO: {
        createName: submitted.submitBy,
        createTime: submitted.submitTime,
        registrationDate: property?.date,
        buildingArea: property?.buildingArea,
        withinArea: property?.roomArea,
        isOwned: property?.isShared === undefined ? null : property.isShared ? 1 : 2,
        remark: property?.remark,
        imgId: property?.uploadImageIds,
      },
      identityPropertyVO: identity,
    },
  };
}

/** What approvals of a house's papers show. */
export const approvalPapersArea: Area = ({ get, post, world }) => {
  get(DEFAULT_API.GET_CERTIFICATE_DETAIL_HOUSE_INFO, (call): CertificateApprovalRecord => {
    const task = world.approvals.readOf(paperReviews, call.id, call.user);
    const { paper } = task.about;
    const { house } = paper;
    return {
      ...detailHead(task, call.user),
      ...paperOf(paper),
      houseId: house.id,
      businessType: house.kind === 'trade' ? 0 : 1,
      isValid: house.bank ? 0 : 1,
      houseImg: fileAt(call, house.pictureIds[0]),
      houseName: house.community.name,
      houseCode: house.code,
      ...roomsOf(house),
      area: house.area,
      price: house.price,
    };
  });

  post(DEFAULT_API.GET_APPROVAL_REJECT_REASON_LIST, () => rejectReasons);
};
