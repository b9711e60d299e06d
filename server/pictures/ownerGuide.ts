/*
 * Draws one long picture that leads a store's owner through four steps in the app. Small helpers
 * build the parts of a mock screen, the table of steps pairs each screen with its title and note,
 * and the exported function stacks them as numbered cards. The screens are put together once, when
 * the module loads; the picture itself is joined anew on each call.
 */
import { circle, line, moved, rect, shape, text, times, WIDTH } from './shapes';

/**
 * Everything is laid out in these units and scaled to WIDTH by the view box. A WIDTH of 1280 gives
 * a height of 5236, so the proportions hold.
 */
const [GUIDE_WIDTH, GUIDE_HEIGHT] = [750, 3068];
const [blue, dark, grey, pale] = ['#337DE0', '#222222', '#999999', '#F5F6F8'];

const left = (x: number, y: number, size: number, fill: string, content: string) =>
  text(x, y, size, fill, content, 'start');

/** A page of the app, as the owner will see it. */
const screen = (title: string, ...content: string[]) =>
  moved(
    125,
    120,
    rect(0, 0, 500, 380, '#D9E6F7', 28),
    rect(4, 4, 492, 372, pale, 25),
    rect(4, 4, 492, 72, '#FFFFFF', 25),
    rect(4, 50, 492, 26, '#FFFFFF'),
    text(250, 52, 28, dark, title),
    title === '首页' ? '' : line('M40 32L30 42L40 52', dark, 4),
    ...content,
  );

/** Where he taps. */
const finger = (x: number, y: number) =>
  circle(x, y, 30, 'rgba(255,96,16,0.25)') + circle(x, y, 16, '#FF6010') + circle(x, y, 6, '#FFFFFF');

/**
 * Here y is the top edge of a row 84 high, and the text sits 52 below it.
 */
const company = (y: number, name: string, state: string, color: string) =>
  rect(4, y, 492, 84, '#FFFFFF') + left(32, y + 52, 25, dark, name) + text(440, y + 52, 23, color, state, 'end');

/**
 * Here y is the baseline of the text, not the top of a row.
 */
const fact = (y: number, label: string, value: string) =>
  left(32, y, 22, grey, label) + text(468, y, 22, dark, value, 'end');

/**
 * Positions inside a page count from the corner of the mock screen, which is 500 wide and 380
 * high.
 */
const steps: [title: string, note: string, page: string][] = [
  [
    '打开“公司信息”',
    '用店东账号登录，在首页点击“公司信息”或提醒中的“去审核”',
    screen(
      '首页',
      rect(24, 96, 452, 110, '#DCE8F8', 16),
      times(4, (index) => {
        const x = 78 + index * 115;
        // The third tile is the one to tap: its middle is at 308, and the white square and the
        // finger drawn after the row are placed to fit it. Moving the tile means moving both.
        const isMeant = index === 2;
        return (
          rect(x - 36, 232, 72, 72, isMeant ? blue : '#E4E8EE', 18) +
          text(x, 340, 21, isMeant ? dark : grey, ['二手房', '租房', '公司信息', '客源'][index])
        );
      }),
      rect(290, 250, 36, 36, '#FFFFFF', 6),
      finger(336, 296),
    ),
  ],
  [
    '选择未确认的公司',
    '红点表示这家公司的进件信息还在等您确认',
    screen(
      '公司列表',
      company(92, '苏州××房产经纪有限公司', '未确认', '#E64340'),
      company(192, '苏州××置业顾问有限公司', '已确认', grey),
      finger(250, 152),
    ),
  ],
  [
    '核对账户和公司信息',
    '重点核对开户行、开户名和开户账号：您的款项将打到这里',
    screen(
      '公司信息',
      rect(4, 92, 492, 268, '#FFFFFF'),
      left(32, 134, 25, dark, '账户信息'),
      fact(182, '开户行', '中国××银行'),
      fact(226, '开户名', '苏州××房产经纪有限公司'),
      fact(270, '开户账号', '3220 ×××× ×××× 0417'),
      line('M32 298H468', '#EEF0F2', 2),
      fact(336, '法人名称', '沈××'),
    ),
  ],
  [
    '点击“通过”',
    '信息无误即可点击；如有错误，请先联系平台客服处理',
    screen(
      '公司信息',
      rect(4, 92, 492, 150, '#FFFFFF'),
      fact(138, '公司名称', '苏州××房产经纪有限公司'),
      fact(188, '法人电话', '139 ×××× 4071'),
      rect(24, 284, 452, 72, '#3CB298', 14),
      text(250, 330, 28, '#FFFFFF', '通过'),
      finger(400, 326),
    ),
  ],
];

/**
 * From the top of one card to the next; a card is 30 shorter, which makes the gap. The fourth
 * starts at 2260 and ends at 2860, above the closing line at 2965, so a fifth step would need a
 * taller guide and a lower closing line.
 */
const STEP = 630;

/** How a store's owner confirms what was entered about his company: one long picture, to be sent to him. */
export const drawOwnerGuide = () =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${Math.round((WIDTH * GUIDE_HEIGHT) / GUIDE_WIDTH)}" viewBox="0 0 ${GUIDE_WIDTH} ${GUIDE_HEIGHT}">${[
      rect(0, 0, GUIDE_WIDTH, GUIDE_HEIGHT, '#EAF2FD'),
      shape(`M0 0H${GUIDE_WIDTH}V300Q375 380 0 300Z`, blue),
      text(375, 150, 60, '#FFFFFF', '店东进件确认指导'),
      text(375, 220, 30, '#DCE8F8', '四步完成，开业更快一步'),
      ...steps.map(([title, note, page], index) =>
        moved(
          0,
          370 + index * STEP,
          rect(30, 0, 690, STEP - 30, '#FFFFFF', 28),
          circle(88, 62, 28, blue),
          text(88, 73, 32, '#FFFFFF', String(index + 1)),
          left(134, 74, 34, dark, title),
          page,
          text(375, 556, 22, '#666666', note),
        ),
      ),
      text(375, 2965, 26, '#666666', '如有疑问，请联系您的拓展专员'),
    ].join('')}</svg>`,
  );
