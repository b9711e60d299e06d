/*
 * Fills a world with papers of houses in different stages, with their approvals. The functions
 * take a team and its houses, split the team by role and count dates back from `today`. They work
 * through the world's `housePapers` and `approvals`: a paper is filed or a report opened first,
 * and then its task is either finished in the manager's name or left waiting.
 */
import type { Approval } from './approvals';
import { reviewedPapers } from './housePaperSeed';
import { isExpired, type PaperKind, paperReviews, paperState } from './housePapers';
import { DAY, type House, type HouseKind } from './houses';
import { reportPaper } from './paperReports';
import type { Account } from './people';
import type { World } from './world';

const HOUR = 3_600_000;

/**
 * Without a third entry a doubt concerns houses for sale. The place in this list also shifts the
 * date and the first agent asked, so reordering it changes the seeded data.
 */
const doubts: [kind: PaperKind, reason: string, on?: HouseKind][] = [
  ['vip', '业主表示没有签署过VIP服务委托协议'],
  ['key', '钥匙已由业主取回，委托凭证仍在使用'],
  ['entrust', '委托协议上的签名与业主本人不符'],
  ['deedTax', '契税票与本房源的面积不一致'],
  ['contract', '购房合同上的房号不是这套房源'],
  ['certificate', '房产证照片有明显修改痕迹'],
  ['survey', '实勘信息与业主描述不符，户口尚未迁出'],
  ['survey', '实勘信息已经过时，租约尚未到期', 'rent'],
];

/**
 * Only the first post of each person counts. An empty team gives an empty `storeId`, no manager
 * and no agents.
 */
const peopleOf = (team: Account[]) => ({
  storeId: team[0]?.posts[0].storeId ?? '',
  manager: team.find(({ posts: [{ role }] }) => role === 'M'),
  agents: team.filter(({ posts: [{ role }] }) => role === 'A'),
});

/** Of every kind of paper one report waits, one has passed and one was rejected. */
export function doubtPapers(world: World, team: Account[], houses: House[]) {
  const { approvals, housePapers, today } = world;
  const { storeId, manager, agents } = peopleOf(team);
  doubts.forEach(([kind, reason, on = 'trade'], turn) => {
    // At most three papers, the last ones found. They are picked before any report of this kind is
    // decided, so a paper refuted below does not shift the places of the others.
    const papers = houses
      .flatMap((house) => (house.kind === on ? (housePapers.of(house, kind) ?? []) : []))
      .filter((paper) => paperState(paper) === 'passed' && !isExpired(paper))
      .slice(-3);
    papers.forEach((paper, place) => {
      const { discoverer, maintainer } = paper.house.roles;
      // Starts with another agent for each kind and appends the whole team, so that those skipped
      // still get a chance: with five agents, turn 6 begins at index 1. Without agents the list is
      // empty and nothing is reported.
      const inTurn = [...agents.slice(turn % agents.length), ...agents];
      // Neither the paper's holder nor the discoverer or maintainer of its house reports it.
      const applicant = inTurn.find((one) => one !== paper.holder && ![discoverer, maintainer].includes(one.id));
      if (!applicant) return;
      // Turn 2 at place 1 gives 6 + 2 + 3 = 11 days before `today`, plus 12 hours. Place 0 is the
      // most recent.
      const at = today - (6 + turn + place * 3) * DAY + (10 + turn) * HOUR;
      const photos = paper.house.pictureIds.slice(0, (turn + place) % 3);
      const task = reportPaper(world, { paper, reason, photos }, { applicant, storeId, at }) as Approval;
      // The report at place 0 stays waiting.
      if (!place) return;
      // It is the report that passes here, not the paper: `paperReports` then marks the paper as
      // refuted, while a rejected report leaves it valid.
      const decision = place === 1 ? { passed: true } : { passed: false, reason: '已与业主核实，证件真实有效' };
      approvals.finishStep(task, decision, manager, at + 3 * HOUR);
    });
  });
}

const filed: [kind: keyof typeof reviewedPapers, on?: HouseKind][] = [
  ['entrust'],
  ['key'],
  ['vip'],
  ['certificate'],
  ['survey'],
  ['survey', 'rent'],
];

/** Of every kind of paper that is reviewed one waits, one has passed and one was rejected, of houses that had none. */
export function filePapers(world: World, team: Account[], houses: House[]) {
  const { approvals, housePapers, today } = world;
  const { manager, agents } = peopleOf(team);
  filed.forEach(([kind, on = 'trade'], turn) => {
    // The oldest filing below lies 8 + 5 + 6 = 19 days back, so a house older than 30 days was
    // there before its paper.
    const bare = houses.filter(
      (house) => house.kind === on && house.createdAt < today - 30 * DAY && !housePapers.of(house, kind),
    );
    bare.slice(-3).forEach((house, place) => {
      const applicant = agents[(turn + place) % agents.length];
      const at = today - (8 + turn + place * 3) * DAY + (10 + turn) * HOUR;
      const content = reviewedPapers[kind](house, at, applicant);
      const { review } = housePapers.file(house, kind, applicant, content, { at });
      // Place 0 keeps its review waiting, and a paper filed without a review has nothing to
      // decide.
      if (!place || !review) return;
      const decision = place === 1 ? { passed: true } : { passed: false, reason: '照片不清晰；缺少业主签名' };
      approvals.finishStep(review, decision, manager, at + 2 * HOUR);
    });
  });
}

/** An agreement whose term is over, one that was signed as a file, and a certificate without its owner's identity. */
export function fileRarePapers({ approvals, housePapers, today }: World, team: Account[], houses: House[]) {
  const { manager, agents } = peopleOf(team);
  const [applicant] = agents;
  // Looks at the papers as they are at the moment of the call, from the last house backwards.
  const without = (kind: PaperKind) => houses.findLast((house) => !housePapers.of(house, kind));

  const [longAgo, lately] = [today - 120 * DAY, today - 5 * DAY];
  const entrusted = without('entrust');
  if (entrusted) {
    const agreement = reviewedPapers.entrust(entrusted, longAgo);
    const { review } = housePapers.file(entrusted, 'entrust', applicant, agreement, { at: longAgo });
    if (review) approvals.finishStep(review, { passed: true }, manager, longAgo + HOUR);
  }
  const certified = without('certificate');
  if (certified) {
    // Only the property part is filed, which leaves out the identity. Nobody decides on this paper
    // here.
    const { property } = reviewedPapers.certificate(certified);
    housePapers.file(certified, 'certificate', applicant, { property }, { at: lately });
  }
  // Of all agreements signed online, the one filed last.
  const [signed] = houses
    .flatMap((house) => housePapers.of(house, 'entrust') ?? [])
    .filter(({ content }) => content.online?.isSigned)
    .sort((one, other) => other.filedAt - one.filedAt);
  if (!signed) return;
  const { house, holder } = signed;
  // This paper is filed already, so its approval is opened directly and tied to it by hand: the
  // task holds the paper in `about`, the paper holds the task in `review`.
  signed.review = approvals.open(paperReviews, {
    type: 1,
    applicant: holder,
    storeId: holder.posts[0].storeId,
    about: { paper: signed },
    content: `${house.community.name}（${house.code}）委托书备案`,
    at: signed.filedAt,
  }) as Approval;
}
