import { StyleSheet, View } from 'react-native';
import { Cell } from '@/component/PQComponent/Cell';
import { scaleSize } from '@/core/metrics';
import type { CompanyRecord } from '@/services/expansionService';
import { DividerLine } from '../details/DividerLine';

/** Who the company is, who stands for it, and where it works. */
export const CompanyFacts = ({ company }: { company: CompanyRecord }) => (
  <View style={styles.card}>
    <Fact title="公司名称：" value={company.name} />
    <Fact title="统一社会信用代码：" value={company.uccCode} />
    <DividerLine />
    <Fact title="公司法人：" value={company.legalPerson} />
    <Fact title="联系电话：" value={company.legalPersonPhone} />
    <Fact title="证件类型：" value={company.certificateType && '身份证'} />
    <Fact title="身份证号：" value={company.certificateCode} />
    <DividerLine />
    <Fact title="品牌：" value={company.brandName} />
    <Fact title="区：" value={company.countryName} />
    <Fact title="商圈：" value={company.tradeName} />
    <Fact title="具体地址：" value={company.address} />
  </View>
);

const Fact = ({ title, value }: { title: string; value?: string | number | null }) => (
  <Cell title={title} content={value || '暂无数据'} numberOfLines={10} />
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: scaleSize(32), paddingVertical: scaleSize(16), backgroundColor: '#FFFFFF' },
});
