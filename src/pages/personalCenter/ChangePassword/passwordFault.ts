import { followsPasswordRule, PASSWORD_HINT } from '@/core/passwordRule';

interface PasswordChange {
  oldPassWord: string;
  newPassWord: string;
  newPassWordConfirm: string;
}

/** What the user must mend before the change is sent. */
export function passwordFault({ oldPassWord, newPassWord, newPassWordConfirm }: PasswordChange) {
  if (newPassWord !== newPassWordConfirm) return '两次新密码不一致！';
  if (!followsPasswordRule(newPassWord)) return PASSWORD_HINT;
  if (oldPassWord === newPassWord) return '旧密码和新密码不能一致';
  return undefined;
}
