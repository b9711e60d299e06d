/*
 * Turns the papers of a house and its survey information into rows for display. certificateRows
 * picks a rule for each paper, and the rules for papers end in row, which ties the holder to the
 * paper being there. Survey information builds its row by itself, because its holder does not
 * depend on that. The notes for videos are a separate table, which the rows do not use.
 */
import { isPassed, isPending } from '@/component/shared/papers/paperState';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { splitStrings } from '@/core/utils/dates';
import type {
  CertificateState,
  HouseCertificateData,
  SurveyInfoState,
  WrittenEntrustState,
} from '@/services/entrustRecords';

export interface Note {
  text: string;
  color: string;
}

interface CertificateRow {
  title: string;
  /**
   * What counts differs by paper: a review that is open or passed, a signing status, or the mere
   * upload.
   */
  isUploaded: boolean;
  /** Who plays the part that the paper gives; only of a paper that is there. */
  holder?: { caption: string; name?: string; note?: Note };
}

/**
 * Compared with examinationStatus, whereas PASSED is compared with examinationResult; the two
 * codes belong to different fields.
 */
const WAITING = 0;
const PASSED = 1;

const review = (text: string): Note => ({ text, color: TEXT_COLOR.TEXT_FF6010_COLOR });
const registered = ({ signDate }: CertificateState): Note => ({
  text: `登记日期：${splitStrings(signDate)}`,
  color: TEXT_COLOR.TEXT_VVIII_COLOR,
});

/**
 * Drops the holder, and the note with it, when the paper does not count. Callers may therefore
 * work out a note without checking first: a refused key paper is given a date that is not shown.
 */
function row(
  title: string,
  caption: string,
  paper: CertificateState,
  isUploaded: boolean,
  note?: Note,
): CertificateRow {
  return { title, isUploaded, holder: isUploaded ? { caption, name: paper.delegateUserName, note } : undefined };
}

/** Counts while it waits for its review, and once that was passed. */
const reviewedRow = (title: string, caption: string, paper: CertificateState) =>
  row(
    title,
    caption,
    paper,
    isPending(paper) || isPassed(paper),
    isPending(paper) ? review('待审核') : registered(paper),
  );

/** Counts as soon as it is there. */
const filedRow = (title: string, caption: string, paper: CertificateState) =>
  row(title, caption, paper, paper.hasUpload === true, registered(paper));

function entrustRow(paper: WrittenEntrustState) {
  const [title, caption] = ['书面委托协议', '当前委托人：'];
  // A missing type and 0 both fall back to 1, the kind that goes through review.
  const kind = paper.delegateType || 1;
  if (kind === 1) return reviewedRow(title, caption, paper);
  // Made a text first, so that 0 and '0' are treated alike. A missing status becomes 'undefined'
  // and matches neither code.
  const state = String(paper.perSignStatus);
  const isUploaded = kind === 2 && (state === '0' || state === '99');
  return row(title, caption, paper, isUploaded, state === '0' ? review('待签署') : registered(paper));
}

/**
 * Being uploaded is enough to count here; the review affects the note alone. An open review comes
 * before the result, and a refused paper keeps its holder without a note.
 */
function certificateRow(paper: CertificateState) {
  const passed = paper.examinationResult === PASSED ? registered(paper) : undefined;
  const note = paper.examinationStatus === WAITING ? review('待审核') : passed;
  return row('房产证/身份证明', '当前拿证人：', paper, paper.hasUpload === true, note);
}

const surveyNotes: Record<number, Note | undefined> = {
  0: review('待审核'),
  1: { text: '已通过', color: TEXT_COLOR.T_3CB298 },
  2: { text: '已驳回', color: TEXT_COLOR.TEXT_E64340_COLOR },
  3: { text: '已失效', color: TEXT_COLOR.T_999 },
};

/**
 * Without a status, -1 finds no note and does not count. The holder depends on createBy alone, so
 * status 2 gives a row that is not uploaded but still names who filed it, with 已驳回.
 */
const surveyRow = ({ status = -1, createBy }: SurveyInfoState): CertificateRow => ({
  title: '实勘信息',
  isUploaded: status === 0 || status === 1,
  holder: createBy ? { caption: '当前上传人：', name: createBy, note: surveyNotes[status] } : undefined,
});

/** The papers of a house in their order. Each has its own rule for when it counts as there. */
export const certificateRows = (
  papers: Partial<HouseCertificateData>,
  survey: SurveyInfoState | undefined,
  showsVip: boolean,
): CertificateRow[] => {
  // Stands in for a paper the reply lacks, so that its row is still listed.
  const none = { hasUpload: false };
  return [
    entrustRow(papers.delegate ?? none),
    reviewedRow('钥匙委托凭证', '当前钥匙人：', papers.keyDelegate ?? none),
    ...(showsVip ? [reviewedRow('VIP服务委托协议', '当前VIP服务人：', papers.vipDelegate ?? none)] : []),
    filedRow('契税票', '当前上传人：', papers.deedTax ?? none),
    certificateRow(papers.houseRoomAndIdentityInfo ?? none),
    filedRow('原始购房合同', '当前上传人：', papers.houseContract ?? none),
    ...(survey?.isCompute ? [surveyRow(survey)] : []),
  ];
};

/**
 * Numbered differently from surveyNotes: 1 is still under review here but passed there, so the two
 * tables can't be exchanged.
 */
export const videoNotes: Record<number, Note | undefined> = {
  0: { text: '视频处理中', color: '#F5A623' },
  1: review('审核中'),
  2: { text: '审核通过', color: TEXT_COLOR.T_3CB298 },
  3: { text: '审核未通过', color: TEXT_COLOR.TEXT_E64340_COLOR },
};
