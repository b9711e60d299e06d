/*
 * Builds four ready texts to share for one house out of the same parts: cost, layout, selling
 * points, place and contact. The first three end with the name and phone of the account, the last
 * one asks for a private message instead.
 */
import { orientationShow } from '@/core/utils/houseDictionaries';
import type { ShareTextTemplate } from '@/services/houseShareService';
import type { House } from './houses';
import type { Account } from './people';
import { sellingPointsOf } from './sellingPoints';

/** Ready words about a house for chats and moments; where it lies exactly is told to those who ask. */
export function shareTextsOf(house: House, { name, phone }: Account): ShareTextTemplate[] {
  const { community, rooms, parlors, bathrooms, area, orientation, price, kind } = house;
  const cost = kind === 'trade' ? `总价${price}万` : `月租${price}元`;
  const home = `${rooms}室${parlors}厅${bathrooms}卫，${area}平方米，${orientationShow(orientation).replaceAll(' ', '')}朝向`;
  const contact = `有兴趣随时联系我：${name} ${phone}`;
  // Empty points are dropped, so a house without `core` has none and its second text is just the
  // headline and the contact.
  const points = Object.values(sellingPointsOf(house)).filter(Boolean);
  const [station] = community.stations;
  // Without a station the second entry is undefined and filtered out, which leaves no stray comma.
  const place = [
    `${community.name}位于${community.area.name}${community.tradeArea.name}`,
    station && `距${station.subwayLineName}${station.subwaySiteName}${station.distance}米`,
  ].filter(Boolean);
  return [
    { templateName: '简洁版', templateContent: `【${community.name}】${home}，${cost}。\n${contact}` },
    {
      templateName: '卖点版',
      templateContent: [`${community.name} ${cost}`, ...points.map((point) => `✔ ${point}`), contact].join('\n'),
    },
    { templateName: '位置版', templateContent: `${place.join('，')}。\n${home}，${cost}。\n${contact}` },
    {
      templateName: '朋友圈版',
      templateContent: `今天看了一套很喜欢的房子～\n${community.name}，${home}。\n${cost}，想看房的朋友私信我！`,
    },
  ];
}
