import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { AppStorage } from '@/core/AppStorage';
import type { Authenticate } from '@/core/api/Authenticate';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { FollowUpLogsList } from '../followUps/FollowUpLogsList';

interface Props {
  /** Under their captions. */
  pages: Record<string, ReactNode>;
  /** Whose follow-ups are the last page, for those who may read them. */
  reportId?: string;
}

/** The tabs of a report, take-look or subscription. */
export function RecordPages({ pages, reportId }: Props) {
  const [index, setIndex] = useState(0);
  const [rights] = useState(() => AppStorage.get<Authenticate>('Authenticate'));
  const shown = Object.entries(pages).map(([key, content]) => ({ key, content }));
  if (reportId && rights?.reportModulesFunctionReportFollowUpTabPage)
    shown.push({ key: '客源跟进', content: <FollowUpLogsList reportId={reportId} /> });

  return (
    <>
      <CaptionTabs captions={shown.map(({ key }) => key)} index={index} onChange={setIndex} style={styles.tabs} />
      <SwipePager index={index} onChange={setIndex} pages={shown} />
    </>
  );
}

const styles = StyleSheet.create({ tabs: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR } });
