/*
 * Draws the form fields for the three kinds of demand: buying second-hand, renting and buying a
 * new home. The form lives with the caller: each row shows one field of it and reports a change as
 * an object with that field alone, which comes back as a new form prop. The rows marked as
 * required for a purchase or a rent are the ones that missingIn in demandForms asks for, so a
 * change to either belongs in both; the new home marks none. The choices that the kinds have in
 * common are drawn by AnyChoices and HouseChoices.
 */
import { FormCard } from '../forms/FormCard';
import { FormPickerRow } from '../forms/FormPickerRow';
import { TextPickerRow } from '../forms/TextPickerRow';
import { ChoicesRow, RangeRow, RoomsRow } from './DemandRows';
import type { NewHomeForm, RentForm, TradeForm } from './demandForms';
import { TradeAreaRows } from './TradeAreaRows';
import type { Districts } from './useDistricts';

/**
 * Generic over the form, so that a row can only report fields which its kind of demand has.
 */
export interface FieldsProps<Form> {
  /**
   * Shown, not altered. An empty check-in date, for instance, is displayed as 请选择 while the form
   * keeps its empty array, which is what missingIn looks for.
   */
  form: Form;
  /**
   * Gets only what has changed, such as { price: ['300', '500'] }. The caller has to merge it into
   * the form; replacing the form with it would lose the other fields.
   */
  onChange: (changed: Partial<Form>) => void;
  /**
   * Handed on to the trade area rows, which load the districts and look up names with it.
   */
  districts: Districts;
}

/** What somebody looks for who buys a second-hand home. */
export const TradeFields = ({ form, onChange, districts }: FieldsProps<TradeForm>) => (
  <>
    <FormCard>
      <TextPickerRow
        Title="购房目的"
        Require
        Type="purpose"
        text={form.purpose}
        onPick={(purpose) => onChange({ purpose })}
      />
      <RangeRow title="心理价位" required range={form.price} unit="万元" onChange={(price) => onChange({ price })} />
      <RangeRow title="面积" required range={form.square} unit="m²" onChange={(square) => onChange({ square })} />
      <RoomsRow required rooms={form.rooms} onChange={(rooms) => onChange({ rooms })} />
    </FormCard>
    <FormCard>
      <TradeAreaRows required rows={form.places} onChange={(places) => onChange({ places })} districts={districts} />
    </FormCard>
    <FormCard>
      <TextPickerRow Title="房屋用途" Type="usage" text={form.usage} onPick={(usage) => onChange({ usage })} />
      <TextPickerRow
        Title="付款方式"
        Type="paymentMode"
        text={form.paymentMode}
        onPick={(paymentMode) => onChange({ paymentMode })}
      />
      <TextPickerRow
        Title="购房周期"
        Type="purchaseCycle"
        text={form.purchaseCycle}
        onPick={(purchaseCycle) => onChange({ purchaseCycle })}
      />
      <RangeRow title="首付" range={form.firstPay} unit="万元" onChange={(firstPay) => onChange({ firstPay })} />
      <RangeRow title="月供" range={form.monthReplay} unit="元" onChange={(monthReplay) => onChange({ monthReplay })} />
    </FormCard>
    <HouseChoices form={form} onChange={onChange} />
  </>
);

/** What somebody looks for who rents. */
export const RentFields = ({ form, onChange, districts }: FieldsProps<RentForm>) => (
  <>
    <FormCard>
      <TextPickerRow
        Title="租赁方式"
        Require
        Type="rentMode"
        text={form.rentMode}
        onPick={(rentMode) => onChange({ rentMode })}
      />
      <RangeRow title="心理价位" required range={form.price} unit="元/月" onChange={(price) => onChange({ price })} />
      <RangeRow title="面积" required range={form.square} unit="m²" onChange={(square) => onChange({ square })} />
      <RoomsRow required rooms={form.rooms} onChange={(rooms) => onChange({ rooms })} />
      <FormPickerRow
        Title="入住日期"
        Require
        Type="Date"
        showRightIcon
        value={form.checkInTime.length ? form.checkInTime : ['请选择']}
        PickerConfirmCallBack={(_type, checkInTime) => onChange({ checkInTime })}
      />
    </FormCard>
    <FormCard>
      <TradeAreaRows required rows={form.places} onChange={(places) => onChange({ places })} districts={districts} />
    </FormCard>
    <FormCard>
      <TextPickerRow
        Title="付款方式"
        Type="ZLpaymentMode"
        text={form.paymentMode}
        onPick={(paymentMode) => onChange({ paymentMode })}
      />
      <TextPickerRow
        Title="租赁时长"
        Type="rentTime"
        text={form.rentTime}
        onPick={(rentTime) => onChange({ rentTime })}
      />
    </FormCard>
    <HouseChoices form={form} onChange={onChange} />
  </>
);

/** What somebody looks for who buys a new home. */
export const NewHomeFields = ({ form, onChange, districts }: FieldsProps<NewHomeForm>) => (
  <>
    <FormCard>
      <TextPickerRow
        Title="交付状态"
        Type="roomType"
        text={form.houseCheckoutType}
        onPick={(houseCheckoutType) => onChange({ houseCheckoutType })}
      />
      <TextPickerRow
        Title="物业类型"
        Type="usages"
        text={form.propertyType}
        onPick={(propertyType) => onChange({ propertyType })}
      />
      <RoomsRow rooms={form.rooms} onChange={(rooms) => onChange({ rooms })} />
      <TextPickerRow
        Title="付款方式"
        Type="paymentMode"
        text={form.paymentMode}
        onPick={(paymentMode) => onChange({ paymentMode })}
      />
      <TextPickerRow
        Title="购房目的"
        Type="purpose"
        text={form.propertyPurpose}
        onPick={(propertyPurpose) => onChange({ propertyPurpose })}
      />
    </FormCard>
    <FormCard>
      <TradeAreaRows rows={form.places} onChange={(places) => onChange({ places })} districts={districts} />
    </FormCard>
    <FormCard>
      <AnyChoices form={form} onChange={onChange} />
    </FormCard>
  </>
);

/**
 * The multiple choices found in all three forms. They are taken from NewHomeForm, but the purchase
 * and rent forms fit as well, since they have the same fields.
 */
type AnyFields = Pick<NewHomeForm, 'decoration' | 'floor' | 'face'>;

/**
 * Brings no card of its own, so that it can share one: NewHomeFields puts it alone in a card,
 * while HouseChoices adds the age of the house beneath it. Wrapping it in a card here would nest
 * cards in both places.
 */
const AnyChoices = ({ form, onChange }: Omit<FieldsProps<AnyFields>, 'districts'>) => (
  <>
    <ChoicesRow
      title="装修"
      list="decoration"
      chosen={form.decoration}
      onChange={(decoration) => onChange({ decoration })}
    />
    <ChoicesRow title="楼层" list="floor" chosen={form.floor} onChange={(floor) => onChange({ floor })} />
    <ChoicesRow title="朝向" list="face" chosen={form.face} onChange={(face) => onChange({ face })} />
  </>
);

/**
 * Rent forms fit too, as they hold bulidingAge with the same type. A new home form has no such
 * field, which is why NewHomeFields uses AnyChoices directly.
 */
type HouseFields = AnyFields & Pick<TradeForm, 'bulidingAge'>;

/**
 * The last card of both the purchase and the rent. One onChange serves the shared rows and the age
 * row, as each reports only its own field.
 */
const HouseChoices = ({ form, onChange }: Omit<FieldsProps<HouseFields>, 'districts'>) => (
  <FormCard>
    <AnyChoices form={form} onChange={onChange} />
    <ChoicesRow
      title="房龄"
      list="bulidingAge"
      chosen={form.bulidingAge}
      onChange={(bulidingAge) => onChange({ bulidingAge })}
    />
  </FormCard>
);
