/*
 * Fills an estate card from the store for the estate that a list is narrowed to, and passes a
 * press on follow back as an action.
 */
import { EstateCard } from '@/component/shared/houseFilters/EstateCard';
import { paraAt, resAt } from '@/core/houseKinds';
import { houseListActions } from '@/store/actions/houseListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';

/** The community that a list of the house tab is narrowed to. */
export function EstateHeader({ tabIndex }: { tabIndex: 0 | 1 }) {
  const dispatch = useAppDispatch();
  // Two prefixes build the field names: the first leads to the estate's id and names, the second
  // to its average price and follow state.
  const [para, res] = [paraAt(tabIndex), resAt(tabIndex)];
  const houseList = useAppSelector((state) => state.houseList);
  const estateId = houseList[`${para}EstateID`];
  // The follow action receives the present state along with the id, and a failed request is
  // swallowed here.
  const isFollowed = houseList[`${res}HasFollowEstate`];
  return (
    <EstateCard
      estateId={estateId}
      name={houseList[`${para}EstateName`]}
      county={houseList[`${para}EstateCountryName`]}
      tradeName={houseList[`${para}EstateTradeName`]}
      price={houseList[`${res}EstateAveragePrice`]}
      unit="元/m²"
      isFollowed={isFollowed}
      onFollow={() => dispatch(houseListActions.onFollowHouseEstate(tabIndex, estateId, isFollowed)).catch(() => {})}
    />
  );
}
