/*
 * Works out which tags can be requested for a house and opens the approval for a request.
 * labelsFor pairs each missing tag with its conditions, and askForTags runs the same check again,
 * so a request rests on the house as it is at that moment. The tags are only handed to the
 * approval here, not set on the house.
 */
import { fail } from '../area';
import { askedBy, waitingStep } from './approvals';
import { houseTags } from './houseApprovals';
import { HOUSE_TAG, type House } from './houses';
import type { User } from './people';
import type { World } from './world';

/** What must have been done for a house before some tags can be asked for. */
const tasks = {
  survey: { name: '实勘图上传', isDone: ({ pictureIds }: House) => pictureIds.length > 0 },
  certificate: {
    name: '产证与身份证明上传',
    isDone: (house: House, { housePapers }: World) => housePapers.of(house, 'certificate') !== undefined,
  },
  key: {
    name: '钥匙委托凭证上传',
    isDone: (house: House, { housePapers }: World) => housePapers.of(house, 'key') !== undefined,
  },
};

/**
 * All needs of a tag must be met together. An empty list is met at once, so parking can be
 * requested without any paper.
 */
const labels: { tag: number; needs: (keyof typeof tasks)[]; isOfHomes?: boolean }[] = [
  { tag: HOUSE_TAG.fiveYears, needs: ['certificate'], isOfHomes: true },
  { tag: HOUSE_TAG.twoYears, needs: ['certificate'], isOfHomes: true },
  { tag: HOUSE_TAG.unique, needs: ['certificate'], isOfHomes: true },
  { tag: HOUSE_TAG.school, needs: ['certificate'], isOfHomes: true },
  { tag: HOUSE_TAG.parking, needs: [] },
  { tag: HOUSE_TAG.anytime, needs: ['key'] },
  { tag: HOUSE_TAG.recommended, needs: ['survey', 'key'] },
];

const isHomeForSale = ({ kind, usage }: House) => kind === 'trade' && usage === 1;

/** The tags that a house does not have yet, each with what it takes. */
export const labelsFor = (house: House, world: World) =>
  labels
    .filter(({ tag, isOfHomes }) => !house.tags.includes(tag) && (!isOfHomes || isHomeForSale(house)))
    .map(({ tag, needs }) => ({
      tag,
      conditions: needs.map((need) => ({ name: tasks[need].name, isMet: tasks[need].isDone(house, world) })),
    }));

export function askForTags(world: World, house: House, tags: number[], remark: string, applicant: User) {
  const { approvals } = world;
  if (!tags.length) fail('请选择房源标签');
  const open = labelsFor(house, world).filter(({ conditions }) => conditions.every(({ isMet }) => isMet));
  // Tags the house already has, and codes not in labels, are refused here too, because labelsFor
  // leaves them out. An empty request would pass this test, hence the earlier check.
  if (!tags.every((tag) => open.some((label) => label.tag === tag))) fail('该标签的条件尚未满足');
  // One waiting request blocks the whole house, whichever tags it names; a finished one does not.
  const isAsked = approvals.ofKind(houseTags).some((task) => task.about.house === house && waitingStep(task));
  if (isAsked) fail('该房源的标签申请正在审核中');
  approvals.open(houseTags, {
    ...askedBy(applicant),
    type: 25,
    about: { house, tags, remark },
    content: `${house.community.name}（${house.code}）申请房源标签`,
  });
}
