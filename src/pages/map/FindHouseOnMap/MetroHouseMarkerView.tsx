import { CURRENT, MapLabel, PLAIN } from '@/component/shared/map/MapLabel';
import type { PlacedMarker } from './mapRules';

interface Props {
  item: PlacedMarker;
  currentMarker?: PlacedMarker;
}

/** The label of a community or project. */
export const MetroHouseMarkerView = ({ item, currentMarker }: Props) => (
  <MapLabel text={item.showName} colors={item.id === currentMarker?.id ? CURRENT : PLAIN} />
);
