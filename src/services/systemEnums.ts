import type { FilterLists } from '@/core/houseFilters/sections';

export interface MessageTypeEnumItem {
  /** The title of the messages of this type. */
  name: string;
  /** The route that a house number in them opens. */
  router?: string;
}

/** What a rental contract is written on. */
export interface ContractTemplate {
  id: number;
  name: string;
  contractTemplateCode: string;
  /** The area code of its city. */
  code: string;
}

/** The server's dictionaries, by the type they are asked for with. */
export interface SystemEnums {
  houseListFilterEnum: FilterLists;
  messageType: MessageTypeEnumItem[];
  contractCollectionPaymentType: { key: number; name: string }[];
  /** By the city's six-digit area code. */
  contractTemplate: Record<string, ContractTemplate[] | undefined>;
  /** What a single room that is let can be. */
  sharedRoom: Record<'roomType' | 'towards' | 'windowTypes', { key: number; name: string }[]>;
  /** Numeric role code to role abbreviation. */
  userRoleCodeToAbbr: Record<string, string | undefined>;
}
