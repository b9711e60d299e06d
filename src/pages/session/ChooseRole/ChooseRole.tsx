/*
 * Runs the two steps by which a user moves to another city, brand or role. The present role is
 * read once and marks the starting choices. Leaving the city step loads brands and roles first and
 * shows the role step only when both have come; changing the brand there loads its roles in place.
 * Confirming sends the chosen role to the server through enterApp. All choices are held here, and
 * the two pages get them as props.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Page } from '@/component/shared/page/Page';
import { StepsHeader } from '@/component/shared/page/StepsHeader';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { latestOnly } from '@/core/latestOnly';
import { isSameId } from '@/core/utils/isSameId';
import {
  accountService,
  type UserBrand,
  type UserCity,
  type UserRole,
  type UserRoleGroup,
} from '@/services/accountService';
import { enterApp } from '@/store/actions/loginActions';
import { useAppDispatch } from '@/store/appStore';
import { CityPage } from './CityPage';
import { RolePage } from './RolePage';
import { isPresentRole, isSameBrand, readPresentRole, SHARED_BRAND } from './roleChoice';

/**
 * An array is a finished load, and an empty one means that the brand has no roles in this city.
 */
export type Roles = UserRoleGroup[] | 'loading' | 'failed';

/**
 * Groups without roles are dropped, so an empty result means that there is nothing to choose.
 */
async function loadRoles(city: UserCity, brand: UserBrand) {
  const groups = await accountService.getUserRoleList({ brandId: brand.brandId ?? '', region: city.region }, true);
  return (groups ?? []).filter(({ roles }) => roles?.length);
}

/** The brand that the user works for, or else the first that has roles for him in the city. */
async function findRoles(city: UserCity, brands: UserBrand[], brandId: UserBrand['brandId'] | undefined) {
  const isOwn = (brand: UserBrand) => isSameBrand(brand.brandId, brandId);
  // With brands shared, A and B and the user working for B, the order is B, shared, A. The
  // requests go one at a time and stop at the first brand that has roles. A request that fails
  // ends the whole search.
  for (const brand of [...brands.filter(isOwn), ...brands.filter((one) => !isOwn(one))]) {
    const groups = await loadRoles(city, brand);
    if (groups.length) return { brand, groups };
  }
  // No brand has roles: the role page opens on the shared brand with an empty list.
  return { brand: SHARED_BRAND, groups: [] };
}

/** The same person in another city, brand or role. */
export default function ChooseRole() {
  const dispatch = useAppDispatch();
  const [present] = useState(readPresentRole);
  const cities = useLoad(() => accountService.userCityList(), []);
  const [chosenCity, setChosenCity] = useState<UserCity>();
  // The user's own pick wins. Before that it is the present city, once the list has loaded and if
  // it is in it.
  const city = chosenCity ?? cities.data?.find(({ cityCode }) => isSameId(cityCode, present.cityCode));

  const [isRolePage, setIsRolePage] = useState(false);
  const [cityStep, setCityStep] = useState('城市');
  const [brandList, setBrandList] = useState([SHARED_BRAND]);
  const [selectBrand, setSelectBrand] = useState(SHARED_BRAND);
  const [roles, setRoles] = useState<Roles>([]);
  const [selectRole, setSelectRole] = useState<UserRole>();
  // Tells whether a brand's answer still belongs to the latest request. Kept in a ref so that all
  // renders share one counterpart.
  const newestRoles = useRef(latestOnly()).current;
  const [, run] = useBusy();

  // State is set only after both requests have succeeded, so a failure leaves the city page as it
  // was.
  const openRolePage = async () => {
    if (!city) return;
    try {
      const own = await accountService.getUserBrandList({ region: city.region }, true);
      const brands = [SHARED_BRAND, ...(own ?? [])];
      const { brand, groups } = await findRoles(city, brands, present.brandId);
      // A brand change made on an earlier visit to the role page may still be loading. Its answer
      // must not replace the roles set below.
      newestRoles.cancel();
      setBrandList(brands);
      setSelectBrand(brand);
      setRoles(groups);
      // Preselects the present role if it is among those loaded; otherwise nothing is selected.
      setSelectRole(groups.flatMap((group) => group.roles).find((role) => isPresentRole(present, city, role)));
      setCityStep(city.cityName);
      setIsRolePage(true);
    } catch {
      // The city stays open; the user has read why.
    }
  };

  // The old selection is dropped at once because it belongs to the previous brand. When brand A
  // and then B are pressed, a late answer for A fails the isNewest test and is ignored.
  const changeBrand = async (brand: UserBrand) => {
    if (!city) return;
    const isNewest = newestRoles.begin();
    setSelectBrand(brand);
    setSelectRole(undefined);
    setRoles('loading');
    // A failure becomes a value, so it passes the same test as a result and an outdated one isn't
    // shown.
    const loaded = await loadRoles(city, brand).catch(() => 'failed' as const);
    if (isNewest()) setRoles(loaded);
  };

  // The brand sent is the one on the role itself, not the one selected in the left column.
  const switchRole = async () => {
    if (!city || !selectRole) return;
    const { brandId, roleCode } = selectRole;
    const choice = { brandId: brandId ?? '', region: city.region, roleCode };
    await dispatch(enterApp(() => accountService.switchUserRole(choice)));
  };

  // The city page is hidden and not unmounted, so its search text and scroll position are still
  // there after going back. The role page is mounted afresh each time.
  return (
    <Page title="切换角色">
      <StepsHeader steps={[cityStep, '角色']} />
      <View style={[styles.page, isRolePage && styles.hidden]}>
        <CityPage cities={cities} city={city} onChoose={setChosenCity} onNext={() => run(openRolePage)} />
      </View>
      {isRolePage && (
        <RolePage
          brandList={brandList}
          selectBrand={selectBrand}
          onChooseBrand={changeBrand}
          roles={roles}
          selectRole={selectRole}
          onChooseRole={setSelectRole}
          isPresent={(role) => isPresentRole(present, city, role)}
          onBack={() => setIsRolePage(false)}
          onConfirm={() => run(switchRole)}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, hidden: { display: 'none' } });
