/*
 * Answers what stands beside a customer on his page: recommended and wanted homes, his score and
 * viewing statistics, and the channel statistics of the agent. It also deletes a demand and takes
 * feedback. Requests about a customer first fetch him through readableCustomer for reading or
 * maintainedCustomer for changes, which apply the user's rights; the calculations themselves are
 * made in the world modules. Houses and projects are then shaped into rows for the user who asks.
 */
import { DEFAULT_API } from '@/core/api';
import type { PagedListRequest } from '@/core/paging/pageLoader';
import type { RecommendData, RecommendedHouse, RecommendedProject } from '@/services/customerRecords';
import type { StatisticsPeriod } from '@/services/customerStatisticsService';
import { type Area, type Call, fail, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { giveFeedback } from '../world/customerFeedback';
import { housesFor, projectsFor, wantedHomes } from '../world/customerMatches';
import { scoreOf } from '../world/customerScore';
import { channelStatistics, viewingDetails, viewingStatistics } from '../world/customerStatistics';
import { type DemandKind, maintainedCustomer, readableCustomer } from '../world/customers';
import { shownFilms } from '../world/houseFilms';
import { maySeeProtected } from '../world/houseRights';
import type { House } from '../world/houses';
import type { Project } from '../world/projects';
import { floorLevel, projectRow } from './houseRows';

/**
 * The parts of a call that the rows depend on; a handler can pass its whole call.
 */
type Asker = Pick<Call, 'origin' | 'world' | 'user'>;

/**
 * The exact floor goes only to users who may see protected details of the house. Others get it
 * undefined and have to make do with the floor level.
 */
const recommendedHouse = (house: House, asker: Asker): RecommendedHouse => ({
  id: house.id,
  status: house.status,
  houseImgUrl: fileAt(asker, house.pictureIds[0]),
  tags: house.tags,
  isVideo: shownFilms(house).length > 0,
  name: house.community.name,
  houseTypeRooms: house.rooms,
  houseTypeParlor: house.parlors,
  houseTypeBathroom: house.bathrooms,
  houseTypeKitchen: house.kitchens,
  area: house.area,
  formatOrientations: house.orientation.join(','),
  floorAttributes: floorLevel(house),
  locationFloor: maySeeProtected(house, asker.user) ? house.floor : undefined,
  salePrice: house.price,
});

/**
 * Tags and areas come from the row that project lists also use. A missing area bound or cell price
 * is sent as 0, so the page gets a number in each case.
 */
function recommendedProject(project: Project, asker: Asker): RecommendedProject {
  const { tagList, areaStart = 0, areaEnd = 0 } = projectRow(project, asker);
  return {
    id: project.id,
    url: fileAt(asker, project.pictureIds[0]),
    isVR: project.hasVr,
    name: project.name,
    countryAreaName: project.area.name,
    tradeAreaName: project.tradeArea.name,
    newHouseAddress: project.address,
    brand: project.brand,
    housekeeperType: project.housekeeperType,
    tagList: (tagList ?? []).map(({ tagName }) => ({ tagName })),
    salePrice: project.cellPrice ?? 0,
    areaStart,
    areaEnd,
  };
}

/** The demands as the request to delete one numbers them. */
const kindsToDelete: Record<number, DemandKind | undefined> = { 1: 1, 2: 3, 3: 2 };

/**
 * These requests name the customer customId, unlike the customerId and customerSourceId of other
 * requests here.
 */
interface ViewingsQuery {
  customId: string;
  timeType: StatisticsPeriod;
}

/** What the customer's page shows beside him, and what it changes. */
export const customerPageArea: Area = ({ get, post, world }) => {
  get(DEFAULT_API.CUSTOMER_RECOMMENDED_HOUSES, (call): RecommendData => {
    const customer = readableCustomer(world, call.id, call.user);
    // Matches are worked out anew for each request from the customer's current demands, so
    // changing or deleting a demand shows at once without any stored list to refresh.
    const houses = (kind: 1 | 2) => housesFor(world, customer, kind).map((house) => recommendedHouse(house, call));
    return {
      date: dateTime(world.today).slice(0, 10),
      houseList: {
        tradeHouseList: houses(1),
        rentHouseList: houses(2),
        newHouseList: projectsFor(world, customer).map((project) => recommendedProject(project, call)),
      },
    };
  });

  post<PagedListRequest & { customerId: string }>(DEFAULT_API.CUSTOMER_WANTED_HOUSES, (call) =>
    pageOf(wantedHomes(world, readableCustomer(world, call.body.customerId, call.user)), call.body),
  );

  get(DEFAULT_API.GET_CUSTOM_SCORE, (call) => scoreOf(world, readableCustomer(world, call.id, call.user)));

  post<ViewingsQuery>(DEFAULT_API.POST_CUSTOM_STATISTICS_LOOK_HOUSE_REPORT, ({ body, user }) =>
    viewingStatistics(world, readableCustomer(world, body.customId, user), body.timeType),
  );
  post<ViewingsQuery>(DEFAULT_API.POST_CUSTOM_STATISTICS_LOOK_HOUSE_DETAIL, ({ body, user }) =>
    viewingDetails(world, readableCustomer(world, body.customId, user), body.timeType),
  );
  // Concerns the user's own channels, so there is no customer to look up.
  post<{ timeType: StatisticsPeriod }>(DEFAULT_API.POST_CUSTOM_STATISTICS_CHANNEL_REPORT, ({ body, user }) =>
    channelStatistics(world, user, body.timeType),
  );

  post<{ type: number; customerSourceId: string }>(DEFAULT_API.CUSTOMER_DEMAND_DELETE, ({ body, user }) => {
    const customer = maintainedCustomer(world, body.customerSourceId, user);
    // The request counts differently from the stored demands: type 2 deletes demand 3, the new
    // home, and type 3 deletes demand 2, the rent. Number() also accepts the type as text, and an
    // unknown type finds no kind and is refused below.
    const kind = kindsToDelete[Number(body.type)];
    if (!kind || !customer.demands[kind]) return fail('该需求已删除');
    // The key has to go, not just its value: the customer's record lists each kind whose key is in
    // `demands`, so one set to undefined would still be shown as a requirement. The rest pattern
    // builds a new object without it.
    const { [kind]: _deleted, ...demands } = customer.demands;
    customer.demands = demands;
  });

  post<{ feedBackReason: string; customerId: string }>(DEFAULT_API.CUSTOMER_FEEDBACK, ({ body, user }) => {
    // The maintainer is checked before the feedback is given, so nobody else can use up the one
    // feedback a customer allows.
    giveFeedback(world, maintainedCustomer(world, body.customerId, user), user, body.feedBackReason);
  });
};
