/*
 * Holds the form of one demand while it is edited, whatever its type, and sends it on save. The
 * caller supplies the fields, the check and the request, and the page merges each partial change
 * from the fields into its own copy. Saving loads the places, checks the form, then sends it.
 */
import { type ComponentType, useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { useSendOnce } from '@/component/shared/customers/useSendOnce';
import type { FieldsProps } from '@/component/shared/demands/DemandFields';
import type { FindPlaces } from '@/component/shared/demands/demandForms';
import { useDistricts } from '@/component/shared/demands/useDistricts';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Loading } from '@/component/shared/overlays/Loading';
import { Page } from '@/component/shared/page/Page';

interface Props<Form> {
  title: string;
  /** The stored demand. */
  opened: Form;
  Fields: ComponentType<FieldsProps<Form>>;
  /** What still lacks, in the words the user reads. */
  missingIn?: (form: Form, findPlaces: FindPlaces) => string | undefined;
  send: (form: Form, findPlaces: FindPlaces) => Promise<void>;
}

/** A page that changes one demand of a customer. */
export function DemandEdit<Form extends object>({ title, opened, Fields, missingIn, send }: Props<Form>) {
  const districts = useDistricts();
  // `opened` counts only on the first render; callers may build a new object each time without
  // resetting what was typed.
  const [form, setForm] = useState(opened);
  const { leave, saved, question } = useFormLeaving(form);
  const sendOnce = useSendOnce(saved, 1500);

  const save = async () => {
    // The places come first because both the check and the request take `findPlaces`.
    const findPlaces = await Loading.during(districts.loadPlaces());
    const missing = missingIn?.(form, findPlaces);
    if (missing) return void Toast.show(missing);
    await sendOnce(() => send(form, findPlaces), '编辑成功');
  };

  // Swallows a rejected save, so the page stays open with its input.
  return (
    <Page title={title} backClick={leave} rightTitle="保存" rightClick={() => save().catch(() => {})} scroll>
      <Fields form={form} onChange={(changed) => setForm((held) => ({ ...held, ...changed }))} districts={districts} />
      <ConfirmModal {...question} />
    </Page>
  );
}
