import dayjs from 'dayjs';
import { GIVE_UP, type GiveUpType, SURVEY_STATUS, type SurveyStatus } from '@/core/surveyStatus';
import type { SurveyType } from '@/services/surveyService';
import { fail } from '../area';
import type { BankStatus } from './dataBank';
import {
  DAY,
  HOUSE_STATUS,
  HOUSE_TAG,
  type House,
  isOnMarket,
  isUnderContract,
  planOf,
  roomPictures,
  showPhotos,
} from './houses';
import { namedHouse, surveyDone } from './messageTexts';
import type { Account } from './people';
import { tell } from './tell';
import type { World } from './world';

/** When a photographer is at a house. */
export interface Slot {
  startsAt: number;
  endsAt: number;
}

export interface SurveyOrder extends Slot {
  id: string;
  /** What people quote. */
  number: string;
  type: SurveyType;
  house: House;
  photographer: Account;
  booker: Account;
  note: string;
  status: SurveyStatus;
  createdAt: number;
  /** Its time was changed, which can be done once. */
  isMoved: boolean;
  giveUpType?: GiveUpType;
  /** When photos or tour will have been made of what was shot. */
  readyAt?: number;
  vrRejections: { by: Account; at: number; reason: string }[];
}

export interface Feedback {
  at: number;
  by: Account;
  text: string;
}

type Booking = Pick<SurveyOrder, 'type' | 'house' | 'photographer' | 'booker' | 'note' | 'createdAt'> & Slot;

const HOUR = 3_600_000;
/** Photos and tours are made outside the app. */
const MAKING = 5 * 60_000;
const FIRST_HOUR = 9;
const SLOTS = 9;
const PICTURES = 6;

const midnight = (at: number) => new Date(at).setHours(0, 0, 0, 0);

/** The hours of a day in which surveys can be. */
export const slotsOf = (day: number): Slot[] =>
  Array.from({ length: SLOTS }, (_, index) => {
    const startsAt = midnight(day) + (FIRST_HOUR + index) * HOUR;
    return { startsAt, endsAt: startsAt + HOUR };
  });

const reasonOfBank: Partial<Record<BankStatus, GiveUpType>> = { 3: GIVE_UP.invalid, 4: GIVE_UP.reported };

const { booked, shooting, shot, awaitingVr, done, cancelled, withdrawn } = SURVEY_STATUS;

export const isOver = ({ status }: SurveyOrder) => status >= done;
export const isDropped = ({ status }: SurveyOrder) => status === cancelled || status === withdrawn;

/** The orders of all photographers. A house has one open order at most. */
export class Surveys {
  private readonly orders: SurveyOrder[] = [];
  private readonly openOf = new Map<House, SurveyOrder>();
  private readonly feedback = new Map<string, Feedback[]>();

  constructor(private readonly world: World) {}

  get all(): readonly SurveyOrder[] {
    for (const house of this.openOf.keys()) this.settle(house);
    return this.orders;
  }

  /** The order that waits for its survey, or for what is made of it. */
  openOrder(house: House) {
    this.settle(house);
    return this.openOf.get(house);
  }

  isBookable(house: House) {
    return isOnMarket(house) && !this.openOrder(house);
  }

  /** What holds a photographer's slot. */
  inSlot(photographer: Account, { startsAt, endsAt }: Slot) {
    return this.all.find(
      (order) =>
        order.photographer === photographer && !isDropped(order) && order.startsAt < endsAt && order.endsAt > startsAt,
    );
  }

  /** Puts an order on record as it stands. */
  add(booking: Booking, state: Partial<SurveyOrder> = {}) {
    const place = String(this.orders.length + 1);
    const order: SurveyOrder = {
      ...booking,
      id: `survey-${place}`,
      number: `SK${place.padStart(7, '0')}`,
      status: booked,
      isMoved: false,
      vrRejections: [],
      ...state,
    };
    this.orders.push(order);
    if (!isOver(order)) this.openOf.set(order.house, order);
    return order;
  }

  book(booking: Booking) {
    if (!this.isBookable(booking.house)) fail('该房源暂不可预约实勘');
    this.claimSlot(booking.photographer, booking);
    const order = this.add(booking);
    this.tellOf(order, '实勘预约', `${booking.booker.name}预约了实勘`, booking.booker);
    return order;
  }

  move(order: SurveyOrder, slot: Slot, by: Account) {
    if (order.isMoved) fail('预约时间只能修改一次');
    this.claimSlot(order.photographer, slot, order);
    Object.assign(order, slot, { isMoved: true });
    this.tellOf(order, '实勘改期', '实勘时间已修改', by);
  }

  /** Whom people of a city may book. */
  photographersIn(region: string) {
    return this.world.staff.filter(({ posts }) => posts.some((post) => post.role === 'SK' && post.region === region));
  }

  /** A photographer leaves or is sealed: colleagues go to the houses that he has not shot yet, and tours are made of what he has. */
  passOnFrom(leaver: Account) {
    for (const order of this.all) {
      if (order.photographer !== leaver || isOver(order)) continue;
      if (order.status === shot && !order.readyAt) this.makeTour(order);
      if (order.status <= shooting) this.passOn(order);
    }
  }

  /** At its time, or as soon after it as somebody is free. */
  private passOn(order: SurveyOrder) {
    const { photographer: leaver, house, startsAt } = order;
    const now = Date.now();
    const colleagues = this.photographersIn(house.community.area.region);
    const slots = [now, now + DAY].flatMap(slotsOf).filter((slot) => slot.startsAt >= Math.max(startsAt, now));
    for (const slot of slots) {
      const photographer = colleagues.find((colleague) => !this.inSlot(colleague, slot));
      if (!photographer) continue;
      Object.assign(order, slot, { photographer, status: booked });
      const title = slot.startsAt === startsAt ? '实勘预约' : '实勘改期';
      return this.tellOf(order, title, `${leaver.name}的实勘改由${photographer.name}负责`);
    }
    this.drop(order, GIVE_UP.other);
  }

  /** Whoever is at the house then, and whoever waits for it there. */
  private tellOf(order: SurveyOrder, title: '实勘预约' | '实勘改期' | '实勘取消', what: string, by?: Account) {
    const { house, photographer, booker, startsAt } = order;
    const content = `${what}：${dayjs(startsAt).format('M月D日 HH:mm')}，房源${namedHouse(house)}。`;
    tell(this.world, [photographer, booker, house.roles.maintainer], '房源', { title, content, house }, by);
  }

  private claimSlot(photographer: Account, slot: Slot, own?: SurveyOrder) {
    const isSlot = slotsOf(slot.startsAt).some(
      ({ startsAt, endsAt }) => startsAt === slot.startsAt && endsAt === slot.endsAt,
    );
    const lastDay = midnight(Date.now()) + 2 * DAY;
    if (!isSlot || slot.startsAt < Date.now() || slot.startsAt >= lastDay) fail('该时间段不可预约，请重新选择');
    const taken = this.inSlot(photographer, slot);
    if (taken && taken !== own) fail('该时间段已被预约，请重新选择');
  }

  /** Photos are made by themselves; a tour waits until its photographer asks for it. */
  endShooting(order: SurveyOrder) {
    order.status = shot;
    if (order.type === 0) order.readyAt = Date.now() + MAKING;
  }

  makeTour(order: SurveyOrder) {
    order.status = awaitingVr;
    order.readyAt = Date.now() + MAKING;
  }

  /** Without a person it has lapsed by itself. */
  drop(order: SurveyOrder, giveUpType: GiveUpType, by?: Account) {
    Object.assign(order, { status: by ? cancelled : withdrawn, giveUpType });
    this.openOf.delete(order.house);
    this.tellOf(order, '实勘取消', by ? `${by.name}取消了实勘` : '实勘已失效', by);
  }

  /** The house has new pictures, or its tour; whoever has asked for them or looks after it hears of that. */
  finish(order: SurveyOrder) {
    const { house, photographer, booker, type } = order;
    order.status = done;
    this.openOf.delete(house);
    // A deal that has begun is shared with whoever had the part before.
    const isTaken = isUnderContract(house) && house.roles.survey;
    if (!isTaken && (type === 0 || !house.pictureIds.length)) house.roles.survey = photographer.id;
    if (!house.pictureIds.length) showPhotos(house, roomPictures(house.id, PICTURES));
    house.floorPlanId ??= planOf(house);
    if (type === 1 && !house.tags.includes(HOUSE_TAG.vr)) house.tags.push(HOUSE_TAG.vr);
    tell(this.world, [booker, house.roles.maintainer], '房源', surveyDone(house));
  }

  /** Does at once what the photographer waits for. */
  finishFor(photographer: Account) {
    for (const order of this.openOf.values()) {
      if (order.photographer === photographer && order.readyAt) this.finish(order);
    }
  }

  /** What has happened to the open order of a house since somebody last looked. */
  settle(house: House, now = Date.now()) {
    const order = this.openOf.get(house);
    if (!order) return;
    const { readyAt, status, isMoved } = order;
    const nextMorning = midnight(order.startsAt) + DAY + 7 * HOUR;
    if (house.bank) this.drop(order, reasonOfBank[house.bank.status] ?? GIVE_UP.inDataBank);
    else if (house.status === HOUSE_STATUS.dealt) this.drop(order, GIVE_UP.sold);
    else if (readyAt && readyAt <= now) this.finish(order);
    else if (status <= shooting && nextMorning <= now) {
      this.drop(order, isMoved ? GIVE_UP.notShotAfterChange : GIVE_UP.notUploaded);
    }
  }

  /** The newest first. */
  feedbackOn(house: House): readonly Feedback[] {
    return this.feedback.get(house.id) ?? [];
  }

  addFeedback(house: House, feedback: Feedback) {
    this.feedback.set(house.id, [feedback, ...this.feedbackOn(house)]);
  }
}
