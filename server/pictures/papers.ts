/*
 * Builds SVG markup for pictures made of flat shapes and lettering: a home's floor plan, a
 * portrait, certificates and a portal's sign. The exported functions return strings of elements
 * laid out on the WIDTH by HEIGHT sheet, with no enclosing svg element, so the caller has to
 * supply one. Later elements paint over earlier ones, which makes the order of joining part of the
 * drawing. Where details vary, a generator is created from the seed during the call and its draws
 * are used up in order, so moving a draw changes the ones after it.
 */
import { seeded } from '../world/random';
import { circle, ellipse, faded, HEIGHT, line, moved, rect, shape, text, times, WIDTH } from './shapes';

const wall = '#4A5360';

/** The floor plan of the home `seed`; `number` is its count of rooms. */
export function drawFloorPlan(seed: number, number: number) {
  const random = seeded(seed * 53);
  // A count of 0 or NaN becomes 3 before the clamp, so the lower bound catches negative counts,
  // and the upper one turns 8 into 5.
  const rooms = Math.min(5, Math.max(1, number || 3));
  // The upper row takes the odd bedroom: 5 gives three above and two below, 1 gives one above and
  // none below.
  const top = Math.ceil(rooms / 2);
  const area = (x: number, y: number, width: number, height: number, name: string, fill: string) =>
    `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" stroke="${wall}" stroke-width="12"/>` +
    text(x + width / 2, y + height / 2 + 12, 34, '#5C6672', name);
  const [left, width] = [150, 980];
  const upper = ['厨房', ...Array.from({ length: top }, () => '卧室')];
  const lower = ['客厅', ...Array.from({ length: rooms - top }, () => '卧室'), '卫'];
  const row = (names: string[], y: number, height: number) => {
    // Widths are relative shares. The random part is evaluated just for names outside the table,
    // so bedrooms alone take draws, from left to right.
    const shares = names.map((name) => ({ 客厅: 1.8, 厨房: 0.8, 卫: 0.6 })[name] ?? 1.1 + random.next() * 0.2);
    const total = shares.reduce((sum, share) => sum + share, 0);
    let x = left;
    return names
      .map((name, index) => {
        // With one bedroom whose share came out at 1.2, the upper row totals 2.0: the kitchen gets
        // 0.8 / 2.0 * 980 = 392 and the bedroom 588, which together fill the row.
        const roomWidth = (shares[index] / total) * width;
        const fill = { 客厅: '#FBF3E4', 厨房: '#EEF3F7', 卫: '#E6F1F8' }[name] ?? '#F6EFE8';
        const drawn = area(x, y, roomWidth, height, name, fill);
        const door = line(`M${x + 36} ${y === 130 ? y + height : y}h64`, '#FFFFFF', 14);
        // The upper row is recognised by its y of 130, which puts its windows at 130 and those of
        // the lower row at 420 + 330 = 750. Whoever moves the upper row has to change this number
        // too.
        const window = line(`M${x + roomWidth * 0.3} ${y === 130 ? y : y + height}h${roomWidth * 0.4}`, '#8FC1E8', 10);
        x += roomWidth;
        return drawn + door + window;
      })
      .join('');
  };
  return (
    rect(0, 0, WIDTH, HEIGHT, '#FFFFFF') +
    row(upper, 130, 290) +
    row(lower, 420, 330) +
    `<rect x="${left}" y="750" width="420" height="80" fill="#E9F3E6" stroke="${wall}" stroke-width="8"/>` +
    text(left + 210, 802, 30, '#5C6672', '阳台') +
    moved(1180, 110, shape('M0 -56L20 16L0 0L-20 16Z', '#E64340'), text(0, 56, 32, '#5C6672', '北'))
  );
}

const skins = ['#F3CFB3', '#EFC4A4', '#F6D8C0', '#E9B995'];
const hairs = ['#3A3230', '#2C2A2E', '#5A4334', '#463A36'];
const coats = ['#2F4A6D', '#3E5C76', '#5B6470', '#31463F', '#6B4B5A', '#27364A'];
const grounds = ['#DCE8F6', '#E4F1EC', '#F6EBDD', '#ECE7F5', '#F7E4E2', '#E3EDF0'];

/** Somebody's portrait, in work clothes; `number` 1 is a woman, 2 a man. */
export function drawPortrait(seed: number, number: number) {
  const random = seeded(seed * 61 + 3);
  const [skin, hair, coat, ground] = [skins, hairs, coats, grounds].map((colours) => random.pick(colours));
  // A `number` of 0 leaves the choice to chance and takes one more draw, so the glasses below then
  // depend on a later draw than they do when the number is given.
  const woman = number ? number === 1 : random.chance(0.48);
  const glasses = random.chance(0.28);

  // drawn around the middle of the face
  const behind = woman
    ? shape('M-190 0C-210 -290 210 -290 190 0L206 270H-206Z', hair)
    : ellipse(0, -30, 158, 150, hair);
  const tie = woman ? '' : shape('M-16 350H16L30 520L0 550L-30 520Z', '#337DE0');
  const body =
    shape('M-330 600C-320 330 -190 280 0 280C190 280 320 330 330 600Z', coat) +
    rect(-62, 130, 124, 190, skin, 50) +
    faded(0.14, rect(-62, 150, 124, 60, '#000000', 30)) +
    shape('M-92 284L0 450L92 284L50 262L0 330L-50 262Z', '#FFFFFF');
  const face =
    ellipse(0, 0, 150, 184, skin) +
    circle(-150, 10, 28, skin) +
    circle(150, 10, 28, skin) +
    circle(-58, 6, 12, '#38302E') +
    circle(58, 6, 12, '#38302E') +
    line('M-82 -32Q-58 -44 -34 -32M34 -32Q58 -44 82 -32', hair, 9) +
    line('M-42 92Q0 126 42 92', '#B5614F', 9) +
    faded(0.35, circle(-92, 58, 24, '#EE9C8C'), circle(92, 58, 24, '#EE9C8C'));
  const fringe = woman
    ? 'M-160 20C-200 -284 200 -284 160 20C130 -90 40 -110 -20 -116C-80 -100 -140 -60 -160 20Z'
    : 'M-160 -6C-200 -262 200 -262 160 -6C150 -70 110 -100 60 -96C0 -84 -80 -84 -124 -92C-146 -70 -154 -40 -160 -6Z';
  // The tag is left open here; the attributes and the closing slash are added where it is used.
  // Each lens is two half circles of radius 42 around x -58 or 58, the middles of the eyes.
  const frames =
    '<path d="M-100 6a42 42 0 1 0 84 0a42 42 0 1 0 -84 0M16 6a42 42 0 1 0 84 0a42 42 0 1 0 -84 0M-16 0h32"';

  // Hair at the back, body, tie, face, fringe and glasses are stacked in that order. The coat ends
  // at y 600, which lands at 450 + 600 * 1.3 = 1230, so it runs off the sheet and shows no lower
  // edge.
  return (
    rect(0, 0, WIDTH, HEIGHT, ground) +
    `<g transform="translate(640 450) scale(1.3)">${behind}${body}${tie}${face}${shape(fringe, hair)}${
      glasses ? `${frames} fill="none" stroke="#4A4F57" stroke-width="8"/>` : ''
    }</g>`
  );
}

const titles = [
  '不动产权证书',
  '委托协议',
  '营业执照',
  '购房合同',
  '身份证明',
  '完税证明',
  '带看确认单',
  '认购书',
  '交款凭证',
  '成销确认单',
];

/** A certificate or an agreement; `number` chooses which. */
export const drawDocument = (seed: number, number: number) =>
  drawPaper(seed * 67 + number, titles[number % titles.length]);

/** The certificate of somebody's licence to practise. */
export const drawLicence = (seed: number) => drawPaper(seed * 71, '从业资格证书');

/**
 * Writing is suggested by eleven grey bars, 50 apart from y 240 to 740, of which the fourth and
 * the eighth are short like the ends of paragraphs. The stamp comes after them because it overlaps
 * the last bars.
 */
function drawPaper(seed: number, title: string) {
  const random = seeded(seed);
  return (
    rect(0, 0, WIDTH, HEIGHT, '#D9DEE4') +
    faded(0.2, rect(318, 64, 670, 856, '#000000', 10)) +
    rect(306, 50, 670, 856, '#FFFFFF', 8) +
    text(641, 160, 50, '#33393F', title) +
    line('M520 190H762', '#E64340', 4) +
    times(11, (index) =>
      rect(370, 240 + index * 50, index % 4 === 3 ? random.int(180, 360) : random.int(460, 542), 14, '#E3E7EC', 7),
    ) +
    `<circle cx="820" cy="780" r="82" fill="none" stroke="#E64340" stroke-width="9" opacity="0.75"/>` +
    faded(0.75, shape('M820 734L833 770H871L841 792L852 828L820 806L788 828L799 792L769 770H807Z', '#E64340')) +
    line(`M390 850q30 -50 60 0t60 -10t60 6`, '#3F5E8C', 6)
  );
}

/** The sign of an outside house portal. */
export function drawPortal(seed: number) {
  // Needs a whole seed of at least 0, as a negative remainder finds no colour. Seed 6 takes the
  // third one; odd seeds take the second or fourth and also get the round hole in the house.
  const paint = ['#F08A3C', '#337DE0', '#2A9D7F', '#8A63D2'][seed % 4];
  return (
    rect(0, 0, WIDTH, HEIGHT, paint) +
    shape('M640 230L900 450V730H720V560H560V730H380V450Z', '#FFFFFF') +
    (seed % 2 ? circle(640, 430, 44, paint) : '')
  );
}
