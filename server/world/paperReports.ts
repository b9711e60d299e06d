/*
 * Lets somebody dispute a paper through an approval. `reportPaper` opens the task with the report
 * as its subject, and once the task has ended, `ended` acts on that same paper object.
 */
import { CERTIFICATE_KIND } from '@/core/entrustDictionaries';
import { fail } from '../area';
import { type ApprovalKind, type Asked, waitingStep } from './approvals';
import type { ApprovalType } from './approvalTypes';
import { type HousePaper, loseRole, type PaperKind } from './housePapers';
import { decidersAbout } from './houseRights';
import { namedHouse } from './messageTexts';
import { tell } from './tell';
import type { World } from './world';

/** Somebody doubts a paper of a house. */
export interface PaperReport {
  paper: HousePaper;
  reason: string;
  /** Ids of pictures. */
  photos: string[];
}

/** A refuted paper no longer counts, and anybody may file it anew. */
export const paperReports: ApprovalKind<PaperReport> = {
  ended({ paper, reason }, { passed }, _task, world) {
    // A rejected report changes nothing on the paper, and its holder is not told from here.
    if (!passed) return;
    paper.isRefuted = true;
    loseRole(paper);
    const { house, holder } = paper;
    const content = `您为房源${namedHouse(house)}上传的证件经核实有误，已失效，可重新上传。举报原因：${reason}`;
    tell(world, [holder], '房源', { title: '证件失效', content, house });
  },
};

/**
 * Being a full record, it must name a type for each new kind of paper. 43 is for the survey of a
 * house for sale; `reportPaper` puts 44 in its place for a rental.
 */
const types: Record<PaperKind, ApprovalType> = {
  vip: 28,
  key: 29,
  entrust: 30,
  deedTax: 31,
  contract: 32,
  certificate: 33,
  survey: 43,
};

/** The kind of paper that a report names by its code. */
export const paperKindOf = (code: number) =>
  (Object.keys(types) as PaperKind[]).find((kind) => CERTIFICATE_KIND[kind] === code);

export function reportPaper({ approvals }: World, report: PaperReport, asked: Asked) {
  const { house, kind } = report.paper;
  // Only a report that still waits blocks another on the same paper object; decided ones do not.
  const isReported = approvals
    .ofKind(paperReports)
    .some((task) => task.about.paper === report.paper && waitingStep(task));
  if (isReported) fail('该证件的举报正在审核中');
  // `asked` is spread first, so the fields below it win over any of the same name.
  return approvals.open(paperReports, {
    ...asked,
    type: kind === 'survey' && house.kind === 'rent' ? 44 : types[kind],
    about: report,
    content: `${house.community.name}（${house.code}）证件被举报`,
    steps: [decidersAbout(house, asked.applicant)],
  });
}
