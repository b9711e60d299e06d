/*
 * Answers for new-home projects: their details, news, selling points, videos and take-look bonus
 * rules, and the user's following of them. Nearly every route first turns an id into a project
 * through one of two lookups, one that refuses withdrawn projects and one that accepts them. The
 * helpers at the top then map the world's entries to the field names that the pages expect.
 * Following and deleting a video change the world; the other routes only read it.
 */
import { DEFAULT_API } from '@/core/api';
import type { ProjectDynamic, SellingPointRecord } from '@/services/newHomeRecords';
import type { TakeLookBonusRule } from '@/services/newHomeService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { need } from '../rights';
import { DAY } from '../world/houses';
import type { ProjectNews, SellingPoints } from '../world/projectTexts';
import { type BonusRule, bonusRulesOf } from '../world/takeLookBonuses';
import { projectRecord } from './newHomeRecord';

interface Followed {
  newHouseId: string;
}

interface NewsRequest extends Followed, Paged {
  dynamicType?: number | string | null;
}

/**
 * The same id goes out under both names.
 */
const newsRow = (
  { id, kind, createdAt, title, text, pictureIds }: ProjectNews,
  call: Pick<Call, 'origin'>,
): ProjectDynamic => ({
  id,
  dynamicId: id,
  dynamicType: kind,
  createTime: dateTime(createdAt),
  dynamicTitle: title,
  dynamicNote: text,
  dynamicImgs: pictureIds.map((pictureId) => ({ newHouseImgId: fileAt(call, pictureId) })),
});

const pointsRecord = (points: SellingPoints, call: Call): SellingPointRecord => ({
  pushPlate: points.recommendation,
  detailedDescription: points.description,
  trafficConditions: points.traffic,
  educationResources: points.education,
  medical: points.medical,
  liveEntertainment: points.living,
  greenPark: points.parks,
  otherInfo: points.other,
  sellingPointImgs: points.pictureIds.map((id) => ({ newHouseImgUrl: fileAt(call, id) })),
});

/**
 * The first ten characters of the time are its date, so the clock time is dropped.
 */
const bonusRuleRow = ({ id, from, until, amount }: BonusRule): TakeLookBonusRule => ({
  id,
  startTime: dateTime(from).slice(0, 10),
  endTime: dateTime(until).slice(0, 10),
  inPrize: amount,
});

/** New-home projects. */
export const newHomeArea: Area = ({ get, post, world }) => {
  /** Chats lead everybody to a project, also those who do not see the lists. */
  const known = (id: unknown) => world.projects.get(String(id)) ?? fail('楼盘不存在');
  // For what makes sense only while a project is offered. Unfollowing and the bonus rules use
  // known instead, and so still work after it is withdrawn.
  const shown = (id: unknown) => {
    const project = known(id);
    if (project.isWithdrawn) fail('楼盘已下架');
    return project;
  };

  get(DEFAULT_API.NEW_HOUSE_DETAIL, (call) => projectRecord(shown(call.id), call));

  // Never fails: an unknown id counts as withdrawn and gives false, as a withdrawn project does.
  get(DEFAULT_API.NEW_HOUSE_STATUS, ({ id }) => ({ status: !(world.projects.get(id)?.isWithdrawn ?? true) }));

  get(DEFAULT_API.NEW_HOUSE_DETAIL_TIME, ({ id }) => {
    const { startSaleAt, handOverAt } = shown(id);
    return { startSaleTime: dateTime(startSaleAt), makingRoomTime: dateTime(handOverAt) };
  });

  get(DEFAULT_API.NEW_HOUSE_ESTATESELLING, (call) => {
    // A project without selling points answers null, which is not an error.
    const { points } = world.projectDetails(shown(call.id));
    return points ? pointsRecord(points, call) : null;
  });

  post<NewsRequest>(DEFAULT_API.NEW_HOUSE_DYNAMIC, (call) => {
    const { body } = call;
    const { news: all } = world.projectDetails(shown(body.newHouseId));
    // The type may come as a number or as text, hence the conversion; without one, all kinds are
    // kept.
    const wanted = all.filter(({ kind }) => !body.dynamicType || kind === Number(body.dynamicType));
    return pageOf(wanted, body, (news) => newsRow(news, call));
  });

  post<Followed>(DEFAULT_API.NEW_HOUSE_FOLLOW, ({ body, user }) => {
    world.follows(user.id).projects.add(shown(body.newHouseId).id);
  });

  // Looked up with known, because a user must be able to drop a project that was withdrawn after
  // he followed it.
  post<Followed>(DEFAULT_API.NEW_HOUSE_FOLLOW_CANCEL, ({ body, user }) => {
    world.follows(user.id).projects.delete(known(body.newHouseId).id);
  });

  /** A project's own video, named by both ids, or that of one of its house types. */
  function videoNamed(id: string) {
    // Searches all projects, since the request names no project. For an own video the id is joined
    // from both parts: project "p1" with video "v2" answers to "p1-v2". The lookup itself deletes
    // nothing but returns a remove function, so the caller can check rights in between. That
    // function relies on the position found here and has to be used before the list changes.
    for (const project of world.projects.values()) {
      const place = project.videoIds.findIndex((videoId) => id === `${project.id}-${videoId}`);
      const { modelVideos, uploaders } = world.projectDetails(project);
      if (place >= 0) {
        const uploaderId = uploaders.get(project.videoIds[place])?.id;
        return { uploaderId, remove: () => project.videoIds.splice(place, 1) };
      }
      // The entries are searched rather than the values, because the key is needed to delete the
      // video.
      const found = [...modelVideos].find(([, video]) => video.id === id);
      if (found) return { uploaderId: found[1].uploaderId, remove: () => modelVideos.delete(found[0]) };
    }
  }

  post<{ houseVideoId: string }>(DEFAULT_API.DELETE_HOUSE_VIDEO, ({ body, user }) => {
    const { uploaderId, remove } = videoNamed(body.houseVideoId) ?? fail('视频不存在');
    // Uploaders delete their own videos without a further right. A video with no known uploader
    // matches nobody, so it needs the right.
    if (uploaderId !== user.id) need(user, 'newHouseDeleteVideo');
    remove();
  });

  /** Those that hold, or will. */
  post<Paged & { houseId: string }>(DEFAULT_API.POST_TAKE_LOOK_BONUS_INFO, ({ body, user }) => {
    need(user, 'homeModulesfunctionButtonTakeLookBonus');
    // The last day counts in full: a rule until midnight at the start of 10 March is listed until
    // 11 March begins. The start is not checked, which lets in rules that are still to come.
    const rules = bonusRulesOf(known(body.houseId), world).filter(({ until }) => until + DAY > Date.now());
    return pageOf(rules, body, bonusRuleRow);
  });
};
