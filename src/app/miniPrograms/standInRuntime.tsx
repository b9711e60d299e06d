import axios from 'axios';
import { type OverlayHandle, showOverlay } from '@/component/PQComponent/overlay/overlays';
import { isSameId } from '@/core/utils/isSameId';
import type { MiniProgramRuntime } from '@/device/miniProgramRuntime';
import { MiniProgramPage } from './MiniProgramPage';

/** What a package says of itself. */
interface MiniProgramPackage {
  id: string;
  name: string;
  version: string;
}

const TIMEOUT = 15_000;

const downloaded = new Map<string, MiniProgramPackage>();
const installed = new Map<string, MiniProgramPackage>();
const open = new Map<string, OverlayHandle>();

/** Where the phone has no runtime: fetches the packages all the same, and opens each as one page that says where it runs. */
export const standInRuntime: Omit<MiniProgramRuntime, 'getToken'> = {
  isExistUniMP: (appId, { version }, callback) => callback(installed.get(appId)?.version === version),

  downLoadAndOpenUniMP(appId, { url }, callback) {
    axios.get<MiniProgramPackage>(url, { timeout: TIMEOUT }).then(
      ({ data }) => {
        downloaded.set(appId, data);
        callback(true);
      },
      () => callback(false),
    );
  },

  checkUniMPResource(appId, callback) {
    const found = downloaded.get(appId);
    // A package that calls itself something else is not the one that was asked for.
    if (!found || !isSameId(found.id, appId)) return callback(false);
    installed.set(appId, found);
    callback(true);
  },

  removeFileOfURL: (appId, callback) => callback(installed.delete(appId)),
  checkUpdateUniMPResource: (appId, callback) => callback(installed.has(appId)),

  openUniMP(appId) {
    const program = installed.get(appId);
    if (!program) return;
    open.get(appId)?.destroy();
    const close = () => standInRuntime.closeUniMP(appId);
    open.set(appId, showOverlay(<MiniProgramPage name={program.name} onClose={close} />));
  },

  closeUniMP(appId) {
    open.get(appId)?.destroy();
    open.delete(appId);
  },
};
