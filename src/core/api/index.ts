import { baseBffPaths, basePaths } from './basePaths';
import { dataDiskPaths } from './dataDiskPaths';
import { homeBffPaths, homeConsumerPaths, homeMidPaths, homePaths, rankingPaths } from './homePaths';
import { houseBffPaths, housePaths } from './housePaths';
import { imContactPaths, imPaths } from './imPaths';
import { mapPaths } from './mapPaths';
import { messagePaths } from './messagePaths';
import { personalCenterPaths } from './personalCenterPaths';
import { registerNoTokenPaths, registerPaths } from './registerPaths';
import { sessionMidPaths, sessionPaths } from './sessionPaths';
import { systemBffPaths, systemConsumerPaths, systemMidPaths, systemPaths } from './systemPaths';

export { path } from './path';

/** The common host. */
export const MID_API = { ...systemMidPaths, ...sessionMidPaths, ...homeMidPaths };

/** The aggregation host, but for the paths of the contract service, which answer on the default host. */
export const BFF_API = { ...systemBffPaths, ...baseBffPaths, ...houseBffPaths, ...homeBffPaths };

/** The consumer host. */
export const C_BFF_API = { ...systemConsumerPaths, ...homeConsumerPaths };

/** The message server. */
export const IM_API = { ...imPaths };

/** Asked before anybody is signed in. */
export const NO_TOKEN_API = { ...registerNoTokenPaths };

/** The default host of the region, unless a service names another. */
export const DEFAULT_API = {
  ...systemPaths,
  ...basePaths,
  ...sessionPaths,
  ...registerPaths,
  ...housePaths,
  ...dataDiskPaths,
  ...mapPaths,
  ...homePaths,
  ...rankingPaths,
  ...messagePaths,
  ...imContactPaths,
  ...personalCenterPaths,
};
