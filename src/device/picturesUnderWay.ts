import { useEffect } from 'react';

const LONGEST_WAIT = 3000;

const underWay = new Set<string>();
const waiting = new Set<() => void>();

/** It is drawn, or will not be. */
export function pictureArrived(id: string) {
  underWay.delete(id);
  if (underWay.size) return;
  for (const go of waiting) go();
}

/** Tells that a picture is on its way to the screen, until it has arrived or its place is gone. */
export function usePictureUnderWay(id: string) {
  useEffect(() => {
    underWay.add(id);
    return () => pictureArrived(id);
  }, [id]);
}

/** Waits for the pictures under way, but not for ever. */
export const picturesDrawn = () =>
  new Promise<void>((resolve) => {
    const go = () => {
      clearTimeout(timer);
      waiting.delete(go);
      resolve();
    };
    const timer = setTimeout(go, LONGEST_WAIT);
    waiting.add(go);
    if (!underWay.size) go();
  });
