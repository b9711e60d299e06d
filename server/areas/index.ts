import type { Area } from '../area';
import type { Sessions } from '../sessions';
import { announcementsArea } from './announcements';
import { dataBankArea } from './dataBank';
import { dictionariesArea } from './dictionaries';
import { estateArea } from './estate';
import { homeArea } from './home';
import { houseArea } from './house';
import { imArea } from './im';
import { mapArea } from './map';
import { messagesArea } from './messages';
import { personalCenterArea } from './personalCenter';
import { registerArea } from './register';
import { reportArea } from './report';
import { sessionArea } from './session';
import { shellArea } from './shell';
import { systemArea } from './system';
import { systemMessagesArea } from './systemMessages';

export const areas = (sessions: Sessions, chatSessions: Sessions): Area[] => [
  reportArea,
  systemArea,
  shellArea,
  sessionArea(sessions),
  dictionariesArea,
  homeArea,
  systemMessagesArea,
  messagesArea,
  announcementsArea,
  houseArea,
  dataBankArea,
  mapArea,
  estateArea,
  registerArea,
  personalCenterArea,
  imArea(chatSessions),
];
