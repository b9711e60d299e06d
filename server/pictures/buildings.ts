/*
 * Draws buildings, maps and banners as strings of SVG elements, without the enclosing svg tag,
 * which the caller has to add. Each exported function seeds its own random source, so the same
 * arguments give the same picture again. The helpers for sky, trees and towers add their parts to
 * that picture, and those that need chance draw from the source they are handed. Elements are
 * painted in the order they are joined, and random values are taken in that order too, so moving
 * or adding a draw changes whatever is drawn from the source after it.
 */
import { type Random, seeded } from '../world/random';
import { circle, ellipse, faded, HEIGHT, line, moved, rect, shape, text, times, tones, WIDTH } from './shapes';

/**
 * The rectangle refers to the gradient by the id `sky`, so the definition has to be in the same
 * picture and the id must not be used there for anything else.
 */
const sky = (random: Random) => {
  const [top, bottom] = random.pick([
    ['#A9CDEE', '#E3F0FB'],
    ['#BFD8F0', '#F0F6FC'],
    ['#9FC3E6', '#FBEFDD'],
  ]);
  return (
    `<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs>` +
    rect(0, 0, WIDTH, HEIGHT, 'url(#sky)') +
    faded(
      0.75,
      times(3, (index) => {
        const [x, y] = [180 + index * 420 + random.int(-80, 80), 110 + random.int(0, 130)];
        return ellipse(x, y, 110, 24, '#FFFFFF') + ellipse(x + 50, y - 18, 64, 24, '#FFFFFF');
      }),
    )
  );
};

/**
 * x is the middle of the trunk and y lies near its foot: the trunk runs from y - 30 to y + 6. The
 * crown is three overlapping circles whose distances grow with `size`, while the trunk stays the
 * same.
 */
const tree = (x: number, y: number, size: number) =>
  rect(x - 5, y - 30, 10, 36, '#8A7463') +
  circle(x, y - 30 - size, size, '#86AE8E') +
  circle(x - size * 0.5, y - 20 - size * 0.6, size * 0.7, '#9CBFA1') +
  circle(x + size * 0.5, y - 18 - size * 0.7, size * 0.66, '#78A281');

/**
 * Triples handed to `tones`, which gives the plain, dark and light shades of one wall. They are
 * also among the choices for the roofs seen from above.
 */
const stone = [
  [28, 26, 82],
  [212, 16, 84],
  [14, 26, 78],
  [40, 22, 88],
  [200, 14, 76],
] as const;

/**
 * Draws from the top left corner of the wall, so the roof parts have negative y and `ground` is
 * where the wall ends. With ground 700 and 13 floors of 36 the wall is 468 high and starts at 232.
 * Windows fill one row fewer than there are floors, which leaves the lowest floor blank.
 */
function tower(x: number, ground: number, width: number, floors: number, random: Random) {
  const wall = tones(random.pick(stone));
  const height = floors * 36;
  // About one column for every 52 units, but at least two: a width of 150 gives 3 columns with a
  // step of 50, each window 30 wide with 10 free on both sides.
  const columns = Math.max(2, Math.round(width / 52));
  const step = width / columns;
  return moved(
    x,
    ground - height,
    rect(0, 0, width, height, wall.plain),
    rect(width * 0.78, 0, width * 0.22, height, wall.dark),
    rect(-8, -14, width + 16, 16, wall.dark, 3),
    rect(width * 0.34, -42, width * 0.26, 30, wall.light),
    times(floors - 1, (floor) =>
      times(columns, (column) =>
        rect(
          column * step + step * 0.2,
          12 + floor * 36,
          step * 0.6,
          20,
          random.chance(0.16) ? '#FBE3B0' : '#8FB2D1',
          2,
        ),
      ),
    ),
    faded(
      0.5,
      times(columns - 1, (column) => rect((column + 1) * step - 3, 0, 6, height, wall.light)),
    ),
  );
}

/** A new-home project as its developer would like to see it. */
export function drawProject(seed: number, number: number) {
  // Seed and number are folded into one value, so pictures of different seeds stay apart only
  // while the number is below 17: seed 1 with number 17 and seed 2 with number 0 both give 34.
  const random = seeded(seed * 17 + number);
  const ground = 760;
  const water = random.chance(0.5);
  // The order runs from back to front: sky, pale skyline, the two outer towers, the two inner
  // ones, then the ground, which covers whatever reaches below 760, and the trees last.
  return (
    sky(random) +
    faded(
      0.5,
      times(7, (index) => rect(index * 190 - 20, 520 - random.int(0, 130), 130, 300, '#B7C8DA')),
    ) +
    tower(110 + random.int(-30, 30), ground, 210, random.int(12, 15), random) +
    tower(930 + random.int(-30, 30), ground, 220, random.int(11, 14), random) +
    tower(390, ground, 190, random.int(14, 17), random) +
    tower(650, ground, 220, random.int(9, 13), random) +
    rect(0, ground, WIDTH, 200, water ? '#B6D3E6' : '#A9C8A8') +
    (water
      ? rect(0, ground, WIDTH, 34, '#A9C8A8') + faded(0.6, line('M90 850H330M460 890H780M880 840H1180', '#FFFFFF', 6))
      : shape('M520 960L610 760H670L860 960Z', '#E9E4DB') +
        faded(0.6, ellipse(220, 880, 190, 40, '#BBD6B6'), ellipse(1080, 890, 180, 36, '#BBD6B6'))) +
    times(9, (index) => tree(50 + index * 148, ground + 16 + (index % 2) * 14, 30 + random.int(0, 16)))
  );
}

/** A community seen from above. */
export function drawAerial(seed: number, number: number) {
  const random = seeded(seed * 23 + number);
  const roofs = tones(random.pick([...stone, [14, 34, 66], [210, 18, 62]] as const));
  // The shadow comes first and the roof last, because each part covers some of the one before.
  // Only a strip of the front wall with its windows shows below the roof.
  const block = (x: number, y: number) =>
    faded(0.2, rect(x + 16, y + 20, 196, 84, '#000000', 4)) +
    rect(x, y + 24, 196, 64, '#F4F1EC', 3) +
    times(6, (index) => rect(x + 14 + index * 30, y + 66, 16, 14, '#8FB2D1')) +
    rect(x, y, 196, 54, roofs.plain, 3) +
    rect(x, y + 24, 196, 4, roofs.light) +
    rect(x + 78, y + 8, 40, 22, roofs.dark, 2);
  // One of the twelve plots gets a pond instead of a block.
  const pond = random.int(0, 11);
  return (
    rect(0, 0, WIDTH, HEIGHT, '#B9D3B2') +
    rect(0, 0, WIDTH, 62, '#D3D7DB') +
    rect(0, 0, 66, HEIGHT, '#D3D7DB') +
    line(`M0 31H${WIDTH}M33 62V${HEIGHT}`, '#FFFFFF', 4) +
    line('M66 340H1280M66 640H1280M660 62V960', '#E9E4DB', 26) +
    times(12, (index) => {
      // Plots fill four columns and three rows: index 6 is column 2, row 1, so it starts at 698,
      // 420. The steps of 290 and 300 keep the blocks clear of the roads drawn above, so they have
      // to change together.
      const [x, y] = [118 + (index % 4) * 290, 120 + Math.floor(index / 4) * 300];
      if (index !== pond) return block(x, y) + tree(x + 238, y + 110, 22) + tree(x - 14, y + 150, 18);
      return ellipse(x + 100, y + 60, 118, 66, '#A6CBE2') + faded(0.7, ellipse(x + 76, y + 46, 44, 14, '#FFFFFF'));
    }) +
    times(16, (index) => tree(110 + index * 76, 940, 18 + random.int(0, 8)))
  );
}

/** The front of one of the network's shops. */
export function drawStore(seed: number, number: number) {
  const random = seeded(seed * 29 + number);
  // The first colour paints the sign and the second the pictures on the cards in the window, so
  // the two are picked as a pair.
  const [sign, light] = random.pick([
    ['#337DE0', '#EAF2FD'],
    ['#2A9D7F', '#E4F5F0'],
    ['#F08A3C', '#FEF2E7'],
  ]);
  return (
    rect(0, 0, WIDTH, HEIGHT, '#EDE7DF') +
    times(
      5,
      (index) => rect(60 + index * 250, 50, 150, 120, '#A9C4DB', 4) + rect(60 + index * 250, 106, 150, 6, '#FFFFFF'),
    ) +
    rect(0, 216, WIDTH, 140, sign) +
    shape('M500 306L548 264L596 306V330H500Z', '#FFFFFF') +
    rect(538, 304, 20, 26, sign) +
    times(3, (index) => rect(620 + index * 62, 272, 44, 44, '#FFFFFF', 8)) +
    rect(60, 380, 500, 400, '#CFE3F2') +
    rect(720, 380, 500, 400, '#CFE3F2') +
    rect(580, 380, 120, 400, '#DCEBF6') +
    rect(676, 560, 8, 70, '#8B939D', 4) +
    times(2, (side) =>
      times(6, (index) => {
        // The cards hang in three columns and two rows behind each of the two panes, which begin
        // 660 apart. Side 1 with index 4 gives 906, 570.
        const [x, y] = [96 + side * 660 + (index % 3) * 150, 420 + Math.floor(index / 3) * 150];
        return (
          rect(x, y, 126, 126, '#FFFFFF', 6) +
          rect(x + 10, y + 10, 106, 64, light) +
          rect(x + 10, y + 84, 60, 10, sign) +
          rect(x + 10, y + 102, 88, 8, '#D3D7DB')
        );
      }),
    ) +
    rect(0, 780, WIDTH, 180, '#D3D2CE') +
    faded(0.6, line('M0 850H1280M200 780L140 960M640 780V960M1080 780L1140 960', '#FFFFFF', 4)) +
    tree(60, 800, 46) +
    tree(1226, 800, 46)
  );
}

/** Where something lies: streets, water and a pin. */
export function drawMap(seed: number, number: number) {
  const random = seeded(seed * 41 + number);
  // The tip of the pin. Its head is centred 122 higher, and its shadow lies around the tip.
  const [x, y] = [640, 500];
  return (
    rect(0, 0, WIDTH, HEIGHT, '#F2F0EA') +
    times(7, (index) =>
      rect(
        random.int(0, 1100),
        60 + index * 120,
        random.int(120, 260),
        random.int(70, 110),
        index % 3 ? '#E7E4DC' : '#CFE3C8',
        10,
      ),
    ) +
    line(
      `M-20 ${random.int(120, 300)}C320 ${random.int(60, 260)} 620 ${random.int(300, 460)} 1300 ${random.int(120, 300)}`,
      '#B9D8EC',
      66,
    ) +
    line('M0 430H1280M0 760H1280M250 0V960M780 0V960M1090 0V960', '#FFFFFF', 30) +
    line(`M0 ${random.int(820, 940)}L1280 560`, '#FBE3B0', 36) +
    faded(0.25, ellipse(x, y + 8, 40, 12, '#000000')) +
    shape(
      `M${x} ${y}C${x - 20} ${y - 50} ${x - 62} ${y - 76} ${x - 62} ${y - 122}A62 62 0 0 1 ${x + 62} ${y - 122}C${x + 62} ${y - 76} ${x + 20} ${y - 50} ${x} ${y}Z`,
      '#E64340',
    ) +
    circle(x, y - 122, 24, '#FFFFFF')
  );
}

/**
 * The banner's seed picks the line by its remainder: seed 12 takes index 2. Adding or removing a
 * line therefore changes the headline of many existing banners.
 */
const headlines = [
  '安家有我',
  '好房热推',
  '带看有礼',
  '新盘开讲',
  '冲刺月度榜',
  '服务更安心',
  '地图找好房',
  '行业头条',
  '锦鲤送好礼',
  '年度账单',
];

/** A wide picture for announcements, courses and activities. */
export function drawBanner(seed: number) {
  const random = seeded(seed * 43);
  const paint = tones(
    random.pick([
      [214, 74, 58],
      [168, 46, 48],
      [22, 84, 60],
      [262, 46, 62],
      [350, 62, 62],
    ] as const),
  );
  // The towers stand on 700 inside a group moved down by 60, so their feet meet the dark strip
  // that begins at 760.
  return (
    rect(0, 0, WIDTH, HEIGHT, paint.plain) +
    faded(0.35, circle(1080, 240, 300, paint.light), circle(160, 880, 260, paint.dark)) +
    faded(
      0.9,
      moved(700, 60, tower(0, 700, 150, 13, random), tower(180, 700, 170, 9, random), tower(380, 700, 140, 11, random)),
    ) +
    rect(0, 760, WIDTH, 200, paint.dark) +
    text(90, 470, 108, '#FFFFFF', headlines[seed % headlines.length], 'start') +
    rect(94, 530, 190, 10, '#FFFFFF', 5)
  );
}
