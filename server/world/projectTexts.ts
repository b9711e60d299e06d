/*
 * Supplies the wording of a project: its news, its selling points and the lines of its notes. News
 * and points draw from the generator handed in, which `createProjectDetails` also uses for the
 * rest, so one draw more or less here shifts what is drawn afterwards. The notes draw nothing and
 * repeat the visiting hours from the rules they are given.
 */
import { DAY } from './houses';
import type { CustomerRules } from './projectDetails';
import type { Project } from './projects';
import type { Random } from './random';

/** 1 资料更新, 2 最新活动, 3 调价通知, 4 开盘加推 */
type NewsKind = 1 | 2 | 3 | 4;

export interface ProjectNews {
  id: string;
  kind: NewsKind;
  title: string;
  text: string;
  createdAt: number;
  pictureIds: string[];
}

export interface SellingPoints {
  recommendation?: string;
  description?: string;
  traffic?: string;
  education?: string;
  medical?: string;
  living?: string;
  parks?: string;
  other?: string;
  pictureIds: string[];
}

const news: Record<NewsKind, [title: string, text: string][]> = {
  1: [
    ['户型资料已更新', '在售户型的面积段与赠送说明已按最新预测绘更新，带看前请重新下载户型图。'],
    ['样板间照片上新', '新增样板间实拍照片，客厅、主卧与厨房均已更新，可直接分享给客户。'],
    ['周边配套说明更新', '项目东侧商业街已开业，超市、药店与早餐店均可步行到达。'],
  ],
  2: [
    ['周末家庭开放日', '本周六、周日 10:00 至 17:00，售楼处准备了亲子手作与下午茶，欢迎带客户到访。'],
    ['老带新活动', '已购业主推荐新客户成交，双方各得一年物业费，名额以案场公示为准。'],
  ],
  3: [
    ['部分房源价格调整', '中间楼层的一房一价表已更新，差价不超过 2%，请以案场最新公示为准，避免报错价格。'],
    ['限时优惠即将结束', '按时签约优惠将于月底结束，有意向的客户请尽快安排复看。'],
  ],
  4: [
    ['新楼栋加推', '加推两栋高层，主力面积段与首批一致，认筹客户按登记顺序选房。'],
    ['开盘时间确定', '开盘时间与选房规则已公布，请提醒客户提前准备好资料。'],
  ],
};

const kinds = [1, 2, 3, 4] as const;

/** The newest first. Some projects write every day. */
export function createNews({ id, pictureIds }: Project, random: Random, today: number): ProjectNews[] {
  // Projects whose number ends in 1 are the busy ones.
  const isBusy = Number(id) % 10 === 1;
  const count = isBusy ? 46 : random.pick([0, 1, 2, 4, 7, 9]);
  let time = today + 8 * 3_600_000;
  return Array.from({ length: count }, (_, index) => {
    // In a busy project every second item is of kind 1, without a draw for it.
    const kind = isBusy && index % 2 ? 1 : random.pick(kinds);
    const [title, text] = random.pick(news[kind]);
    // The time only ever goes back, so the list needs no sorting. A draw of 10 means ten days, or
    // three in a busy project.
    time -= random.int(1, 12) * (isBusy ? 0.3 : 1) * DAY;
    const first = random.int(0, Math.max(pictureIds.length - 1, 0));
    // The slice stops at the last picture: with six pictures, a start at 4 and a draw of 5, two
    // are shown.
    const shown = pictureIds.slice(first, first + random.pick([0, 0, 1, 3, 5]));
    // Numbers run down as the items get older: of four items the newest ends in 4 and the oldest
    // in 1.
    return { id: `${id}-${count - index}`, kind, title, text, createdAt: time, pictureIds: shown };
  });
}

export function pointsOf(project: Project, random: Random): SellingPoints | undefined {
  // No points at all is a different result from the object further down that holds nothing but
  // pictures.
  if (random.chance(0.08)) return undefined;
  const { tradeArea, area, developer, tags, pictureIds } = project;
  const pictures = random.chance(0.7) ? pictureIds.slice(0, 6) : [];
  if (random.chance(0.06)) return { pictureIds: pictures };
  // Draws anew at each call, so every paragraph passed through it may be absent independently of
  // the others.
  const some = (text: string) => (random.chance(0.75) ? text : undefined);
  return {
    recommendation: `${tradeArea.name}里少有的新盘，${developer}操刀，自住改善都合适。`,
    description: `项目位于${area.name}${tradeArea.name}，由${developer}开发。社区人车分流，中心花园约一万平方米，户型方正，南北通透，主卧均带独立卫生间或衣帽间。`,
    traffic: some(
      tags.includes(1)
        ? '步行约六百米到地铁站，两站换乘市区主干线；自驾十分钟上快速路。'
        : '门口即有三条公交线，自驾十分钟上快速路，去市中心约半小时。',
    ),
    education: some('一公里内有幼儿园两所、小学一所，初中正在建设；学区以教育部门当年公布为准。'),
    medical: some(`距${tradeArea.name}社区卫生服务中心约八百米，三公里内有三级医院一所。`),
    living: some('楼下自带约三千平方米商业，两公里内有大型购物中心、生鲜市场和影院。'),
    parks: some('南侧为滨河绿道，可跑步骑行；西侧城市公园步行可达。'),
    other: some('精装标准含中央空调与地暖，交付前业主可预约三次工地开放日。'),
    pictureIds: pictures,
  };
}

/** What an agent reads up before he takes customers there. */
export const notesOf = ({ name, developer, address, models, cellPrice }: Project, rules: CustomerRules) => [
  `楼盘：${name}，${developer}`,
  `地址：${address}`,
  cellPrice ? `参考均价：${cellPrice} 元/平方米` : '参考均价：待定',
  ...models.map(
    (model) =>
      `${model.name}：${model.rooms} 室 ${model.parlors} 厅，${model.area} 平方米${model.price ? `，约 ${model.price} 万` : ''}`,
  ),
  `带看时间：每天 ${rules.opensAt}:00 至 ${rules.closesAt}:00`,
  '带看前请先报备；到场后请客户在确认单上签字，并在当日上传。',
  '介绍价格、学区与交付时间时，以案场公示和合同为准，不作额外承诺。',
];
