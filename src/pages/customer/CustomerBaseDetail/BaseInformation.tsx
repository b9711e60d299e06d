/*
 * Lays out a customer's record as two cards of labelled rows, the main data first and further
 * personal details after it. Codes are turned into names and phone numbers are masked on the way,
 * and Row gives each line the same look and the same text for missing data. Rows become buttons
 * where there is something to do, namely copying the customer's number or calling. Calling is
 * offered just when the stored phone number of the user matches the one in the record.
 */
import Copy from 'lucide-react-native/icons/copy';
import Phone from 'lucide-react-native/icons/phone';
import Star from 'lucide-react-native/icons/star';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { callCustomer } from '@/component/shared/contact/callCustomer';
import { copyText } from '@/component/shared/contact/copyText';
import { dealKinds, demandKindsInOrder } from '@/component/shared/customers/customerKinds';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { HouseTypeLabel } from '@/component/shared/houseCards/HouseTypeLabel';
import { AppStorage } from '@/core/AppStorage';
import { customerFilterData } from '@/core/customerFilters/customerFilterData';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { SELECTLIST } from '@/core/pickerDictionaries';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { codesOf } from '@/core/utils/labels';
import { returnCustomGrade } from '@/core/utils/statusDictionaries';
import type { CustomerDetailRecord } from '@/services/customerRecords';
import { maskedPhone, sourceText } from '../parts/customerTexts';

interface Props {
  id: string;
  mainData: CustomerDetailRecord;
}

/**
 * Upper limit for the phone rows; further numbers are left out.
 */
const MOST_PHONES = 3;
const { customerSourceData, propertyData } = customerFilterData;

/**
 * Compares strictly, so a code of 0 can be found but a code given as a string can't match a
 * number. An unknown code gives undefined, which Row turns into its text for missing data.
 */
const nameOf = ({ value: options }: typeof propertyData, code?: number | null) =>
  options.find(({ value }) => value === code)?.name;

export function BaseInformation({ id, mainData }: Props) {
  const { custom, refId } = mainData;
  // The first number is labelled 手机号码 and those after it 备用号码1 and 备用号码2. Each number is also the
  // key of its row, so they should differ.
  const phones = codesOf(custom.tel).slice(0, MOST_PHONES);
  const deals = dealKinds(custom);
  const kinds = demandKindsInOrder(custom.requirementType);
  // mainData.tel is compared here, not custom.tel, which holds the customer's numbers. Without a
  // match a phone row gets neither the handler nor the icon. The number is masked in both cases.
  const isMaintainer = AppStorage.get('CellPhone') === mainData.tel;

  // Several values need care. No wishes means no stars, and a decisionMaker other than 1, even a
  // missing one, reads 否. An empty list of kinds passes a string, so Row can show its text for
  // missing data instead of an empty label list. buyAptitude is tested by type because 0 is a
  // valid code, and it is shifted by one: code 0 reads entry 1 of the list.
  return (
    <>
      <TitledCard title="客户信息">
        {deals.length > 0 && <HouseTypeLabel labelList={['成交', ...deals]} />}
        <View>
          <Row label="姓名" value={custom.name}>
            {Array.from({ length: custom.customerWishes ?? 0 }, (_, star) => (
              <Star key={star} size={ICON} color={GOLD} fill={GOLD} />
            ))}
          </Row>
          <Row label="客源编号" value={custom.no} onPress={() => copyText(custom.no)}>
            <Copy size={ICON} color={TEXT_COLOR.THEME} />
          </Row>
          <Row label="性别" value={custom.sex} />
          {phones.map((phone, index) => (
            <Row
              key={phone}
              label={index ? `备用号码${index}` : '手机号码'}
              value={maskedPhone(phone)}
              onPress={isMaintainer ? () => callCustomer({ id, tel: phone, refId }) : undefined}
            >
              {isMaintainer && <Phone size={ICON} color={TEXT_COLOR.THEME} />}
            </Row>
          ))}
          <Row label="微信号码" value={custom.weChatNo} />
          <Row label="客户等级" value={returnCustomGrade(custom.customGrade)} />
          <Row label="客户需求" value={kinds.length ? <HouseTypeLabel type={1} labelList={kinds} /> : ''} />
          <Row label="客户来源" value={nameOf(customerSourceData, custom.customerSource)} />
          <Row label="房源属性" value={nameOf(propertyData, custom.houseProperty)} />
          <Row label="决策人" value={custom.decisionMaker === 1 ? '是' : '否'} />
          <Row label="委托来源" value={sourceText(mainData)} />
          <Row label="首次委托时间" value={custom.createTime?.slice(0, 10)} />
          <Row label="备注" value={custom.remark} />
        </View>
      </TitledCard>
      <TitledCard title="更多信息">
        <View>
          <Row label="年龄" value={custom.customerAge} />
          <Row label="婚姻状况" value={custom.marriageInfo} />
          <Row
            label="购房资质"
            value={typeof custom.buyAptitude === 'number' ? SELECTLIST.buyAptitude[custom.buyAptitude + 1] : ''}
          />
          <Row label="名下房产" value={custom.customerHouseInfo} />
          <Row label="贷款记录" value={custom.loanRecord} />
          <Row label="备用联系人" value={custom.remark2} />
        </View>
      </TitledCard>
    </>
  );
}

interface RowProps {
  label: string;
  /**
   * A string is wrapped in a Text by Row. Other truthy values are rendered as they are, directly
   * inside the Pressable, so they have to be elements.
   */
  value?: ReactNode;
  /**
   * Its presence makes the row a button; without it the Pressable is disabled and has no role.
   */
  onPress?: () => unknown;
  /** Behind the value. */
  children?: ReactNode;
}

/**
 * The text for missing data appears for any falsy value, thus for an empty string as well as for
 * null and undefined. The link colour applies to text values alone, since an element brings its
 * own style.
 */
const Row = ({ label, value, onPress, children }: RowProps) => (
  <Pressable
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    disabled={!onPress}
    onPress={() => void onPress?.()}
    accessibilityRole={onPress ? 'button' : undefined}
  >
    <Text style={styles.label}>{label}</Text>
    {value && typeof value !== 'string' ? (
      value
    ) : (
      <Text style={[styles.value, onPress && styles.link]}>{value || '暂无数据'}</Text>
    )}
    {children}
  </Pressable>
);

/**
 * This and GOLD stand below the component that uses them. That works because they are read during
 * rendering, after the module has run to its end.
 */
const ICON = scaleSize(28);
const GOLD = '#F5A623';

/**
 * The label keeps its fixed width, which lines up the values. The value may shrink, so a long
 * remark wraps and the row grows beyond its minimum height instead of pushing out the icons.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(10),
    minHeight: scaleSize(84),
    paddingVertical: scaleSize(16),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  pressed: { opacity: 0.6 },
  label: { flexShrink: 0, width: scaleSize(196), fontSize: setSpText(28), color: TEXT_COLOR.T_999 },
  value: { flexShrink: 1, fontSize: setSpText(28), lineHeight: setSpText(40), color: TEXT_COLOR.TITLE },
  link: { color: TEXT_COLOR.THEME },
});
