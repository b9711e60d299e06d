/*
 * Loads one chapter by its contentId and shows the web page whose address the loaded record holds
 * in ossText. The frame also gets a script that adds a viewport tag, resets the body's spacing and
 * widens the pictures. The sizes in that script are worked out once, when the module loads, and
 * are then fixed in its text.
 */
import { StyleSheet } from 'react-native';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { WebFrame } from '@/component/shared/page/WebFrame';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { helpApi } from '@/services/helpService';

interface Params {
  /**
   * Shown in the header at once, before the chapter has loaded.
   */
  title: string;
  contentId: string;
  ossText?: string;
}

/** Fits a page that was written for a computer to the phone. */
const script = `
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'initial-scale=1, maximum-scale=1, user-scalable=no, width=device-width';
  document.head.appendChild(viewport);
  Object.assign(document.documentElement.style, { width: '100%', boxSizing: 'border-box' });
  Object.assign(document.body.style, {
    width: 'auto',
    boxSizing: 'border-box',
    margin: 0,
    fontSize: '${scaleSize(24)}px',
    padding: '${scaleSize(32)}px ${scaleSize(48)}px',
  });
  for (const picture of document.images) picture.style.width = '100%';`;

/** One chapter of the help. */
export default function HelpCenterDetail({ params: { title, contentId } }: ScreenProps<Params>) {
  // A changed contentId loads again. LoadedRecord takes the whole load, and the frame is built
  // only from the record it hands over.
  const content = useLoad(() => helpApi.helpCenterContentDetail(contentId), [contentId]);
  return (
    <Page title={title} style={styles.page}>
      <LoadedRecord load={content} skeleton="articleDetail">
        {({ ossText }) => <WebFrame url={ossText} script={script} bounces />}
      </LoadedRecord>
    </Page>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR } });
