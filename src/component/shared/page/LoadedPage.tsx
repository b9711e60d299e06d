import type { ReactNode } from 'react';
import type { SkeletonType } from '@/component/PQComponent/skeleton/SkeletonScreen';
import type { Load } from '@/core/hooks/useLoad';
import { LoadedRecord } from './LoadedRecord';
import { Page } from './Page';

interface Props<T> {
  /** Stands alone until the record is there. */
  title: string;
  load: Load<T>;
  skeleton: SkeletonType;
  /** The whole page. */
  children: (record: NonNullable<T>) => ReactNode;
}

/** For a page that begins with its record, such as a form that opens over what is stored. */
export function LoadedPage<T>({ title, load, skeleton, children }: Props<T>) {
  if (load.data !== undefined && load.data !== null) return children(load.data);
  return (
    <Page title={title}>
      <LoadedRecord load={load} skeleton={skeleton}>
        {() => null}
      </LoadedRecord>
    </Page>
  );
}
