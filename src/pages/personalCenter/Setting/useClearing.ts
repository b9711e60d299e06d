/*
 * Measures the cache directory and offers two ways of deleting: the cache at once, the chat
 * records after a confirm dialog. The size is read on mount and again after clearing.
 */
import { useCallback, useEffect, useState } from 'react';
import { Dialog, Toast } from '@/component/PQComponent';
import { formatFileSize } from '@/core/utils/fileSize';
import { ClearCache } from '@/device/ClearCache';
import { imActions } from '@/im/imActions';
import { useAppDispatch } from '@/store/appStore';

/**
 * A size of 1024 still reads '0 KB'; anything above it is formatted.
 */
const SMALLEST_SHOWN = 1024;

/** What the phone keeps and the user may throw away. The loading toast takes further taps meanwhile. */
export function useClearing() {
  const dispatch = useAppDispatch();
  const [cacheSize, setCacheSize] = useState('');

  const readCacheSize = useCallback(async () => {
    // A failed reading becomes undefined, which differs from a real 0, so the last shown size
    // stays.
    const size = await ClearCache.getCacheDirSize().catch(() => undefined);
    if (size !== undefined) setCacheSize(size > SMALLEST_SHOWN ? formatFileSize(size, 3) : '0 KB');
  }, []);
  useEffect(() => void readCacheSize(), [readCacheSize]);

  const clearCache = async () => {
    Toast.loading();
    const isCleared = await ClearCache.clearCacheDir().then(
      () => true,
      () => false,
    );
    // Read after a failure too, since some files may be gone by then, and before the toast that
    // tells the result.
    await readCacheSize();
    Toast.show(isCleared ? '缓存清除成功' : '缓存清除失败，请重试');
  };

  const clearMessages = async () => {
    Toast.loading('清空中...');
    await dispatch(imActions.clearImData()).then(
      () => Toast.success('已清空'),
      () => Toast.show('清空失败，请重试'),
    );
  };

  const clearChats = () =>
    Dialog.show({
      type: 'confirm',
      title: '提示',
      content: '将删除所有个人的聊天记录，确认清空聊天记录吗？',
      rightText: '清空',
      confirmAfterClose: true,
      onConfirm: clearMessages,
    });

  return { cacheSize, clearCache, clearChats };
}
