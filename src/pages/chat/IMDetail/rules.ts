import type { HouseShareInfo } from '@/im/actions/opening';
import type { ImHouseCard } from '@/im/messageTypes';

export const NOT_SIGNED_IN = '当前未登录，不可发送消息～';
/** Counted as the phone counts them: most emoji are two. */
export const TEXT_LIMIT = 200;

const PRICE_IS_OPEN = '价格待定';

/** What stands there for a house whose price is not known. */
const UNIT_ALONE = /^\s*(万|元.*)?$/;

/** The number in its shortest form, and whatever of the text is left after as many characters. */
export function priceParts(housePrice: string) {
  const number = Number.parseFloat(housePrice);
  if (Number.isNaN(number)) return { price: UNIT_ALONE.test(housePrice) ? PRICE_IS_OPEN : housePrice, unit: '' };
  const price = String(number);
  return { price, unit: housePrice.slice(price.length) };
}

export const houseCardOf = (house: HouseShareInfo): ImHouseCard => ({
  houseNo: house.houseNo,
  houseId: house.houseId,
  houseType: house.houseType,
  name: house.houseName,
  desc: house.houseDesc,
  price: house.housePrice,
  image: house.houseImage ?? '',
  vr: house.houseIsVR ?? false,
});

/** Some keyboards write "[null]" for an emoji of their own. */
export const typedText = (next: string, previous: string) =>
  next.replace(previous, '') === '[null]' ? `${previous}[表情]` : next;

/** A flag is two letters; skin, variation and joined people belong to the sign before them. */
const LAST_CHARACTER = /(?:[\u{1f1e6}-\u{1f1ff}]{2}|.(?:\u20e3|\ufe0e|\ufe0f|[\u{1f3fb}-\u{1f3ff}]|\u200d.)*)$/su;

/** Takes away the last character as a reader sees it. */
export const withoutLastCharacter = (text: string) => text.replace(LAST_CHARACTER, '');
