/*
 * Draws the form for one account and keeps none of its values. Ordinary edits go out as a complete
 * new account through contentListArrFunc; the default flag and deletion have callbacks of their
 * own because they concern the whole list. Some rows depend on others: the account kind decides
 * whether the bank is required, the business kind whether the branch is asked for.
 */
import { accountEnum } from '@/component/shared/companies/accountKinds';
import { AnswerRow, ChoiceRow, InputRow, LETTERS } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { usePickers } from '@/component/shared/pickers/usePickers';
import type { CompanyAccount } from '@/services/expansionService';
import { EntryHeading } from '../parts/FurtherEntries';

interface Props {
  accountInfo: CompanyAccount;
  currentIndex: number;
  isShowDelete?: boolean;
  contentListArrFunc: (account: CompanyAccount) => void;
  /** For what only one account can be: gets what holds now. */
  chooseItemClickFunc: (value: number, field: 'isDefault') => void;
  deleteItemFunc: (position: number) => void;
}

/**
 * accountType is a position in accountEnum, counted from 0, so 2 is its third entry. Reordering
 * that list would change which kind makes the bank required.
 */
const OF_COMPANY = 2;
/**
 * houseType counts from 1 while the row counts from 0: choosing the second answer gives index 1
 * and stores 2, and 2 is shown again as index 1.
 */
const FOR_NEW_HOMES = 2;
/**
 * A position in the answer row, not the stored value: isDefault 1 shows as position 0, any other
 * value as position 1.
 */
const YES = 0;

/** One account on which a company is paid. */
export function CompanyAccountItem({
  accountInfo,
  currentIndex,
  isShowDelete = false,
  contentListArrFunc,
  chooseItemClickFunc,
  deleteItemFunc,
}: Props) {
  const { accountType, houseType, openBank, bankSubName, name, account, isDefault } = accountInfo;
  const { pick } = usePickers();
  const change = (part: Partial<CompanyAccount>) => contentListArrFunc({ ...accountInfo, ...part });
  const pickKind = async () => {
    const choice = await pick({ data: accountEnum, selected: [accountEnum[accountType] ?? ''] });
    // Tests the choice and not the index, since index 0 is a valid kind. Without a choice the
    // account stays as it is.
    if (choice) change({ accountType: choice.indexes[0] });
  };
  const isChosen = isDefault === 1;

  return (
    <FormCard>
      {isShowDelete && <EntryHeading title={`其他账户${currentIndex}`} onRemove={() => deleteItemFunc(currentIndex)} />}
      <ChoiceRow title="账户类型" value={accountEnum[accountType]} onPress={pickKind} />
      <AnswerRow
        title="业务类型"
        required
        data={['二手/租赁', '新房']}
        value={houseType - 1}
        onChange={(index) => change({ houseType: index + 1 })}
      />
      <InputRow
        title="开户行"
        required={accountType === OF_COMPANY}
        value={openBank}
        accepts={LETTERS.plain}
        onChangeText={(text) => change({ openBank: text })}
      />
      {houseType === FOR_NEW_HOMES && (
        <InputRow
          title="开户支行"
          required
          value={bankSubName}
          accepts={LETTERS.plain}
          onChangeText={(text) => change({ bankSubName: text })}
        />
      )}
      <InputRow
        title="开户名"
        required
        value={name}
        accepts={LETTERS.plain}
        onChangeText={(text) => change({ name: text })}
      />
      <InputRow
        title="开户账号"
        required
        value={account}
        accepts={LETTERS.plain}
        onChangeText={(text) => change({ account: text })}
      />
      <AnswerRow
        title="默认账户"
        value={isChosen ? YES : 1}
        onChange={(index) => {
          // Reports only a real change: pressing position 0 on an account that is already the
          // default does nothing. What goes out is the value that holds now, not the one wanted.
          if ((index === YES) !== isChosen) chooseItemClickFunc(isDefault, 'isDefault');
        }}
      />
    </FormCard>
  );
}
