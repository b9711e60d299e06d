/*
 * Turns the stored state of a house's papers into the rows of a screen: title, holder, mark and
 * what a tap may do. paperRows fixes the order and hands each paper to a builder for its sort,
 * which decides whether the paper counts as uploaded, which mark it bears and when it can be
 * reported. The builders all end in rowOf, which combines this with the house's upload rules and
 * the user's id.
 */
import { isPassed, isPending } from '@/component/shared/papers/paperState';
import { isLocked, type UploadRules } from '@/component/shared/papers/uploadRules';
import { CERTIFICATE_KIND, SIGNED_ON_PAPER, SIGNED_ONLINE } from '@/core/entrustDictionaries';
import { isSameId } from '@/core/utils/isSameId';
import type {
  CertificateState,
  HouseCertificateData,
  SurveyInfoState,
  WrittenEntrustState,
} from '@/services/entrustRecords';

/** What the house's page knows of the house and the user. */
export interface HubParams extends UploadRules {
  id: string;
  type: 'preOwned' | 'rent';
  personDic?: { discovererId: string; maintainerId: string };
  estateId?: string;
}

export interface Mark {
  text: string;
  color: string;
}

/**
 * isActive and add are judged separately: a refused paper of somebody else has add true but
 * isActive false, so a tap does not open its form.
 */
export interface PaperRow {
  /** As tip-offs name it. */
  kind: number;
  title: string;
  /**
   * Whether the paper counts, which is narrower than being stored: a refused one has hasUpload
   * true and isUploaded false.
   */
  isUploaded: boolean;
  /** A tap opens the form. */
  isActive: boolean;
  /** The form takes a new paper instead of showing the stored one. */
  add: boolean;
  canReport: boolean;
  /**
   * Absent while isUploaded is false, except on the survey row, where createBy decides.
   */
  holder?: {
    role: string;
    name?: string;
    date?: string;
    /** Stands where the date would. */
    mark?: Mark;
    /** Somebody else's, which can be reported: the date stands below the name. */
    isForeign: boolean;
  };
}

const ORANGE = '#FF6010';
const WAITS_FOR_REVIEW: Mark = { text: '待审核', color: ORANGE };
const WAITS_FOR_SIGNATURE: Mark = { text: '待签署', color: ORANGE };
/**
 * Indexed by the survey's status, 0 to 3, so the order must not change. The -1 that stands for no
 * status finds undefined.
 */
const surveyMarks: (Mark | undefined)[] = [
  WAITS_FOR_REVIEW,
  { text: '已通过', color: '#3CB298' },
  { text: '已驳回', color: '#E64340' },
  { text: '已失效', color: '#999999' },
];

const UPLOADER = '当前上传人：';

/** An online agreement that is signed or waits for it. */
export const isOnline = ({ delegateType, hasUpload, perSignStatus }: WrittenEntrustState) =>
  delegateType === SIGNED_ONLINE && hasUpload && ['0', '99'].includes(String(perSignStatus));

interface Asked {
  params: HubParams;
  userId: string;
}

interface Kind {
  kind: number;
  title: string;
  role?: string;
  /** In place of `role` where the paper is somebody else's and can be reported. */
  foreignRole?: string;
  isUploaded: boolean;
  mark?: Mark;
  /**
   * Left out, it equals isUploaded; reviewed papers and the survey narrow it to those that have
   * passed.
   */
  canBeReported?: boolean;
  /** The first days of a house do not matter to it. */
  isFree?: boolean;
}

function rowOf(paper: CertificateState, { params, userId }: Asked, kind: Kind): PaperRow {
  // Defaults are filled from left to right, so foreignRole takes over role after that has got its
  // own default.
  const { isUploaded, mark, canBeReported = isUploaded, role = UPLOADER, foreignRole = role } = kind;
  // hasUpload stays true for a refused paper, so its holder keeps the place and others find the
  // row inactive.
  const isHeldByOther = paper.hasUpload && !isSameId(paper.delegateUserId, userId);
  // A paper already stored is exempt from the lock of the first days, so its holder can still open
  // or replace it.
  const isClosed = !kind.isFree && !paper.hasUpload && isLocked(params);
  // All three must hold: the paper is another's, it counts for reporting, and it carries reportTag
  // itself.
  const canReport = isHeldByOther && canBeReported && Boolean(paper.reportTag);
  return {
    kind: kind.kind,
    title: kind.title,
    isUploaded,
    isActive: Boolean(params.isUploadTag) && !isHeldByOther && !isClosed,
    add: !isUploaded && !isClosed,
    canReport,
    holder: isUploaded
      ? {
          role: canReport ? foreignRole : role,
          name: paper.delegateUserName,
          date: paper.signDate,
          mark,
          isForeign: canReport,
        }
      : undefined,
  };
}

function entrustRow(paper: WrittenEntrustState, asked: Asked) {
  // A missing or zero delegateType counts as signed on paper.
  const isPaper = (paper.delegateType || SIGNED_ON_PAPER) === SIGNED_ON_PAPER;
  // The two forms wait for different things: one on paper for its review, one online for the
  // signature, with perSignStatus 0. String() lets the code match as a number or as text.
  const isWaiting = isPaper ? isPending(paper) : String(paper.perSignStatus) === '0';
  return rowOf(paper, asked, {
    kind: CERTIFICATE_KIND.entrust,
    title: '书面委托协议',
    role: '当前委托人：',
    isUploaded: isPaper ? isPending(paper) || isPassed(paper) : isOnline(paper),
    mark: isWaiting ? (isPaper ? WAITS_FOR_REVIEW : WAITS_FOR_SIGNATURE) : undefined,
  });
}

/**
 * A pending paper takes up the row but cannot be reported until it has passed. A refused one
 * counts as not uploaded, so the form takes a new paper.
 */
const reviewedRow = (paper: CertificateState, asked: Asked, kind: Omit<Kind, 'isUploaded'>) =>
  rowOf(paper, asked, {
    ...kind,
    isUploaded: isPending(paper) || isPassed(paper),
    mark: isPending(paper) ? WAITS_FOR_REVIEW : undefined,
    canBeReported: isPassed(paper),
  });

/**
 * There is neither review nor lock here: the paper counts as soon as it is stored, and isFree
 * keeps the row open in the first days.
 */
const freeRow = (paper: CertificateState, asked: Asked, kind: number, title: string) =>
  rowOf(paper, asked, { kind, title, isUploaded: paper.hasUpload, isFree: true });

const SURVEY_PASSED = 1;

/**
 * Shapes the survey like a paper so that rowOf can judge it, then replaces the holder, which
 * follows createBy instead of isUploaded. With status 2 and another's uploadId, for instance,
 * isUploaded is false and the row inactive, yet a known creator still appears with the mark 已驳回.
 */
function surveyRow(survey: SurveyInfoState, asked: Asked): PaperRow {
  const { status = -1, uploadId, createBy, updateTime, reportTag } = survey;
  const isUploaded = status === 0 || status === SURVEY_PASSED;
  // A survey that no longer counts still has its uploader, so uploadId keeps the row held, as
  // hasUpload does for refused papers.
  const paper = { hasUpload: isUploaded || Boolean(uploadId), delegateUserId: uploadId, reportTag };
  const row = rowOf(paper, asked, {
    kind: CERTIFICATE_KIND.survey,
    title: '实勘信息',
    isUploaded,
    canBeReported: status === SURVEY_PASSED,
  });
  // Set without regard to reportTag, so it can be true where canReport is false.
  const isForeign = status === SURVEY_PASSED && Boolean(uploadId) && !isSameId(uploadId, asked.userId);
  const holder = createBy
    ? { role: UPLOADER, name: createBy, date: updateTime, mark: surveyMarks[status], isForeign }
    : undefined;
  return { ...row, holder };
}

interface Hub extends Asked {
  papers: HouseCertificateData;
  survey?: SurveyInfoState;
  /** The user may handle VIP agreements. */
  showsVip: boolean;
}

/** The papers of a house in the order of the screen. */
export function paperRows({ papers, survey, showsVip, ...asked }: Hub): PaperRow[] {
  const { vipDelegate } = papers;
  const { key, vip, deedTax, certificate, contract } = CERTIFICATE_KIND;
  // The VIP row needs the user's right and a house for sale, and below also an entry for it in
  // papers.
  const hasVip = showsVip && asked.params.type === 'preOwned';
  return [
    entrustRow(papers.delegate, asked),
    reviewedRow(papers.keyDelegate, asked, {
      kind: key,
      title: '钥匙委托协议',
      role: '当前钥匙人：',
      foreignRole: UPLOADER,
    }),
    ...(hasVip && vipDelegate
      ? [reviewedRow(vipDelegate, asked, { kind: vip, title: 'VIP服务委托协议', role: '当前VIP服务人：' })]
      : []),
    freeRow(papers.deedTax, asked, deedTax, '契税票'),
    reviewedRow(papers.houseRoomAndIdentityInfo, asked, { kind: certificate, title: '房产证/身份证明' }),
    freeRow(papers.houseContract, asked, contract, '原始购房合同'),
    ...(survey?.isCompute ? [surveyRow(survey, asked)] : []),
  ];
}
