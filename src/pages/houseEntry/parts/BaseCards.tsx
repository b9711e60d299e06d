/*
 * Provides the cards and rows that ask for the people, the layout and the price of a house. None
 * of them keeps the answers: values come in through form, and each edit goes out through onChange
 * as the changed fields alone. Some rows depend on other answers, such as the details of a second
 * contact. A changed huxing also empties the chosen plan picture, since that picture went with the
 * former layout.
 */
import { StyleSheet } from 'react-native';
import { InputRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { SwitchRow } from '@/component/shared/menus/MenuRow';
import { useLoad } from '@/core/hooks/useLoad';
import { houseApi } from '@/services/houseService';
import { CodeRow } from './CodeRow';
import { HomeRows, OwnerRows, PhoneRow, PriceRow } from './HomeFields';
import { HouseTypePictures } from './HouseTypePictures';
import type { BaseForm } from './homeForm';

interface Props {
  form: BaseForm;
  /**
   * Receives only the fields that changed, so the owner of the form has to merge them into the
   * rest.
   */
  onChange: (changed: Partial<BaseForm>) => void;
  /**
   * Decides whether the name of the property's owner is asked for, and how the price is titled.
   */
  isForSale: boolean;
}

/** The owner, and who speaks for him. */
export const PeopleCards = ({ form, onChange, isForSale }: Props) => (
  <>
    <FormCard title="业主信息">
      <OwnerRows form={form} onChange={onChange} />
      {isForSale && (
        <InputRow
          title="产权人姓名"
          placeholder="请输入产权人姓名"
          value={form.propertyOwnerName}
          onChangeText={(propertyOwnerName) => onChange({ propertyOwnerName })}
        />
      )}
    </FormCard>
    <FormCard>
      <SwitchRow
        title="其他联系人"
        isOn={form.isValid}
        onPress={() => onChange({ isValid: !form.isValid })}
        style={styles.switchRow}
      />
      {form.isValid && (
        <>
          <InputRow
            title="姓名"
            required
            placeholder="请输入联系人姓名"
            value={form.otherContactName}
            onChangeText={(otherContactName) => onChange({ otherContactName })}
          />
          <PhoneRow
            title="联系人手机"
            value={form.otherContactTel}
            onChange={(otherContactTel) => onChange({ otherContactTel })}
          />
          <CodeRow
            title="与业主关系"
            field="otherContactRelation"
            code={form.otherContactRelation}
            onPick={(otherContactRelation) => onChange({ otherContactRelation })}
          />
        </>
      )}
    </FormCard>
  </>
);

/**
 * The layout is asked in the same way for sale and for rent, hence no isForSale.
 */
interface HomeCardProps extends Omit<Props, 'isForSale'> {
  /**
   * Used for the plan pictures alone, which are looked up by estate and huxing.
   */
  estateId: string;
  isAreaFixed?: boolean;
}

/** Its layout, with the plan that goes with it. */
export const HomeCard = ({ form, onChange, estateId, isAreaFixed }: HomeCardProps) => (
  <FormCard title="房屋信息">
    <HomeRows
      form={form}
      isAreaFixed={isAreaFixed}
      onChange={(changed) => onChange(changed.huxing ? { ...changed, houseTypeImgUrl: '' } : changed)}
    />
    <HouseTypePictures
      estateId={estateId}
      huxing={form.huxing}
      chosen={form.houseTypeImgUrl}
      onChoose={(houseTypeImgUrl) => onChange({ houseTypeImgUrl })}
    />
  </FormCard>
);

/**
 * Asks for the price, the lowest price where that is in use, and the viewing time. isPriceFixed
 * reaches only the main price; the lowest price is optional and is not fixed by it. The viewing
 * time is kept as watchTime but takes its choices from the inspectType dictionary.
 */
export function PriceRows({ form, onChange, isForSale, isPriceFixed }: Props & { isPriceFixed?: boolean }) {
  // Undefined while loading, so the row for the lowest price stays away until the answer is there
  // and truthy.
  const { data: hasMinimumPrice } = useLoad(() => houseApi.getHouseUnionStatus('house_minimum_price'), []);
  return (
    <>
      <PriceRow
        title={isForSale ? '售价' : '租价'}
        isForSale={isForSale}
        isFixed={isPriceFixed}
        value={form.salePrice}
        onChange={(salePrice) => onChange({ salePrice })}
      />
      {hasMinimumPrice && (
        <PriceRow
          title="房源底价"
          required={false}
          isForSale={isForSale}
          value={form.minimumPrice}
          onChange={(minimumPrice) => onChange({ minimumPrice })}
        />
      )}
      <CodeRow
        title="看房时间"
        field="inspectType"
        code={form.watchTime}
        onPick={(watchTime) => onChange({ watchTime })}
      />
    </>
  );
}

/**
 * Takes away the switch row's own side padding inside the card.
 */
const styles = StyleSheet.create({ switchRow: { paddingHorizontal: 0 } });
