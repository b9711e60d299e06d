import { NativeModules } from 'react-native';

export interface MiniProgramOptions {
  /** Of the package, and where it can be had. */
  version: string;
  url: string;
  /** The page to open, with its query. */
  path?: string;
  /** JSON text. */
  extraPros: string;
  token?: string | null;
}

type Callback = (succeeded: boolean) => void;

/** What runs packaged mini-programs inside the app. */
export interface MiniProgramRuntime {
  isExistUniMP(appId: string, options: MiniProgramOptions, callback: Callback): void;
  downLoadAndOpenUniMP(appId: string, options: MiniProgramOptions, callback: Callback): void;
  /** Deploys a downloaded package. */
  checkUniMPResource(appId: string, callback: Callback): void;
  removeFileOfURL(appId: string, callback: Callback): void;
  checkUpdateUniMPResource(appId: string, callback: Callback): void;
  openUniMP(appId: string, options: MiniProgramOptions): void;
  closeUniMP(appId: string): void;
  getToken(token: string | null): void;
}

/** Builds without the runtime lack it. */
export const RNUniMPManager = NativeModules.RNUniMPManager as MiniProgramRuntime | undefined;
