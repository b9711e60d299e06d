// The papers of a house. `of(house, 'key')` is the one record of each; `file` lays down a new one and opens its review
// (`paperReviews`), `shownTo` gives it to who may read it. `reportPaper` files a doubt about one.

import { isInProtection } from '@/core/entrustDictionaries';
import type {
  DeedTax,
  IdentityInput,
  KeyEntrust,
  OnlineEntrustment,
  PaperEntrustment,
  SurveyInfo,
  VIPEntrust,
} from '@/services/entrustRecords';
import { type Approval, type ApprovalKind, type Asked, judges, waitingStep } from './approvals';
import type { ApprovalType } from './approvalTypes';
import { judgeProof } from './houseProofs';
import { cityRefusalOf, hasFound, isMaintainer, mayTakeHouses } from './houseRights';
import { DAY, HOUSE_TAG, type House, type HouseRole, isOffMarket } from './houses';
import { hasStayed, storeIn } from './organization';
import type { Account, User } from './people';
import type { World } from './world';

/** The owner signs on his phone, through the newest link he was sent. */
interface OnlineAgreement {
  record: OnlineEntrustment;
  isSigned: boolean;
  link?: string;
  pdfId?: string;
}

/** What a property certificate and a purchase contract say of a home. */
export interface PropertyFacts {
  date?: string;
  isShared?: boolean;
  buildingArea?: string;
  roomArea?: string;
  remark?: string | null;
  uploadImageIds?: string | null;
}

interface Contents {
  entrust: { paper: PaperEntrustment; online?: undefined } | { online: OnlineAgreement; paper?: undefined };
  key: KeyEntrust;
  vip: VIPEntrust;
  deedTax: DeedTax;
  certificate: { property?: PropertyFacts; identity?: IdentityInput };
  contract: PropertyFacts;
  survey: SurveyInfo;
}

export type PaperKind = keyof Contents;

/** A certificate, an agreement or a voucher of a house; there is one of each kind. */
export interface HousePaper<Kind extends PaperKind = PaperKind> {
  id: string;
  house: House;
  kind: Kind;
  holder: Account;
  filedAt: number;
  content: Contents[Kind];
  /** What decides whether it counts; a paper without one counts as it is. */
  review?: Approval;
  /** Somebody has shown that it is wrong. */
  isRefuted?: boolean;
  /** Its holder looked after the house when he filed it. */
  isMaintainers: boolean;
}

/** Whoever files such a paper plays its part for the house. */
const roles: Partial<Record<PaperKind, HouseRole>> = {
  entrust: 'entrust',
  key: 'key',
  vip: 'vip',
  certificate: 'certificate',
};

const reviews: Partial<Record<PaperKind, { type: (house: House) => ApprovalType; name: string }>> = {
  entrust: { type: () => 1, name: '委托书备案' },
  key: { type: () => 5, name: '钥匙委托凭证' },
  vip: { type: () => 6, name: 'VIP服务委托协议' },
  certificate: { type: () => 7, name: '房产证与身份证明' },
  survey: { type: ({ kind }) => (kind === 'trade' ? 8 : 41), name: '实勘信息' },
};

function setRole({ house, kind }: HousePaper, holder?: Account) {
  const role = roles[kind];
  if (!role) return;
  house.roles[role] = holder?.id;
  if (kind !== 'key') return;
  house.tags = house.tags.filter((tag) => tag !== HOUSE_TAG.key);
  if (holder) house.tags.push(HOUSE_TAG.key);
}

/** A paper that does not count earns no share. */
export function loseRole(paper: HousePaper) {
  const role = roles[paper.kind];
  if (role && paper.house.roles[role] === paper.holder.id) setRole(paper);
}

export const paperReviews: ApprovalKind<{ paper: HousePaper }> = {
  ended({ paper }, { passed }, { log: [verdict] }) {
    if (!passed) loseRole(paper);
    judgeProof(paper.house, paper, passed, verdict);
  },
};

export function paperState({ review, isRefuted }: HousePaper) {
  if (isRefuted) return 'rejected';
  if (!review) return 'passed';
  if (waitingStep(review)) return 'waiting';
  return review.steps.every(({ end }) => end?.passed) ? 'passed' : 'rejected';
}

const SURVEY_LASTS = 180 * DAY;

/** Survey information is void after half a year; then anybody may find out anew. */
export const isExpired = (paper: HousePaper) =>
  paper.kind === 'survey' && paperState(paper) === 'passed' && Date.now() - paper.filedAt > SURVEY_LASTS;

/** Has filed it, and still works for the store for which he did. */
export const isHolder = ({ holder, house, filedAt }: Pick<HousePaper, 'holder' | 'house' | 'filedAt'>, user: Account) =>
  holder === user && hasStayed(user, house.community.area.region, filedAt);

const hasLostHouse = (paper: HousePaper) =>
  paper.holder.employment === 'gone' ||
  !isHolder(paper, paper.holder) ||
  (paper.isMaintainers && !isMaintainer(paper.house, paper.holder));

/** Whether others can file theirs as if it were not there. */
export function isVacant(paper: HousePaper) {
  const { online } = paper.content as Partial<Contents['entrust']>;
  const isUnsigned = online?.isSigned === false;
  return isExpired(paper) || paperState(paper) === 'rejected' || (isUnsigned && hasLostHouse(paper));
}

/** Who may file papers of a house, as its page and the hub are told. */
export const uploadRulesOf = (house: House, user: User) => ({
  uploadTag: mayTakeHouses(user) && !isOffMarket(house),
  limitDay: 7,
  /** Houses that are sold jointly are open to all from the first day. */
  otherDiscoverUploadTag: house.union || undefined,
  cityRefusal: cityRefusalOf(house, user),
});

export class HousePapers {
  private readonly papers = new Map<string, HousePaper>();
  private count = 0;

  constructor(private readonly world: World) {}

  get all(): Iterable<HousePaper> {
    return this.papers.values();
  }

  of<Kind extends PaperKind>(house: House, kind: Kind) {
    return this.papers.get(`${house.id} ${kind}`) as HousePaper<Kind> | undefined;
  }

  /** Lays a paper down as it is, in place of the one before it. */
  keep<Kind extends PaperKind>(house: House, kind: Kind, holder: Account, content: Contents[Kind], at = Date.now()) {
    this.count += 1;
    const id = `paper-${this.count}`;
    const isMaintainers = house.roles.maintainer === holder.id;
    const paper: HousePaper<Kind> = { id, house, kind, holder, filedAt: at, content, isMaintainers };
    this.papers.set(`${house.id} ${kind}`, paper as HousePaper);
    return paper as HousePaper;
  }

  /** Whoever files a paper holds it from then on, until its review says otherwise. */
  file<Kind extends PaperKind>(
    house: House,
    kind: Kind,
    holder: Account,
    content: Contents[Kind],
    asked: Partial<Omit<Asked, 'applicant'>> = {},
  ) {
    const { approvals } = this.world;
    const replaced = this.of(house, kind) as HousePaper | undefined;
    const before = replaced?.review;
    if (before && waitingStep(before)) approvals.finishStep(before, { passed: false, reason: '申请人已重新提交' });
    const paper = this.keep(house, kind, holder, content, asked.at);
    if (replaced) this.passDoubtsOn(replaced, paper);
    setRole(paper, holder);
    const review = this.isSignedOnline(paper) ? undefined : reviews[kind];
    if (!review) return paper;
    paper.review = approvals.open(paperReviews, {
      storeId: storeIn(holder, house.community.area.region)?.id ?? '',
      ...asked,
      type: review.type(house),
      applicant: holder,
      about: { paper },
      content: `${house.community.name}（${house.code}）${review.name}`,
    }) as Approval;
    return paper;
  }

  /** Who judges a report sees the paper as it is now, so that is what he decides about. */
  private passDoubtsOn(from: HousePaper, to: HousePaper) {
    for (const task of this.world.approvals.all) {
      const about = task.about as { paper?: HousePaper };
      if (about.paper === from && waitingStep(task)) about.paper = to;
    }
  }

  private isSignedOnline({ house, kind }: HousePaper) {
    return kind === 'entrust' && this.of(house, 'entrust')?.content.online !== undefined;
  }

  /** Why the user can bring nothing to the house at present; nothing when he can. */
  closedTo(house: House, user: User) {
    const { uploadTag, limitDay, otherDiscoverUploadTag, cityRefusal } = uploadRulesOf(house, user);
    if (cityRefusal) return cityRefusal;
    if (!uploadTag) return '该房源当前不可上传证件';
    const isOwn = hasFound(house, user) || isMaintainer(house, user);
    const isClosed = !isOwn && !otherDiscoverUploadTag && isInProtection(house.createdAt, Date.now(), limitDay);
    return isClosed ? `${limitDay}天内只有录入人、维护人才能上传相关证书` : undefined;
  }

  /** Why the user cannot file this paper; nothing when he can. */
  refusal(house: House, kind: PaperKind, user: User) {
    const { uploadTag, cityRefusal } = uploadRulesOf(house, user);
    if (cityRefusal || !uploadTag) return this.closedTo(house, user);
    const stored = this.of(house, kind) as HousePaper | undefined;
    const isOwn = stored !== undefined && isHolder(stored, user);
    if (stored && !isOwn && !isVacant(stored)) return `该证件已由${stored.holder.name}上传`;
    return isOwn || kind === 'deedTax' || kind === 'contract' ? undefined : this.closedTo(house, user);
  }

  /** Whoever files a paper or looks after the house, and those who check the work of all. */
  keeps(paper: HousePaper, user: User) {
    const { house } = paper;
    const isOwn = isHolder(paper, user) || hasFound(house, user) || isMaintainer(house, user);
    return isOwn || ['SA', 'PG'].includes(user.role);
  }

  /** Papers show identity numbers, telephones and passwords: besides them only who judges one may read it. */
  mayRead(paper: HousePaper, user: User) {
    return this.keeps(paper, user) || this.judgedBy(user).includes(paper);
  }

  /** A paper as the user may see it: the one he has judged stays readable once another took its place. */
  shownTo<Kind extends PaperKind>(user: User, house: House, kind: Kind) {
    const paper = this.of(house, kind) as HousePaper | undefined;
    if (!paper) return undefined;
    const shown = this.keeps(paper, user)
      ? paper
      : this.judgedBy(user).find((one) => one.house === house && one.kind === kind);
    return shown as HousePaper<Kind> | undefined;
  }

  /** Of reviews and of reports, the newest first. */
  private judgedBy(user: User) {
    return this.world.approvals.all.flatMap((task) => {
      const { paper } = task.about as { paper?: HousePaper };
      return paper && judges(task, user) ? [paper] : [];
    });
  }
}
