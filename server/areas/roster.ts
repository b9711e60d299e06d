/*
 * Lets those who lead a store look through its staff, keep their papers, seal accounts and dismiss
 * people. Every request goes through `membersOf`, which leaves only people whom the user looks
 * after; sealing, leaving checks and dismissal also need `decidesAbout`. The checks are shown by
 * one request and worked out afresh by the one that dismisses.
 */
import { DEFAULT_API } from '@/core/api';
import type { QuitCheckItem, RosterMember, RosterQuery } from '@/services/rosterService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { picturesEntered, textEntered } from '../entered';
import { fileAt } from '../fileAddress';
import { seal, unseal } from '../world/accountSeals';
import { keepsHim, leavingChecksOf } from '../world/leavingChecks';
import { isOfStore, postKnownIn, workplaceOf } from '../world/organization';
import { type Account, employmentCodes, type User } from '../world/people';
import { dismiss } from '../world/staffChanges';
import { staffPapers } from '../world/staffPapers';
import { decidesAbout, looksAfter } from '../world/staffRights';
import type { World } from '../world/world';

const MOST_PAPERS = 2;
const NO_RIGHT = '暂无权限';

/** Who works here or did so once; nothing leads back to an account that its owner has closed. */
const isOnBooks = ({ employment, phone }: Account) => employment !== 'joining' && phone !== '';

/**
 * Those who have left stay in, as long as their account still has a phone number.
 */
const membersOf = ({ people }: World, user: User) =>
  people.filter((person) => isOnBooks(person) && looksAfter(user, person));

/**
 * Takes the call first, because the addresses of the photos depend on it. The identity number and
 * papers are left out on purpose of this row; only the detail adds them.
 */
const rowOf =
  (call: Pick<Call, 'origin'>) =>
  (person: Account): RosterMember => ({
    id: person.id,
    publicId: person.publicId,
    name: person.name,
    photoUrl: fileAt(call, person.uprightPhotoId),
    photoId: person.uprightPhotoId,
    onePhotoUrl: fileAt(call, person.photoId),
    onePhotoId: person.photoId,
    status: employmentCodes[person.employment],
    disabled: person.isSealed,
    userCode: person.userCode,
    itCode: person.loginName,
    cellPhone: person.phone,
  });

/** The staff of a store, for who leads it. */
export const rosterArea: Area = ({ get, post, world }) => {
  // An unknown id and a person out of the user's reach get the same refusal, so the answer does
  // not tell whether the id exists.
  const memberNamed = (user: User, id: unknown) =>
    membersOf(world, user).find((person) => person.id === id) ?? fail(NO_RIGHT);
  /** Whose account the user may seal, and whom he may let go. */
  const subordinateNamed = (user: User, id: unknown) => {
    const person = memberNamed(user, id);
    if (decidesAbout(user, person)) return person;
    // The user sees this person but does not decide about him. If the person's known post is in
    // the user's own store, the plain refusal follows; otherwise the text names the workplace to
    // turn to.
    const isOurs = postKnownIn(person).storeId === user.storeId;
    return fail(isOurs ? NO_RIGHT : `该成员隶属${workplaceOf(person)}，请联系其负责人或管理员办理`);
  };

  post<Paged & RosterQuery>(DEFAULT_API.POST_MEMBER_LIST, (call) => {
    const { name, status, disabled, storeId, ...paged } = call.body;
    const keyword = textEntered(name).trim();
    // A filter that is not sent lets everybody pass. `disabled` is tested by type because false is
    // a real choice, the accounts that are not sealed, and an empty keyword is part of every name.
    const found = membersOf(world, call.user).filter(
      (person) =>
        person.name.includes(keyword) &&
        (!status || employmentCodes[person.employment] === status) &&
        (typeof disabled !== 'boolean' || person.isSealed === disabled) &&
        (!storeId || isOfStore(person, { region: call.region, storeId })),
    );
    return pageOf(found, paged, rowOf(call));
  });

  get(DEFAULT_API.GET_MEMBER_DATEIL, (call): RosterMember => {
    const person = memberNamed(call.user, call.query.userId);
    return {
      ...rowOf(call)(person),
      certificateType: 1,
      certificateNumber: person.certificateNumber,
      attachmentUrlList: (staffPapers(world).get(person) ?? []).map((id) => fileAt(call, id)),
    };
  });

  post<{ id: string; attachmentUrlList?: unknown }>(DEFAULT_API.POST_MEMBER_UPDATA, ({ user, body }) => {
    const person = memberNamed(user, body.id);
    if (person.employment !== 'working') fail('该成员已离职');
    const papers = staffPapers(world);
    // The papers there now are handed over with the limit, so a picture may be kept without a new
    // upload.
    const rules = { before: papers.get(person), most: MOST_PAPERS };
    papers.set(person, picturesEntered(world, body.attachmentUrlList, rules));
  });

  get(DEFAULT_API.GET_ROSTER_DISABLED_CHANGE, ({ user, query }) => {
    const person = subordinateNamed(user, query.userId);
    if (person.isSealed) unseal(world, person, user);
    else seal(world, person, user);
  });

  get(DEFAULT_API.GET_ROSTER_QUIT_INFO, ({ user, id }): QuitCheckItem[] => {
    const person = subordinateNamed(user, id);
    // With two entries left of which one keeps him, the check has `adopt` 0 and its entries 1 and
    // 0. A check with nothing left gets 1.
    return leavingChecksOf(world, person).map(({ title, role, left }, index) => ({
      id: String(index + 1),
      pendingInfo: title,
      roles: role,
      adopt: Number(!left.some((one) => keepsHim(person, one))),
      agentResult: left.map((one) => ({ adopt: Number(!keepsHim(person, one)), result: one.text, num: one.count })),
    }));
  });

  get(DEFAULT_API.GET_ROSTER_QUIT_ACTION, ({ user, id }) => {
    const person = subordinateNamed(user, id);
    if (person.employment !== 'working') fail('该成员已离职');
    // Worked out again at this moment, since work may have come in after the checks were shown.
    // One entry that keeps him stops the dismissal before anything changes.
    const left = leavingChecksOf(world, person).flatMap((check) => check.left);
    if (left.some((one) => keepsHim(person, one))) fail('该成员还有未交接的工作，暂不能离职');
    dismiss(world, person, user);
  });
};
