/*
 * Keeps the text typed or pasted into a shared text tool page and offers a copy button inside its
 * box. The side button and the main button share one handler, which only shows a message and does
 * not read the text.
 */
import Copy from 'lucide-react-native/icons/copy';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { Toast } from '@/component/PQComponent/Toast';
import { copyText } from '@/component/shared/contact/copyText';
import { scaleSize } from '@/core/metrics';
import { TextToolPage } from '../parts/TextToolPage';

/**
 * void drops whatever the toast returns, so the handler gives nothing back to the button.
 */
const tellLater = () => void Toast.show('功能正在开发中，敬请期待…');

/** Will write down what is said in a video. */
export default function VideoCopyExtraction() {
  // Feeds both the field and the copy button, so what is copied is exactly what stands in the box.
  const [contrabandText, setContrabandText] = useState('');
  return (
    <TextToolPage
      title="视频文案提取"
      input={{
        value: contrabandText,
        onChangeText: setContrabandText,
        placeholder: '请复制视频链接到此处或上传视频',
      }}
      inBox={
        <IconButton icon={Copy} label="复制" size={48} onPress={() => copyText(contrabandText)} style={styles.copy} />
      }
      sideButton={{ text: '上传本地视频', onPress: tellLater }}
      mainButton={{ text: '一键提取文案', onPress: tellLater }}
    />
  );
}

const styles = StyleSheet.create({ copy: { alignSelf: 'flex-end', marginTop: scaleSize(8) } });
