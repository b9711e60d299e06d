/*
 * Rows for the owner, the home and the price in the forms that enter a house. The owner and home
 * rows keep no state: they show the form they are given and hand back only the changed fields,
 * which the caller has to merge into its own copy. The phone and price rows pass on a plain
 * string, and only when the typed text passes their check, so a refused keystroke never reaches
 * the form.
 */
import { ChoiceRow, InputRow, NumberRow } from '@/component/shared/forms/entryRows';
import { LayoutRow } from '@/component/shared/forms/LayoutRow';
import { NavigationService } from '@/core/NavigationService';
import { MULSELECTLIST } from '@/core/pickerDictionaries';
import { Validators } from '@/core/Validators';
import type { HomeForm } from './homeForm';

interface Props {
  form: HomeForm;
  onChange: (changed: Partial<HomeForm>) => void;
}

const WE_CHAT_LENGTH = 50;

/** Whose house it is, and how he can be reached. */
export const OwnerRows = ({ form, onChange }: Props) => (
  <>
    <InputRow
      title="业主姓名"
      required
      placeholder="请输入姓名"
      value={form.name}
      onChangeText={(name) => onChange({ name })}
    />
    <PhoneRow title="手机号码" value={form.phoneNumber} onChange={(phoneNumber) => onChange({ phoneNumber })} />
    <InputRow
      title="微信"
      placeholder="请输入微信"
      value={form.weChartId}
      onChangeText={(text) => onChange({ weChartId: text.slice(0, WE_CHAT_LENGTH) })}
    />
    <InputRow
      title="座机号码"
      placeholder="请输入座机号码"
      keyboardType="phone-pad"
      value={form.telePhoneNumber}
      onChangeText={(telePhoneNumber) => onChange({ telePhoneNumber })}
    />
  </>
);

interface PhoneProps {
  title: string;
  value: string;
  onChange: (phone: string) => void;
}

export const PhoneRow = ({ title, value, onChange }: PhoneProps) => (
  <InputRow
    title={title}
    required
    placeholder="请输入手机号码"
    keyboardType="phone-pad"
    value={value}
    onChangeText={(typed) => {
      // Cleaned before the check, so that a pasted number can pass: "+86 138-0000 0000" becomes
      // "13800000000".
      const phone = typed.replace(/^\+86|[\s-]/g, '');
      if (Validators.svPhoneNumber(phone)) onChange(phone);
    }}
  />
);

interface HomeProps extends Props {
  onAreaBlur?: () => void;
  isAreaFixed?: boolean;
}

/** What the home is like. */
export function HomeRows({ form, onChange, onAreaBlur, isAreaFixed = false }: HomeProps) {
  const chooseFaces = () =>
    NavigationService.goPage(
      {
        title: '朝向',
        data: MULSELECTLIST.faces,
        defaultValue: form.facekey,
        Type: 'face',
        selectLimit: 2,
        // The keys must be numbers, as the names below are found with includes, which does not
        // match "3" to 3.
        morecallBack: (chosen) => onChange({ facekey: chosen.map(({ key }) => Number(key)) }),
      },
      'SelectMoreView',
    );
  // The names follow the order of the dictionary, not the order of choosing.
  const faces = MULSELECTLIST.faces.filter(({ key }) => form.facekey.includes(key)).map(({ value }) => value);

  return (
    <>
      <LayoutRow required value={form.huxing} onChange={(huxing) => onChange({ huxing })} />
      <NumberRow
        title="房屋总面积"
        required={!isAreaFixed}
        placeholder="请输入房屋总面积"
        rightText="m²"
        editable={!isAreaFixed}
        value={form.area}
        onChangeText={(area) => onChange({ area })}
        blur={onAreaBlur}
      />
      <ChoiceRow title="房屋朝向" required value={faces.join(',')} onPress={chooseFaces} />
    </>
  );
}

interface PriceProps {
  title: string;
  required?: boolean;
  isForSale: boolean;
  isFixed?: boolean;
  value: string;
  onChange: (price: string) => void;
}

/**
 * Upper bounds, themselves excluded, in the unit that the row shows: 万元 for a sale, 元/月 for a
 * rent.
 */
const LIMITS = { sale: 100_000, rent: 10_000_000 };

export const PriceRow = ({ title, required = true, isForSale, isFixed = false, value, onChange }: PriceProps) => (
  <InputRow
    title={title}
    required={required && !isFixed}
    placeholder={`请输入${title}`}
    keyboardType="decimal-pad"
    rightText={isForSale ? '万元' : '元/月'}
    editable={!isFixed}
    value={value}
    onChangeText={(price) => {
      // For a sale 99999.99 is below the limit and 100000 is not. An emptied field counts as 0 and
      // stays below it, while text that is no number gives NaN and fails.
      const isBelowLimit = Number(price) < (isForSale ? LIMITS.sale : LIMITS.rent);
      if (Validators.svMoney2Decimal(price) && isBelowLimit) onChange(price);
    }}
  />
);
