/*
 * Lists the fields of a company record on one white card: name and credit code first, then the
 * legal person, then brand and location, with dividers between. Each row goes through the local
 * `Fact`, so missing values read the same everywhere on the card.
 */
import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import type { CompanyRecord } from '@/services/expansionService';
import { DividerLine } from '../details/DividerLine';
import { FactList, FactRow } from '../details/FactRow';

/** Who the company is, who stands for it, and where it works. */
export const CompanyFacts = ({ company }: { company: CompanyRecord }) => (
  <View style={styles.card}>
    <Fact label="公司名称：" value={company.name} />
    <Fact label="统一社会信用代码：" value={company.uccCode} />
    <DividerLine />
    <FactList>
      <Fact label="公司法人：" value={company.legalPerson} />
      <Fact label="联系电话：" value={company.legalPersonPhone} />
      <Fact label="证件类型：" value={company.certificateType && '身份证'} />
      <Fact label="身份证号：" value={company.certificateCode} />
      <DividerLine />
      <Fact label="品牌：" value={company.brandName} />
      <Fact label="区：" value={company.countryName} />
      <Fact label="商圈：" value={company.tradeName} />
      <Fact label="具体地址：" value={company.address} />
    </FactList>
  </View>
);

/**
 * Uses `||`, so an empty string and 0 count as missing, just like null and undefined.
 */
const Fact = ({ label, value }: { label: string; value?: string | number | null }) => (
  <FactRow label={label} value={value || '暂无数据'} />
);

/**
 * The gap separates only the direct children of the card; the rows inside `FactList` are not
 * spaced by it.
 */
const styles = StyleSheet.create({
  card: {
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    backgroundColor: '#FFFFFF',
  },
});
