/*
 * Takes a mini-program from a request to an open window: check whether it is installed, download
 * it if need be, deploy it, open it. Each step starts the next from the runtime's callback, and a
 * loading toast stands from the first step until `openUniMP` or a failure replaces or clears it.
 * `appList` records what is open, so that signing out can close it all.
 */
import { Toast } from '@/component/PQComponent';
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { events } from '@/core/events';
import type { Surroundings } from '@/core/surroundings';
import { isTrustedSource } from '@/core/trustedSource';
import { isSameId } from '@/core/utils/isSameId';
import { type MiniProgramOptions, RNUniMPManager } from '@/device/miniProgramRuntime';
import { standInRuntime } from './standInRuntime';

const runtime = RNUniMPManager ?? standInRuntime;

/** Downloads, deploys, opens and closes packaged mini-programs. */
export const MiniProgramHost = {
  /** Those that are open, in the order they were opened. */
  appList: [] as string[],

  isExistUniMP(appId: string, options: Parameters<Surroundings['openMiniProgram']>[1]) {
    Toast.loading();
    // `extraPros` is handed over as a JSON string; the token is noted now and compared again
    // before opening.
    const handed = { ...options, extraPros: JSON.stringify(options.extraPros) };
    const openOptions = { token: AppStorage.get('Token'), ...handed };
    // In production an installed version opens directly. Elsewhere it is removed and downloaded
    // anew each time.
    runtime.isExistUniMP(appId, handed, (isInstalled) => {
      if (!isInstalled) MiniProgramHost.downLoadAndOpenUniMP(appId, openOptions);
      else if (config.APP_ENV === 'prod') MiniProgramHost.openUniMP(appId, openOptions);
      else MiniProgramHost.removeFileOfURL(appId, () => MiniProgramHost.downLoadAndOpenUniMP(appId, openOptions));
    });
  },

  downLoadAndOpenUniMP(appId: string, options: MiniProgramOptions) {
    if (!isTrustedSource(options.url)) return void Toast.fail('下载失败');
    runtime.downLoadAndOpenUniMP(appId, options, (isDownloaded) => {
      if (isDownloaded) MiniProgramHost.checkUniMPResource(appId, options);
      else Toast.fail('下载失败');
    });
  },

  checkUniMPResource(appId: string, options: MiniProgramOptions) {
    runtime.checkUniMPResource(appId, (isDeployed) => {
      if (isDeployed) MiniProgramHost.openUniMP(appId, options);
      else Toast.fail('部署失败');
    });
  },

  openUniMP(appId: string, options: MiniProgramOptions) {
    Toast.clear();
    // The user may have signed out while the package was on its way.
    if (options.token !== AppStorage.get('Token')) return;
    // Opening the same program again adds no second entry.
    if (!MiniProgramHost.appList.includes(appId)) MiniProgramHost.appList.push(appId);
    runtime.openUniMP(appId, options);
  },

  closeUniMP(appId: string) {
    Toast.clear();
    MiniProgramHost.appList = MiniProgramHost.appList.filter((open) => !isSameId(open, appId));
    runtime.closeUniMP(appId);
  },

  removeFileOfURL(appId: string, then?: () => void) {
    runtime.removeFileOfURL(appId, (isRemoved) => {
      // A failed removal ends the chain: `then` is not called, and the loading toast goes.
      if (isRemoved) then?.();
      else Toast.clear();
    });
  },

  checkUpdateUniMPResource(appId: string, options: MiniProgramOptions) {
    runtime.checkUpdateUniMPResource(appId, (isNeeded) => {
      if (isNeeded) MiniProgramHost.openUniMP(appId, options);
    });
  },

  clearUniApp() {
    for (const appId of MiniProgramHost.appList) runtime.closeUniMP(appId);
    MiniProgramHost.appList = [];
  },
};

// Can be passed on bare because the methods name `MiniProgramHost` instead of using `this`.
events.on('SignedOut', MiniProgramHost.clearUniApp);
