/*
 * Answers four requests about what sales and rentals bring to brands, stores and people. The
 * summary and the list both start from `found`, which checks the role and filters by range, city
 * and search word, so they speak of the same deals. The two detail requests start from
 * `dealNamed`, which checks the role and picks one contract by its id. The amounts are worked out
 * elsewhere and turned with `yuan` when the reply is built.
 */
import { DEFAULT_API } from '@/core/api';
import type {
  BrandFinanceContract,
  BrandFinanceTotals,
  FinanceRange,
  StoreDealRole,
  StoreDealRoles,
} from '@/services/brandFinanceService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { textEntered } from '../entered';
import { agencyFeeOf, brandsInDeal, rebateOf, type StoreFinance, storesInDeal } from '../world/brandFinance';
import { propertyAddressOf } from '../world/contractPaper';
import { type Contract, feeOf } from '../world/contracts';
import { spanOf } from '../world/figurePeriods';
import { dealsIn } from '../world/figures';
import { yuan } from '../world/money';
import type { User } from '../world/people';
import { brandOf } from '../world/stores';
import { dealRoleName } from './housePeople';

/**
 * Shared by all four registrations, so that they can't end up on different hosts.
 */
const HOST = { host: 'configuration' } as const;

type Query = FinanceRange & { nameParm?: string };

/**
 * Runs before anything is looked up, so whoever is refused doesn't learn whether a contract
 * exists.
 */
function refuseUnlessLeading({ role }: User) {
  if (!['SJL', 'D', 'SA'].includes(role)) fail('暂无权限');
}

/**
 * `all` has to hold every store of the contract, not just the one shown, because the total is per
 * person and not per store.
 */
const rolesOf = ({ shares }: StoreFinance, { house }: Contract, all: StoreFinance[]): StoreDealRole[] =>
  shares.map(({ role, person, commission, rebate }) => {
    // People are compared as objects, so the shares must point to the same account. Somebody with
    // 300 in one store and 200 in another gets a commission of 300 in the first and a total of 500
    // in both.
    const own = all.flatMap((each) => each.shares).filter((share) => share.person === person);
    return {
      roleDesc: dealRoleName(role, house),
      userName: person.name,
      totalCommission: yuan(own.reduce((sum, share) => sum + share.commission, 0)),
      commission: yuan(commission),
      rebate: yuan(rebate),
    };
  });

/** What the network earns with the brands of its stores, for who leads it. */
export const brandFinanceArea: Area = ({ post, world }) => {
  /** The sales and rentals of the city that were signed in the range, the newest first. */
  const found = ({ user, region, body }: Call<Query>) => {
    // Checked here once for the summary and the list, which have no check of their own.
    refuseUnlessLeading(user);
    // Without a search word this is '', which every name includes, so all deals pass.
    const keyword = textEntered(body.nameParm).trim();
    return dealsIn(world, spanOf(body))
      .sort((one, other) => other.at - one.at)
      .flatMap((deal) => {
        // The kind is tested first, because a new home has no contract to take the region from.
        if (deal.kind === 'newHome' || deal.contract.house.community.area.region !== region) return [];
        const { contract } = deal;
        const brands = brandsInDeal(world, contract);
        const names = brands.flatMap(({ brandId, stores }) => [
          brandOf(brandId)?.name ?? '',
          ...stores.flatMap(({ store }) => [store.name, store.companyName]),
        ]);
        // A hit in the number, a brand or a store keeps the deal with all of its brands, not just
        // the one that matched. The totals of a search therefore include the partners in the same
        // deal.
        return [contract.number, ...names].some((name) => name.includes(keyword)) ? [{ contract, brands }] : [];
      });
  };

  post<Query>(
    DEFAULT_API.GET_BRAND_FINANCE_SUMMARY_V2,
    (call): BrandFinanceTotals => {
      const deals = found(call);
      // One entry for each brand in each deal, so a brand with two deals stands here twice. Fees
      // need both entries; the count of brands goes by distinct ids.
      const brands = deals.flatMap((deal) => deal.brands);
      const stores = brands.flatMap((brand) => brand.stores);
      // Adds the raw amounts and converts the total once, so single amounts aren't rounded before
      // they are added.
      const sum = <One>(all: One[], amountOf: (one: One) => number) =>
        yuan(all.reduce((total, one) => total + amountOf(one), 0));
      return {
        brandNum: new Set(brands.map(({ brandId }) => brandId)).size,
        totalIncome: sum(deals, ({ contract }) => feeOf(contract)),
        totalStoreAgencyFee: sum(stores, agencyFeeOf),
        totalEncourageRebate: sum(stores, rebateOf),
        totalBrandRebate: sum(brands, ({ brandFee }) => brandFee),
        totalPlatformRebate: sum(brands, ({ platformFee }) => platformFee),
      };
    },
    HOST,
  );

  // The filter runs over all deals before the page is cut, and `pageOf` gets the function that
  // shapes a row.
  post<Query & Paged>(
    DEFAULT_API.GET_BRAND_FINANCE_LIST_DATA_V2,
    (call) =>
      pageOf(
        found(call),
        call.body,
        ({ contract, brands }): BrandFinanceContract => ({
          contractId: contract.id,
          contractNo: contract.number,
          receivable: yuan(feeOf(contract)),
          address: propertyAddressOf(contract.house),
          brandFins: brands.map((brand) => ({
            brandName: brandOf(brand.brandId)?.name,
            partnerBrandFee: yuan(brand.brandFee),
            partnerPlatformFee: yuan(brand.platformFee),
            partnerSurveyFee: yuan(brand.surveyFee),
            partnerWarrantFee: yuan(brand.warrantFee),
            storeNum: brand.stores.length,
            details: brand.stores.map((each) => ({
              storeId: each.store.id,
              storeName: each.store.name,
              companyName: each.store.companyName,
              storeAgencyFee: yuan(agencyFeeOf(each)),
              encourageRebate: yuan(rebateOf(each)),
            })),
          })),
        }),
      ),
    HOST,
  );

  // A deposit is treated like an unknown id, since it is no deal with fees to share. `fail` stands
  // in place of a value here, so it must throw and not return.
  const dealNamed = (user: User, id: unknown) => {
    refuseUnlessLeading(user);
    return world.contracts.find((contract) => contract.id === id && contract.kind !== 'deposit') ?? fail('合同不存在');
  };

  post<{ contractId: string; storeId: string }>(
    DEFAULT_API.GET_BRAND_FINANCE_DETAIL_V2,
    ({ user, body }): StoreDealRole[] => {
      const contract = dealNamed(user, body.contractId);
      // All stores are worked out although one is asked for: `rolesOf` needs the others for the
      // totals. A store that has no part in the contract gets an empty list.
      const stores = storesInDeal(world, contract);
      const wanted = stores.find(({ store }) => store.id === body.storeId);
      return wanted ? rolesOf(wanted, contract, stores) : [];
    },
    HOST,
  );

  post<{ contractId: string }>(
    DEFAULT_API.GET_BRAND_FINANCE_STORE_USER_DETAIL_V2,
    ({ user, body }): StoreDealRoles[] => {
      const contract = dealNamed(user, body.contractId);
      // The third argument of the callback is the full array, which gives `rolesOf` all stores
      // without working them out again.
      return storesInDeal(world, contract).map((each, _index, stores) => ({
        storeName: each.store.name,
        companyName: each.store.companyName,
        storeAgencyFee: yuan(agencyFeeOf(each)),
        roleInfos: rolesOf(each, contract, stores),
      }));
    },
    HOST,
  );
};
