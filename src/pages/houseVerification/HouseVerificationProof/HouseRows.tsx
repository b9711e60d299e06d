import Copy from 'lucide-react-native/icons/copy';
import { copyText } from '@/component/shared/contact/copyText';
import { InputRow } from '@/component/shared/forms/entryRows';
import type { VerifiedHouse } from '@/services/houseVerificationService';

const addressOf = ({ houseName = '', block = '', cell = '', floor = '', doorplate = '' }: VerifiedHouse) =>
  `${houseName}-${block}-${cell}-${floor}层-${doorplate}`;

/** Which house is to be proven. */
export function HouseRows({ house }: { house?: VerifiedHouse }) {
  const { houseCode, houseName } = house ?? {};
  return (
    <>
      <InputRow
        title="房源编号"
        editable={false}
        value={houseCode || '-'}
        icon={houseCode ? Copy : undefined}
        onIconPress={() => houseCode && copyText(houseCode)}
      />
      <InputRow title="房源名称" editable={false} value={houseName || '-'} />
      <InputRow title="物业地址" editable={false} numberOfLines={2} value={house ? addressOf(house) : '-'} />
    </>
  );
}
