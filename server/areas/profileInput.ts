/*
 * Turns the profile a user sends into the part of his account that changes. A group of fields that
 * the configuration keeps closed is left out of the result without a refusal, while a bad value in
 * an open one stops the whole call, so the caller gets either a complete set of changes or none.
 */
import { Validators } from '@/core/Validators';
import type { PersonalInfo } from '@/services/personalCenterService';
import { fail } from '../area';
import { nameEntered, picturesEntered, textEntered, textRequired } from '../entered';
import { configuration } from '../world/configuration';
import { identityEntered } from '../world/identityProofs';
import type { Account, User } from '../world/people';
import type { World } from '../world/world';

/**
 * The user himself is skipped in the search, so sending his present number again passes.
 */
const phoneOf = ({ people }: World, user: User, phone: string) => {
  if (!Validators.checkout_mobliePhone(phone)) fail('请输入正确手机号码');
  return people.some((person) => person !== user && person.phone === phone) ? fail('该手机号已被其他账号使用') : phone;
};

/**
 * With no picture entered the result is an empty string, not undefined.
 */
const photoOf = (world: World, sent: unknown, before: string) =>
  picturesEntered(world, sent, { before, most: 1 })[0] ?? '';

/** What a user has changed of his own profile, as far as the network lets him. */
export function profileEntered(world: World, user: User, sent: Partial<PersonalInfo>): Partial<Account> {
  const opened = configuration.app_user_info('');
  if (!opened.available) fail('暂不支持修改个人信息');
  const text = (field: keyof PersonalInfo) => textEntered(sent[field]).trim();
  return {
    ...(opened.name && { name: textRequired(nameEntered(sent.name), '请输入姓名') }),
    ...(opened.phone && { phone: phoneOf(world, user, text('cellPhone')) }),
    ...(opened.certificate && identityEntered(world, user, text('certificateNumber'))),
    ...(opened.avatar && {
      photoId: photoOf(world, sent.onePhotoId, user.photoId),
      uprightPhotoId: photoOf(world, sent.photoId, user.uprightPhotoId),
    }),
  };
}
