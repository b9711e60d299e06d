/*
 * Describes the four kinds of keyword search as data, pairing each with its caption and its
 * request, so that one result list can serve them all. Which kinds are offered depends on the tab.
 */
import type { PagedListReply } from '@/core/paging/pageLoader';
import {
  type FoundAgent,
  type FoundEstate,
  type FoundHouse,
  type FoundSchool,
  houseApi,
  type KeywordRequest,
} from '@/services/houseService';

export type SearchKind = 'estate' | 'agent' | 'house' | 'school';

/** A row of any kind; each has only the fields of its own. */
export type Found = Partial<FoundEstate & FoundAgent & FoundHouse & FoundSchool>;

export interface KindOfSearch {
  kind: SearchKind;
  caption: string;
  search: (request: KeywordRequest) => Promise<PagedListReply<Found>>;
}

/**
 * Filtering keeps this order: tab 0 gets all four, tab 1 gets estate, agent and house.
 */
const KINDS: KindOfSearch[] = [
  { kind: 'estate', caption: '小区', search: houseApi.houseSearchEstate },
  { kind: 'agent', caption: '经纪人', search: houseApi.houseSearchAgent },
  { kind: 'house', caption: '房源', search: houseApi.houseSearchHouseName },
  { kind: 'school', caption: '学校', search: houseApi.houseSearchSchoolName },
];

/** Schools belong to houses for sale. */
export const kindsFor = (tabIndex: number) => KINDS.filter(({ kind }) => kind !== 'school' || tabIndex === 0);
