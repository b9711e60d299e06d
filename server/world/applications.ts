/*
 * Keeps the applications for an account and the proofs that an applicant owns the phone. A code is
 * sent, then exchanged for a proof that lasts an hour, and the form is later checked against that
 * proof with the same code. Applications and proofs are both keyed by phone, so a new one replaces
 * the old. The rest of the code makes the samples that the map starts with, some of them tied to
 * people on the staff.
 */
import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import type { HeldApplication, RegisterApplication } from '@/services/registerService';
import type { Account } from './people';
import type { SmsCodes } from './smsCodes';
import { storeOf, stores } from './stores';

export const APPLICATION_STATUS = { checking: 0, accepted: 1, refused: 2 };

/**
 * The code is left out of the type on purpose: it belongs to the proof and not to what is kept of
 * the applicant.
 */
export interface Application extends HeldApplication, Omit<RegisterApplication, 'code'> {
  id: string;
  role: 'agent' | 'talent';
  cellPhone: string;
  status: number;
  /** The day, as YYYY-MM-DD. */
  sentOn: string;
}

/** Codes for this are good for nothing else. */
const PURPOSE = '注册';

/** Time enough to fill in the form. */
const PROOF_LASTS = 60 * 60_000;

/** The applications for an account, one of each phone. */
export class Applications {
  /**
   * Entries are not removed when they run out; `until` decides whether they count, and the next
   * proof of the phone overwrites them.
   */
  private readonly proofs = new Map<string, { code: string; until: number }>();
  /**
   * Open to others, since closing an account deletes the entry of its phone here.
   */
  readonly ofPhone: Map<string, Application>;

  constructor(
    private readonly sms: SmsCodes,
    people: Account[],
  ) {
    // If two samples had the same phone, the later one would win.
    this.ofPhone = new Map(createApplications(people).map((application) => [application.cellPhone, application]));
  }

  byId(id: string) {
    // The map is keyed by phone, so finding an id means going through all values.
    return [...this.ofPhone.values()].find((application) => application.id === id);
  }

  sendCode(phone: string) {
    this.sms.send(phone, PURPOSE);
  }

  /** A code proves its phone once; the applicant goes on with that proof, also when an answer was lost. */
  provePhone(phone: string, code: string) {
    // Comes before `take`, so that repeating a request with the code of a proof that still holds
    // does not need the SMS code a second time.
    if (this.isProof(phone, code)) return this.sms.wrongTries.judge(phone, true);
    if (!this.sms.take(phone, code, PURPOSE)) return false;
    // Set only after the code was accepted. A proof given at 10:00 holds until just before 11:00.
    this.proofs.set(phone, { code, until: Date.now() + PROOF_LASTS });
    return true;
  }

  isProven(phone: string, code: unknown) {
    // Without a current proof the answer is false and no try is judged; with one, a wrong code is
    // passed on to be judged as such.
    return this.hasProof(phone) && this.sms.wrongTries.judge(phone, this.isProof(phone, code));
  }

  private isProof(phone: string, code: unknown) {
    // Strict comparison with a value of unknown type: the number 1234 does not match the code
    // "1234".
    return this.hasProof(phone) && this.proofs.get(phone)?.code === code;
  }

  /** Somebody has proven the phone and may still be at the form; who it was, only the code tells. */
  hasProof(phone: string) {
    // A phone without an entry counts as run out at time 0.
    return (this.proofs.get(phone)?.until ?? 0) > Date.now();
  }

  /**
   * Takes the code out of the entries so that it is not stored with them.
   */
  hold(role: Application['role'], { code: _code, ...entries }: RegisterApplication & { cellPhone: string }) {
    // Somebody who applies again keeps the id, so whatever refers to it finds the new entries.
    const id = this.ofPhone.get(entries.cellPhone)?.id ?? randomUUID();
    const sentOn = dayjs().format('YYYY-MM-DD');
    // The entries are spread first, so id, role, day and status set here win over fields of the
    // same name sent along. The empty reason clears that of an earlier refusal.
    const application = { ...entries, id, role, sentOn, status: APPLICATION_STATUS.checking, reason: '' };
    this.ofPhone.set(application.cellPhone, application);
    return application;
  }
}

/**
 * A seed stands for two pictures, so samples use seeds two apart: 3 gives documents 3 and 4, the
 * next takes 5 and 6.
 */
const documents = (seed: number) => [`/img/document-${seed}-4`, `/img/document-${seed + 1}-4`];

/**
 * The age is in full years on the day this runs, and so does not go stale in the samples.
 */
const bornOn = (birthday: string) => ({ birthday, age: dayjs().diff(birthday, 'year') });

function createApplications(people: Account[]): Application[] {
  // Spread first into each sample, so that fields after it, such as `role` or
  // `eduAttachmentUrlList`, replace these.
  const common = {
    region: 'sz',
    companyId: 'c1',
    storeId: 'store-1',
    groupId: 'store-1-1',
    role: 'agent' as Application['role'],
    clanType: 1,
    accountType: 0,
    provinceId: '320000',
    cityId: '320500',
    certificateType: 1,
    isGraduate: true,
    eduAttachmentUrlList: [],
    sentOn: dayjs().subtract(1, 'day').format('YYYY-MM-DD'),
  };
  /** Those who have applied once and work here now. */
  const onStaff = (name: string) => {
    const person = people.find(({ loginName }) => loginName === name);
    // If the person or the store is not found, the first store stands in and the sample can still
    // be built.
    const { id: storeId, companyId } = storeOf(person?.posts[0].storeId ?? '') ?? stores[0];
    return {
      ...common,
      id: randomUUID(),
      cellPhone: person?.phone ?? '',
      status: APPLICATION_STATUS.accepted,
      name: person?.name ?? '',
      sentOn: person?.joinedOn ?? '',
      companyId,
      storeId,
      groupId: person?.groupId ?? '',
    };
  };
  return [
    {
      ...common,
      id: randomUUID(),
      cellPhone: '13905120001',
      status: APPLICATION_STATUS.checking,
      name: '汪晓明',
      maritalStatus: 1,
      countryId: '320508',
      accountLocation: '江苏省,苏州市,姑苏区',
      address: '平江路 128 号 3 幢 402 室',
      certificateNumber: '320508199403120458',
      ...bornOn('1994-03-12'),
      attachmentUrlList: documents(3),
      type: 2,
      school: '苏州大学',
      major: '市场营销',
      graduateDate: '2016-06-30',
    },
    {
      ...common,
      id: randomUUID(),
      cellPhone: '13905120002',
      status: APPLICATION_STATUS.refused,
      reason: '身份证照片不清晰，请重新上传',
      name: '罗琪',
      maritalStatus: 0,
      countryId: '320506',
      accountLocation: '江苏省,苏州市,吴中区',
      address: '宝带东路 345 号 12 幢 1101 室',
      certificateNumber: '320506199708261283',
      ...bornOn('1997-08-26'),
      attachmentUrlList: documents(5),
      type: 1,
      school: '苏州经贸职业技术学院',
      major: '电子商务',
      graduateDate: '2018-06-30',
    },
    {
      ...common,
      id: randomUUID(),
      role: 'talent',
      cellPhone: '13905120003',
      status: APPLICATION_STATUS.checking,
      brandId: '11',
      name: '苏晴',
      maritalStatus: 1,
      countryId: '320507',
      accountLocation: '江苏省,苏州市,相城区',
      address: '阳澄湖东路 66 号 5 幢 601 室',
      certificateNumber: '32050719990207332X',
      ...bornOn('1999-02-07'),
      attachmentUrlList: documents(13),
      type: 2,
      school: '苏州科技大学',
      major: '广播电视学',
      graduateDate: '2021-06-30',
    },
    {
      ...onStaff('lutingting'),
      maritalStatus: 1,
      countryId: '320583',
      accountLocation: '江苏省,苏州市,昆山市',
      address: '前进中路 188 号 6 幢 803 室',
      certificateNumber: '320583199105192330',
      ...bornOn('1991-05-19'),
      attachmentUrlList: documents(7),
      type: 2,
      school: '江南大学',
      major: '工商管理',
      graduateDate: '2013-06-30',
    },
    {
      ...onStaff('qiansiyu'),
      maritalStatus: 1,
      countryId: '320505',
      accountLocation: '江苏省,苏州市,虎丘区',
      address: '滨河路 588 号 9 幢 1203 室',
      certificateNumber: '320505199608141229',
      ...bornOn('1996-08-14'),
      attachmentUrlList: documents(9),
      type: 2,
      school: '南京师范大学',
      major: '汉语言文学',
      graduateDate: '2018-06-30',
      eduAttachmentUrlList: documents(11),
    },
  ];
}
