import type { ReactNode } from 'react';
import { SkeletonScreen, type SkeletonType } from '@/component/PQComponent/skeleton/SkeletonScreen';
import type { Load } from '@/core/hooks/useLoad';
import { EmptyStates } from '../lists/EmptyStates';
import { LoadFailed } from './LoadFailed';

interface Props<T> {
  load: Load<T>;
  /** The shape shown while it loads. */
  skeleton: SkeletonType;
  /** Where there is no such record; the usual picture by default. */
  empty?: ReactNode;
  children: (record: NonNullable<T>) => ReactNode;
}

/** One record of `useLoad`, its shape while it loads, or the offer to load it again. */
export function LoadedRecord<T>({
  load: { data, status, reload },
  skeleton,
  empty = <EmptyStates Type="emptyData" _Flex />,
  children,
}: Props<T>) {
  if (data !== undefined && data !== null) return children(data);
  if (status === 'ready') return empty;
  return status === 'failed' ? <LoadFailed onRetry={reload} /> : <SkeletonScreen _Type={skeleton} />;
}
