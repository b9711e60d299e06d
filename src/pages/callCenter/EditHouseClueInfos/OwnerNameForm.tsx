/*
 * Edits a single owner name and leaves the saving to the `onSave` of its caller, so that houses
 * and customers can share it.
 */
import { useState } from 'react';
import { InputRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { ClueForm } from './ClueForm';

interface Props {
  name?: string;
  onSave: (name: string) => Promise<unknown>;
}

/**
 * A missing name becomes an empty string, which gives `trim` something to work on.
 */
export function OwnerNameForm({ name: known = '', onSave }: Props) {
  const [name, setName] = useState(known);
  return (
    <ClueForm title="业主信息" form={{ name }} fault={!name.trim() && '请输入业主姓名'} onSave={() => onSave(name)}>
      <FormCard>
        <InputRow title="业主姓名" required placeholder="请输入" maxLength={50} value={name} onChangeText={setName} />
      </FormCard>
    </ClueForm>
  );
}
