import type { routeTable } from '@/app/routeTable';
import type { BannerItem, Quotation } from '@/services/homeService';
import type { CityArea } from './city';
import { isAllowed, type Need } from './homeApplications';
import type { User } from './people';
import { seeded } from './random';
import type { World } from './world';

/**
 * The picture tells what its screen is for; one with a `need` is for those who have that right or role. A link that begins
 * with "/" is a page of the platform.
 */
const banners: { picture: string; link: keyof typeof routeTable | `/${string}`; linkType?: 2; need?: Need }[] = [
  { picture: 'banner-7', link: 'PQHeadlinesList' },
  { picture: 'banner-4', link: 'HistoryRanking' },
  { picture: 'banner-6', link: 'FindHouseOnMap' },
  { picture: 'banner-8', link: 'LuckyCharm', linkType: 2, need: 'luckyCharmActivity' },
  { picture: 'banner-9', link: '/h5/bill', linkType: 2, need: ({ role }) => role === 'A' },
];

/** The pictures at the top of somebody's home page. */
export const bannersFor = (user: User, origin: string): BannerItem[] =>
  banners
    .filter(({ need }) => isAllowed(user, need))
    .map(({ picture, link, linkType = 1 }) => ({
      linkType,
      link: link.startsWith('/') ? origin + link : link,
      params: {},
      path: `${origin}/img/${picture}?x-oss-process=style/acommon`,
    }));

const mean = (prices: number[]) => Math.round(prices.reduce((sum, price) => sum + price, 0) / (prices.length || 1));

/** What a square metre costs in the city this month, and how that has changed. */
export function quotationOf(world: World, region: string): Quotation {
  const random = seeded(new Date(world.today).getMonth() + 71);
  const growth = () => {
    const change = random.int(-18, 18) / 10;
    return { text: change ? `环比${Math.abs(change)}%` : '', trend: Math.sign(change) };
  };
  const [second, fresh] = [growth(), growth()];
  const isHere = ({ area }: { area: CityArea }) => area.region === region;
  return {
    secondAvgPrice: mean(
      [...world.communities.values()].filter(isHere).map(({ tradeAveragePrice }) => tradeAveragePrice),
    ),
    secondGrowth: second.text,
    secondTrend: second.trend,
    newHouseAvgPrice: mean([...world.projects.values()].filter(isHere).flatMap(({ cellPrice }) => cellPrice || [])),
    newHouseGrowth: fresh.text,
    newTrend: fresh.trend,
  };
}
