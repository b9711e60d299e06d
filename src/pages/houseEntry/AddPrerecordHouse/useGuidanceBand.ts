import { useEffect, useState } from 'react';
import { latestOnly } from '@/core/latestOnly';
import { estateApi } from '@/services/estateService';
import { isForSale, type RecordedForm } from './recordedForm';

interface Band {
  minPrice?: number;
  maxPrice?: number;
}

/** What such a home should cost; it belongs to the community and the area that stood there when it was asked for. */
export function useGuidanceBand(form: RecordedForm) {
  const [band, setBand] = useState<Band>({});
  const [latest] = useState(latestOnly);
  useEffect(() => latest.cancel, [latest]);

  const forget = () => {
    latest.cancel();
    setBand({});
  };
  const load = async () => {
    if (!isForSale(form) || !Number(form.area)) return;
    const isNewest = latest.begin();
    const place = { estateId: form.selectEstate?.id ?? '', area: form.area };
    const found = await estateApi.getPreOwnedGuidancePrice(place).catch(() => undefined);
    if (found && isNewest()) setBand(found);
  };
  return { ...band, forget, load: () => void load() };
}

export type GuidanceBand = ReturnType<typeof useGuidanceBand>;
