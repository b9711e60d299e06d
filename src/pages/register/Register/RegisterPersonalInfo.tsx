/*
 * Draws the personal page of the registration as cards of rows, from a form it is handed and keeps
 * no copy of. Small builders turn a key of that form into the props of a row: the current value,
 * whether it can be changed, and a callback that writes back. Every write goes up through
 * `onChangeField` and comes back as a prop on the next render. `isEditForm` decides whether the
 * rows accept input. The table of divisions loads on its own, and submitting checks the identity
 * number before the parent takes over.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text } from 'react-native';
import { Radio, TextArea, Toast } from '@/component/PQComponent';
import { ChoiceRow, InputRow, rowStyles } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { isApplicationComplete, needsIdentityCard, registerOptionLists } from '@/core/registration';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { birthdayOn, verifyIDCard } from '@/core/utils/idCard';
import { placeColumns, placeNames, placeOf, placeText } from './divisions';
import { PictureRow } from './PictureRow';
import { type Frame, RegisterFrame } from './RegisterFrame';
import type { ChangeField, PersonalForm } from './useRegisterForm';

interface Props {
  frame: Frame;
  /**
   * Required here although `RegisterForm` has it as optional, so the parent can draw this page
   * only once that group exists.
   */
  personalInformation: PersonalForm;
  onChangeField: ChangeField;
  submitRegister: () => Promise<void>;
}

type TextKey = 'name' | 'address' | 'certificateNumber' | 'age' | 'school' | 'major';
/**
 * Each of these keys needs a list called `<key>List` in `registerOptionLists`, because `option`
 * builds that name from the key.
 */
type OptionKey = 'clanType' | 'maritalStatus' | 'accountType' | 'certificateType' | 'type';
type DateKey = 'birthday' | 'graduateDate';
type PictureKey = 'attachmentUrlList' | 'eduAttachmentUrlList';

/**
 * Imported when called, so that loading this component does not yet evaluate the table.
 */
const loadDivisions = async () => (await import('@vant/area-data')).areaList;

/** The platform gives codes as numbers or as their text. */
const isSame = (one: unknown, other: unknown) => String(one) === String(other);

/**
 * The radio takes its labels and its index from this one list, so an index it reports leads
 * straight back to the value to store.
 */
const graduation = registerOptionLists.isGraduateList.data;

/** About the person: to be filled in, or only read while the application is being checked. */
export function RegisterPersonalInfo({ frame, personalInformation: entries, onChangeField, submitRegister }: Props) {
  const { pick, pickDate } = usePickers();
  const { isEditForm, region, reason } = entries;
  const { data: divisions } = useLoad(loadDivisions, [], { isOnce: true });
  // Undefined until the table has arrived; after that three names, with an empty string for each
  // code that is absent or unknown.
  const place = divisions && placeNames(divisions, entries);

  // The type parameter ties the value to its key, so writing the wrong kind of value to a field
  // does not compile.
  const write: <K extends keyof PersonalForm>(key: K, value: PersonalForm[K]) => void = (key, value) =>
    onChangeField('personalInformation', key, value);

  // A missing entry becomes an empty text instead of the word "undefined", and a number becomes
  // its digits. Props placed after the spread win: the age row replaces `onChangeText` that way to
  // keep digits only, so "3a0" is stored as "30".
  const typed = (key: TextKey) => ({
    required: true,
    value: String(entries[key] ?? ''),
    editable: isEditForm,
    onChangeText: (text: string) => write(key, text),
  });

  // Leaving out `onPress` is what makes a choice read-only.
  const chosen = (value: string | undefined, choose: () => void) => ({
    required: true,
    value,
    onPress: isEditForm ? choose : undefined,
  });

  // For 'clanType' this reads `clanTypeList`. The stored value is compared as text, so 1 and '1'
  // find the same label; without a match the row has no value and the picker opens with nothing
  // selected.
  const option = (key: OptionKey) => {
    const { name, data } = registerOptionLists[`${key}List`];
    const label = data.find(({ value }) => isSame(value, entries[key]))?.label;
    return chosen(label, async () => {
      const labels = data.map((entry) => entry.label);
      const choice = await pick({ title: name, data: labels, selected: label ? [label] : [] });
      // The picker deals in labels, so the value is looked up by position in the first column. A
      // picker that returns no choice leaves the entry as it was.
      if (choice) write(key, data[choice.indexes[0]].value);
    });
  };

  // `first` is only where the picker opens when nothing is stored. The row goes on showing the
  // stored entry, so a birthday read from the certificate number is not saved until it is
  // confirmed.
  const date = (key: DateKey, range: { title: string; from: string; to: string }, first?: string) =>
    chosen(entries[key], async () => {
      const day = await pickDate({ ...range, value: entries[key] ?? first });
      if (day) write(key, day);
    });

  const pictures = (key: PictureKey) => ({
    value: entries[key],
    region,
    editable: isEditForm,
    onChange: (addresses: string[]) => write(key, addresses),
  });

  const choosePlace = async () => {
    // The columns are built from the table, so a press before it has loaded does nothing.
    if (!divisions) return;
    // The columns are passed as a function of the current choice, which lets the cities follow the
    // province and the counties follow the city. The stored text is preferred as the starting
    // point, then the names found by code.
    const choice = await pick({
      title: '选择户口所在地',
      data: placeColumns(divisions),
      selected: entries.accountLocation?.split(',') ?? place,
    });
    if (!choice) return;
    // Names are resolved from the province downwards because county names repeat: 鼓楼区 is 320106 in
    // 南京市 but 320302 in 徐州市.
    const { provinceId, cityId, countryId } = placeOf(divisions, choice.values);
    // These writes in a row rely on `onChangeField` merging into the latest form, as
    // `useRegisterForm` does through its ref. Merging into the rendered entries would keep only
    // the last one.
    write('provinceId', provinceId);
    write('cityId', cityId);
    write('countryId', countryId);
    // The comma matters, since `choosePlace` splits on it when the picker is opened again.
    write('accountLocation', choice.values.join(','));
  };

  const submit = async () => {
    // The number is checked only where an identity card is called for; other applications go
    // straight on. A failed check shows the toast and sends nothing.
    if (needsIdentityCard(entries) && !verifyIDCard(entries.certificateNumber)) {
      Toast.show('请输入正确的身份证号码');
      return;
    }
    await submitRegister();
  };

  // Basis of the date limits: birthdays run from a hundred years back up to today, graduation from
  // fifty years back to next year. In 2030 that is 1930 and 1980 as the lower ends, and 2031 as
  // the last graduation year.
  const today = dayjs();
  const thisYear = today.year();

  return (
    <RegisterFrame
      frame={frame}
      mainButton={
        isEditForm ? { text: '确认提交', disabled: !isApplicationComplete(entries), onPress: submit } : undefined
      }
    >
      {Boolean(reason) && (
        <FormCard title="驳回原因" titleStyle={styles.refused}>
          <Text style={styles.reason}>{reason}</Text>
        </FormCard>
      )}

      <FormCard title="个人信息">
        <InputRow title="姓名" {...typed('name')} />
        <InputRow title="手机号" required editable={false} value={entries.cellPhone} />
        <ChoiceRow title="民族" {...option('clanType')} />
        <ChoiceRow title="婚姻状况" {...option('maritalStatus')} />
        <ChoiceRow title="户口类型" {...option('accountType')} />
        <ChoiceRow title="户口所在地" {...chosen(place && placeText(place), choosePlace)} />
        <TextArea
          title="家庭住址"
          placeholder="请输入"
          maxLength={100}
          titleTextStyle={rowStyles.title}
          textAreaViewStyle={styles.address}
          textAreaStyle={rowStyles.value}
          border={false}
          {...typed('address')}
        />
      </FormCard>

      <FormCard title="证件信息">
        <ChoiceRow title="证件类型" {...option('certificateType')} />
        <InputRow title="证件号码" maxLength={18} autoCorrect={false} {...typed('certificateNumber')} />
        <InputRow
          title="年龄"
          keyboardType="number-pad"
          {...typed('age')}
          onChangeText={(text: string) => write('age', text.replace(/\D/g, ''))}
        />
        <ChoiceRow
          title="出生日期"
          {...date(
            'birthday',
            { title: '选择出生日期', from: String(thisYear - 100), to: today.format('YYYY-MM-DD') },
            birthdayOn(entries.certificateNumber),
          )}
        />
        <PictureRow
          title="证件上传"
          required
          pageTitle="身份证附件"
          placeholder="请上传0/2"
          {...pictures('attachmentUrlList')}
        />
      </FormCard>

      <FormCard title="证件信息">
        <ChoiceRow title="最高学历" {...option('type')} />
        <InputRow title="毕业院校" {...typed('school')} />
        <InputRow title="专业" {...typed('major')} />
        <Radio
          title="是否毕业"
          required
          data={graduation.map(({ label }) => label)}
          value={graduation.findIndex(({ value }) => isSame(value, entries.isGraduate))}
          editable={isEditForm}
          onChange={(index) => write('isGraduate', graduation[index].value)}
          titleTextStyle={rowStyles.title}
          radioViewStyle={styles.answers}
          radioItemStyle={styles.answer}
        />
        <ChoiceRow
          title="毕业日期"
          {...date('graduateDate', {
            title: '选择毕业时间',
            from: String(thisYear - 50),
            to: String(thisYear + 1),
          })}
        />
        <PictureRow
          title="学历附件"
          pageTitle="学历附件"
          placeholder="请上传0/2（非必填）"
          {...pictures('eduAttachmentUrlList')}
        />
      </FormCard>
    </RegisterFrame>
  );
}

const styles = StyleSheet.create({
  refused: { color: TEXT_COLOR.TEXT_RED_VI_COLOR },
  reason: {
    paddingBottom: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TITLE,
  },
  address: { minHeight: scaleSize(120) },
  answers: { justifyContent: 'flex-end', columnGap: scaleSize(48) },
  answer: { marginRight: 0 },
});
