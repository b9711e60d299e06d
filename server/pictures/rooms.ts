/*
 * Draws the rooms of a home as SVG markup, so that pictures of one home look as if taken in the
 * same place. `drawRoom` derives the home's colours, view and orientation from the seed alone,
 * then hands them to the painter of the requested room with a second generator that also depends
 * on the picture's number. The painters stack shared pieces such as walls, windows, plants and
 * tables from back to front, so the order of the joined strings decides what hides what.
 * Coordinates are those of the WIDTH by HEIGHT sheet, and a turned home is flipped as a whole at
 * the very end.
 */
import { type Random, seeded } from '../world/random';
import {
  circle,
  ellipse,
  faded,
  HEIGHT,
  line,
  mirrored,
  moved,
  rect,
  shape,
  type Tones,
  times,
  tones,
  WIDTH,
} from './shapes';

/** The rooms of a home in the order in which its pictures are numbered. */
const ROOMS = ['living', 'bedroom', 'kitchen', 'bathroom', 'dining', 'study', 'balcony', 'nursery'] as const;
type Room = (typeof ROOMS)[number];

/** One home keeps its walls, wood and colours through all its rooms. */
interface Home {
  wall: Tones;
  floor: Tones;
  wood: Tones;
  fabric: Tones;
  accent: Tones;
  /**
   * The colours at the top and at the bottom of the sky.
   */
  sky: [string, string];
  view: 'hills' | 'city' | 'trees';
  /**
   * Whether the finished pictures are flipped left to right; the painters themselves ignore it.
   */
  turned: boolean;
}

/**
 * The blue sky is listed twice to make it twice as likely as each of the others.
 */
const skies: [string, string][] = [
  ['#BFD8F0', '#E3F0FB'],
  ['#BFD8F0', '#E3F0FB'],
  ['#A9CDEE', '#DCEDFA'],
  ['#F6DDBF', '#FBEFDD'],
  ['#C9D6E8', '#F3E3DF'],
];

function createHome(seed: number): Home {
  // Takes the seed and no picture number, so each picture of a home arrives at the same result
  // without anything being stored.
  const random = seeded(seed * 97 + 5);
  // Properties are evaluated from top to bottom and share one generator, so reordering them, or
  // adding one before the end, changes the look of existing homes.
  return {
    wall: tones(
      random.pick([
        [210, 24, 91],
        [28, 28, 91],
        [130, 14, 90],
        [0, 0, 93],
        [345, 22, 92],
        [45, 34, 90],
      ] as const),
    ),
    floor: tones(
      random.pick([
        [212, 20, 82],
        [24, 26, 80],
        [135, 12, 80],
        [30, 34, 74],
        [34, 18, 82],
      ] as const),
    ),
    wood: tones(
      random.pick([
        [27, 35, 42],
        [30, 38, 52],
        [22, 28, 35],
        [34, 30, 62],
      ] as const),
    ),
    fabric: tones(
      random.pick([
        [24, 27, 59],
        [128, 18, 58],
        [30, 20, 66],
        [212, 25, 56],
        [350, 22, 67],
        [44, 42, 66],
        [200, 8, 52],
      ] as const),
    ),
    accent: tones(
      random.pick([
        [168, 36, 60],
        [222, 62, 66],
        [355, 46, 66],
        [38, 72, 62],
        [265, 32, 68],
        [12, 58, 62],
      ] as const),
    ),
    sky: random.pick(skies),
    view: random.pick(['hills', 'hills', 'city', 'trees'] as const),
    turned: random.chance(0.4),
  };
}

/**
 * The y at which the back wall meets the floor. Many pieces below have fixed coordinates that
 * assume 700 and would not follow a change.
 */
const FLOOR = 700;

/**
 * Paints over the whole sheet, so it goes before the furniture. The white skirting sits in the
 * last 14 units above the floor.
 */
const shell = ({ wall, floor }: Home) =>
  rect(0, 0, WIDTH, HEIGHT, wall.plain) +
  rect(0, FLOOR, WIDTH, HEIGHT - FLOOR, floor.plain) +
  rect(0, FLOOR - 14, WIDTH, 14, '#FFFFFF') +
  faded(0.35, line(`M0 ${FLOOR + 90}H${WIDTH}M0 ${FLOOR + 190}H${WIDTH}`, floor.dark, 3));

/**
 * Sizes are fractions of the given width and height, so the same view serves a small window and
 * the full width of the balcony. Drawings start at 0, 0 and have to be moved into place.
 */
const views: Record<Home['view'], (width: number, height: number) => string> = {
  hills: (width, height) =>
    shape(
      `M0 ${height}L${width * 0.22} ${height * 0.62}L${width * 0.4} ${height * 0.8}L${width * 0.6} ${height * 0.46}L${width} ${height}Z`,
      '#A9BFB0',
    ) +
    shape(`M${width * 0.5} ${height}L${width * 0.82} ${height * 0.7}L${width} ${height * 0.84}V${height}Z`, '#93AE9E'),
  city: (width, height) =>
    [0.06, 0.2, 0.32, 0.5, 0.66, 0.82]
      .map((left, index) => {
        // The top is a fraction measured from above, and the height is what remains, so the
        // buildings all stand on the lower edge: at height 380 a top of 0.34 gives y 129.2 and a
        // height of 250.8.
        const top = [0.55, 0.4, 0.62, 0.34, 0.58, 0.46][index];
        return rect(width * left, height * top, width * 0.11, height * (1 - top), index % 2 ? '#9DB2C8' : '#B2C3D6');
      })
      .join(''),
  // The crowns are centred near the lower edge and spill over it, and the last one also over the
  // right edge. Users must clip them, as `pane` does, or paint over the excess, as the balcony's
  // floor does.
  trees: (width, height) =>
    [0.1, 0.3, 0.52, 0.72, 0.92]
      .map((left, index) =>
        circle(width * left, height * (index % 2 ? 0.98 : 0.88), width * 0.16, index % 2 ? '#8FB39A' : '#A6C4AC'),
      )
      .join(''),
};

function pane({ sky, view }: Home, x: number, y: number, width: number, height: number) {
  // Ids count for the whole SVG document, so they carry the position: a window at 770, 120 becomes
  // `sky770120`. Two panes at one spot would share gradient and clip.
  const id = `sky${x}${y}`;
  // x and y are the corner of the glass; the white frame reaches 22 beyond it and the sill 34. The
  // bars follow the view so that they cross in front of it.
  return moved(
    x,
    y,
    rect(-22, -22, width + 44, height + 44, '#FFFFFF', 6),
    `<defs><linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${sky[0]}"/><stop offset="1" stop-color="${sky[1]}"/></linearGradient><clipPath id="c${id}"><rect width="${width}" height="${height}"/></clipPath></defs>`,
    rect(0, 0, width, height, `url(#${id})`),
    `<g clip-path="url(#c${id})">${views[view](width, height)}</g>`,
    rect(width / 2 - 8, 0, 16, height, '#FFFFFF'),
    rect(0, height * 0.42, width, 14, '#FFFFFF'),
    rect(-34, height + 18, width + 68, 16, '#F4F5F7', 4),
  );
}

/**
 * Takes the window's own x, y and width and belongs after `pane`, since it hangs over the glass.
 * Each side is 78 wide, of which 34 lie outside the glass and 44 cover it; the height is the
 * cloth's, not the window's.
 */
const curtains = ({ accent }: Home, x: number, y: number, width: number, height: number) =>
  rect(x - 40, y - 34, width + 80, 12, '#C7CDD4', 6) +
  [x - 34, x + width - 44]
    .map((left) =>
      faded(
        0.72,
        rect(left, y - 26, 78, height, accent.light, 4),
        line(`M${left + 26} ${y - 20}v${height - 16}M${left + 52} ${y - 20}v${height - 16}`, accent.plain, 3),
      ),
    )
    .join('');

/**
 * The picture starts 14 inside the white border on each side, so both measures must be well over
 * 28. The pale disc follows the shorter side: 220 by 172 gives a radius of 20.64.
 */
const frame = (x: number, y: number, width: number, height: number, fill: string) =>
  rect(x, y, width, height, '#FFFFFF', 3) +
  rect(x + 14, y + 14, width - 28, height - 28, fill) +
  faded(0.4, circle(x + width * 0.66, y + height * 0.4, Math.min(width, height) * 0.12, '#FFFFFF'));

/**
 * x and y mark the middle of the pot near its rim, and scaling happens around that point. The foot
 * therefore stands at y + 84 * size: 756 with size 1.1 ends at 848.4.
 */
const plant = (x: number, y: number, pot: string, size = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${
    line('M0 0C0 -60 -6 -100 -26 -130M0 -20C4 -80 20 -120 44 -150', '#6F9273', 7) +
    ellipse(-40, -140, 52, 62, '#7FA383') +
    ellipse(40, -176, 50, 60, '#6A936F') +
    ellipse(8, -110, 44, 40, '#8CB08F')
  }${shape('M-44 -8H44L34 84H-34Z', pot)}</g>`;

/**
 * The middle leaf is 190 high and each step outwards takes 28 off, which leaves 134 for the
 * outermost. The minus sign is part of the path text, so that height has to stay positive. The pot
 * comes last and hides where the leaves meet.
 */
const leafy = (x: number, y: number, pot: string) =>
  moved(
    x,
    y,
    ...[-62, -34, -8, 20, 48].map((lean, index) =>
      shape(
        `M0 0C${lean} -60 ${lean * 1.5} -130 ${lean * 2} -${190 - Math.abs(index - 2) * 28}C${lean * 0.7} -130 ${lean * 0.2} -60 8 0Z`,
        index % 2 ? '#7DA382' : '#94B796',
      ),
    ),
    shape('M-42 -6H42L32 78H-32Z', pot),
  );

/**
 * Can be placed sideways only: its heights are fixed so that the foot rests just below the floor's
 * edge at 700.
 */
const lamp = (x: number, { accent }: Home) =>
  faded(0.25, ellipse(x, 330, 130, 120, '#FFF3CF')) +
  rect(x - 4, 330, 8, 384, '#8B8F96') +
  ellipse(x, 716, 48, 10, '#8B8F96') +
  shape(`M${x - 40} 250H${x + 40}L${x + 66} 350H${x - 66}Z`, accent.light);

/**
 * `drop` is the length of the cord, and the shade hangs another 62 below it.
 */
const pendant = (x: number, drop: number, fill: string) =>
  rect(x - 2, 0, 4, drop, '#9AA0A8') +
  shape(`M${x - 62} ${drop + 62}C${x - 58} ${drop} ${x + 58} ${drop} ${x + 62} ${drop + 62}Z`, fill);

function sofa({ fabric, accent }: Home, random: Random) {
  // A wide sofa has one long seat, without the seam in the middle, and gets a second cushion. The
  // draw comes from the room's generator, after those the living room has already taken.
  const wide = random.chance(0.5);
  return moved(
    76,
    0,
    faded(0.18, ellipse(305, 778, 330, 20, '#000000')),
    rect(36, 500, 540, 170, fabric.dark, 40),
    rect(30, 620, 552, 116, fabric.plain, 26),
    wide ? '' : line('M306 628V732', fabric.dark, 5),
    rect(0, 560, 80, 190, fabric.dark, 30),
    rect(532, 560, 80, 190, fabric.dark, 30),
    rect(54, 748, 18, 28, '#6B5A4C'),
    rect(540, 748, 18, 28, '#6B5A4C'),
    `<rect x="130" y="556" width="92" height="84" rx="14" fill="${accent.plain}" transform="rotate(-9 176 598)"/>`,
    wide
      ? `<rect x="398" y="560" width="84" height="78" rx="14" fill="${accent.light}" transform="rotate(8 440 600)"/>`
      : '',
  );
}

/**
 * x and y are the top left corner of the board. Both legs are set in by 26 and end at y + 106, so
 * a table at y 800 stands at 906.
 */
const table = ({ wood }: Home, x: number, y: number, width: number) =>
  rect(x + 26, y + 20, 14, 86, wood.dark) +
  rect(x + width - 40, y + 20, 14, 86, wood.dark) +
  rect(x, y, width, 26, wood.plain, 12);

/**
 * The Record type makes the compiler demand a painter for each name in ROOMS. Draws within a
 * painter come from the one generator of that picture, so a new draw is least disruptive after the
 * existing ones.
 */
const rooms: Record<Room, (home: Home, random: Random) => string> = {
  living: (home, random) => {
    const { accent, wood, wall } = home;
    // The choices are functions, so the markup is built just for the arrangement that was picked.
    const pictures = random.pick([
      () => frame(170, 150, 220, 172, accent.light) + frame(440, 212, 122, 156, wood.light),
      () =>
        frame(150, 170, 150, 190, wood.light) +
        frame(328, 170, 150, 190, accent.light) +
        frame(506, 170, 110, 190, wall.dark),
      () => frame(210, 140, 330, 210, accent.light),
      () =>
        rect(150, 330, 420, 16, wood.plain, 4) +
        frame(176, 196, 110, 134, accent.light) +
        rect(330, 250, 22, 80, accent.plain) +
        rect(356, 236, 22, 94, wood.light) +
        rect(382, 258, 22, 72, wall.dark) +
        ellipse(488, 300, 30, 30, '#8CB08F'),
    ]);
    const corner = random.pick([
      () => plant(1130, 756, '#C98D68', 1.1),
      () => leafy(1130, 760, '#E8E4DE'),
      () => lamp(1160, home),
    ]);
    // The curtains get the same numbers as the pane, with 60 more in height. They start 26 above
    // the glass, so in the smaller window they end at 534, which is 34 below its lower edge at
    // 500.
    const window = random.chance(0.7) ? [770, 120, 360, 380] : [730, 110, 440, 480];
    const [x, y, width, height] = window;
    return (
      shell(home) +
      pane(home, x, y, width, height) +
      curtains(home, x, y, width, height + 60) +
      pictures() +
      faded(0.55, ellipse(660, 850, 400, 66, '#FFFFFF')) +
      sofa(home, random) +
      corner() +
      table(home, 560, 800, 330) +
      circle(690, 786, 16, accent.plain) +
      rect(740, 788, 70, 12, '#FFFFFF', 3)
    );
  },

  bedroom: (home, random) => {
    const { fabric, accent, wood } = home;
    // The bed is built up in layers: headboard, mattress, pillows, cover and, last, the lighter
    // fold that hides the cover's upper edge. Pillows after the cover would lie on top of it.
    return (
      shell(home) +
      pane(home, 860, 130, 290, 350) +
      curtains(home, 860, 130, 290, 560) +
      frame(300, 150, 240, 150, accent.light) +
      rect(150, 400, 560, 330, wood.plain, 30) +
      rect(130, 600, 600, 190, '#FFFFFF', 26) +
      [190, 446]
        .map((x) => rect(x, 526, 220, 104, '#F7F8FA', 30) + rect(x + 20, 546, 180, 66, '#FFFFFF', 24))
        .join('') +
      rect(130, 660, 600, 170, fabric.plain, 22) +
      rect(130, 650, 600, 44, fabric.light, 20) +
      rect(30, 640, 92, 130, wood.light, 8) +
      line('M40 704H112', wood.plain, 4) +
      rect(70, 580, 10, 60, '#8B8F96') +
      shape('M40 584L54 524H96L110 584Z', accent.light) +
      (random.chance(0.5) ? plant(1170, 760, '#C98D68', 0.9) : rect(780, 760, 200, 90, accent.light, 40))
    );
  },

  kitchen: (home, random) => {
    const { wood, accent } = home;
    // About half the kitchens are white instead of wooden. Lightness 96 is also the cap for the
    // light tone, so light and plain are then equal and the doors show by their handles alone.
    const cabinet = random.chance(0.5) ? tones([0, 0, 96]) : wood;
    // The worktop at y 516 is the line the rest refers to: the plant's pot at 440 has its foot at
    // 518, and the tap rises from 516. The tall block at x 1050 follows the window because it
    // covers part of its frame.
    return (
      shell(home) +
      rect(0, 360, 930, 160, '#FFFFFF') +
      faded(0.5, line('M0 400H930M0 440H930M0 480H930', '#D9DEE4', 3)) +
      times(
        3,
        (index) =>
          rect(30 + index * 150, 90, 142, 230, cabinet.light, 6) + rect(100 + index * 150, 292, 24, 6, '#8B8F96', 3),
      ) +
      shape('M520 320H760L720 220H560Z', '#C6CCD3') +
      rect(600, 60, 80, 170, '#D5DADF') +
      pane(home, 850, 130, 200, 190) +
      rect(0, 516, 1010, 30, '#F4F5F7', 4) +
      rect(0, 546, 1000, 230, cabinet.plain) +
      times(
        5,
        (index) =>
          rect(14 + index * 198, 562, 184, 200, cabinet.light, 6) + rect(90 + index * 198, 580, 32, 6, '#8B8F96', 3),
      ) +
      rect(540, 506, 200, 12, '#3F454D', 4) +
      rect(600, 450, 84, 56, accent.plain, 10) +
      rect(684, 464, 44, 10, '#3F454D', 5) +
      line('M210 516V440C210 410 262 410 262 440', '#9AA0A8', 10) +
      leafy(390, 440, '#E8E4DE') +
      rect(1050, 210, 210, 580, '#DDE2E7', 14) +
      line('M1050 460H1260', '#B9C0C8', 5) +
      rect(1072, 360, 10, 80, '#9AA0A8', 5) +
      rect(1072, 482, 10, 110, '#9AA0A8', 5)
    );
  },

  bathroom: (home, random) => {
    const { accent, wood } = home;
    // Draws its own tiled background instead of `shell`, with the floor at 740. The floor has to
    // follow the tile lines, as the last row at y 800 would otherwise show on it.
    return (
      rect(0, 0, WIDTH, HEIGHT, '#FFFFFF') +
      faded(0.4, rect(0, 0, WIDTH, HEIGHT, accent.light)) +
      faded(
        0.8,
        line(
          [...Array(9)].map((_, row) => `M0 ${row * 100}H${WIDTH}`).join('') +
            [...Array(13)].map((_, column) => `M${column * 107} 0V740`).join(''),
          '#FFFFFF',
          4,
        ),
      ) +
      rect(0, 740, WIDTH, 220, '#D5DADF') +
      circle(300, 290, 140, '#FFFFFF') +
      circle(300, 290, 122, '#DCEBF6') +
      line('M250 330L330 220M300 350L370 256', '#FFFFFF', 10) +
      rect(110, 510, 400, 30, '#FFFFFF', 8) +
      rect(130, 540, 360, 190, wood.light, 8) +
      line('M310 556V716', wood.plain, 5) +
      ellipse(310, 506, 110, 26, '#F4F5F7') +
      line('M310 484V446C310 424 352 424 352 446', '#9AA0A8', 12) +
      rect(640, 570, 560, 190, '#FFFFFF', 80) +
      rect(610, 556, 620, 40, '#F4F5F7', 20) +
      faded(0.4, ellipse(920, 572, 250, 16, accent.plain)) +
      line('M1130 560V180C1130 140 1060 140 1060 176', '#9AA0A8', 12) +
      shape('M1016 206L1032 176H1088L1104 206Z', '#9AA0A8') +
      (random.chance(0.5)
        ? rect(560, 330, 16, 180, '#9AA0A8', 8) + rect(560, 350, 120, 170, '#FFFFFF', 8)
        : leafy(600, 740, '#C98D68'))
    );
  },

  dining: (home, random) => {
    const { wood, fabric, accent } = home;
    // x is the left edge, so chairs at 330, 590 and 850 have their middles at 390, 650 and 910,
    // evenly around the table's middle at 650.
    const chair = (x: number) =>
      rect(x, 500, 120, 200, fabric.plain, 26) +
      rect(x + 12, 680, 14, 150, wood.dark) +
      rect(x + 94, 680, 14, 150, wood.dark);
    // The chairs come before the table so that its top crosses in front of them. Two ellipses 10
    // apart, the darker one below, give the top its thickness. The outer flowers lean by 28 * 1.6
    // = 44.8 to either side of the vase.
    return (
      shell(home) +
      pane(home, 120, 130, 300, 350) +
      curtains(home, 120, 130, 300, 560) +
      frame(920, 180, 220, 220, accent.light) +
      (random.chance(0.5)
        ? pendant(650, 190, accent.plain)
        : pendant(540, 170, wood.plain) + pendant(760, 210, wood.plain)) +
      [330, 590, 850].map(chair).join('') +
      ellipse(650, 640, 420, 46, wood.plain) +
      ellipse(650, 630, 420, 44, wood.light) +
      shape('M610 670H690L730 850H570Z', wood.dark) +
      rect(620, 540, 60, 80, '#FFFFFF', 14) +
      [-28, 0, 28]
        .map(
          (lean) =>
            line(`M650 546Q${650 + lean} 500 ${650 + lean * 1.6} 460`, '#7FA383', 6) +
            circle(650 + lean * 1.6, 450, 20, accent.plain),
        )
        .join('') +
      [430, 870].map((x) => ellipse(x, 630, 64, 13, '#FFFFFF')).join('')
    );
  },

  // Takes no random choices, so studies differ between homes in colours, view and orientation but
  // not in furniture.
  study: (home) => {
    const { wood, accent, fabric, wall } = home;
    // The shelves index this list modulo 6, so its length and that number have to agree. Each
    // shelf starts one colour further on.
    const books = [accent.plain, wood.light, fabric.plain, wall.dark, accent.light, fabric.light];
    // A shorter book starts lower by as much as it loses in height, so all stand on their shelf:
    // on the first one 172 + 94 and 192 + 74 both give 266, the lower edge of its back. Odd
    // shelves push their books 90 to the right.
    return (
      shell(home) +
      rect(90, 120, 420, 590, wood.plain, 6) +
      times(
        4,
        (shelf) =>
          rect(108, 140 + shelf * 142, 384, 126, wood.dark) +
          times(6, (book) =>
            rect(
              122 + book * 38 + (shelf % 2) * 90,
              172 + shelf * 142 + (book % 3) * 10,
              30,
              94 - (book % 3) * 10,
              books[(book + shelf) % 6],
              3,
            ),
          ),
      ) +
      pane(home, 680, 120, 420, 300) +
      rect(600, 590, 600, 26, wood.light, 6) +
      [620, 1160].map((x) => rect(x, 616, 20, 210, wood.plain)).join('') +
      rect(830, 450, 210, 130, '#3F454D', 8) +
      rect(842, 462, 186, 106, '#A9CDEE', 4) +
      rect(920, 580, 30, 12, '#3F454D') +
      line('M700 588V500L750 460', '#8B8F96', 8) +
      shape('M728 480L768 430L800 476Z', accent.plain) +
      rect(840, 660, 170, 120, fabric.plain, 28) +
      rect(916, 780, 16, 80, '#8B8F96') +
      ellipse(924, 866, 80, 12, '#8B8F96')
    );
  },

  balcony: (home, random) => {
    const { wood, fabric, accent, floor, sky, view } = home;
    // The home's view fills the whole width here, without a clip. Moved down by 100 and 600 high,
    // it ends at y 700, and the floor painted from 690 covers the seam and whatever spills below.
    // The railing follows, to stand in front of the view.
    return (
      rect(0, 0, WIDTH, HEIGHT, sky[1]) +
      rect(0, 0, WIDTH, 300, sky[0]) +
      faded(
        0.6,
        ellipse(300, 180, 130, 34, '#FFFFFF'),
        ellipse(400, 160, 90, 30, '#FFFFFF'),
        ellipse(960, 240, 120, 30, '#FFFFFF'),
      ) +
      moved(0, 100, views[view](WIDTH, 600)) +
      rect(0, 690, WIDTH, 270, floor.plain) +
      faded(0.5, line('M0 760H1280M0 850H1280', floor.dark, 4)) +
      rect(0, 470, WIDTH, 20, '#6E7680') +
      times(17, (index) => rect(20 + index * 76, 490, 8, 210, '#8B939D')) +
      leafy(150, 730, '#C98D68') +
      plant(1140, 740, '#E8E4DE', 1) +
      shape('M430 560H500L560 720H820V770H520Z', fabric.plain) +
      rect(540, 770, 14, 80, wood.dark) +
      rect(800, 770, 14, 80, wood.dark) +
      (random.chance(0.6)
        ? ellipse(940, 730, 80, 16, wood.light) +
          rect(932, 740, 16, 110, wood.plain) +
          rect(916, 690, 40, 34, accent.plain, 6)
        : '')
    );
  },

  nursery: (home) => {
    const { accent, wood, fabric } = home;
    // Like the study, this room takes no random choices. The drawers pick their colours from a
    // list of three, which has to match the count given to `times`.
    return (
      shell(home) +
      times(5, (index) => shape(`M${120 + index * 210} 90l54 0l-27 46Z`, index % 2 ? accent.plain : fabric.light)) +
      line('M80 90Q640 120 1200 84', '#C7CDD4', 4) +
      pane(home, 800, 200, 300, 270) +
      rect(120, 520, 480, 240, wood.light, 16) +
      rect(140, 560, 440, 120, '#FFFFFF', 16) +
      rect(140, 610, 440, 110, accent.light, 16) +
      rect(160, 546, 130, 60, '#FFFFFF', 24) +
      circle(760, 790, 44, accent.plain) +
      rect(850, 650, 280, 140, wood.plain, 10) +
      times(3, (index) => rect(870 + index * 86, 670, 70, 100, [accent.light, fabric.light, '#FFFFFF'][index], 8)) +
      circle(950, 610, 38, '#C9A27E') +
      circle(924, 580, 14, '#C9A27E') +
      circle(976, 580, 14, '#C9A27E')
    );
  },
};

/** Picture `number` of the home `seed`. */
export function drawRoom(seed: number, number: number) {
  const home = createHome(seed);
  // Pictures beyond the eighth start over: number 9 is a bedroom again, 9 % 8 = 1, but its
  // generator still starts from 9, so its furnishing can differ from picture 1. A negative number
  // finds no painter and throws.
  const drawing = rooms[ROOMS[number % ROOMS.length]](home, seeded(seed * 13 + number));
  // Flipping the finished drawing turns all rooms of a home the same way. It suits these pictures
  // because they hold no lettering, which would come out reversed.
  return home.turned ? mirrored(drawing) : drawing;
}
