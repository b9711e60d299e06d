/*
 * Loads one script by its id and shows title, tags, views, preparation and text. The footer has
 * two ways on: copying the text, or going to film. Both buttons belong to the page and not to the
 * loaded part, so they are there whatever the state of the load.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Toast } from '@/component/PQComponent/Toast';
import { copyText } from '@/component/shared/contact/copyText';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { unitConversion } from '@/core/utils/money';
import { shortVideoApi } from '@/services/shortVideoService';
import { makeVideo } from '../parts/makeVideo';
import { ScriptTags } from '../parts/ScriptTags';
import { scriptTitle } from '../parts/scriptTitle';
import { Preparation } from './Preparation';

/** One script in full, to be copied or filmed. */
export default function MaterialLibraryDetail({ params: { scriptId = '' } }: ScreenProps<{ scriptId?: string }>) {
  const materialDetail = useLoad(() => shortVideoApi.getScriptDetail({ isMark: 1, scriptId }), [scriptId], {
    isOnce: true,
  });
  // Goes to the scrolled content and not to the ScrollView, so the text runs on to the bottom edge
  // and its end can still be scrolled clear of the footer.
  const paddingBottom = useRoomBelow({ footer: true }, true);
  // Undefined until the script is loaded. It is the same text that the page shows last.
  const barrage = materialDetail.data?.barrage;
  // An empty text and one that is not there yet both end in the toast, and the clipboard keeps
  // what it had.
  const copy = () => (barrage ? copyText(barrage) : Toast.show('内容为空'));

  return (
    <Page
      title="素材详情"
      footer={<Button type="primary" line text="复制文本" onPress={copy} style={styles.copy} />}
      mainButton={{ text: '拍脚本', onPress: makeVideo }}
    >
      <LoadedRecord load={materialDetail} skeleton="details">
        {(script) => (
          <ScrollView style={styles.page} contentContainerStyle={[styles.script, { paddingBottom }]}>
            <Text style={styles.title} accessibilityRole="header">
              {scriptTitle(script.scriptTitle)}
            </Text>
            <View style={styles.line}>
              <ScriptTags tagList={script.tagList} />
              <Text style={styles.views}>{`${unitConversion(script.viewNumber)}次阅读`}</Text>
            </View>
            <Preparation script={script} />
            <Text style={styles.text}>{script.barrage}</Text>
          </ScrollView>
        )}
      </LoadedRecord>
    </Page>
  );
}

/**
 * Line heights are multiples of the font size, so they follow when a size token changes. The long
 * text has the widest lines, 1.9 against 1.4 for the title. The script's gap parts the blocks, so
 * none of them needs a margin of its own.
 */
const styles = StyleSheet.create({
  copy: { flex: 1 },
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  script: { gap: scaleSize(24), padding: scaleSize(24) },
  title: {
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    lineHeight: TEXT_FONTSIZE.TEXT_18_SIZE * 1.4,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  views: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, lineHeight: TEXT_FONTSIZE.TEXT_15_SIZE * 1.9, color: TEXT_COLOR.TITLE },
});
