import { fail } from '../area';
import type { House } from './houses';
import type { Account } from './people';

/** 0 waits, 1 passed, 2 was rejected, 3 has lapsed. */
type Status = 0 | 1 | 2 | 3;

/** Somebody wants to look after a house that has a maintainer. */
export interface MaintainApplication {
  id: string;
  house: House;
  applicant: Account;
  reason: string;
  status: Status;
  createdAt: number;
  checkedAt?: number;
  rejectReason?: string;
}

/** Managers and owners decide those of their store's agents. */
export const decidesOn = ({ applicant }: MaintainApplication, user: Account) =>
  ['M', 'S'].includes(user.role) && applicant.storeId === user.storeId && applicant !== user;

export class MaintainApplications {
  private readonly all: MaintainApplication[] = [];

  apply(house: House, applicant: Account, reason: string, createdAt = Date.now()) {
    if (house.roles.maintainer === applicant.id) fail('您已是该房源维护人');
    if (!reason) fail('请填写申请理由');
    const isWaiting = this.all.some((one) => one.house === house && one.applicant === applicant && one.status === 0);
    if (isWaiting) fail('您的维护人申请正在审核中');
    return this.keep({ house, applicant, reason, status: 0, createdAt });
  }

  /** Puts one on record as it stands; the newest comes last. */
  keep(fields: Omit<MaintainApplication, 'id'>) {
    const application: MaintainApplication = { id: `maintain-${this.all.length + 1}`, ...fields };
    this.all.unshift(application);
    return application;
  }

  /** Whom a passed one names looks after the house from then on; what others asked for lapses. */
  decide(application: MaintainApplication, passed: boolean, rejectReason?: string, checkedAt = Date.now()) {
    if (application.status !== 0) fail('该申请已被处理');
    Object.assign(application, { status: passed ? 1 : 2, checkedAt, rejectReason });
    if (!passed) return;
    const { house, applicant } = application;
    house.roles.maintainer = applicant.id;
    this.lapse(house);
  }

  /** What still waits for a house comes to nothing. */
  lapse(house: House) {
    for (const one of this.all) if (one.house === house && one.status === 0) one.status = 3;
  }

  get passed() {
    return this.all.filter(({ status }) => status === 1);
  }

  /** What the user sees, the newest first: his own, and those he decides on. */
  seenBy(user: Account) {
    return this.all.filter((one) => one.applicant === user || decidesOn(one, user));
  }
}
