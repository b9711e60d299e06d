/** The newest version of the app that can be had. */
interface Release {
  version: string;
  memo: string;
  /** Cannot be declined. */
  force: boolean;
  /** Older versions have to sign in again. */
  mandatoryLogin: boolean;
}

export const newestRelease = (): Release => ({ version: '3.4.12', memo: '', force: false, mandatoryLogin: false });
