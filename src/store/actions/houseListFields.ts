import { actionTypes } from '@/core/actionTypes';
import { paraAt } from '@/core/houseKinds';
import type { AsyncAction } from '../appStore';
import type { HouseParameters } from '../houseParameters';
import type { HouseListAction, HouseListState } from '../slices/houseListReducer';

type Then = () => void;

export const writeField = (tabString: string, paraType: string, paraValue: unknown): HouseListAction => ({
  type: actionTypes.HOUSE_LIST_CHANGE_PARA,
  tabString,
  paraType,
  paraValue,
});

/** Several fields of one prefix at once. */
export const writeFields = (tabString: string, fields: object): HouseListAction => ({
  type: actionTypes.HOUSE_LIST_CHANGE_FIELDS,
  tabString,
  fields,
});

/** Writes a field of one tab; `then` finds it written. */
const houseListChangePara =
  <Field extends keyof HouseParameters>(
    field: Field,
    value: HouseParameters[Field],
    tabIndex: number,
    then?: Then,
  ): AsyncAction<void> =>
  (dispatch) => {
    dispatch(houseListChangeFilter(field, value, tabIndex));
    then?.();
  };

/** The same for panels and chips, which hold the field's name as data. */
const houseListChangeFilter = (field: string, value: unknown, tabIndex: number) =>
  writeField(paraAt(tabIndex), field, value);

/** Writes the field of exactly this name. */
const houseSearchChangePara =
  <Field extends keyof HouseListState>(field: Field, value: HouseListState[Field], then?: Then): AsyncAction<void> =>
  (dispatch) => {
    dispatch(writeField('', field, value));
    then?.();
  };

/** Writes what screens have chosen. */
export const houseListFields = { houseListChangePara, houseListChangeFilter, houseSearchChangePara };
