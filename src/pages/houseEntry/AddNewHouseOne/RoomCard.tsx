/*
 * Asks for the one room that is let in a shared home and reports each answer to the owner of the
 * form as a partial change. The card keeps no answers itself. Three of its rows draw their options
 * from one enum request: a row shows the name that belongs to the stored key, and a pick writes
 * the key of the chosen entry back.
 */
import { AnswerRow, ChoiceRow, InputRow, NumberRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { useLoad } from '@/core/hooks/useLoad';
import { baseApi } from '@/services/baseService';
import type { RoomForm } from './newHouseForm';

interface Props {
  form: RoomForm;
  onChange: (changed: Partial<RoomForm>) => void;
}

/**
 * Each field name serves twice, as the key in the form and as the key of its list in the loaded
 * enum, so it has to exist in both.
 */
const rows = [
  { field: 'roomType', title: '房间类型' },
  { field: 'towards', title: '房间朝向' },
  { field: 'windowTypes', title: '窗户类型' },
] as const;

/**
 * The position is the stored value: 0 is '无隔断', 1 is '有隔断'.
 */
const PARTITIONS = ['无隔断', '有隔断'];

const loadLists = () => baseApi.getSystemEnum({ type: 'sharedRoom' });

/** The room of a shared home. */
export function RoomCard({ form, onChange }: Props) {
  const { pick } = usePickers();
  const lists = useLoad(loadLists, []);

  const choose = async ({ field, title }: (typeof rows)[number]) => {
    // If the lists are not there yet, the press requests them itself. Should that fail too, the
    // row's onPress swallows the error and no picker opens.
    const list = (lists.data ?? (await loadLists()))[field];
    const selected = list.find(({ key }) => key === form[field])?.name;
    const choice = await pick({ title, data: list.map(({ name }) => name), selected: [selected ?? ''] });
    // The picker answers with positions, the form wants keys: index 2 stores list[2].key, not 2.
    // Without a choice the form stays as it is.
    if (choice) onChange({ [field]: list[choice.indexes[0]].key });
  };

  return (
    <FormCard title="合租房间">
      <InputRow
        title="房间名称"
        required
        placeholder="请输入房间名称"
        value={form.roomName}
        onChangeText={(roomName) => onChange({ roomName })}
      />
      {rows.map((row) => (
        <ChoiceRow
          key={row.field}
          title={row.title}
          required
          value={lists.data?.[row.field]?.find(({ key }) => key === form[row.field])?.name}
          onPress={() => void choose(row).catch(() => undefined)}
        />
      ))}
      <NumberRow
        title="房间面积"
        required
        placeholder="请输入房间面积"
        rightText="m²"
        value={form.roomArea}
        onChangeText={(roomArea) => onChange({ roomArea })}
      />
      <AnswerRow
        title="隔断类型"
        required
        data={PARTITIONS}
        value={form.isPartition}
        onChange={(isPartition) => onChange({ isPartition })}
      />
      <AnswerRow
        title="独立卫生间"
        value={form.isSeparateToilet}
        onChange={(isSeparateToilet) => onChange({ isSeparateToilet })}
      />
      <AnswerRow
        title="独立阳台"
        value={form.isSeparateBalcony}
        onChange={(isSeparateBalcony) => onChange({ isSeparateBalcony })}
      />
    </FormCard>
  );
}
