/*
 * Turns a list of estates into one labelled map marker apiece and hands the whole estate back when
 * its marker is pressed. The estate whose id matches the current one gets the orange label, the
 * selected state and a z-index of 9999. The others stack by their position in the list, later ones
 * higher.
 */
import { type LabelColors, MapLabel } from '@/component/shared/map/MapLabel';
import { isSameId } from '@/core/utils/isSameId';
import { MapMarker } from '@/device/map';
import type { MaintainedEstate } from '@/services/maintainerService';

const PLAIN: LabelColors = { label: 'rgba(41, 101, 175, 1)', shadow: 'rgba(41, 101, 175, 0.2)' };
const CURRENT: LabelColors = { label: 'rgba(252, 130, 16, 1)', shadow: 'rgba(252, 130, 16, 0.2)' };

interface Props {
  markArray: MaintainedEstate[];
  currentMarker?: MaintainedEstate;
  onMarkerPressed: (estate: MaintainedEstate) => void;
}

export const MaintenanceEstateMarkers = ({ markArray, currentMarker, onMarkerPressed }: Props) =>
  markArray.map((estate, index) => {
    // 9999 stays on top only while the list is shorter than that, as the other markers use their
    // index.
    const isCurrent = isSameId(estate.estateId, currentMarker?.estateId);
    return (
      <MapMarker
        key={estate.estateId}
        coordinate={{ latitude: Number(estate.latitude), longitude: Number(estate.longitude) }}
        anchor="bottom"
        zIndex={isCurrent ? 9999 : index}
        isSelected={isCurrent}
        onPress={() => onMarkerPressed(estate)}
      >
        <MapLabel text={estate.estateName} colors={isCurrent ? CURRENT : PLAIN} />
      </MapMarker>
    );
  });
