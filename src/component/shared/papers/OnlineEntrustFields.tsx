/*
 * Draws the three cards of a mandate over a value that the caller owns, and reports changes
 * through `onChange` without keeping any itself. Three helpers make the props of a row from the
 * key of its entry: `chosen` for pickers, `answered` for rows of answers and `typed` for text. The
 * dictionaries pair a key with a name: the user sees names, while `onChange` gets keys. The term
 * goes its own way, since the caller's `pickPeriod` asks for it.
 */
import {
  hypStatusEnum,
  nameOf,
  onlyOneHouseEnum,
  PropertyYearsEnum,
  priceIncludesEnum,
  rentConditionEnum,
  userRightGetMethodEnum,
} from '@/core/entrustDictionaries';
import type { OnlineEntrustment } from '@/services/entrustRecords';
import { AnswerRow, ChoiceRow, InputRow, NumberRow } from '../forms/entryRows';
import { FormCard } from '../forms/FormCard';
import { usePickers } from '../pickers/usePickers';

/**
 * Decides which price is asked for: this house type gets the monthly rent in 元, any other, or
 * none, the price in 万元.
 */
const RENT = 2;

const choices = {
  propertyYears: { title: '选择产权年限', entries: PropertyYearsEnum },
  isInclude: { title: '', entries: priceIncludesEnum },
  houseRentCondition: { title: '选择租赁情况', entries: rentConditionEnum },
};

/**
 * The order of a dictionary is the order of the answers on screen, and a position leads back to
 * its key.
 */
const answers = {
  onlyOneHouse: onlyOneHouseEnum,
  hypStatus: hypStatusEnum,
  userRightGetMethod: userRightGetMethodEnum,
};

interface Props {
  value: OnlineEntrustment;
  /** Gets what has changed, several entries at once where they belong together. */
  onChange: (entries: Partial<OnlineEntrustment>) => void;
  /** Asks for the term; each form has its own longest one. */
  pickPeriod: () => Promise<Pick<OnlineEntrustment, 'startTime' | 'endTime'> | undefined>;
  isEditable?: boolean;
  /** The form can't be sent without the owner's identity number. */
  needsIdNumber?: boolean;
}

/** What an owner mandates and signs on his phone. */
export function OnlineEntrustFields({ value, onChange, pickPeriod, isEditable = true, needsIdNumber }: Props) {
  const { pick } = usePickers();

  // The picker knows names alone, so the index that it returns is looked up in the same `entries`
  // to find the key. If it returns nothing, the value stays as it was.
  const chosen = (key: keyof typeof choices) => {
    const { title, entries } = choices[key];
    const choose = async () => {
      const data = entries.map(({ name }) => name);
      const choice = await pick({ title, data, selected: [nameOf(entries, value[key])] });
      if (choice) onChange({ [key]: entries[choice.indexes[0]].key });
    };
    return { value: nameOf(entries, value[key]), onPress: isEditable ? choose : undefined };
  };
  // Keys are compared as text, so that a stored 1 also finds an entry with the key "1". A value
  // that fits no entry gives -1, which marks no answer.
  const answered = (key: keyof typeof answers) => ({
    data: answers[key].map(({ name }) => name),
    value: answers[key].findIndex((entry) => String(entry.key) === String(value[key] ?? '')),
    editable: isEditable,
    onChange: (index: number) => onChange({ [key]: answers[key][index].key }),
  });
  // An absent value shows as an empty field. Prices become text on their way in and stay text on
  // their way out: 120 shows as "120", and typing a 5 behind it reports `{ housePrice: '1205' }`.
  const typed = (
    key: 'delegateName' | 'delegateIdNum' | 'houseOwnershipNum' | 'landUseNum' | 'housePrice' | 'houseRentPrice',
  ) => ({
    editable: isEditable,
    value: String(value[key] ?? ''),
    onChangeText: (text: string) => onChange({ [key]: text }),
  });
  // Both ends of the term are reported in one call, as they belong together.
  const choosePeriod = async () => {
    const term = await pickPeriod();
    if (term) onChange(term);
  };

  return (
    <>
      <FormCard title="委托方">
        <InputRow title="委托方姓名" required maxLength={50} {...typed('delegateName')} />
        <InputRow
          title="身份证号码"
          required={needsIdNumber}
          maxLength={18}
          autoCorrect={false}
          {...typed('delegateIdNum')}
        />
      </FormCard>
      <FormCard title="产权信息">
        <ChoiceRow title="产权年限" required {...chosen('propertyYears')} />
        <InputRow title="房屋所有权证号" maxLength={50} {...typed('houseOwnershipNum')} />
        <InputRow title="土地使用权证号" maxLength={50} {...typed('landUseNum')} />
        <AnswerRow title="江苏省内唯一住房" required {...answered('onlyOneHouse')} />
        <AnswerRow title="抵押状况" required {...answered('hypStatus')} />
        <AnswerRow title="土地使用权取得方式" required {...answered('userRightGetMethod')} />
      </FormCard>
      <FormCard title="委托信息">
        <ChoiceRow
          title="委托期限"
          required
          isDate
          value={[value.startTime, value.endTime].filter(Boolean).join(' 至 ')}
          onPress={isEditable ? choosePeriod : undefined}
        />
        {value.houseType === RENT ? (
          <NumberRow title="房屋租价" required rightText="元/月" {...typed('houseRentPrice')} />
        ) : (
          <NumberRow title="房屋委托价" required rightText="万元" {...typed('housePrice')} />
        )}
        <ChoiceRow title="价格包含" {...chosen('isInclude')} />
        <ChoiceRow title="租赁情况" {...chosen('houseRentCondition')} />
      </FormCard>
    </>
  );
}
