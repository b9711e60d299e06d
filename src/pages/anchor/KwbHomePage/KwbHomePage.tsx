import type { TabProps } from '@/core/routes';
import { Workbench } from '../parts/Workbench';

/** The anchor's workbench, as a bottom tab. */
export default function KwbHomePage({ navigation }: TabProps) {
  return <Workbench openTab={navigation.navigate} />;
}
