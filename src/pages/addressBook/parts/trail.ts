import type { Level } from '@/component/shared/organization/Breadcrumb';

/** The address book itself, above all levels of the organisation. */
export const TOP: Level = { route: '通讯录' };
