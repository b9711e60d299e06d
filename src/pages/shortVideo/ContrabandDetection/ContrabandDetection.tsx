/*
 * Takes a text, has the server check it and shows the result below the input. The typed text and
 * the last result are separate states: typing leaves the result standing, and a new successful
 * check replaces it. The side button empties both.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { useBusy } from '@/core/hooks/useBusy';
import { NavigationService } from '@/core/NavigationService';
import { videoPublishApi } from '@/services/shortVideoService';
import type { TextCheck } from '@/services/videoToolRecords';
import { TextToolPage } from '../parts/TextToolPage';
import { CheckResult } from './CheckResult';

const LONGEST_TEXT = 5000;

/** Looks through a text for words that advertising may not use. */
export default function ContrabandDetection() {
  const [contrabandText, setContrabandText] = useState('');
  /** With the text that was checked, which may no longer be the one in the box. */
  const [resultData, setResultData] = useState<TextCheck & { content: string }>();
  const [, run] = useBusy();

  const clear = () => {
    Keyboard.dismiss();
    setContrabandText('');
    setResultData(undefined);
  };
  const check = async () => {
    Keyboard.dismiss();
    // An empty box ends here with a hint; an earlier result stays in view.
    if (!contrabandText) return void Toast.show('请输入检测内容');
    // A failed request becomes undefined, so the previous result is kept rather than replaced by
    // an empty one.
    const found = await videoPublishApi.getSecurityValidate({ text: contrabandText }, true).catch(() => undefined);
    // contrabandText is the value this closure was made with, so content is the text that was sent
    // even if the user has typed on during the request.
    if (found) setResultData({ ...found, content: contrabandText });
  };

  return (
    <TextToolPage
      title="违禁词检测"
      rightTitle="文案提取"
      rightClick={() => NavigationService.goPage({}, 'VideoCopyExtraction')}
      input={{
        value: contrabandText,
        onChangeText: setContrabandText,
        placeholder: '请输入文本',
        maxLength: LONGEST_TEXT,
      }}
      sideButton={{ text: '清空查询', onPress: clear }}
      mainButton={{ text: '立即查询', onPress: () => run(check) }}
      scroll
    >
      {resultData && <CheckResult result={resultData} text={contrabandText} />}
    </TextToolPage>
  );
}
