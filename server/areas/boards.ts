/*
 * Hands the same tools to four areas in turn, so that registering this one area registers them
 * all.
 */
import type { Area } from '../area';
import { dataBoardArea } from './dataBoard';
import { performanceBoardArea } from './performanceBoard';
import { profitBoardArea } from './profitBoard';
import { storeTargetsArea } from './storeTargets';

/** Boards and targets. */
export const boardsArea: Area = (tools) => {
  for (const area of [dataBoardArea, profitBoardArea, storeTargetsArea, performanceBoardArea]) area(tools);
};
