/*
 * Loads the buildings and brands of a community first, and mounts the chart only with the result.
 * SalesControl can therefore take its initial state straight from the loaded choices.
 */
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { loadChoices } from './loadChoices';
import { SalesControl } from './SalesControl';

interface Params {
  estateId?: string;
  estateName?: string;
}

/** The doors of a community's buildings, each in the colour of its state of sale. */
export default function SalesControlChart({ params }: ScreenProps<Params>) {
  // The key remounts everything below for another community, so no building, unit or brand chosen
  // for the last one survives in state.
  return (
    <Page title="销控图">
      <Buildings key={params.estateId} {...params} />
    </Page>
  );
}

function Buildings({ estateId = '', estateName }: Params) {
  const choices = useLoad(() => loadChoices(estateId), [estateId]);
  return (
    <LoadedRecord load={choices} skeleton="ControlChartData">
      {(loaded) => <SalesControl estateId={estateId} estateName={estateName} choices={loaded} />}
    </LoadedRecord>
  );
}
