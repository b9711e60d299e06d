/*
 * Turns rows into InfoRows keyed by first label, which must be unique.
 */
import { InfoRow } from '@/component/shared/details/InfoRow';
import type { BaseRow } from './baseGroups';

export const BaseRows = ({ rows }: { rows: BaseRow[] }) =>
  rows.map(({ title, content }) => <InfoRow key={title[0]} title={title} content={content} />);
