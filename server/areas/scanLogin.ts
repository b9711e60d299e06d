import { MID_API } from '@/core/api';
import { config } from '@/core/config';
import type { Area } from '../area';
import { need } from '../rights';
import { answer, scan } from '../world/scanLogins';

/** The app asks at the address that it has scanned; its path is a setting. */
const SCANNED = config.scanLogin.replace(/^\/common/, '');

/** Somebody who is signed in on the phone signs in at a computer that shows a code. */
export const scanLoginArea: Area = ({ post, world }) => {
  post(
    SCANNED,
    ({ query, user }) => {
      need(user, 'commonFuncationScan');
      return scan(world, query.code, user);
    },
    { host: 'common' },
  );
  post(MID_API.POST_CODE_LOGIN, ({ query, user }) => answer(world, query.code, user, 'accepted'));
  post(MID_API.POST_CODE_CANCEL, ({ query, user }) => answer(world, query.code, user, 'refused'));
};
