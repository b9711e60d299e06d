/*
 * Looks after the community that a house tab is narrowed to: its average price, follow mark,
 * buildings and floors. Screens write the community's id into the tab's `EstateID` first and then
 * dispatch the loads. The price, the follow mark and the buildings are stored only if that id is
 * still the chosen one when the answer arrives. `houseSearchResetFilter` empties all of this again
 * when the community is left.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { actionTypes } from '@/core/actionTypes';
import { setPointParams } from '@/core/analytics';
import { BURIED_API } from '@/core/BURIED_API';
import { type HouseKind, kindAt, paraAt, resAt } from '@/core/houseKinds';
import { isSameId } from '@/core/utils/isSameId';
import { estateApi } from '@/services/estateService';
import { houseApi } from '@/services/houseService';
import type { AsyncAction } from '../appStore';
import type { RootState } from '../rootReducer';
import type { HouseListAction } from '../slices/houseListReducer';
import { writeField, writeFields } from './houseListFields';

type Then = () => void;

/**
 * Must be given the state as it is after the wait. With a state read before the request, a
 * community chosen meanwhile would go unnoticed.
 */
const isChosen = (state: RootState, tabIndex: number, estateId: string) =>
  isSameId(state.houseList[`${paraAt(tabIndex)}EstateID`], estateId);

/** Price and follow mark of the chosen community. */
const getEstateAveragePrice =
  (tabIndex: number, estateId: string): AsyncAction =>
  async (dispatch, getState) => {
    const estate = await estateApi.getEstateDetails(estateId);
    // The id has to be in the store before this load is dispatched; otherwise the answer is
    // dropped here, even if nothing else was chosen.
    if (!isChosen(getState(), tabIndex, estateId)) return;
    // The tab's position picks the price: 0 takes the sale price, 1 the rent. Tab 2 has no entry,
    // so null is stored.
    const prices = [estate.tradeAveragePrice, estate.rentAveragePrice];
    dispatch<HouseListAction>({
      type: actionTypes.HOUSE_SAVE_AVERAGE_PRICE,
      tabString: resAt(tabIndex),
      estateAveragePrice: prices[tabIndex] ?? null,
      hasFollowEstate: estate.hasFollowEstate,
    });
  };

const onFollowHouseEstate =
  (tabIndex: number, estateId: string, isFollowed: boolean): AsyncAction =>
  async (dispatch, getState) => {
    // `isFollowed` is the mark before the tap, so its opposite is sent. If the server refuses, the
    // call rejects here: the mark stays, and neither the toast nor the analytics point follows.
    await houseApi.followHouseEstate(estateId, !isFollowed);
    if (isChosen(getState(), tabIndex, estateId)) {
      const tabString = resAt(tabIndex);
      // The action carries the price and the mark together, so the price already in the store is
      // passed along to keep it.
      dispatch<HouseListAction>({
        type: actionTypes.HOUSE_SAVE_AVERAGE_PRICE,
        tabString,
        estateAveragePrice: getState().houseList[`${tabString}EstateAveragePrice`],
        hasFollowEstate: !isFollowed,
      });
    }
    // Shown even if another community has been chosen meanwhile, since the server has taken the
    // change by now.
    Toast.show(isFollowed ? '已取消关注' : '关注小区成功');
    setPointParams({ action: tabIndex === 0 ? BURIED_API.PERLIST_FOLLOW : BURIED_API.RENTLIST_FOLLOW });
  };

const getHouseBlock =
  (tabIndex: number, estateId: string): AsyncAction =>
  async (dispatch, getState) => {
    const blocks = (await estateApi.getEstateBlock(estateId)) ?? [];
    if (isChosen(getState(), tabIndex, estateId)) dispatch(writeField(kindAt(tabIndex), 'BlockList', blocks));
  };

const getEstateFloor =
  (tabIndex: number, estateId: string, blockId: string | null = null): AsyncAction =>
  async (dispatch) => {
    const tabString = kindAt(tabIndex);
    // Raised before the request and lowered by the action that stores the floors.
    dispatch(writeField(tabString, 'FloorListLoading', true));
    // A failure counts as no floors, so the loading mark is lowered in that case too and the
    // caller sees no rejection.
    const floors = await estateApi.getEstateFloor({ estateId, blockId }).catch(() => null);
    dispatch<HouseListAction>({
      type: actionTypes.HOUSE_SAVE_FLOOR_LIST,
      tabString,
      floorList: (floors ?? []).map((floor) => ({ id: floor, name: `${floor}层` })),
      floorListLoading: false,
    });
  };

/** Leaves the chosen community and its building; the next one has a price and a follow mark of its own. */
const houseSearchResetFilter =
  (kind: HouseKind, then?: Then): AsyncAction<void> =>
  (dispatch) => {
    // The community is spread over three prefixes: what is asked for under `Para`, the buildings
    // and floors under the bare kind, and the price and follow mark under `Res`. All three are
    // written before `then` runs, so a refresh started there no longer finds the old community.
    const noEstate = { EstateID: '', EstateName: '', EstateCountryName: '', EstateTradeName: '' };
    dispatch(writeFields(`${kind}Para`, { ...noEstate, AddressObj: {}, AddressObjUsed: {} }));
    dispatch(writeFields(kind, { BlockList: [], FloorList: [], SearchBlockModalVisible: false }));
    dispatch(writeFields(`${kind}Res`, { EstateAveragePrice: null, HasFollowEstate: false }));
    then?.();
  };

/** The community that the house tab is narrowed to. */
export const houseListEstate = {
  getEstateAveragePrice,
  onFollowHouseEstate,
  getHouseBlock,
  getEstateFloor,
  houseSearchResetFilter,
};
