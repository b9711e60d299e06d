/*
 * Draws two cards over one form that the caller holds: the certificate of the house and the
 * identity of its owner, each with its photos. No answer is kept here; a row shows an entry of
 * `room` or `identity` and hands the altered entries to `changeRoom` or `changeIdentity`. Where
 * the form is not editable, rows with a picker or a note lose their handler, while the typed and
 * answered ones get the flag. Earlier answers steer the identity card: the seller type decides
 * which identity types can be picked, and the kind of validity decides whether the row for its
 * dates appears.
 */
import { Toast } from '@/component/PQComponent/Toast';
import type { IdentityInput } from '@/services/entrustRecords';
import { AnswerRow, ChoiceRow, InputRow, NoteRow, NumberRow } from '../forms/entryRows';
import { FormCard } from '../forms/FormCard';
import { usePickers } from '../pickers/usePickers';
import { identityTypes, nationalities } from './identityTypes';
import { PaperPhotos } from './PaperPhotos';
import type { CertificateAndIdentityForm } from './useCertificateAndIdentity';

interface Props {
  form: CertificateAndIdentityForm;
  isEditable?: boolean;
}

/**
 * Taken once, when the module is loaded. It ends the range of registration dates and anchors that
 * of the identity's period.
 */
const thisYear = new Date().getFullYear();

/** The certificate of a house and the identity of its owner, as they are filed together. */
export const CertificateAndIdentityFields = ({ form, isEditable = true }: Props) => (
  <>
    <RoomFields form={form} isEditable={isEditable} />
    <IdentityFields form={form} isEditable={isEditable} />
  </>
);

/** "2" is owned by several, "1" by one. */
const sharing = ['2', '1'];

/**
 * The answer on sharing is a position in `sharing`, not the stored code: a stored 2 or "2" gives
 * position 0, "1" gives 1, and an absent one gives -1, which marks no answer. On a change the
 * position leads back to the code.
 */
function RoomFields({ form: { room, changeRoom, roomPhotos }, isEditable }: Required<Props>) {
  const { pickDate } = usePickers();
  const chooseDate = async () => {
    const value = room.startTime ?? '';
    const startTime = await pickDate({ title: '选择登记日期', value, from: '1980', to: String(thisYear) });
    // Without a date from the picker the room keeps the one it had.
    if (startTime) changeRoom({ startTime });
  };
  // Both areas differ in nothing but title and entry. The text is handed on as it is typed,
  // without being made a number.
  const area = (title: string, key: 'buildingArea' | 'roomArea') => (
    <NumberRow
      title={title}
      required
      rightText="m²"
      maxLength={8}
      returnKeyType="next"
      editable={isEditable}
      value={room[key] ?? ''}
      onChangeText={(text) => changeRoom({ [key]: text })}
    />
  );

  return (
    <FormCard title="房产证上传">
      <PaperPhotos title="上传房本" block={roomPhotos.block} isEditable={isEditable} />
      <ChoiceRow
        title="登记日期"
        required
        isDate
        value={room.startTime}
        onPress={isEditable ? chooseDate : undefined}
      />
      <AnswerRow
        title="是否共有"
        required
        editable={isEditable}
        value={sharing.indexOf(String(room.isShare ?? ''))}
        onChange={(index) => changeRoom({ isShare: sharing[index] })}
      />
      {area('建筑面积', 'buildingArea')}
      {area('套内面积', 'roomArea')}
      <NoteRow value={room.remark ?? ''} onChangeText={isEditable ? (remark) => changeRoom({ remark }) : undefined} />
    </FormCard>
  );
}

/**
 * The order gives the positions of the answers, and the texts are also the keys of
 * `identityTypes`.
 */
const sellerTypes = ['个人', '公司'] as const;
/**
 * The validity is stored as the position of its answer plus one: 时间段 at 0 becomes 1, 长期 at 1
 * becomes 2. An absent one counts as 0 and so gives position -1.
 */
const PERIOD = 1;

/**
 * With one date missing, the other stands alone, without 至.
 */
const periodText = ({ effectiveStartTime: start, effectiveEndTime: end }: IdentityInput) =>
  [start, end].filter(Boolean).join(' 至 ');

function IdentityFields({ form: { identity, changeIdentity, identityPhotos }, isEditable }: Required<Props>) {
  const { pick, pickTerm } = usePickers();
  // Looked up in the list so that an unknown or absent text becomes undefined, which marks no
  // answer and leaves the identity types without options.
  const sellerType = sellerTypes.find((type) => type === identity.sellerTypeText);

  const choose = async (
    key: 'sellerTypeIdentityText' | 'nationality',
    title: string,
    options: readonly string[] | undefined,
  ) => {
    // This concerns the identity types, which can't be listed before the seller type is known; the
    // nationalities depend on no other answer.
    if (!options) return Toast.show('请先选择卖方类型');
    // The picker gets a copy because the lists are readonly. Its index is then looked up in
    // `options`, so both must keep the same order.
    const choice = await pick({ title, data: [...options], selected: [identity[key] ?? ''] });
    if (choice) changeIdentity({ [key]: options[choice.indexes[0]] });
  };
  const choosePeriod = async () => {
    // In 2024 the range would run from 2004 to 2045.
    const term = await pickTerm({
      startTitle: '有效期开始日期',
      endTitle: '截止日期',
      start: identity.effectiveStartTime,
      end: identity.effectiveEndTime,
      from: String(thisYear - 20),
      to: String(thisYear + 21),
    });
    // Start and end change in one call, so that a new start never stands beside an old end.
    if (term) changeIdentity({ effectiveStartTime: term.start, effectiveEndTime: term.end });
  };
  const ifEditable = (open: () => unknown) => (isEditable ? open : undefined);

  return (
    <FormCard title="身份证明上传">
      <AnswerRow
        title="卖方类型"
        required
        data={sellerTypes}
        editable={isEditable}
        value={sellerType ? sellerTypes.indexOf(sellerType) : -1}
        onChange={(index) => {
          const type = sellerTypes[index];
          // The identity type is replaced along with the seller type, by the first of the new
          // list, because the former one need not occur there.
          changeIdentity({ sellerTypeText: type, sellerTypeIdentityText: identityTypes[type][0] });
        }}
      />
      <ChoiceRow
        title="证件类型"
        required
        value={identity.sellerTypeIdentityText}
        onPress={ifEditable(() =>
          choose('sellerTypeIdentityText', '选择证件类型', sellerType && identityTypes[sellerType]),
        )}
      />
      <PaperPhotos title="上传证件" block={identityPhotos.block} isEditable={isEditable} />
      <ChoiceRow
        title="选择国籍"
        required
        value={identity.nationality}
        onPress={ifEditable(() => choose('nationality', '选择国籍', nationalities))}
      />
      <InputRow
        title="业主姓名"
        required
        maxLength={50}
        editable={isEditable}
        value={identity.sellerName ?? ''}
        onChangeText={(sellerName) => changeIdentity({ sellerName })}
      />
      <AnswerRow
        title="证件有效期"
        data={['时间段', '长期']}
        editable={isEditable}
        value={Number(identity.dateType ?? 0) - 1}
        onChange={(index) => changeIdentity({ dateType: index + 1 })}
      />
      {Number(identity.dateType) === PERIOD && (
        <ChoiceRow title="证件时间段" isDate value={periodText(identity)} onPress={ifEditable(choosePeriod)} />
      )}
      <NoteRow
        value={identity.remark ?? ''}
        onChangeText={isEditable ? (remark) => changeIdentity({ remark }) : undefined}
      />
    </FormCard>
  );
}
