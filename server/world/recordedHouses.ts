import { claim } from './dataBank';
import type { Door } from './doors';
import { enterHouse, houseAt } from './houseEntries';
import { changePrice } from './housePrices';
import { DAY, type House } from './houses';
import { storeIn } from './organization';
import type { Account } from './people';
import type { World } from './world';

export const MERGE = { waiting: 0, running: 1, done: 2 } as const;
export const RESULT = { unique: 1, repeated: 2, needsProof: 3, void: 4 } as const;

type Stated = 'kind' | 'community' | 'rooms' | 'parlors' | 'bathrooms' | 'kitchens' | 'area' | 'orientation' | 'price';
type Owner = 'ownerName' | 'ownerPhone' | 'ownerWeChat' | 'ownerTelephone';

/** What an agent says of a house before anybody has checked its door. */
export interface Recording extends Door, Pick<House, Stated | Owner | 'decoration'> {}

export interface RecordedHouse extends Recording {
  id: string;
  recorder: Account;
  /** In which he has recorded it. */
  storeId: string;
  createdAt: number;
  status: (typeof MERGE)[keyof typeof MERGE];
  result?: (typeof RESULT)[keyof typeof RESULT];
  mergedAt?: number;
  /** Ids of pictures. */
  proofIds: string[];
  /** Why it is void. */
  reason: string;
  /** The house of the stock that it has become, or that was there before it. */
  house?: House;
}

const PROOF_WITHIN = 7 * DAY;

export const isTooLateToProve = ({ result, mergedAt = 0 }: RecordedHouse) =>
  result === RESULT.needsProof && Date.now() - mergedAt > PROOF_WITHIN;

/** Houses recorded in advance. A run merges those that wait into the stock. */
export class RecordedHouses {
  private readonly records = new Map<string, RecordedHouse>();
  private count = 0;
  /** What the last run with houses of a store has decided, by the store's id. */
  private readonly lastOfStore = new Map<string, RecordedHouse[]>();
  isMerging = false;

  constructor(private readonly world: World) {}

  /** The newest first. */
  ofStore(storeId: string) {
    return [...this.records.values()].filter((record) => record.storeId === storeId).reverse();
  }

  /** What no run has settled yet; evidence may still come for some of it. */
  openOf(recorder: Account) {
    return [...this.records.values()].filter(
      (record) => record.recorder === recorder && (record.status < MERGE.done || record.result === RESULT.needsProof),
    );
  }

  lastRunOf(storeId: string) {
    return this.lastOfStore.get(storeId);
  }

  get(id: string) {
    return this.records.get(id);
  }

  add(recording: Recording, recorder: Account, state: Partial<RecordedHouse> = {}) {
    this.count += 1;
    const record: RecordedHouse = {
      ...recording,
      id: `recorded-${this.count}`,
      recorder,
      storeId: storeIn(recorder, recording.community.area.region)?.id ?? '',
      createdAt: Date.now(),
      status: MERGE.waiting,
      proofIds: [],
      reason: '',
      ...state,
    };
    this.records.set(record.id, record);
    return record;
  }

  remove(record: RecordedHouse) {
    this.records.delete(record.id);
  }

  /** From now on nobody changes what waits. */
  beginMerge() {
    this.isMerging = true;
    for (const record of this.records.values()) if (record.status === MERGE.waiting) record.status = MERGE.running;
  }

  endMerge() {
    this.isMerging = false;
    const taken = [...this.records.values()].filter(
      ({ status, result, proofIds }) =>
        status === MERGE.running || (result === RESULT.needsProof && proofIds.length > 0),
    );
    for (const record of taken) this.settle(record);
    for (const storeId of new Set(taken.map((record) => record.storeId))) {
      const own = taken.filter((record) => record.storeId === storeId);
      this.lastOfStore.set(storeId, own);
    }
  }

  private settle(record: RecordedHouse) {
    const known = houseAt(this.world, record.kind, record.doorId);
    Object.assign(record, { status: MERGE.done, mergedAt: Date.now(), house: known });
    if (!known) {
      record.house = this.enter(record);
      record.result = RESULT.unique;
    } else if (!known.bank) {
      record.result = RESULT.repeated;
    } else if (record.proofIds.length) {
      bringBack(this.world, known, record);
      record.result = RESULT.unique;
    } else record.result = RESULT.needsProof;
  }

  private enter({ recorder, ...record }: RecordedHouse) {
    const { kind, community, rooms, parlors, bathrooms, kitchens, area, orientation, price, decoration } = record;
    const { ownerName, ownerPhone, ownerWeChat, ownerTelephone } = record;
    const { building, unitId, floor, door, doorId, storeId } = record;
    const home = { kind, community, rooms, parlors, bathrooms, kitchens, area, orientation, price, decoration };
    const owner = { ownerName, ownerPhone, ownerWeChat, ownerTelephone };
    const rentType = kind === 'rent' ? 1 : undefined;
    return enterHouse(
      this.world,
      { building, unitId, floor, door, doorId },
      { ...home, ...owner, rentType, storeId },
      recorder,
    );
  }
}

/** A house of the data bank is on offer again, with whoever proved it. */
function bringBack(world: World, house: House, { recorder, storeId, price }: RecordedHouse) {
  claim(world, house, recorder, storeId);
  if (price !== house.price) changePrice(house, price, recorder);
}
