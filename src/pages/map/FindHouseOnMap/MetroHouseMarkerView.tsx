/*
 * Shows a marker's showName as a map label, in CURRENT colours if it is the chosen one, otherwise
 * in PLAIN.
 */
import { CURRENT, MapLabel, PLAIN } from '@/component/shared/map/MapLabel';
import { isSameId } from '@/core/utils/isSameId';
import type { PlacedMarker } from './mapRules';

interface Props {
  item: PlacedMarker;
  currentMarker?: PlacedMarker;
}

/** The label of a community or project. */
export const MetroHouseMarkerView = ({ item, currentMarker }: Props) => (
  <MapLabel text={item.showName} colors={isSameId(item.id, currentMarker?.id) ? CURRENT : PLAIN} />
);
