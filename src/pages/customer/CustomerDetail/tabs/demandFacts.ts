/*
 * Turns a customer's demand into labelled lines for display. demandFacts picks the builder for the
 * kind of demand, and each builder lists its lines in the order they are shown, ending with the
 * wishes common to all three. A demand that is absent is read as an empty object, so the same
 * labels still come out, without values from the record.
 */
import { newHomeForm, tradeForm } from '@/component/shared/demands/demandForms';
import type { CustomerDetailRecord, NewHomeDemand, RentDemand, TradeDemand } from '@/services/customerRecords';

/** One or two facts in a line. */
type FactLine = [label: string, value?: string][];

/** "3室-3室" is 3室. */
function roomsText(bounds: readonly string[]) {
  // Only the first two parts are compared. Equal bounds collapse into one; otherwise empty ones
  // are dropped before joining, so "2室-" gives 2室 and "2室-3室" stays as it is.
  const [from, to] = bounds;
  return from === to ? from : bounds.filter(Boolean).join('-');
}

/**
 * A missing or empty value gives an empty text, so that a unit never stands alone; "300-400" with
 * 万元 gives 300-400万元.
 */
const withUnit = (text: string | undefined, unit: string) => (text ? `${text}${unit}` : '');

/**
 * Takes any of the three demands, as it reads only the fields they share.
 */
const wishes = ({ decoration, floor, face }: Partial<TradeDemand | RentDemand | NewHomeDemand>): FactLine[] => [
  [['装修', decoration]],
  [
    ['楼层', floor],
    ['朝向', face],
  ],
];

/**
 * The purchase cycle goes through tradeForm, while the other values come straight from the record.
 * A missing roomInfo is split as an empty string and ends as an empty text.
 */
const tradeFacts = (demand: Partial<TradeDemand>): FactLine[] => [
  [
    ['购房目的', demand.purpose],
    ['购房周期', tradeForm(demand).purchaseCycle],
  ],
  [
    ['心理价位', withUnit(demand.price, '万元')],
    ['面积', withUnit(demand.square, 'm²')],
  ],
  [
    ['居室', roomsText((demand.roomInfo ?? '').split('-'))],
    ['房屋用途', demand.usage],
  ],
  [
    ['首付', withUnit(demand.firstPay, '万元')],
    ['月供', withUnit(demand.monthReplay, '元')],
  ],
  [
    ['付款方式', demand.paymentMode],
    ['房龄', demand.bulidingAge],
  ],
  [['商圈', demand.tradeInfo]],
  ...wishes(demand),
];

/**
 * The price here is by the month, 元/月, where a purchase counts in 万元.
 */
const rentFacts = (demand: Partial<RentDemand>): FactLine[] => [
  [
    ['租赁方式', demand.rentMode],
    ['租赁时长', demand.rentTime],
  ],
  [
    ['心理价位', withUnit(demand.price, '元/月')],
    ['面积', withUnit(demand.square, 'm²')],
  ],
  [
    ['居室', roomsText((demand.roomInfo ?? '').split('-'))],
    ['付款方式', demand.paymentMode],
  ],
  [
    ['入住日期', demand.checkInTime],
    ['房龄', demand.bulidingAge],
  ],
  [['商圈', demand.tradeInfo]],
  ...wishes(demand),
];

function newHomeFacts(demand: Partial<NewHomeDemand>): FactLine[] {
  // rooms arrives as a list of bounds already, so it goes to roomsText without the split that the
  // other two builders need.
  const { houseCheckoutType, propertyType, paymentMode, propertyPurpose, rooms } = newHomeForm(demand);
  // An empty tradeInfo falls back to trade as well, not only a missing one.
  return [
    [
      ['购房目的', propertyPurpose],
      ['付款方式', paymentMode],
    ],
    [
      ['交付状态', houseCheckoutType],
      ['物业类型', propertyType],
    ],
    [['居室', roomsText(rooms)]],
    [['商圈', demand.tradeInfo || demand.trade]],
    ...wishes(demand),
  ];
}

/** What the customer looks for, by the kind of his demand. */
export function demandFacts(key: 1 | 2 | 3, record: CustomerDetailRecord): FactLine[] {
  // Keys 1 and 2 are tested by name and 3 is what remains, so a new kind of demand would end up
  // among the new homes unless it gets a line of its own.
  if (key === 1) return tradeFacts(record.tradeDetail ?? {});
  if (key === 2) return rentFacts(record.rentDetail ?? {});
  return newHomeFacts(record.customNewhouseDetailVO ?? {});
}
