/*
 * Supplies the further facts about a house that its kind calls for, and takes in edited ones.
 * `keyInformationOf` makes them up from the house's id on first request and stores them on the
 * house, so later reads and edits meet the same record. For a sale, some of these facts also exist
 * as tags: generation derives them from the tags, while `setKeyInformation` writes them back the
 * other way.
 */
import type { RentMaintainInfo, SaleMaintainInfo } from '@/services/houseEntryRecords';
import { HOUSE_TAG, type House } from './houses';
import { seeded } from './random';

/** What else must be known to sell or let a house; viewing time, decoration and usage are facts of the house itself. */
type Own = 'inspectType' | 'decorationState' | 'houseUsage' | 'sharePoolType' | 'rentPeriodF' | 'paymentF';
export type KeyInformation = Omit<SaleMaintainInfo & RentMaintainInfo, Own>;

function saleInformation({ id, tags }: House): KeyInformation {
  // The seed depends on the id alone, so id 12 starts from 17 each time.
  const random = seeded(Number(id) + 5);
  // Drawn ahead of the result because it is used twice: as a field, and to decide whether the
  // bank, repayment and amount are present at all.
  const hasPledge = random.chance(0.4);
  const houseState = random.int(0, 2);
  return {
    houseState,
    houseStateMemo: ['业主一家自住，看房请提前一天约', '空置，钥匙在门店', '租客住到年底，可带租约出售'][houseState],
    isUnique: tags.includes(HOUSE_TAG.unique),
    payType: random.int(1, 3),
    saleReason: random.pick(['置换大房', '子女出国', '工作调动', '改善居住']),
    registerState: random.int(1, 2),
    hasPledge,
    ...(hasPledge && {
      pledageBank: random.pick(['工商银行', '建设银行', '农业银行']),
      pledageRepayment: random.int(0, 2),
      repaymentAmount: random.int(20, 160),
    }),
    checkOutRightNow: random.chance(0.7),
    coreHousePropertyLimit: tags.includes(HOUSE_TAG.fiveYears) ? 2 : tags.includes(HOUSE_TAG.twoYears) ? 1 : 0,
    hasSchoolPlaces: tags.includes(HOUSE_TAG.school) ? 2 : 0,
  };
}

function rentInformation({ id, createdAt }: House): KeyInformation {
  const random = seeded(Number(id) + 5);
  // The start lies some days after the house was created; the renovation year is counted back from
  // it, and `rentTime` is written without leading zeros, as in 2024-3-5.
  const start = new Date(createdAt + random.int(5, 40) * 86_400_000);
  return {
    furnitures: random.pick(['1,2,3', '2,3,5', '1,2,3,4']),
    appliances: random.pick(['1,2,3,4,5', '2,3,4,5,7,8', '3,4,5']),
    decorationTime: String(start.getFullYear() - random.int(1, 9)),
    rentPeriod: random.int(2, 5),
    payment: random.int(0, 3),
    rentTime: `${start.getFullYear()}-${start.getMonth() + 1}-${start.getDate()}`,
  };
}

export function keyInformationOf(house: House) {
  // Only a missing record is filled in, so information that was set before is not overwritten.
  house.keyInformation ??= house.kind === 'trade' ? saleInformation(house) : rentInformation(house);
  return house.keyInformation;
}

/** Lists and searches go by the tags, which say the same. */
export function setKeyInformation(house: House, information: KeyInformation) {
  house.keyInformation = information;
  if (house.kind !== 'trade') return;
  const { isUnique, coreHousePropertyLimit: years, hasSchoolPlaces } = information;
  // Pairs each tag with whether it now applies. The two year tags exclude each other, since
  // `years` can equal only one of the codes.
  const said: [number, boolean][] = [
    [HOUSE_TAG.unique, Boolean(isUnique)],
    [HOUSE_TAG.twoYears, years === 1],
    [HOUSE_TAG.fiveYears, years === 2],
    [HOUSE_TAG.school, hasSchoolPlaces === 2],
  ];
  // All four tags are removed first, then those that apply are added back, so none is doubled or
  // left over. With tags unique, twoYears and one other, an edit to `years` 2 and not unique
  // leaves the other one and fiveYears.
  const others = house.tags.filter((tag) => !said.some(([each]) => each === tag));
  house.tags = [...others, ...said.filter(([, isTrue]) => isTrue).map(([tag]) => tag)];
}
