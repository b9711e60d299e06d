import { useState } from 'react';
import { LoadedPage } from '@/component/shared/page/LoadedPage';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { prerecordHouseApi } from '@/services/prerecordHouseService';
import { RecordedSteps } from './RecordedSteps';
import { emptyRecorded, recordedFormOf } from './recordedForm';

interface Params {
  /** 0 for a sale, 1 for a rent. */
  houseType?: number;
  /** The record that is changed; a new one has none. */
  prerecordHouseId?: string;
}

/** Records a house in advance, or changes such a record, whose form opens over what is stored alone. */
export default function AddPrerecordHouse({ params }: ScreenProps<Params>) {
  const [{ houseType = 0, prerecordHouseId = '' }] = useState(params);
  const stored = useLoad(() => prerecordHouseApi.getHousepreinputDetail(prerecordHouseId), [], {
    isWaiting: !prerecordHouseId,
    isOnce: true,
  });
  if (!prerecordHouseId) return <RecordedSteps opened={emptyRecorded(houseType)} />;
  return (
    <LoadedPage title="编辑房源" load={stored} skeleton="details">
      {(record) => <RecordedSteps id={prerecordHouseId} opened={recordedFormOf(record)} />}
    </LoadedPage>
  );
}
