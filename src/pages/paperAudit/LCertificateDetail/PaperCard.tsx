import { Fragment } from 'react';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { PaperRows, ReviewedPaper } from '@/component/shared/papers/ReviewedPaper';
import type { PaperRow } from '@/component/shared/papers/reviewRows';
import type { PaperPart } from './readAuditedPaper';

interface Props {
  parts: PaperPart[];
  /** Of a rejected paper. */
  rejectReason?: string;
}

/** The paper itself. The reason of a rejection takes the remark's place, or stands below two parts with remarks. */
export function PaperCard({ parts, rejectReason }: Props) {
  const reason: PaperRow | undefined = rejectReason === undefined ? undefined : ['驳回原因', rejectReason];
  const isPair = parts.length > 1;
  const shown = (row: PaperRow) => (reason && !isPair && row[0] === '证件备注' ? reason : row);

  return (
    <TitledCard title="证件信息">
      {parts.map(({ rows, ...part }, index) => (
        <Fragment key={index}>
          {index > 0 && <DividerLine />}
          <ReviewedPaper rows={rows.map(shown)} {...part} />
        </Fragment>
      ))}
      {reason && isPair && <PaperRows rows={[reason]} />}
    </TitledCard>
  );
}
