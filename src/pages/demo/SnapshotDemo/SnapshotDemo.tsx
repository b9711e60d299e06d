/*
 * Checks drawing, capturing and reading a QR code in one round trip. A button captures the card,
 * the resulting picture goes into state and is shown below, and the same picture is passed to the
 * reader, whose answer appears as a toast.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Button, Toast } from '@/component/PQComponent';
import { QrCode } from '@/component/shared/codes/QrCode';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { readCode } from '@/device/codeReader';
import { NetworkPicture } from '@/device/NetworkPicture';
import { takeSnapshot } from '@/device/snapshot';
import { Caption, DemoPage } from '../DemoPage';

/** Draws a code, takes a picture of it and reads the code in the picture. */
export default function SnapshotDemo() {
  // The captured view. It sets collapsable to false so that Android keeps a native view behind the
  // ref.
  const card = useRef<View>(null);
  const [picture, setPicture] = useState<string>();

  // Called during render with a format, it returns the press handler; snap('png') itself captures
  // nothing yet.
  const snap = (format: 'png' | 'jpg') => async () => {
    const taken = await takeSnapshot(card, format);
    // Set before reading starts, so the picture appears even when no code is found in it.
    setPicture(taken);
    // Only null or undefined brings up the fallback text; whatever else the reader returns is
    // shown as it is.
    Toast.show((await readCode(taken)) ?? '未识别到二维码');
  };

  return (
    <DemoPage title="二维码与截图">
      <View ref={card} testID="card" collapsable={false} style={styles.card}>
        <NetworkPicture uri={`${config.getDomain()?.IMG}room-1`} style={styles.photo} />
        <Text>长按识别二维码</Text>
        <QrCode text='{"QRCodeType":"borrowStoreKey","storeId":8}' size={scaleSize(300)} />
      </View>
      <View style={styles.buttons}>
        <Button type="primary" text="截图为 PNG" onPress={snap('png')} style={styles.button} />
        <Button line text="截图为 JPG" onPress={snap('jpg')} style={styles.button} />
      </View>
      <Caption title="takeSnapshot, readCode" lines={['截图显示在下方，并读出其中的二维码']} />
      {picture && <Image source={{ uri: picture }} resizeMode="contain" style={styles.picture} />}
    </DemoPage>
  );
}

/**
 * The picture needs a fixed height, because an Image loaded from a uri has no size of its own.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: scaleSize(24), padding: scaleSize(48), backgroundColor: '#FFFFFF' },
  photo: { width: scaleSize(400), height: scaleSize(200), borderRadius: scaleSize(24) },
  buttons: { flexDirection: 'row', gap: scaleSize(24), padding: scaleSize(32) },
  button: { flex: 1 },
  picture: { height: scaleSize(700) },
});
