import { Validators } from '@/core/Validators';

export interface ProfileForm {
  name: string;
  cellPhone: string;
  certificateNumber: string;
  /** Of the uploaded files: the square portrait, and the upright one. */
  onePhotoId: string;
  photoId: string;
}

/** What is wrong with the first entry that cannot be saved. */
export function profileFault(form: ProfileForm, mayEditAvatars: boolean) {
  const { name, cellPhone, certificateNumber, onePhotoId, photoId } = form;
  if (!name) return '请输入姓名';
  if (!cellPhone) return '请输入手机号码';
  if (!Validators.checkout_mobliePhone(cellPhone)) return '请输入正确手机号码';
  if (!certificateNumber) return '请输入证件号码';
  if (/[^\dxX]/.test(certificateNumber)) return '请输入正确的证件号码';
  if (certificateNumber.length !== 18) return '证件号码不得少于18位';
  if (!mayEditAvatars || (!onePhotoId && !photoId)) return;
  if (!photoId) return '请上传3:4的头像';
  if (!onePhotoId) return '请上传1:1的头像';
}
