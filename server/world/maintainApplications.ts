import { fail } from '../area';
import { administrators, answersAs, type Holders, isAmong, mayAnswer } from './approvals';
import { handOver } from './houseDeals';
import { decidersAbout, storeAskedFor, storeOfHouse } from './houseRights';
import type { House } from './houses';
import { namedHouse } from './messageTexts';
import type { Account, User } from './people';
import { tell } from './tell';
import type { World } from './world';

/** 0 waits, 1 passed, 2 was rejected, 3 has lapsed. */
type Status = 0 | 1 | 2 | 3;

/** Somebody wants to look after a house that has a maintainer, or is protected. */
export interface MaintainApplication {
  id: string;
  house: House;
  applicant: Account;
  /** In which he has asked for it. */
  storeId: string;
  /** Whom, and of which store: the house may have passed to another one since. */
  asked: readonly [Holders, string];
  reason: string;
  status: Status;
  createdAt: number;
  checkedAt?: number;
  rejectReason?: string;
}

export class MaintainApplications {
  private readonly all: MaintainApplication[] = [];

  constructor(private readonly world: World) {}

  /** The leaders of the house's store, or the region's; the administrator where none of them can decide. */
  private askedAbout({ asked, applicant }: MaintainApplication) {
    const hasDecider = this.world.staff.some((one) => one !== applicant && mayAnswer(...asked, one));
    return hasDecider ? asked : ([administrators, ''] as const);
  }

  decidesOn(application: MaintainApplication, user: User) {
    return application.applicant !== user && answersAs(...this.askedAbout(application), user);
  }

  apply(house: House, applicant: User, reason: string, createdAt = Date.now()) {
    if (house.roles.maintainer === applicant.id) fail('您已是该房源维护人');
    const isWaiting = this.all.some((one) => one.house === house && one.applicant === applicant && one.status === 0);
    if (isWaiting) fail('您的维护人申请正在审核中');
    const storeId = storeAskedFor(storeOfHouse(house), applicant, applicant.storeId);
    const application = this.keep({ house, applicant, storeId, reason, status: 0, createdAt });
    const asked = this.askedAbout(application);
    const deciders = this.world.staff.filter((one) => one !== applicant && isAmong(...asked, one));
    const content = `${applicant.name}申请成为房源${namedHouse(house)}的维护人，请在维护盘审核中处理。`;
    tell(this.world, deciders, '房源', { title: '维护人申请待审批', content, house });
    return application;
  }

  /** Puts one on record as it stands; the newest comes last. */
  keep(fields: Omit<MaintainApplication, 'id' | 'asked'>) {
    const { house, applicant } = fields;
    const asked = [decidersAbout(house, applicant), storeOfHouse(house)] as const;
    const application: MaintainApplication = { id: `maintain-${this.all.length + 1}`, asked, ...fields };
    this.all.unshift(application);
    return application;
  }

  /** Whom a passed one names looks after the house from then on; what others asked for lapses. */
  decide(application: MaintainApplication, passed: boolean, rejectReason?: string, checkedAt = Date.now()) {
    if (application.status !== 0) fail('该申请已被处理');
    Object.assign(application, { status: passed ? 1 : 2, checkedAt, rejectReason });
    if (!passed) return;
    const { house, applicant, storeId } = application;
    handOver(this.world, house, applicant, storeId);
  }

  /** What still waits for a house, or was asked for by somebody who leaves, comes to nothing. */
  lapse(...causes: (House | Account)[]) {
    const waiting = this.all.filter(
      ({ house, applicant, status }) => status === 0 && causes.every((cause) => cause === house || cause === applicant),
    );
    for (const application of waiting) {
      application.status = 3;
      const { house, applicant } = application;
      const content = `您对房源${namedHouse(house)}的维护人申请已失效。`;
      tell(this.world, [applicant], '房源', { title: '审批失效提醒', content, house });
    }
  }

  /** What the user sees, the newest first: his own, and those he decides on. */
  seenBy(user: User) {
    return this.all.filter((one) => one.applicant === user || this.decidesOn(one, user));
  }
}
