import axios, { type CancelTokenSource } from 'axios';
import { useEffect, useRef, useState } from 'react';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { getFilterRequestPara } from '@/core/houseFilters/listQuery';
import { fieldsUnder, paraAt } from '@/core/houseKinds';
import type { CameraRest } from '@/device/map';
import { mapService } from '@/services/mapService';
import { useAppSelector } from '@/store/appStore';
import { getRegionPoint, type PlacedMarker, readMarkers, returnSearchType } from './mapRules';

const COUNT_SHOWN = 3000;
const nothing = { markArray: [] as PlacedMarker[], houseCountNum: 0 };

/**
 * The markers of what the map shows: searched anew whenever it rests elsewhere or other filters apply, but not while
 * the search is held. A newer search ends the one before it.
 */
export function useMapSearch(kind: number, rest: CameraRest | undefined, isHeld: boolean) {
  const filters = useAppSelector(({ houseMap }) =>
    JSON.stringify(getFilterRequestPara(kind, fieldsUnder(paraAt(kind), houseMap))),
  );
  const [found, setFound] = useState(nothing);
  const [showHouseCount, setShowHouseCount] = useState(false);
  const [round, setRound] = useState(0);
  const running = useRef<CancelTokenSource>(undefined);
  const countTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const asked = useRef('');

  useEffect(() => {
    const question = JSON.stringify([kind, filters, rest, round]);
    if (!rest || isHeld || question === asked.current) return;
    asked.current = question;

    const searchType = returnSearchType(rest.zoom);
    const source = axios.CancelToken.source();
    running.current?.cancel('地图找房--重复请求，已取消');
    running.current = source;
    const request = {
      cityCode: String(AppStorage.get('regionCode') ?? ''),
      houseType: kind + 1,
      ...rest.target,
      searchType,
      geoPointDTOList: getRegionPoint(rest),
      ...JSON.parse(filters),
    };
    mapService.getFindMapList(request, kind, source).then(
      (markers) => {
        if (running.current !== source) return;
        setFound(readMarkers(markers ?? [], kind, searchType));
        setShowHouseCount(true);
        clearTimeout(countTimer.current);
        countTimer.current = setTimeout(() => setShowHouseCount(false), COUNT_SHOWN);
      },
      () => {
        // what has failed is asked again at the next occasion
        if (running.current === source) asked.current = '';
      },
    );
  }, [kind, filters, rest, round, isHeld]);

  useEffect(
    () => () => {
      running.current?.cancel();
      clearTimeout(countTimer.current);
    },
    [],
  );

  const askAnew = () => setRound((count) => count + 1);
  useEvent('NetworkReturned', () => {
    if (!asked.current) askAnew();
  });

  return {
    ...found,
    showHouseCount,
    /** For filters that were submitted, changed or not. */
    askAnew,
    /** Takes the markers off; the next search comes as soon as it is not held, even for the same place. */
    clear() {
      running.current?.cancel();
      running.current = undefined;
      setFound(nothing);
      setShowHouseCount(false);
      askAnew();
    },
  };
}
