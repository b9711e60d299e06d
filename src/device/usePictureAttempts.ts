import { useState } from 'react';
import { useEvent } from '@/core/events';
import { checkNetwork } from '@/core/http/networkReturn';

/** Only a picture that the server lacks counts as broken; one that fails without network is asked for again after it. */
export function usePictureAttempts(uri: string, onBroken?: () => void) {
  const [attempt, setAttempt] = useState(0);
  const [missing, setMissing] = useState<string>();
  useEvent('NetworkReturned', () => {
    if (!missing) return;
    setMissing(undefined);
    setAttempt(attempt + 1);
  });
  const onError = async () => {
    setMissing(uri);
    if (await checkNetwork()) onBroken?.();
  };
  return { attempt, isMissing: missing === uri, onError };
}
