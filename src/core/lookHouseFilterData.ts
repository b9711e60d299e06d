/**
 * Builds constant option tables for narrowing down houses, once, when the module loads. Short
 * tuples go through a helper that makes rows of them: `bands` writes two bounds under fields named
 * after a prefix, `coded` writes one code under a field that the caller names, and `roles` keeps
 * the code in `name` itself. `table` then wraps the rows with a key and a Chinese label. `prices`
 * and `upToFourRooms` each serve two tables, which add their own first or last rows.
 */
type Bound = number | '' | null;
/**
 * The order counts, since `bands` takes the tuple apart by position. A start of 0 is a real bound,
 * unlike '' and null.
 */
type Band = [name: string, start: Bound, end: Bound];

/**
 * `Row` is inferred from the options, so the type of a table still knows its own fields, such as
 * `priceStart` or `status`.
 */
const table = <Row>(name: string, nameCN: string, value: Row[]) => ({ name, nameCN, value });

/** Options with their code under the field of that name. */
const coded = <Field extends string, Code>(field: Field, options: [name: string, code: Code][]) =>
  options.map(([name, code]) => ({ name, [field]: code }) as { name: string } & Record<Field, Code>);

/** Options with a start and an end; an empty one is open. */
const bands = <Of extends string>(of: Of, options: Band[]) =>
  options.map(
    ([name, start, end]) =>
      ({ name, [`${of}Start`]: start, [`${of}End`]: end }) as { name: string } & Record<
        `${Of}Start` | `${Of}End`,
        Bound
      >,
  );

/**
 * `bands('price', [ANY])` gives a row with `priceStart: ''` and `priceEnd: ''`. `newPriceData` has
 * a row of the same name with null in both, so a comparison with '' finds one and not the other.
 */
const ANY: Band = ['不限', '', ''];

/**
 * Counted in 万, as the labels are: the second row becomes `priceStart: 100, priceEnd: 150`.
 * Neighbours share their bound, so 100 stands in the first row and in the second.
 */
const prices: Band[] = [
  ['100万以下', 0, 100],
  ['100-150万', 100, 150],
  ['150-200万', 150, 200],
  ['200-250万', 200, 250],
  ['250-300万', 250, 300],
  ['300-500万', 300, 500],
  ['500-1000万', 500, 1000],
  ['1000万以上', 1000, ''],
];
/**
 * Counted in single yuan, not in 万: '9千-1万元' is 9000 to 10000. These rows get the fields
 * `priceStart` and `priceEnd` too, so the unit shows only from the table they came from.
 */
const rents: Band[] = [
  ['3千元以下', 0, 3000],
  ['3千-4千元', 3000, 4000],
  ['4千-5千元', 4000, 5000],
  ['5千-6千元', 5000, 6000],
  ['6千-7千元', 6000, 7000],
  ['7千-8千元', 7000, 8000],
  ['8千-9千元', 8000, 9000],
  ['9千-1万元', 9000, 10000],
  ['1万元以上', 10000, ''],
];
const areas: Band[] = [
  ['50m²以下', 0, 50],
  ['50-70m²', 50, 70],
  ['70-90m²', 70, 90],
  ['90-110m²', 90, 110],
  ['110-130m²', 110, 130],
  ['130-150m²', 130, 150],
  ['150-200m²', 150, 200],
  ['200m²以上', 200, ''],
];
/**
 * Start and end are equal, so a row means exactly that number of rooms. Larger homes are left to
 * the tables, which divide them differently.
 */
const upToFourRooms: Band[] = [
  ['1室', 1, 1],
  ['2室', 2, 2],
  ['3室', 3, 3],
  ['4室', 4, 4],
];

/** Role codes stand in `name`, their labels in `nameCN`. */
const roles = (options: [name: number, nameCN: string][]) =>
  table(
    'role',
    '角色',
    options.map(([name, nameCN]) => ({ name, nameCN })),
  );

/** What houses are told apart by when one is looked for to show it. */
export const lookHouseFilterData = {
  priceData: table('price', '价格', bands('price', [ANY, ...prices])),
  rentPriceData: table('rentPrice', '租金', bands('price', [ANY, ...rents])),
  areaData: table('area', '面积', bands('area', [ANY, ...areas])),
  roomsData: table('rooms', '户型', bands('room', [ANY, ...upToFourRooms, ['5室以上', 5, '']])),

  newPriceData: table('newPrice', '总价', bands('price', [['不限', null, null], ...prices])),
  newRoomsData: table('rooms', '户型', bands('room', [ANY, ...upToFourRooms, ['5室', 5, ''], ['6室及以上', 6, '']])),
  saleRoleData: roles([
    [0, '录入人'],
    [1, '维护人'],
    [6, '实勘人'],
    [4, '钥匙人'],
    [2, '委托人'],
    [3, 'VIP服务人'],
  ]),
  rentRoleData: roles([
    [0, '录入人'],
    [1, '维护人'],
    [5, '实勘人'],
    [4, '钥匙人'],
    [2, '委托人'],
  ]),
  roleHouseRange: table('roleHouseRange', '范围', coded('value', [['本组角色房源', true]])),
  followHouseType: table(
    'followHouseType',
    '关注',
    coded('value', [
      ['关注房源', 1],
      ['关注小区', 2],
    ]),
  ),
  surveyStatus: table(
    'surveyStatus',
    '实勘',
    coded('status', [
      ['可预约', 0],
      ['不可预约', 1],
    ]),
  ),
  HousingUse: table(
    'HousingUse',
    '房屋用途',
    coded('status', [
      ['商用', 5],
      ['住宅', 1],
    ]),
  ),
  sourceStatusData: table(
    'sourceStatus',
    '状态',
    coded('status', [
      ['全部房源', 0],
      ['成交房源', 1],
    ]),
  ),
  rentType: table(
    'rentType',
    '类型',
    coded('status', [
      ['整租', 1],
      ['合租', 2],
    ]),
  ),
  viewOutSide: table(
    'viewOutSide',
    '外网呈现',
    coded<'status', number | null>('status', [
      ['全部', null],
      ['外网呈现', 1],
      ['非外网呈现', 0],
    ]),
  ),
  decorateType: table(
    'decorateType',
    '装修',
    coded('value', [
      ['简装', 0],
      ['毛坯', 1],
      ['精装', 2],
    ]),
  ),
  tagFilterData: table(
    'tagStatus',
    '标签',
    coded('tag', [
      ['不限购', 0],
      ['唯一', 1],
      ['满五', 2],
      ['满二', 3],
      ['学区房', 4],
      ['新上房源', 5],
      ['带车位', 6],
      ['钥匙房', 8],
      ['店长力荐', 9],
      ['VR房', 10],
      ['全员联动', 12],
      ['近地铁', 13],
      ['视频房', 14],
    ]),
  ),
  newSourceStatusData: table(
    'sourceStatus',
    '状态',
    coded('status', [
      ['即将开盘', 1],
      ['排卡中', 2],
      ['在售', 3],
      ['售罄', 4],
    ]),
  ),
  requirementTypeData: table(
    'requirementType',
    '需求类型',
    coded<'status', number | ''>('status', [
      ['不限', ''],
      ['二手住宅', 1],
      ['租赁住宅', 2],
    ]),
  ),
  customerWishesData: table(
    'customerWishes',
    '意愿等级',
    coded<'status', number | ''>('status', [
      ['不限', ''],
      ['三星', 3],
      ['二星', 2],
      ['一星', 1],
    ]),
  ),
};
