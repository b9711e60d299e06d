import type { ComponentProps } from 'react';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';

const failed = <EmptyStates Type="loadingFailed" _Flex />;

/** A list of the partner programme, which words its failures in one way. */
export const ProgrammeList = <Row,>(props: ComponentProps<typeof PagedList<Row>>) => (
  <PagedList<Row> failureText="加载失败，请稍后重试" failed={failed} onEndReachedThreshold={0.8} {...props} />
);
