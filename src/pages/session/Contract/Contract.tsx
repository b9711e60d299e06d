/*
 * Fills LegalText with the user agreement. `from` decides the page header and nothing else: 1
 * gives one header, another value or none gives the other. Strings within one section must differ,
 * because LegalText uses them as keys.
 */
import type { ScreenProps } from '@/core/routes';
import { LegalText } from './LegalText';

/** `from` is 1 where somebody binds the account that he is paid on. */
export default function Contract({ params: { from } }: ScreenProps<{ from?: number }>) {
  return (
    <LegalText
      header={from === 1 ? '用户授权协议' : '用户协议'}
      title="VUva 用户协议"
      sections={[
        ['一、协议范围', '本协议约定您使用本应用所提供的房源、客源、合同及沟通等工作功能时的权利与义务。'],
        [
          '二、账号',
          '账号由您所在的公司开通，仅供您本人使用。请妥善保管登录密码与短信验证码，不要转借他人。',
          '您离职或岗位变动后，公司可以调整或停用您的账号。',
        ],
        [
          '三、使用规范',
          '您录入的房源、客户与合同信息应当真实、准确，并已取得相关人员的同意。',
          '业主与客户的联系方式只能用于促成其委托的交易，不得导出、转让或用于其他目的。',
        ],
        ['四、内容', '您上传的照片、视频与文字应为您有权使用的内容。违反法律法规或公司制度的内容将被移除。'],
        ['五、责任', '因网络、设备或不可抗力造成的服务中断，我们会尽快恢复。因违反本协议造成的损失由责任方承担。'],
        ['六、变更', '协议更新后会在应用内公布，继续使用即表示您接受更新后的内容。'],
      ]}
    />
  );
}
