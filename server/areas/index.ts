import type { Area } from '../area';
import type { Sessions } from '../sessions';
import { dictionariesArea } from './dictionaries';
import { estateArea } from './estate';
import { houseArea } from './house';
import { registerArea } from './register';
import { sessionArea } from './session';
import { systemArea } from './system';

export const areas = (sessions: Sessions): Area[] => [
  systemArea,
  sessionArea(sessions),
  dictionariesArea,
  houseArea,
  estateArea,
  registerArea,
];
