import { hasRoute } from '@/app/routeTable';
import type { HeadlineRecord } from '@/services/headlineService';
import type { BannerItem, Quotation } from '@/services/homeService';
import type { CityArea } from './city';
import { isAllowed, type Need } from './homeApplications';
import type { Account } from './people';
import { seeded } from './random';
import type { World } from './world';

/** The picture tells what its screen is for; one with a `need` is for those who have that right or role. */
const banners: { picture: string; link: string; linkType?: 2; need?: Need }[] = [
  { picture: 'banner-7', link: 'PQHeadlinesList' },
  { picture: 'banner-4', link: 'HistoryRanking' },
  { picture: 'banner-6', link: 'FindHouseOnMap' },
  { picture: 'banner-8', link: 'LuckyCharm', linkType: 2, need: 'luckyCharmActivity' },
];

/** The pictures at the top of somebody's home page; one whose screen is missing is not shown. */
export const bannersFor = (user: Account, origin: string): BannerItem[] =>
  banners
    .filter(({ link, need }) => isAllowed(user, need) && hasRoute(link))
    .map(({ picture, link, linkType = 1 }) => ({
      linkType,
      link,
      params: {},
      path: `${origin}/img/${picture}?x-oss-process=style/acommon`,
    }));

const articles = [
  '苏州二手房成交周报：园区三房最受关注',
  '公积金贷款额度有调整，这几类家庭可以多贷',
  '带看前要准备什么？金牌经纪人的十条清单',
  '地铁 8 号线沿线小区盘点，通勤半小时以内',
  '学区划分问答：买房前先弄清这五件事',
  '精装修交付验房指南，附检查表',
  '新房认筹、认购、网签有什么区别',
  '租房合同里最容易忽略的三个条款',
];
const films = ['三分钟看懂契税怎么算', '老房翻新：九十平米住下三代人'];

export const headlines: HeadlineRecord[] = [
  ...articles.map((articleTitle, index) => ({
    informationType: 1,
    articleInfoVO: { id: `article-${index + 1}`, articleTitle, articleSourceType: 1 },
  })),
  ...films.map((videoTitle, index) => ({
    informationType: 2,
    videoInfoVO: { id: `film-${index + 1}`, videoTitle },
  })),
];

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
