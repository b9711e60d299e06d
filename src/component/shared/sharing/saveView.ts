import type { RefObject } from 'react';
import type { View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { save } from '@/device/album';
import { takeSnapshot } from '@/device/snapshot';

/**
 * Saves a picture of a view. The album tells the user what becomes of it; without the permission that never ends, so
 * nobody waits for it.
 */
export async function saveView(view: RefObject<View | null>, format?: 'png' | 'jpg') {
  const picture = await takeSnapshot(view, format).catch(() => undefined);
  if (picture) save(picture).catch(() => undefined);
  else Toast.fail('保存失败');
}
