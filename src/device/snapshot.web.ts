import html2canvas from 'html2canvas';
import type { takeSnapshot as take } from './snapshot';

export const takeSnapshot: typeof take = async ({ current }) => {
  const canvas = await html2canvas(current as unknown as HTMLElement, { useCORS: true, logging: false });
  return canvas.toDataURL('image/png');
};
