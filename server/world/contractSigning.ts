import { CONTRACT_STATUS, OUTDATED_TERMS } from '@/core/contractStatus';
import { lineSignStatus, partyCodes } from '@/core/partyCodes';
import { fail } from '../area';
import { linesOf } from './contractPaper';
import { photosOf } from './contractPhotos';
import { askForReview, handInSplit } from './contractReviews';
import {
  type Contract,
  type ContractParty,
  carriersOf,
  houseStatusWith,
  type Signing,
  statusOf,
  takeStep,
  withdrawPrint,
} from './contracts';
import { HOUSE_STATUS, isUnderContract } from './houses';
import type { Account } from './people';
import { tell } from './tell';
import type { World } from './world';

export type SignedKind = 'sale' | 'rent';
type Signature = Signing['signatures'][number];

const titles: Record<SignedKind, string> = { sale: '房屋买卖合同', rent: '房屋租赁合同' };

/** The code of each party, which tells his side and role. */
export function codedParties({ kind, parties }: Contract): { code: number; party: ContractParty }[] {
  const codes = partyCodes[kind === 'rent' ? 'rent' : 'sale'];
  return parties.map((party) => {
    const { side, role } = party;
    const place = parties.filter((each) => each.side === side && each.role === role).indexOf(party);
    return { party, code: codes[side][role ?? 'main'][place] };
  });
}

/** Whether a telephone number has an account of the consumer app; a few have none. */
export const hasConsumerAccount = (phone: string) => !phone.endsWith('7') || Number(phone.slice(-3, -1)) % 4 !== 0;

export const isWithParties = (contract: Contract) =>
  Boolean(contract.signing) && statusOf(contract) === CONTRACT_STATUS.sealed;

/** A sale is sent once its review has passed, a rental as soon as there is a PDF of its terms. */
export function canBeSent(contract: Contract) {
  const { approved, drafted } = CONTRACT_STATUS;
  const isWritten = !contract.draft || contract.draft.paper === 'newest';
  return isWritten && statusOf(contract) === (contract.kind === 'sale' ? approved : drafted);
}

/** Several may draft a lease of one house: the first that is sent takes it, and none can be while it is off the market. */
export function obstacleTo(contract: Contract) {
  const { kind, house } = contract;
  if (kind !== 'rent') return undefined;
  if (house.bank) return '该房源已在资料盘，不能签约';
  const isOthers = isUnderContract(house) && houseStatusWith(contract) === HOUSE_STATUS.onMarket;
  return isOthers ? '该房源已有其他合同在签约或已成交' : undefined;
}

/** Of a signature the agent hears at once, for the last one leaves something to do for him. */
function sign(world: World, contract: Contract, signature: Signature) {
  Object.assign(signature, { status: lineSignStatus.signed, at: Date.now() });
  const { signing, house, number } = contract;
  const next = signing && isSignedByAll(signing) ? '所有人已签署，请确认签署完成。' : '';
  const content = `${signature.party.name}已签署合同${number}（房源${house.code}）。${next}`;
  tell(world, [...carriersOf(world, contract), signing?.by], '签约', { title: '合同签字提醒', content, house });
}

/** Asks everybody chosen for his signature, each on a page of his own. */
export function requestSignatures(world: World, contract: Contract, parties: ContractParty[], by: Account, at: number) {
  const terms = linesOf(contract);
  const codes = new Map(codedParties(contract).map(({ code, party }) => [party, code]));
  const signing: Signing = { by, at, signatures: [] };
  for (const party of parties) {
    const link = world.links.create({
      title: titles[contract.kind as SignedKind],
      lines: [...terms, `签署人：${party.name}`],
      button: '确认签署',
      done: '签署完成',
      act: () => sign(world, contract, signature),
    });
    const signature: Signature = { party, code: codes.get(party) ?? 0, status: lineSignStatus.waiting, link };
    signing.signatures.push(signature);
  }
  contract.signing = signing;
  return signing;
}

/** Why the terms that were read are not those to send. */
function refuseUnread(contract: Contract, revision?: number) {
  const isDraft = statusOf(contract) === CONTRACT_STATUS.drafted;
  if (isWithParties(contract)) fail('合同已发送签署，请勿重复发送', OUTDATED_TERMS);
  if (isDraft && contract.draft && contract.draft.paper !== 'newest') {
    fail('请先“预览/生成合同”生成最新合同，再发送', OUTDATED_TERMS);
  }
  if (revision && revision !== contract.revision) fail('合同已被修改，请核对后重新发送', OUTDATED_TERMS);
}

/**
 * Seals a contract and sends it to its parties, and to those who speak for them where they were chosen. `revision` names the
 * terms that were read.
 */
export function sendContract(
  world: World,
  contract: Contract,
  chosen: number[],
  by: Account,
  origin: string,
  revision?: number,
) {
  refuseUnread(contract, revision);
  if (!canBeSent(contract)) fail('该合同当前状态不能发送签署');
  const obstacle = obstacleTo(contract);
  if (obstacle) fail(obstacle);
  const receivers = codedParties(contract).filter(({ party, code }) => party.role !== 'agent' || chosen.includes(code));
  const missing = receivers.find(({ party }) => !hasConsumerAccount(party.phone));
  if (missing) fail(`${missing.party.name}的手机号未匹配到找房app账号`);
  const { signatures } = requestSignatures(
    world,
    contract,
    receivers.map(({ party }) => party),
    by,
    Date.now(),
  );
  withdrawPrint(world, contract, '该合同已改为线上签署');
  takeStep(world, contract, 'sealed');
  contract.revision += 1;
  contract.lastForm = undefined;
  for (const { party, link } of signatures) {
    world.sms.sendLink(party.phone, `${party.name}，请签署合同${contract.number}`, `${origin}${link}`);
  }
}

export const isSignedByAll = ({ signatures }: Signing) =>
  signatures.every(({ status }) => status === lineSignStatus.signed);

/** All papers are there, so what comes next begins by itself: the review of a rental's papers, or of a sale's split. */
export function fileSigned(world: World, contract: Contract) {
  takeStep(world, contract, 'filed');
  if (contract.kind === 'sale') return void handInSplit(world, contract);
  contract.photos = photosOf(contract);
  askForReview(world, contract);
}

/** The PDF with all signatures is the main body, so nothing has to be handed in. */
export function completeSigning(world: World, contract: Contract) {
  const { signing } = contract;
  if (!signing || statusOf(contract) !== CONTRACT_STATUS.sealed) return fail('该合同当前状态不能确认签署完成');
  if (!isSignedByAll(signing)) fail('还有签署人未签署，暂不能确认签署完成');
  signing.completedAt = Date.now();
  fileSigned(world, contract);
}
