/*
 * Turns the papers and films of a house into the states that its page shows, fitted to whoever
 * asks. Every paper goes through stateOf, to which entrustState adds how the agreement was made,
 * while the survey has a shape of its own. Nothing is changed here; the asker decides whether a
 * vacant paper is visible, whether it can be reported and whether its holder's id is given.
 */
import type {
  CertificateState,
  HouseCertificateData,
  HouseVideoInfo,
  SurveyInfoState,
  WrittenEntrustState,
} from '@/services/entrustRecords';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { isBeingProcessed, listedFilms } from '../world/houseFilms';
import { type HousePaper, isExpired, isHolder, isVacant, type PaperKind, paperState } from '../world/housePapers';
import type { House } from '../world/houses';
import { agreementAt } from './writtenEntrust';

type Asker = Pick<Call, 'user' | 'world' | 'origin'>;

/**
 * Nobody reports a paper of his own, and one that is waiting or refused cannot be reported by
 * anybody.
 */
export const mayReport = (paper: HousePaper, { user }: Pick<Asker, 'user'>) =>
  paper.holder !== user && paperState(paper) === 'passed';

/** One that others can file anew is there for its holder alone. */
const isThere = (paper: HousePaper, { user }: Pick<Asker, 'user'>) => isHolder(paper, user) || !isVacant(paper);

/** The app opens his own papers for him: not one that he has filed for an earlier store, which would be refused to him. */
const holderIdFor = (paper: HousePaper, { user }: Pick<Asker, 'user'>) =>
  paper.holder === user && !isHolder(paper, user) ? undefined : paper.holder.id;

function stateOf(paper: HousePaper | undefined, asker: Asker): CertificateState {
  if (!paper || !isThere(paper, asker)) return { hasUpload: false };
  // Two numbers carry the state: waiting gives status 0 and result 0, passed gives 1 and 1, and
  // whatever remains gives 1 and 0.
  const state = paperState(paper);
  return {
    hasUpload: true,
    examinationStatus: state === 'waiting' ? 0 : 1,
    examinationResult: state === 'passed' ? 1 : 0,
    delegateUserId: holderIdFor(paper, asker),
    delegateUserName: paper.holder.name,
    signDate: dateTime(paper.filedAt),
    reportTag: mayReport(paper, asker),
  };
}

function entrustState(paper: HousePaper<'entrust'> | undefined, asker: Asker): WrittenEntrustState {
  const state = stateOf(paper as HousePaper | undefined, asker);
  // Without an upload there is no content to describe, so the kind of agreement is left out too.
  if (!paper || !state.hasUpload) return state;
  const { online, paper: signed } = paper.content;
  if (!online) return { ...state, delegateType: 1, type: signed.type };
  // Everybody learns whether the online agreement is signed, but its address goes only to those
  // who may read it; others get an empty text.
  return {
    ...state,
    delegateType: 2,
    perSignStatus: online.isSigned ? '99' : '0',
    delegatePdfUrl: asker.world.housePapers.mayRead(paper, asker.user) ? agreementAt(paper, asker) : '',
  };
}

const PROCESSING = 0;
const filmStatus = { waiting: 1, passed: 2, refused: 3 };

function videosOf(house: House, asker: Asker): HouseVideoInfo[] {
  // Processing comes before the state of the film: one that waits for approval shows 0 rather than
  // 1 until it is processed.
  return listedFilms(house).map((film) => ({
    status: isBeingProcessed(film) ? PROCESSING : filmStatus[film.state],
    videoThumbUrl: fileAt(asker, film.film.coverId),
    userName: asker.world.accountById(film.uploaderId)?.name,
    createTime: dateTime(film.at),
  }));
}

/** What everybody may know of a house's papers: whether they are there, and who holds them. */
export function certificatesOf(house: House, asker: Asker): HouseCertificateData {
  const { housePapers } = asker.world;
  // Looked up anew for each kind, and a kind without a paper answers hasUpload false.
  const state = (kind: PaperKind) => stateOf(housePapers.of(house, kind), asker);
  return {
    delegate: entrustState(housePapers.of(house, 'entrust'), asker),
    keyDelegate: state('key'),
    vipDelegate: house.kind === 'trade' ? state('vip') : undefined,
    deedTax: state('deedTax'),
    houseRoomAndIdentityInfo: state('certificate'),
    houseContract: state('contract'),
    houseDetailVideoInfoVO: videosOf(house, asker),
  };
}

const surveyStatus = { waiting: 0, passed: 1, rejected: 2 };

export function surveyInfoState(house: House, asker: Asker): SurveyInfoState {
  const paper = asker.world.housePapers.of(house, 'survey') as HousePaper | undefined;
  const isCompute = house.usage === 1;
  if (!paper) return { isCompute };
  // Expiry outranks the state: a survey that had passed shows 3 instead of 1 and can no longer be
  // reported.
  const hasExpired = isExpired(paper);
  // Other than with the certificates, a vacant survey is still described with its maker and time.
  // Only uploadId is emptied for those who do not hold it.
  return {
    isCompute,
    status: hasExpired ? 3 : surveyStatus[paperState(paper)],
    uploadId: isThere(paper, asker) ? holderIdFor(paper, asker) : '',
    createBy: paper.holder.name,
    updateTime: dateTime(paper.filedAt),
    reportTag: !hasExpired && mayReport(paper, asker),
  };
}
