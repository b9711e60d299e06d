import { Validators } from '@/core/Validators';

/** Rooms, parlours, bathrooms, kitchens. */
export type Huxing = readonly [string, string, string, string];

/** What every form that enters a house asks for; numbers stand as they were typed. */
export interface HomeForm {
  name: string;
  phoneNumber: string;
  weChartId: string;
  telePhoneNumber: string;
  huxing: Huxing;
  area: string;
  facekey: readonly number[];
  /** 万 for a sale, 元 a month for a rent. */
  salePrice: string;
}

/** Besides that, what belongs to a house on the market. */
export interface BaseForm extends HomeForm {
  propertyOwnerName: string;
  houseTypeImgUrl: string;
  minimumPrice: string;
  watchTime?: number;
  /** Whether there is a second contact. */
  isValid: boolean;
  otherContactName: string;
  otherContactTel: string;
  otherContactRelation?: number;
}

export const emptyHome: HomeForm = {
  name: '',
  phoneNumber: '',
  weChartId: '',
  telePhoneNumber: '',
  huxing: ['', '', '', ''],
  area: '',
  facekey: [],
  salePrice: '',
};

export const emptyBase: BaseForm = {
  ...emptyHome,
  propertyOwnerName: '',
  houseTypeImgUrl: '',
  minimumPrice: '',
  isValid: false,
  otherContactName: '',
  otherContactTel: '',
};

export type Check = readonly [isWrong: boolean, text: string];

/** What the user is told first. */
export const faultIn = (checks: readonly Check[]) => checks.find(([isWrong]) => isWrong)?.[1];

const { checkout_mobliePhone, checkout_ZUOJI, NumberRegular } = Validators;

export const ownerChecks = ({ name, phoneNumber, telePhoneNumber }: HomeForm): Check[] => [
  [!name, '请填写业主姓名'],
  [!phoneNumber, '请填写业主手机号码'],
  [!checkout_mobliePhone(phoneNumber), '请输入正确手机号码'],
  [Boolean(telePhoneNumber) && !checkout_ZUOJI(telePhoneNumber), '请输入正确座机号码'],
];

export const contactChecks = (form: BaseForm): Check[] =>
  form.isValid
    ? [
        [!form.otherContactName, '请填写其他联系人姓名'],
        [!form.otherContactTel, '请填写其他联系人手机号码'],
        [!checkout_mobliePhone(form.otherContactTel), '请输入正确手机号码'],
        [form.otherContactRelation === undefined, '请选择其他联系人与业主关系'],
      ]
    : [];

export const layoutCheck = ({ huxing }: HomeForm): Check => [huxing.includes(''), '请填写正确的户型'];
export const areaCheck = ({ area }: HomeForm): Check => [!NumberRegular(area), '请填写面积'];
export const faceCheck = ({ facekey }: HomeForm): Check => [!facekey.length, '请选择朝向'];
export const priceCheck = ({ salePrice }: HomeForm, text: string): Check => [!NumberRegular(salePrice), text];

/** The second contact as it is sent. */
export const contactOf = ({ otherContactName, otherContactTel, otherContactRelation }: BaseForm) => ({
  otherContactName,
  otherContactTel,
  otherContactRelation,
});

/** In the names of the platform. */
export const layoutOf = ({ huxing: [rooms, parlor, bathroom, kitchen] }: HomeForm) => ({
  rooms,
  parlor,
  bathroom,
  kitchen,
});
