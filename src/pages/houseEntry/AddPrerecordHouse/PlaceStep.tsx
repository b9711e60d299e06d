/*
 * Binds the place card to the recorded form: kind and estate come back through callbacks, the door
 * through an event, and a new estate clears the door.
 */
import { useEvent } from '@/core/events';
import { PlaceCard } from '../parts/PlaceCard';
import type { RecordedForm } from './recordedForm';

interface Props {
  form: RecordedForm;
  onChange: (changed: Partial<RecordedForm>) => void;
  /**
   * Without it the card gets no onKind, so the kind of a stored record stays put.
   */
  isNew: boolean;
}

export function PlaceStep({ form, onChange, isNew }: Props) {
  // The same event name is passed to the card as asker; change both together.
  useEvent('prerecordDetailInformation', (detailInformation) => onChange({ detailInformation }));
  return (
    <PlaceCard
      kind={form.entrustIndex}
      onKind={isNew ? (entrustIndex) => onChange({ entrustIndex }) : undefined}
      estate={form.selectEstate}
      onEstate={({ id, name }) => onChange({ selectEstate: { id, name }, detailInformation: undefined })}
      door={form.detailInformation}
      asker="prerecordDetailInformation"
    />
  );
}
