/*
 * Builds the full record of a new-home project. projectRecord fetches the project's details, list
 * row and videos once, then the helpers fill in house types, buildings, pictures, contacts, rules
 * and policies. The call is passed along because file addresses, shop status and the workplaces of
 * contacts depend on its origin, user or region. Several figures are worked out from the project's
 * numeric id, so they stay the same from call to call.
 */
import dayjs from 'dayjs';
import type { HouseTypeItem, NewHouseDetailRecord, ProjectContact, ProjectPicture } from '@/services/newHomeRecords';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { positionOf } from '../world/city';
import { workplaceOf } from '../world/organization';
import {
  type Building,
  type CustomerRules,
  isCompressed,
  type ProjectDetails,
  type StaffMember,
} from '../world/projectDetails';
import type { Project, ProjectModel } from '../world/projects';
import { isShownIn } from '../world/webShops';
import { projectRow, projectVideos } from './houseRows';

/**
 * Matched to a project's pictures by position, so reordering these changes the labels; a ninth
 * picture would get no type name.
 */
const SHOWN_IN_PICTURES = ['效果图', '效果图', '效果图', '实景图', '实景图', '样板间', '样板间', '区位图'];
const ORIENTATIONS = ['南', '南北', '东南', '西南'];
const IN_PROGRESS = '进行中';
const DONE = '已完成';

const day = (moment?: number) => (moment === undefined ? undefined : dayjs(moment).format('YYYY-MM-DD'));

/**
 * place is the index in project.models. Below status 3 the result is 0; at status 3 the fourth
 * model gets 2 and the others 1; at status 4 they all get 2.
 */
const saleStatusOf = ({ status }: Project, place: number) => {
  if (status < 3) return 0;
  return status === 4 || place === 3 ? 2 : 1;
};

/** A house type with its plan; one with a VR tour also has the pictures of its rooms. */
function houseType(project: Project, model: ProjectModel, details: ProjectDetails, call: Call): HouseTypeItem {
  const { id, name, rooms, parlors, bathrooms, kitchens, area, price } = model;
  // indexOf compares by identity, so the model must be the very object held in project.models; a
  // copy would give -1 and shift what is derived from it.
  const place = project.models.indexOf(model);
  // Picks the pictures and the orientation: project 120 with place 2 gives 122, hence room-122-0,
  // plan-122-3 for three rooms, and 122 % 4 = 2, which is 东南.
  const home = Number(project.id) + place;
  const video = details.modelVideos.get(id);
  // Only the first three models of a project with VR get rooms. An empty list also empties cells
  // and surveys, since both are built from it.
  const roomNames = project.hasVr && place < 3 ? [2, 1, 3, 4, 7] : [];
  const pictureIds = roomNames.map((_, index) => `room-${home}-${index}`);
  const plan = fileAt(call, `plan-${home}-${rooms}`);
  // The upper price goes by place: 1,000,000 at place 2 becomes 1,080,000, at place 3 it stays
  // 1,000,000, and a missing price gives 0 at both ends. A video that isn't compressed is still
  // reported, with its still picture but an empty videoUrl.
  return {
    id,
    newModelName: name,
    saleStatus: saleStatusOf(project, place),
    rooms,
    parlor: parlors,
    bathroom: bathrooms,
    kitchen: kitchens,
    orientation: ORIENTATIONS[home % ORIENTATIONS.length],
    area,
    modelSalePriceStart: price ?? 0,
    modelSalePriceEnd: price ? Math.round(price * (1 + (place % 3) * 0.04)) : 0,
    doorModelImgUrl: plan,
    cells: roomNames.map((roomName, index) => ({
      id: `${id}-${index}`,
      modelId: id,
      cellImgUrl: fileAt(call, pictureIds[index]),
      isTitle: index === 0 ? 1 : 0,
      roomName,
    })),
    surveys: roomNames.length
      ? [
          { id: `${id}-tour`, type: 1, imgUrl: `${call.origin}/h5/tour?rooms=${pictureIds.join(',')}` },
          { id: `${id}-plan`, type: 2, imgUrl: plan },
        ]
      : [],
    houseDetailVideoInfoVO: video && {
      id: video.id,
      hasUpload: true,
      userId: video.uploaderId,
      videoUrl: isCompressed(video) ? fileAt(call, video.fileId) : '',
      videoThumbUrl: fileAt(call, video.stillId),
    },
  };
}

/**
 * Takes the call first and returns the mapper, so that the result can be handed straight to map.
 */
const contact =
  ({ origin, region }: Call) =>
  ({ identity, person }: StaffMember): ProjectContact => ({
    identityInfo: identity,
    contactName: person.name,
    contactPhone: person.phone,
    publicId: person.publicId,
    userId: person.id,
    onePhotoId: person.photoId,
    headPortrait: `${origin}/img/${person.photoId}`,
    qualification: person.practiceNumber !== '',
    status: person.employment === 'gone' ? 3 : 1,
    storeName: workplaceOf(person, region),
  });

/**
 * at counts hours and may be a fraction: 9.5 adds 34,200,000 ms to today.
 */
const hour = (today: number, at: number) => dateTime(today + at * 3_600_000);

const customerRules = (rules: CustomerRules, today: number) => ({
  isAllowReport: rules.allowsReport,
  takeLookStartTime: hour(today, rules.opensAt),
  takeLookEndTime: hour(today, rules.closesAt),
  advanceReportedTime: rules.minutesAhead,
  reportedNumber: rules.numberRule,
  developerCheck: rules.developerCheck,
  reportedProtectTime: rules.protectedHours,
  takeLookTime: rules.protectedDays,
  takeLookAgain: Boolean(rules.revisit),
  takeLookAgainInfo: rules.revisit && {
    againType: rules.revisit.type,
    ruleValue: rules.revisit.value,
    ruleUnit: rules.revisit.unit,
    ruleProtectionValue: rules.revisit.least,
  },
  takeLookProtectTime: rules.groupDays,
  confirmRole: rules.confirmation,
});

/**
 * Without a bonus the incentive text and both its dates are undefined, so the three fields come
 * and go together.
 */
const policies = ({ commission, bonus, policySince }: ProjectDetails) => ({
  commissionPolicy: `成交总价的${commission}%，客户签约并付清首付后结算，网签满30天开票。`,
  commissionPolicyDisclaimers: '佣金以与开发商签订的合作协议为准；客户退房或违规报备的，不予结算。',
  commissionPolicyEffectiveTime: day(policySince),
  commissionPolicyUpdateTime: day(policySince),
  incentivePolicy: bonus ? `每成交一套另奖励经纪人${bonus}元，随佣金一起发放。` : undefined,
  incentivePolicyEffectiveTime: bonus ? day(policySince) : undefined,
  incentivePolicyUpdateTime: bonus ? day(policySince) : undefined,
});

function facts(project: Project, { buildings }: ProjectDetails) {
  // The id must be numeric, or the figures below become NaN. Project 125 gives newHouseType 3,
  // plotRatio 2.1, afforestationRate 35, housekeeper prices from 2.2 to 3.3 and heatingType 2.
  const number = Number(project.id);
  // With no households both planning fields are left out rather than shown as 0; 400 households
  // give 480 parking spaces.
  const households = buildings.reduce((sum, building) => sum + building.households, 0);
  return {
    developers: project.developer,
    roomModelTotal: [...new Set(project.models.map(({ rooms }) => rooms))].sort().join(','),
    countryAreaName: project.area.name,
    tradeAreaName: project.tradeArea.name,
    saleAddress: `${project.address}营销中心`,
    newHouseType: (number % 3) + 1,
    propertyFixedYear: project.housekeeperType === 8 ? 1 : 3,
    plotRatio: (16 + (number % 12)) / 10,
    afforestationRate: 30 + (number % 10),
    planningNumber: households || undefined,
    planningParkingSpace: households ? Math.round(households * 1.2) : undefined,
    housekeeperType: project.housekeeperType,
    housekeeperCompany: `${project.developer.slice(0, 2)}物业服务有限公司`,
    housekeeperPriceStart: (22 + (number % 5)) / 10,
    housekeeperPriceEnd: (28 + (number % 8)) / 10,
    heatingType: (number % 2) + 1,
    waterElectricity: project.housekeeperType !== 8,
  };
}

/**
 * newHouseType repeats the formula in facts; change both together, or a project and its buildings
 * show different types.
 */
const building =
  (project: Project, details: ProjectDetails, call: Call) =>
  ({ name, units, floors, households, status, startSaleAt, handOverAt, saleNumber, models }: Building) => ({
    buildName: name,
    unit: units,
    familyNum: households,
    floorNum: floors,
    startSaleTime: dateTime(startSaleAt),
    makingRoomTime: day(handOverAt),
    newHouseType: (Number(project.id) % 3) + 1,
    status,
    saleNumber,
    modelInfos: models.map((model) => houseType(project, model, details, call)),
  });

function pictures({ pictureIds }: Project, call: Call): ProjectPicture[] {
  return pictureIds.map((imgId, index) => ({
    imgId,
    imgUrl: fileAt(call, imgId),
    isFirstImg: index === 0 ? '1' : '0',
    imgTypeName: SHOWN_IN_PICTURES[index],
  }));
}

/** The house types, those with the fewest rooms first. */
function roomGroups(project: Project, details: ProjectDetails, call: Call) {
  // sort() without a comparator orders numbers as text, which agrees with their size as long as
  // room counts have one digit.
  const counts = [...new Set(project.models.map(({ rooms }) => rooms))].sort();
  return counts.map((rooms) => ({
    rooms,
    modelList: project.models
      .filter((model) => model.rooms === rooms)
      .map((model) => houseType(project, model, details, call)),
  }));
}

/**
 * Gives -1 when the user's shop isn't open, 0 when it is open and shows the project, and 1 when it
 * is open without it.
 */
function shopStatus(project: Project, { world, user }: Call) {
  const shop = world.webShop(user);
  if (!shop.isOpen) return -1;
  return isShownIn(shop, project) ? 0 : 1;
}

/** Everything about a project; what its card in the lists shows too is taken from there. */
export function projectRecord(project: Project, call: Call): NewHouseDetailRecord {
  const { world, user } = call;
  const details = world.projectDetails(project);
  const row = projectRow(project, call);
  const { notes } = details;
  const videos = projectVideos(project, call);
  // Only buildings with a sale number count, and the record shows at most two certificates for
  // them.
  const presale = details.buildings.filter(({ saleNumber }) => saleNumber);
  const isOpened = project.startSaleAt <= Date.now();

  // In the video entries id comes after the spread, so the one prefixed with the project id wins.
  // makingRoomTime is missing for ids divisible by 9, such as 126, and makingRoomTimeLine is set
  // only after sales have started and before the handover.
  return {
    newHouseName: project.name,
    newHouseAddress: project.address,
    location: positionOf(project),
    salePrice: row.salePrice,
    minArea: row.areaStart,
    maxArea: row.areaEnd,
    tags: row.tagList ?? [],
    status: project.status,
    attentionStatus: world.follows(user.id).projects.has(project.id) ? 1 : 0,
    shopButtonStatus: shopStatus(project, call),
    isShowOutSide: project.shownOutside,
    imageList: pictures(project, call),
    houseVideoList: videos,
    houseDetailVideoInfoVO: videos.map((video) => ({
      ...video,
      id: `${project.id}-${video.id}`,
      userId: details.uploaders.get(video.id)?.id,
      userName: details.uploaders.get(video.id)?.name,
      createTime: dateTime(details.policySince),
    })),
    contractImgList: presale.slice(0, 2).map((_, index) => ({
      imgUrl: fileAt(call, `document-${project.id}-${index}`),
      imgType: 2,
      imgTypeName: '预售许可证',
    })),
    newHouseModelOfRoomVOList: roomGroups(project, details, call),
    newHouseBuildings: details.buildings.map(building(project, details, call)),
    startSaleTime: dateTime(project.startSaleAt),
    startSaleTimeLine: isOpened ? DONE : IN_PROGRESS,
    makingRoomTime: Number(project.id) % 9 ? dateTime(project.handOverAt) : undefined,
    makingRoomTimeLine: isOpened && project.handOverAt > Date.now() ? IN_PROGRESS : undefined,
    ...policies(details),
    ...customerRules(details.rules, world.today),
    newHouseLevel: row.newHouseLevel,
    newHouseLevelDesc: row.newHouseLevelDesc,
    warningDesc: row.warningDesc,
    contactFields: details.staff.map(contact(call)),
    noteUrl: notes && fileAt(call, `${notes.id}/${encodeURIComponent(notes.name)}.pdf`),
    noteName: notes?.name,
    noteCreateTime: notes && dateTime(notes.createdAt),
    noteUpdateTime: notes && dateTime(notes.updatedAt),
    ...facts(project, details),
  };
}
