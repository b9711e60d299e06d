import { type ReactNode, useState } from 'react';
import { CaptionedPager } from '@/component/shared/tabs/CaptionedPager';
import { AppStorage } from '@/core/AppStorage';
import { FollowUpLogsList } from '../followUps/FollowUpLogsList';

interface Props {
  /** Under their captions. */
  pages: Record<string, ReactNode>;
  /** Whose follow-ups are the last page, for those who may read them. */
  reportId?: string;
}

/** The tabs of a report, take-look or subscription. */
export function RecordPages({ pages, reportId }: Props) {
  const [rights] = useState(() => AppStorage.get('Authenticate'));
  const shown = Object.entries(pages).map(([key, content]) => ({ key, content }));
  if (reportId && rights?.reportModulesFunctionReportFollowUpTabPage)
    shown.push({ key: '客源跟进', content: <FollowUpLogsList reportId={reportId} /> });

  return <CaptionedPager pages={shown} />;
}
