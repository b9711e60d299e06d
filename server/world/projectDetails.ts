import { randomUUID } from 'node:crypto';
import { videoIdsOf } from '../pictures/videos';
import type { Film } from './cloudFilms';
import { firstStaff } from './firstStaff';
import { DAY } from './houses';
import { pdfFile } from './pdf';
import { type Account, worksHere } from './people';
import type { Project, ProjectModel } from './projects';
import { createNews, notesOf, type ProjectNews, pointsOf, type SellingPoints } from './projectTexts';
import { type Random, seeded } from './random';
import type { World } from './world';

export interface Building {
  name: string;
  units: number;
  floors: number;
  households: number;
  /** As that of a project, and as its own days have it. */
  status: number;
  startSaleAt: number;
  handOverAt: number;
  /** Of the presale certificate; none before it is granted. */
  saleNumber?: string;
  models: ProjectModel[];
}

/** "240" at the sales office, "231" manager, "232" director. */
export interface StaffMember {
  identity: '240' | '231' | '232';
  person: Account;
}

interface ModelVideo {
  id: string;
  /** Nothing while it is being compressed. */
  fileId?: string;
  stillId: string;
  uploaderId: string;
  /** Until then it is being compressed. */
  readyAt?: number;
}

/** On which terms a project takes customers. */
export interface CustomerRules {
  allowsReport: boolean;
  /** Hours of the day. */
  opensAt: number;
  closesAt: number;
  minutesAhead: number;
  numberRule: string;
  /** 0 none, 1 at the report, 2 at the visit */
  developerCheck: number;
  protectedHours: number;
  protectedDays: number;
  revisit?: { type: 1 | 2 | 3; value: number; unit: 1 | 2; least: number };
  groupDays: number;
  confirmation?: string;
}

/** What only the page of a project tells; reports of customers go by the same staff and rules. */
export interface ProjectDetails {
  staff: StaffMember[];
  rules: CustomerRules;
  buildings: Building[];
  /** Of the price, in per cent. */
  commission: number;
  /** 元 for each flat that is sold. */
  bonus?: number;
  policySince: number;
  news: ProjectNews[];
  points?: SellingPoints;
  notes?: { id: string; name: string; createdAt: number; updatedAt: number };
  /** Who made the project's own films, by the film. */
  uploaders: Map<string, Account>;
  /** By the id of the house type. */
  modelVideos: Map<string, ModelVideo>;
}

/**
 * Beside the manager and the director those who decide what agents report, who take turns in being asked first; some
 * who were there have left.
 */
function staffOf(world: World, random: Random): StaffMember[] {
  const people = firstStaff(world);
  const holding = (identity: StaffMember['identity'], ...roles: string[]) =>
    people
      .filter((one) => worksHere(one) && !one.post.storeId && roles.includes(one.post.role))
      .map(({ person }) => ({ identity, person }));
  const office = holding('240', 'R', 'BD');
  const first = random.int(0, office.length - 1);
  const former = people.filter(({ employment }) => employment === 'gone');
  return [
    ...office.slice(first),
    ...office.slice(0, first),
    ...(random.chance(0.2) ? [{ identity: '240' as const, person: random.pick(former).person }] : []),
    ...holding('231', 'XF'),
    ...holding('232', 'D'),
  ];
}

function rulesOf(random: Random): CustomerRules {
  const type = random.pick([1, 2, 3] as const);
  const unit = random.pick([1, 2] as const);
  const value = unit === 1 ? random.pick([3, 5, 7]) : random.pick([24, 48, 72]);
  return {
    allowsReport: random.chance(0.85),
    opensAt: 9,
    closesAt: random.pick([17, 18, 20]),
    minutesAhead: random.pick([0, 30, 30, 60, 120]),
    numberRule: random.pick(['需报备完整号码', '可隐藏中间四位']),
    developerCheck: random.int(0, 2),
    protectedHours: random.pick([24, 48, 72]),
    protectedDays: random.pick([7, 15, 30]),
    revisit: random.chance(0.7) ? { type, value, unit, least: unit === 1 ? 3 : 24 } : undefined,
    groupDays: random.pick([0, 15, 30]),
    confirmation: random.chance(0.8)
      ? '以案场签署的客户到访确认单为准，确认单须由客户本人、经纪人与案场人员三方签字，当日有效。'
      : undefined,
  };
}

/** Those of a project on sale are sold out, on sale or still to come. */
function buildingsOf(
  { status, models, id, startSaleAt, handOverAt }: Project,
  today: number,
  random: Random,
): Building[] {
  return Array.from({ length: random.int(0, 9) && random.int(3, 9) }, (_, index) => {
    const own = status === 3 ? random.pick([3, 3, 3, 4, 1]) : status;
    const later = own < status ? today + (index + 2) * 10 * DAY - startSaleAt : 0;
    const [units, floors] = [random.int(1, 3), random.int(8, 33)];
    return {
      name: `${index + 1}幢`,
      units,
      floors,
      households: units * floors * 2,
      status: own,
      startSaleAt: startSaleAt + later,
      handOverAt: handOverAt + later,
      saleNumber: own > 2 ? `苏房预售〔2026〕${id.slice(-3)}${index + 1}号` : undefined,
      models: models.filter((_model, place) => place % 2 === index % 2 || random.chance(0.4)),
    };
  });
}

const COMPRESSING = 5000;

export const newModelVideo = ({ fileId, coverId }: Film, uploader: Account): ModelVideo => ({
  id: randomUUID(),
  fileId,
  stillId: coverId,
  uploaderId: uploader.id,
  readyAt: Date.now() + COMPRESSING,
});

export const isCompressed = ({ fileId, readyAt = 0 }: ModelVideo) => fileId !== undefined && Date.now() >= readyAt;

/** Some house types have a film; the first one of a project was often made by an agent of the network. */
function videosOf(world: World, { id, models, status }: Project, random: Random) {
  const [{ person: anybody }] = firstStaff(world);
  const manager = firstStaff(world).find(({ post }) => post.role === 'XF')?.person ?? anybody;
  const filmed = status === 3 ? models.filter((_, index) => index === 0 || random.chance(0.25)) : [];
  return new Map(
    filmed.map((model, index): [string, ModelVideo] => {
      const [fileId] = videoIdsOf(Number(id) + index, 1);
      const isReady = index !== 1;
      const uploaderId = (index ? manager : anybody).id;
      return [model.id, { id: randomUUID(), fileId: isReady ? fileId : undefined, stillId: fileId, uploaderId }];
    }),
  );
}

export function createProjectDetails(world: World, project: Project): ProjectDetails {
  const random = seeded(Number(project.id) * 71 + 9);
  const policySince = world.today - random.int(5, 90) * DAY;
  const staff = staffOf(world, random);
  const rules = rulesOf(random);
  const notes = random.chance(0.75) ? `${project.name}楼盘笔记` : undefined;
  return {
    staff,
    rules,
    buildings: buildingsOf(project, world.today, random),
    commission: random.int(15, 35) / 10,
    bonus: random.chance(0.6) ? random.pick([2000, 3000, 5000, 10_000]) : undefined,
    policySince,
    news: createNews(project, random, world.today),
    points: pointsOf(project, random),
    notes: notes
      ? {
          id: world.upload(pdfFile(notes, notesOf(project, rules))),
          name: notes,
          createdAt: policySince - 20 * DAY,
          updatedAt: policySince,
        }
      : undefined,
    uploaders: new Map(project.videoIds.map((id, index) => [id, world.staff[index]])),
    modelVideos: videosOf(world, project, random),
  };
}
