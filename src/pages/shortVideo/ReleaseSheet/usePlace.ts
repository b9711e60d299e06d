import { useEffect, useState } from 'react';
import { useSpot } from '@/component/shared/map/useSpot';
import { NavigationService } from '@/core/NavigationService';
import type { FoundPlace } from '@/services/baseService';

export interface Place {
  landmark: string;
  /** Numbers from the phone, texts from the list of places. */
  longitude?: number | string;
  latitude?: number | string;
}

/** The sheet has come in by then. */
const ASKED_AFTER = 400;

/** Where the video belongs: where the phone is, until the user picks a place. */
export function usePlace() {
  const [isNeeded, setNeeded] = useState(false);
  const [picked, setPicked] = useState<Place>();
  const spot = useSpot(isNeeded, { refusal: '请您开启位置权限', isQuiet: true });
  useEffect(() => {
    const timer = setTimeout(() => setNeeded(true), ASKED_AFTER);
    return () => clearTimeout(timer);
  }, []);

  const own: Place = { landmark: spot?.address ?? '', longitude: spot?.longitude, latitude: spot?.latitude };
  const place = picked ?? own;

  const callback = ({ name, location }: FoundPlace) => {
    const [longitude, latitude] = location.split(',');
    setPicked({ landmark: name, longitude, latitude });
  };
  return { place, pick: () => NavigationService.goPage({ loactionName: place.landmark, callback }, 'SelectLocation') };
}
