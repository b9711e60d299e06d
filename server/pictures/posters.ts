/*
 * Builds SVG markup for posters, a day card and a logo, on sheets as wide as WIDTH but of
 * differing heights. The posters and the day card are layered alike: a gradient over the whole
 * sheet, faint circles and a faint skyline, then the lettering in the colour that belongs to that
 * ground. The functions return bare elements, so the caller supplies the svg element and has to
 * give it the matching height. Choices follow from the arguments, and the skyline creates its own
 * generator from the number it is handed.
 */
import { festiveGrounds, type Ground, grounds } from '../world/posterBackgrounds';
import { seeded } from '../world/random';
import { brands } from '../world/stores';
import { circle, faded, HEIGHT, line, moved, rect, shape, text, times, WIDTH } from './shapes';

/** All of the width that pictures are drawn in. */
export const heights = { recommendation: 2130, goodNews: 2406, material: 1840, logo: 318 };

/**
 * Has to come first, since it covers the whole sheet. The gradient's id is fixed, so one SVG
 * document can hold a single paper.
 */
export const paper = ({ top, bottom }: Ground, height: number) =>
  `<defs><linearGradient id="ground" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs>${rect(0, 0, WIDTH, height, 'url(#ground)')}`;

/**
 * `text` sets no weight of its own, so the letters inherit this one from the group.
 */
const bold = (drawn: string) => `<g font-weight="bold">${drawn}</g>`;

/** Roofs of a city, from the ground upwards. */
export const skyline = (ground: number, seed: number, fill: string) => {
  const random = seeded(seed * 37 + 5);
  return times(11, (index) => {
    // Buildings start every 120 units but are 80 to 130 wide, so neighbours may overlap a little
    // or leave a gap.
    const [width, height] = [random.int(80, 130), random.int(120, 380)];
    return rect(index * 120 - 10, ground - height, width, height, fill, 4);
  });
};

/** Hides where the picture ends: the poster goes on in that colour. */
const fadingInto = (colour: string) =>
  `<defs><linearGradient id="end" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${colour}" stop-opacity="0"/><stop offset="0.9" stop-color="${colour}"/></linearGradient></defs>${rect(0, HEIGHT * 0.6, WIDTH, HEIGHT * 0.4, 'url(#end)')}`;

/**
 * `number % 4` picks from these lists, so each house type needs four pairs.
 */
const slogans: Record<number, [title: string, line: string][]> = {
  1: [
    ['好房甄选', '真实房源 · 实地勘察'],
    ['今日主推', '好房不等人'],
    ['安家之选', '住得舒心，买得放心'],
    ['诚意好房', '随时预约看房'],
  ],
  2: [
    ['安心好租', '拎包入住 · 真实在租'],
    ['好房出租', '交通便利，生活方便'],
    ['品质租房', '从一个好房间开始'],
    ['整租推荐', '随时预约看房'],
  ],
  3: [
    ['新盘热销', '抢占心仪楼层'],
    ['品质新房', '看得见的好生活'],
    ['城市新居', '开启新的生活'],
    ['新房推荐', '专车看房，全程陪同'],
  ],
};

/** The head of a house's poster: its lower half lies under the card with the photos. */
export function drawPosterHead(houseType: number, number: number) {
  const ground = grounds[number] ?? grounds[0];
  // A house type without slogans uses those of type 1. A number of 7 takes the fourth pair; -1
  // would find none, and the destructuring would throw.
  const [title, slogan] = (slogans[houseType] ?? slogans[1])[number % 4];
  // The skyline must come before the fade that swallows its feet. Buildings up to 380 high begin
  // at y 580, inside the fade, which starts at 576 and is solid from about 922, so the lower edge
  // is plain `ground.bottom`.
  return (
    paper(ground, HEIGHT) +
    faded(0.14, circle(1090, 190, 240, '#FFFFFF'), circle(120, 520, 170, '#FFFFFF')) +
    faded(0.16, skyline(HEIGHT, houseType * 10 + number, '#FFFFFF')) +
    fadingInto(ground.bottom) +
    bold(text(WIDTH / 2, 330, 150, ground.text, title)) +
    text(WIDTH / 2, 430, 54, ground.text, slogan)
  );
}

/** Under a list of houses. */
export function drawRecommendation(_seed: number, number: number) {
  const ground = grounds[number] ?? grounds[0];
  return (
    paper(ground, heights.recommendation) +
    faded(0.14, circle(1120, 110, 230, '#FFFFFF'), circle(90, 330, 130, '#FFFFFF')) +
    faded(0.12, skyline(heights.recommendation, number, '#FFFFFF')) +
    bold(text(WIDTH / 2, 190, 124, ground.text, '好房推荐')) +
    text(WIDTH / 2, 275, 46, ground.text, '为您精心挑选，欢迎随时看房')
  );
}

const star = (x: number, y: number, size: number, fill: string) => {
  // Even points lie on the full radius and odd ones at 0.42 of it. The quarter turn back puts the
  // first on top, as y grows downwards: size 120 around (640, 1070) starts at (640, 950), and the
  // sixth point, an inner one, falls at (640, 1120.4).
  const points = Array.from({ length: 10 }, (_, index) => {
    const [angle, radius] = [(index * Math.PI) / 5 - Math.PI / 2, index % 2 ? size * 0.42 : size];
    return `${(x + radius * Math.cos(angle)).toFixed(1)} ${(y + radius * Math.sin(angle)).toFixed(1)}`;
  });
  return shape(`M${points.join('L')}Z`, fill);
};

/** Leaves room for the day of a deal under its title, and for everything else below the medal. */
export function drawGoodNews(_seed: number, number: number) {
  const ground = festiveGrounds[number] ?? festiveGrounds[0];
  const [middle, centre] = [WIDTH / 2, 1070];
  // One ray every 15 degrees, from radius 230 to 276, which keeps them clear of the medal's edge
  // at 200.
  const rays = times(24, (index) => {
    const angle = (index * Math.PI) / 12;
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    return line(`M${middle + x * 230} ${centre + y * 230}L${middle + x * 276} ${centre + y * 276}`, ground.text, 8);
  });
  // The smaller disc in the ground's colour leaves a ring of 28 around the star. The border's
  // fixed 1160 by 2286 is the sheet less 60 on each side, so it has to change along with
  // `heights.goodNews`.
  return (
    paper(ground, heights.goodNews) +
    faded(0.1, circle(1150, 260, 300, ground.text), circle(60, 1500, 260, ground.text)) +
    bold(text(middle, 500, 330, ground.text, '喜报')) +
    faded(0.75, rays) +
    circle(middle, centre, 200, ground.text) +
    circle(middle, centre, 172, ground.bottom) +
    star(middle, centre, 120, ground.text) +
    faded(0.5, `<rect x="60" y="60" width="1160" height="2286" fill="none" stroke="${ground.text}" stroke-width="6"/>`)
  );
}

/** One of the posters that the network publishes; its lines are parted by "|". */
export function drawMaterial(number: number, title: string, words: string) {
  const ground = grounds[number % grounds.length];
  const lines = words.split('|');
  // Six full-width characters at 168 take 1008 units and still fit to the right of x 100; longer
  // titles drop to 118, at which ten just reach the edge. Lines are not wrapped, and the
  // thirteenth, at y 1820, is the last whose baseline is on the sheet.
  return (
    paper(ground, heights.material) +
    faded(0.14, circle(1080, 260, 330, '#FFFFFF'), circle(140, 1180, 240, '#FFFFFF')) +
    faded(0.18, skyline(heights.material, number, '#FFFFFF')) +
    rect(100, 250, 120, 14, ground.text, 7) +
    bold(text(100, 460, title.length > 6 ? 118 : 168, ground.text, title, 'start')) +
    lines.map((each, index) => text(100, 620 + index * 100, 62, ground.text, each, 'start')).join('')
  );
}

/** A solar term or a festival, in a colour of its own. */
export function drawDayCard(name: string) {
  // The name must not be empty, or the seed is NaN and no ground is found. First character and
  // length decide alone: 立春 gives 31435 + 2 = 31437 on each call, so a name keeps its look.
  const seed = name.charCodeAt(0) + name.length;
  const ground = grounds[seed % grounds.length];
  return (
    paper(ground, HEIGHT) +
    faded(0.16, circle(1060, 200, 260, '#FFFFFF'), circle(180, 820, 300, '#FFFFFF')) +
    faded(0.2, skyline(HEIGHT, seed, '#FFFFFF')) +
    bold(text(WIDTH / 2, 540, name.length > 4 ? 130 : 230, ground.text, name))
  );
}

/** A house's outline and the name, on a white plate: pictures know no transparency. */
export function drawLogo(id: number) {
  const name = brands.find((brand) => brand.id === String(id))?.name ?? 'Pelqo找房';
  const fill = { 11: '#D9520B', 12: '#12705B', 13: '#553AAE' }[id] ?? '#337DE0';
  const size = 174;
  // Centres outline and name together, counting one `size` for each character; the Latin letters
  // of the fallback name are narrower, hence 2.2 less. Four characters give (1280 - 310 - 696) / 2
  // = 137. Six would give -37 and run off both sides.
  const left = (WIDTH - 310 - size * (name.length - (name.startsWith('Pelqo') ? 2.2 : 0))) / 2;
  return (
    rect(0, 0, WIDTH, heights.logo, '#FFFFFF') +
    moved(
      left,
      0,
      moved(0, 34, shape('M125 0L250 104V250H160V160H90V250H0V104Z', fill)),
      bold(text(310, 222, size, fill, name, 'start')),
    )
  );
}
