/*
 * Turns raw project records into what the page shows: staff groups, area and visiting-hour texts,
 * the revisit rule and the chat card. These are pure functions without shared state. Codes that
 * may arrive as text or number are normalised before they are compared, and missing data ends in a
 * fallback text or an empty list.
 */
import type { HouseShareInfo } from '@/im/actions/opening';
import type { NewHouseDetailRecord, ProjectContact, RevisitRule } from '@/services/newHomeRecords';
import { hasVrTour } from '../houseTypeTexts';
import { carouselOf } from '../projectAlbum';

export interface ContactGroup {
  roleName: string;
  list: ProjectContact[];
}

export const DIRECTORS = 'D新房总监';
/**
 * Integer-like keys are enumerated in ascending order in JavaScript, which would put 231 first.
 * The display order is therefore spelled out in the list that walks these roles.
 */
const contactRoles = { 240: 'R新房案场端', 231: 'S新房经理', 232: DIRECTORS };

/** The staff by role, those at the sales office first. */
export const contactGroups = (contacts: readonly ProjectContact[] = []): ContactGroup[] =>
  (['240', '231', '232'] as const)
    .map((identity) => ({
      roleName: contactRoles[identity],
      list: contacts.filter(({ identityInfo }) => String(identityInfo) === identity),
    }))
    .filter(({ list }) => list.length > 0);

/** Whoever can be written to, those at the sales office first. */
export const firstToAsk = (contacts?: readonly ProjectContact[]) =>
  contactGroups(contacts)
    .flatMap(({ list }) => list)
    .find((contact) => contact.publicId && !hasLeft(contact));

/**
 * The caller chooses the text for a missing minimum. A maximum that is missing, 0 or equal to the
 * minimum leaves a single number.
 */
export function areaRange({ minArea, maxArea }: NewHouseDetailRecord, nothing: string) {
  if (!minArea) return nothing;
  return `${minArea === maxArea || !maxArea ? minArea : `${minArea}-${maxArea}`} m²`;
}

/** The project as a chat shows it. */
export const projectCard = (id: string, record: NewHouseDetailRecord): HouseShareInfo => ({
  houseNo: id,
  houseId: id,
  houseType: 'NewHouseList',
  houseName: record.newHouseName ?? '',
  houseDesc: areaRange(record, '暂无数据'),
  housePrice: record.salePrice ? `${record.salePrice} 元/m²` : '',
  houseImage: carouselOf(record).flatMap(({ imageList }) => imageList)[0] ?? '',
  houseIsVR: Boolean(record.newHouseModelOfRoomVOList?.some(({ modelList }) => modelList?.some(hasVrTour))),
});

/** "09:30" of a date-time text. */
const clockOf = (dateTime: string) => dateTime.split(' ')[1]?.slice(0, -3) ?? '';

export function takeLookHours({ takeLookStartTime: start, takeLookEndTime: end }: NewHouseDetailRecord) {
  if (!start) return '暂无数据';
  return clockOf(start) + (end ? `至${clockOf(end)}` : '');
}

/**
 * Any unit other than 1 reads as hours, and an unknown or missing kind gives an empty text.
 */
export function revisitRule({ againType, ruleValue = 0, ruleUnit, ruleProtectionValue = 0 }: RevisitRule = {}) {
  const kind = Number(againType);
  const unit = Number(ruleUnit) === 1 ? '天' : '小时';
  if (kind === 1) return '首访一致';
  if (kind === 2) return `固定期限${ruleValue}${unit}`;
  if (kind === 3) return `每次递减${ruleValue}${unit}，最低保护期${ruleProtectionValue}${unit}`;
  return '';
}

/**
 * A missing status becomes NaN, so that person counts as still there.
 */
export const hasLeft = ({ status }: ProjectContact) => Number(status) === 3;
