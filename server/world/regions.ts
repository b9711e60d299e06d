/*
 * Lists the cities, and finds a city by its region or a trade area by its id.
 */
import type { Region } from './city';
import { suzhou } from './suzhou';
import { wuxi } from './wuxi';

export const regions: Region[] = [suzhou, wuxi];

/**
 * Anything that matches no region, undefined included, gives Suzhou.
 */
export const regionOf = (name: unknown) => regions.find(({ region }) => region === name) ?? suzhou;

/**
 * Built once on loading; trade areas added later are not found.
 */
const places = new Map(
  regions.flatMap(({ areas }) =>
    areas.flatMap((area) => area.tradeAreas.map((tradeArea) => [tradeArea.id, { area, tradeArea }] as const)),
  ),
);

/** A trade area with its district. */
export const placeOf = (tradeAreaId: string) => places.get(tradeAreaId);
