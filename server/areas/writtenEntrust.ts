/*
 * Keeps the owner's mandate to sell or let a house, either as a paper filed by an agent or as an
 * online agreement signed through a link in a text message. Online, the agent gets the signatories
 * with masked numbers and sends his choice back; send then files an unsigned agreement, enters it
 * as proof and texts the link, whose act marks it signed and judges the proof. Filing anew first
 * withdraws the link of the agreement before. The pause between messages is kept by phone number,
 * across agents and houses.
 */
import { DEFAULT_API } from '@/core/api';
import {
  hypStatusEnum,
  nameOf,
  onlyOneHouseEnum,
  PropertyYearsEnum,
  priceIncludesEnum,
  rentConditionEnum,
  SIGNED_ON_PAPER,
  SIGNED_ONLINE,
  userRightGetMethodEnum,
} from '@/core/entrustDictionaries';
import { phoneNumberAnonymous } from '@/core/utils/text';
import type { EntrustHouse, OnlineEntrustment, PaperEntrustment, Signatory } from '@/services/entrustRecords';
import { type Area, type Call, fail } from '../area';
import { fieldsEntered } from '../entered';
import { propertyAddressOf } from '../world/contractPaper';
import { type HousePaper, isHolder } from '../world/housePapers';
import { isColleaguesPhone, judgeProof, PROOF_WAY, proveByPaper } from '../world/houseProofs';
import { maySeeProtected } from '../world/houseRights';
import type { House } from '../world/houses';
import { pdfFile } from '../world/pdf';
import { recordsOf } from '../world/recordsOf';
import type { World } from '../world/world';
import { houseNamed } from './houseRecord';
import { onlineAgreement, paperAgreement, paperEntered } from './paperInput';

type Asker = Pick<Call, 'origin' | 'world'>;
type Agreement = HousePaper<'entrust'>;

/** The people of the house to whom a signing request may go. */
const signatoriesOf = ({ ownerName, ownerPhone, otherContact }: House): Signatory[] => [
  { delegateUserName: ownerName, phone: ownerPhone, isOwner: true },
  ...(otherContact ? [{ delegateUserName: otherContact.name, phone: otherContact.phone, isOwner: false }] : []),
];

/** Choosing somebody to sign gives nobody his number. */
const withMaskedPhone = (signatory: Signatory): Signatory => ({
  ...signatory,
  phone: phoneNumberAnonymous(signatory.phone),
});

/**
 * Both the PDF and the signing page take their text from here, so the owner signs the same lines
 * that are put on file.
 */
function linesOf({ house }: Agreement, record: OnlineEntrustment) {
  const price = house.kind === 'trade' ? `${record.housePrice}万元` : `${record.houseRentPrice}元/月`;
  const facts: [string, unknown][] = [
    ['房源编号', house.code],
    ['房屋坐落', propertyAddressOf(house)],
    ['委托方', record.delegateName],
    ['身份证号码', record.delegateIdNum],
    ['房屋所有权证号', record.houseOwnershipNum],
    ['土地使用权证号', record.landUseNum],
    ['产权年限', nameOf(PropertyYearsEnum, record.propertyYears)],
    ['江苏省内唯一住房', nameOf(onlyOneHouseEnum, record.onlyOneHouse)],
    ['抵押状况', nameOf(hypStatusEnum, record.hypStatus)],
    ['土地使用权取得方式', nameOf(userRightGetMethodEnum, record.userRightGetMethod)],
    ['委托期限', `${record.startTime} 至 ${record.endTime}`],
    [house.kind === 'trade' ? '委托出售价格' : '委托出租价格', price],
    ['价格包含', nameOf(priceIncludesEnum, record.isInclude)],
    ['租赁情况', nameOf(rentConditionEnum, record.houseRentCondition)],
    ['签署人', record.delegateSignName],
  ];
  // Facts without a value are dropped, so an unanswered question leaves no bare label.
  return facts.filter(([, value]) => value).map(([label, value]) => `${label}：${value}`);
}

/** The address of what was agreed, which nobody can guess. */
export function agreementAt(paper: Agreement, { world, origin }: Asker) {
  const { online } = paper.content;
  // A mandate on paper has no online part, and gets an empty address.
  if (!online) return '';
  // The PDF is made at the first request and its id kept, so later requests give the same address.
  // send files a new online part without pdfId, so a changed agreement gets a PDF of its own.
  online.pdfId ??= world.upload(pdfFile('房屋委托协议', linesOf(paper, online.record)));
  return `${origin}/img/${online.pdfId}`;
}

/** A changed agreement is signed through its own link alone. */
function withdrawLink({ content: { online } }: Agreement, { links }: World) {
  // An agreement whose link was never made has nothing to withdraw.
  if (online?.link) links.withdraw(online.link, '该协议已变更，请使用最新收到的链接签署');
}

/**
 * In milliseconds: one minute.
 */
const PAUSE = 60_000;

/** When each number was last sent an agreement, whoever has sent it. */
const lastSent = recordsOf(() => new Map<string, number>());

function refuseIfJustSent(world: World, phone = '') {
  // A number without an entry counts as sent at 0 and passes. After a sending, 59.999 seconds
  // later is still refused and exactly 60 seconds later is allowed.
  if ((lastSent(world).get(phone) ?? 0) + PAUSE > Date.now()) fail('委托协议刚刚发送过，请一分钟后再发送');
}

function sendLink(paper: Agreement, { world, origin }: Asker) {
  const { online } = paper.content;
  if (!online) return;
  const { delegateSignName = '', delegateSignPhone = '' } = online.record;
  // An existing link is kept, so sending again texts the same address and the earlier message
  // still leads to the agreement.
  online.link ??= world.links.create({
    title: '房屋委托协议',
    lines: linesOf(paper, online.record),
    button: '确认签署',
    done: '签署完成',
    // The act holds on to this agreement, not to whichever is on file when the owner signs. That
    // is why a link must be withdrawn once its agreement is replaced.
    act: () => {
      online.isSigned = true;
      judgeProof(paper.house, paper, true, { at: Date.now() });
    },
  });
  // The entry is stored under the full number, and refuseIfJustSent must be given that same form;
  // a masked number would find no entry.
  lastSent(world).set(delegateSignPhone, Date.now());
  world.sms.sendLink(delegateSignPhone, `${delegateSignName}，请签署房屋委托协议`, `${origin}${online.link}`);
}

/** 1 sale, 2 rent. */
const houseOf = ({ world }: Pick<Call, 'world'>, { houseId, houseType }: { houseId?: unknown; houseType?: unknown }) =>
  houseNamed({ world, ids: [Number(houseType) === 1 ? 'trade' : 'rent', String(houseId)] });

/** The sending changes an agreement that was sent before. */
const CHANGE = 2;

/** Why the owner cannot sign on his phone; the agreement names address and owner. */
function refusalOfOnline(house: House, { user }: Pick<Call, 'user'>) {
  // Any usage other than 1 rules out signing online, whoever asks.
  if (house.usage !== 1) return '商业用房暂不支持线上签署委托，请上传线下签署的协议';
  return maySeeProtected(house, user) ? undefined : '该房源已申请保护，请上传线下签署的协议';
}

/** The owner's mandate: on paper, or signed on his phone. */
export const writtenEntrustArea: Area = ({ get, post, world }) => {
  const { housePapers } = world;

  const mayFile = (house: House, { user }: Pick<Call, 'user'>) => {
    const refusal = housePapers.refusal(house, 'entrust', user);
    if (refusal) fail(refusal);
  };
  // The right to file is checked first, so its refusal is the one shown when both apply.
  const maySignOnline = (house: House, call: Pick<Call, 'user'>) => {
    mayFile(house, call);
    const refusal = refusalOfOnline(house, call);
    if (refusal) fail(refusal);
  };

  get(DEFAULT_API.WRITTEN_ENTRUST_HOUSE, (call): EntrustHouse => {
    const house = houseOf(call, call.query);
    const stored = housePapers.of(house, 'entrust');
    // Whoever may not read the paper still learns the house, the way of signing and any reason
    // against signing online; just the paper's content is held back.
    const isReadable = stored && housePapers.mayRead(stored, call.user);
    const noChooseReson = refusalOfOnline(house, call);
    // Paper is proposed when online signing is ruled out or a paper is already on file, otherwise
    // signing online.
    return {
      houseCode: house.code,
      name: house.community.name,
      noChooseReson,
      delegateType: noChooseReson || stored?.content.paper ? SIGNED_ON_PAPER : SIGNED_ONLINE,
      offlineEntrustmentData: isReadable ? stored.content.paper : undefined,
    };
  });

  post<PaperEntrustment & { houseId: string; exchangeMoney?: string }>(DEFAULT_API.WRITTEN_ENTRUST, (call) => {
    // These two are split off because they are not passed on as fields of the agreement.
    const { houseId, exchangeMoney, ...sent } = call.body;
    const house = houseNamed(call, houseId);
    mayFile(house, call);
    const before = housePapers.of(house, 'entrust');
    const paper = paperEntered(call, paperAgreement, sent, before?.content.paper);
    // proofs of a house name the price in 元
    const housePrice = paper.housePrice ?? (exchangeMoney && Number(exchangeMoney) / 10_000);
    // The old link is withdrawn only after the new paper has been read, so an entry refused up to
    // here leaves it working.
    if (before) withdrawLink(before, world);
    // A price of the paper itself comes first. Otherwise an exchangeMoney of 1500000 has become
    // 150 by now, and an empty text, a zero or something that is no number is stored as no price.
    const filed = { paper: { ...paper, housePrice: housePrice || undefined } };
    // The paper is filed first, as an argument, and what file returns is then entered as proof.
    proveByPaper(
      house,
      housePapers.file(house, 'entrust', call.user, filed, { storeId: call.user.storeId }),
      PROOF_WAY.agreement,
    );
  });

  get(DEFAULT_API.WRITTEN_ENTRUST_SIGNATORIES, (call): Signatory[] => {
    const house = houseOf(call, call.query);
    maySignOnline(house, call);
    return signatoriesOf(house).map(withMaskedPhone);
  });

  // The agent was given masked numbers, so both sides are compared masked, together with the name.
  // What comes back is the contact from the house with the full number, which the message needs.
  const ownSignatory = (house: House, { delegateSignName, delegateSignPhone }: OnlineEntrustment) =>
    signatoriesOf(house).find(
      ({ delegateUserName, phone }) =>
        delegateUserName === delegateSignName &&
        phoneNumberAnonymous(phone) === phoneNumberAnonymous(delegateSignPhone),
    ) ?? fail('签署人不是该房源的联系人');

  const send = (call: Call<OnlineEntrustment>) => {
    const record = fieldsEntered(onlineAgreement, call.body);
    const house = houseOf(call, record);
    maySignOnline(house, call);
    const { delegateUserName, phone } = ownSignatory(house, record);
    // Refused before anything is filed, so an agreement cannot go to the phone of somebody on the
    // staff.
    if (isColleaguesPhone(world, phone ?? '')) fail('签署人号码为在职人员的号码，请上传线下签署的协议');
    const before = housePapers.of(house, 'entrust');
    // A change is refused once the owner has signed; before that it may replace the agreement.
    if (record.operateType === CHANGE && before?.content.online?.isSigned) fail('业主已签署，该协议不可修改');
    // This refusal also comes before the withdrawal, so a second sending within the minute leaves
    // the first link working.
    refuseIfJustSent(world, phone);
    if (before) withdrawLink(before, world);
    // Name and number are taken from the house and replace what was sent, so the record holds the
    // full number for later sendings.
    const agreed = { ...record, houseCode: house.code, delegateSignName: delegateUserName, delegateSignPhone: phone };
    const { user } = call;
    housePapers.file(
      house,
      'entrust',
      user,
      { online: { record: agreed, isSigned: false } },
      { storeId: user.storeId },
    );
    // Read back from the store because sendLink writes the link into the agreement it is given,
    // and withdrawLink later looks for it in the filed one.
    const filed = housePapers.of(house, 'entrust');
    if (!filed) return;
    proveByPaper(house, filed, PROOF_WAY.agreement);
    sendLink(filed, call);
  };
  // Both addresses run the same steps, so a call to either files an agreement and texts a link.
  post(DEFAULT_API.WRITTEN_ENTRUST_ONLINE, send);
  post(DEFAULT_API.SEND_ON_LINE_WRITTEN_ENTRUST_VERIFY, send);

  get(DEFAULT_API.WRITTEN_ENTRUST_ONLINE, (call): OnlineEntrustment => {
    const stored = housePapers.of(houseOf(call, call.query), 'entrust');
    if (!stored?.content.online) return fail('委托协议不存在');
    if (!housePapers.mayRead(stored, call.user)) fail('暂无权限查看该证件');
    const { record } = stored.content.online;
    // The copy is masked while the stored record keeps the full number, which sending again
    // depends on.
    return { ...record, delegateSignPhone: phoneNumberAnonymous(record.delegateSignPhone) };
  });

  post<{ houseId: string; houseType: number; phone?: string }>(DEFAULT_API.WRITTEN_ENTRUST_ONLINE_AGAIN, (call) => {
    const house = houseOf(call, call.body);
    mayFile(house, call);
    const stored = housePapers.of(house, 'entrust');
    // Needs an agreement that is online and still unsigned; a paper or a signed one has nothing
    // left to send.
    if (!stored?.content.online || stored.content.online.isSigned) return fail('该协议无需签署');
    if (!isHolder(stored, call.user)) fail('仅委托人可重新发送');
    // Shares the pause with send, so a repeat right after the first message is refused too.
    refuseIfJustSent(world, stored.content.online.record.delegateSignPhone);
    sendLink(stored, call);
  });
};
