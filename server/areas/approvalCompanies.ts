import { DEFAULT_API } from '@/core/api';
import type { CompanyApprovalRecord, StoreApprovalRecord } from '@/services/approvalRecords';
import type { CompanyRecord, PictureMap, StoreRecord } from '@/services/expansionService';
import { type Area, fail } from '../area';
import { type ApprovalKind, concerns } from '../world/approvals';
import { type CompanyApplication, companyReviews, storeReviews } from '../world/companyApplications';
import type { Account } from '../world/people';
import { placeOf, regionOf } from '../world/regions';
import { brands } from '../world/stores';
import { detailHead } from './approvalRows';

const IDENTITY_CARD = 1;

const pictureMap = (pictures: CompanyApplication['pictures']): PictureMap =>
  Object.fromEntries(
    Object.entries(pictures).map(([kind, ids = []]) => [kind, ids.map((attachmentId) => ({ attachmentId }))]),
  );

const placeFacts = (tradeAreaId: string) => {
  const { area, tradeArea } = placeOf(tradeAreaId) ?? {};
  const { cityName, provinceName } = regionOf(area?.region);
  return { area, tradeArea, cityName: `${cityName}市`, provinceName };
};

/** Companies that want to join, and the stores they want to open. */
export const approvalCompaniesArea: Area = ({ get, world }) => {
  const { approvals } = world;

  get(DEFAULT_API.GET_COMPANY_DETAIL_INFO, ({ id, user }): CompanyApprovalRecord => {
    const task = approvals.readOf(companyReviews, id, user);
    return { ...detailHead(task, user), companyApplyInfo: { id: task.about.id } };
  });
  get(DEFAULT_API.GET_STORE_APPLY_DETAIL, ({ id, user }): StoreApprovalRecord => {
    const task = approvals.readOf(storeReviews, id, user);
    return { ...detailHead(task, user), storeApplyInfo: { id: task.about.id } };
  });

  /** Papers and accounts are for those alone who have the task. */
  const applicationOf = <About extends { id: string }>(kind: ApprovalKind<About>, id: string, user: Account) => {
    const task = approvals.ofKind(kind).find((each) => each.about.id === id && concerns(each, user));
    return task ? task.about : fail('暂无权限');
  };

  get(DEFAULT_API.TZ_GET_COMPANY_DETAILS, ({ id, user }): CompanyRecord => {
    const company = applicationOf(companyReviews, id, user);
    const { area, tradeArea } = placeFacts(company.tradeAreaId);
    return {
      name: company.name,
      uccCode: company.uccCode,
      legalPerson: company.legalPerson,
      legalPersonPhone: company.phone,
      certificateType: IDENTITY_CARD,
      certificateCode: company.identityNumber,
      brandName: brands.find((brand) => brand.id === company.brandId)?.name,
      countryName: area?.name,
      tradeName: tradeArea?.name,
      address: company.address,
      accountVOList: company.accounts.map(({ type, isDefault, houseType, bank, branch, holder, number }) => ({
        accountType: type,
        isDefault,
        houseType,
        openBank: bank,
        bankSubName: branch,
        name: holder,
        account: number,
      })),
      pictureMap: pictureMap(company.pictures),
    };
  });

  get(DEFAULT_API.TZ_GET_STORE_DETAILS, ({ id, user }): StoreRecord => {
    const store = applicationOf(storeReviews, id, user);
    const { area, tradeArea, cityName, provinceName } = placeFacts(store.tradeAreaId);
    const [signDateStart, signDateEnd] = store.term;
    return {
      companyName: store.company.name,
      legalPerson: store.company.legalPerson,
      companyProvinceName: provinceName,
      companyCityName: cityName,
      companyAddress: store.company.address,
      name: store.name,
      area: store.area,
      signDateStart,
      signDateEnd,
      annualRent: store.rent,
      countryName: area?.name,
      tradeName: tradeArea?.name,
      cityName,
      address: store.address,
      gcjLongitude: tradeArea?.longitude,
      gcjLatitude: tradeArea?.latitude,
      pictureMap: pictureMap(store.pictures),
    };
  });
};
