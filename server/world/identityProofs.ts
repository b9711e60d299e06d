import { randomUUID } from 'node:crypto';
import { verifyIDCard } from '@/core/utils/idCard';
import { fail } from '../area';
import type { Account } from './people';
import { recordsOf } from './recordsOf';
import { tell } from './tell';
import type { World } from './world';

/** What somebody has handed in to prove who he is. */
export interface IdentityProof {
  id: string;
  name: string;
  number: string;
  /** Front and back of the identity card. */
  pictureIds: [front: string, back: string];
  /** When he did so, every time. */
  sentAt: number[];
}

const TRIES_OF_DAY = 5;
const REVIEW_LASTS = 60_000;

const proofs = recordsOf(() => new Map<Account, IdentityProof>());

/** Who was certified before has nothing on file but what his account says. */
export function identityProofOf(world: World, person: Account): IdentityProof | undefined {
  if (person.realNameStatus === 0) return undefined;
  const { userCode, name, certificateNumber: number } = person;
  const pictureIds: IdentityProof['pictureIds'] = [`document-${userCode}-4`, `document-${Number(userCode) + 1}-4`];
  return proofs(world).get(person) ?? { id: `person-${userCode}`, name, number, pictureIds, sentAt: [] };
}

export function proveIdentity(
  world: World,
  person: Account,
  { name, number, pictureIds }: Pick<IdentityProof, 'name' | 'number' | 'pictureIds'>,
) {
  const before = proofs(world).get(person);
  const { id = randomUUID(), sentAt = [] } = before ?? {};
  if (person.realNameStatus === 1) fail('您的认证正在审核中');
  if (person.realNameStatus === 2) fail('您已完成实名认证');
  if (sentAt.filter((at) => at >= new Date().setHours(0, 0, 0, 0)).length >= TRIES_OF_DAY) fail('每天最多可认证5次');
  if (!verifyIDCard(number)) fail('身份证号有误，请核对后重新提交');
  refuseColleaguesNumber(world, number, person.phone);
  const proof = { id, name, number, pictureIds, sentAt: [...sentAt, Date.now()] };
  proofs(world).set(person, proof);
  person.realNameStatus = 1;
  setTimeout(() => {
    if (proofs(world).get(person) === proof) reviewProof(world, person);
  }, REVIEW_LASTS).unref();
}

/** Compares waiting papers with the account, or takes the verdict that is given. */
export function reviewProof(world: World, person: Account, isHis?: boolean) {
  const proof = proofs(world).get(person);
  if (!proof || person.realNameStatus !== 1) return;
  if (isHis ?? (proof.name === person.name && isSameNumber(proof.number, person.certificateNumber))) {
    person.realNameStatus = 2;
    tell(world, [person], '系统消息', { title: '实名认证成功', content: '您提交的身份证件已通过审核。' });
  } else {
    person.realNameStatus = 3;
    const content = '您提交的姓名或身份证号与账号信息不符，请核对后重新认证。';
    tell(world, [person], '系统消息', { title: '实名认证失败', content });
  }
}

export const isSameNumber = (number: string, other: string) => number.toUpperCase() === other.toUpperCase();

/** An identity number stands for one person: whoever asks is known by his phone, and who has left is no colleague. */
export function refuseColleaguesNumber({ people }: World, number: string, phone: string) {
  const isTaken = people.some(
    (person) =>
      person.phone !== phone && person.employment !== 'gone' && isSameNumber(person.certificateNumber, number),
  );
  if (isTaken) fail('该证件号码已被其他账号使用');
}

/** A proof holds for its number alone: with another one somebody has to certify himself again. */
export function identityEntered(world: World, person: Account, number: string): Partial<Account> {
  if (isSameNumber(number, person.certificateNumber)) return {};
  if (!/^[\dxX]{18}$/.test(number)) fail('请输入正确的证件号码');
  refuseColleaguesNumber(world, number, person.phone);
  return { certificateNumber: number, realNameStatus: 0 };
}

/** The path of the page that certifies somebody at once, as who his account says: papers refused before count no more. */
export function realNamePage(world: World, person: Account) {
  const { certificateNumber } = person;
  const page = world.links.create({
    title: '个人实名认证',
    lines: [`姓名：${person.name}`, `手机号：${person.phone}`, '人脸识别须由账号本人完成。'],
    button: '开始人脸识别',
    done: '认证成功',
    act() {
      if (person.certificateNumber !== certificateNumber) {
        return world.links.withdraw(page, '您的证件号码已变更，请重新发起实名认证');
      }
      proofs(world).delete(person);
      person.realNameStatus = 2;
    },
  });
  return page;
}
