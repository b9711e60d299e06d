/*
 * Answers the calls behind posters and shared cards: texts for a house, recommendations,
 * backgrounds, materials, the calendar and the log of visitors. Most calls look something up in
 * the world's modules and turn picture ids into addresses with `fileAt`, which needs the call.
 * Lists are cut by `pageOf`. Only a recommendation adds to the world here directly.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import type { PagedListRequest } from '@/core/paging/pageLoader';
import type {
  CalendarEntry,
  CommissionSplitEntry,
  LuckyCharmLogRow,
  MaterialItem,
  PosterBackgroundRequest,
} from '@/services/postersService';
import { type Area, fail, pageOf } from '../area';
import { fileAt } from '../fileAddress';
import { need } from '../rights';
import { visitRow, visitsOf } from '../world/luckyCharm';
import { calendarDays, cardPictureOf, materialsOfDate, materialsOfSection, materialText } from '../world/materials';
import { backgroundsFor } from '../world/posterBackgrounds';
import { recommendations } from '../world/recommendations';
import { shareTextsOf } from '../world/shareTexts';
import { brandOf } from '../world/stores';
import { contractNamed } from './contract';
import { placedPartsOf } from './contractRows';
import { keepMarkLogs } from './markLogs';

const MAINTAINER = 2;
const OTHERS = 1;
const MOST_HOUSES = 5;

/** Pictures and cards that agents pass on. */
export const postersArea: Area = (tools) => {
  const { get, post, world } = tools;
  keepMarkLogs(tools, [DEFAULT_API.POST_HOUSE_SHARE_STATISTICS]);

  get(DEFAULT_API.GET_SHARE_TEXT_LIST, ({ ids: [id, kind], user }) => {
    const house = world.houses.get(id);
    // An unknown id gives an undefined kind, which equals neither, so it is refused with the same
    // words as a house of the wrong kind. Any `kind` but '1' is read as renting.
    if (house?.kind !== (kind === '1' ? 'trade' : 'rent')) return fail('房源不存在');
    return shareTextsOf(house, user);
  });

  post<{ houseId?: string }>(DEFAULT_API.POST_POSTER_PUSH_ID, ({ user, body }) => {
    need(user, 'houseModulesPosterPushRoom');
    // A missing `houseId` becomes an empty text and splits into one empty id. There is thus always
    // at least one entry, and `every` below cannot pass on an empty list.
    const houses = String(body.houseId ?? '')
      .split(',')
      .map((id) => world.houses.get(id));
    if (houses.length > MOST_HOUSES || !houses.every((house) => house?.kind === 'trade')) fail('房源不存在');
    const all = recommendations(world);
    // The number comes from the length, so the first is 'push-1'. Ids stay unique as long as
    // entries are never removed from this list.
    all.push({ id: `push-${all.length + 1}`, agentId: user.id, houseIds: houses.flatMap((house) => house?.id ?? []) });
    return all[all.length - 1].id;
  });

  post<PosterBackgroundRequest>(DEFAULT_API.POST_POSTER_BACKGROUND_IMAGE, (call) => ({
    data: backgroundsFor(call.body).map(({ pictureId, ...colours }) => ({
      imageUrl: fileAt(call, pictureId),
      ...colours,
    })),
  }));

  get(DEFAULT_API.GET_CONTRACTCOMMISSIONINFO, (call): CommissionSplitEntry[] => {
    const contract = contractNamed(call, call.query.id, 'sale', 'rent');
    // A share without a store shows the workplace as its store name. The logo needs both a store
    // and a known brand; otherwise it is left out.
    return placedPartsOf(contract, call).map(({ role, person, store, workplace }) => ({
      role: role === 'maintainer' ? MAINTAINER : OTHERS,
      userName: person.name,
      storeName: store?.name ?? workplace,
      brandLogo: store && brandOf(store.brandId) && fileAt(call, `logo-${store.brandId}`),
    }));
  });

  post<PagedListRequest & { type?: number; calendarTime?: string }>(DEFAULT_API.POST_MATERIAL_LIST, (call) => {
    const { type, calendarTime = '' } = call.body;
    // Without a type the materials of a date are given, otherwise those of a section. The test is
    // for undefined, so a type of 0 still asks for a section.
    const found = type === undefined ? materialsOfDate(calendarTime) : materialsOfSection(Number(type));
    // Ids are encoded because they become part of an address.
    return pageOf(found, call.body, (id): MaterialItem => ({ id, imageUrl: fileAt(call, encodeURIComponent(id)) }));
  });

  get(DEFAULT_API.GET_MATERIAL_MARK, ({ query }) => {
    const { title, words } = materialText(query.id ?? '') ?? fail('素材不存在');
    // The bars within `words` separate lines and become commas: a title T with the words 'a|b'
    // reads 'T｜a，b。'.
    return `${title}｜${words.replaceAll('|', '，')}。`;
  });

  post<PagedListRequest & { type?: number }>(DEFAULT_API.POST_MATERIAL_CALENDARLIST, (call) =>
    pageOf(
      calendarDays().filter(({ type }) => type === Number(call.body.type)),
      call.body,
      ({ type: _type, ...day }): CalendarEntry => ({
        ...day,
        imageUrl: fileAt(call, encodeURIComponent(cardPictureOf(day))),
      }),
    ),
  );

  /** Everybody gets his own, since they hold telephone numbers. */
  post(BFF_API.GET_LUCKY_CHARM_INVITE_USER_NUMS, ({ user }) => {
    need(user, 'luckyCharmActivity');
    // Counts the same visits that the log lists, so the number and the list agree.
    return { num: visitsOf(world, user).length };
  });
  post<PagedListRequest>(BFF_API.GET_LUCKY_CHARM_LOG, ({ user, body, origin }) => {
    need(user, 'luckyCharmActivity');
    return pageOf(visitsOf(world, user), body, (visit): LuckyCharmLogRow => visitRow(visit, origin));
  });
};
