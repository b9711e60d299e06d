/*
 * Lays out the facts of one project record as three titled cards of label and value rows: basics,
 * planning and facilities. The record comes whole through the route params, so nothing is loaded
 * here and the page shows what its opener handed over. Codes become words through the dictionary
 * helpers, while figures with a unit and the housekeeping fee go through the local rules.
 */
import { StyleSheet } from 'react-native';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { splitStrings } from '@/core/utils/dates';
import {
  returnBuildstatus,
  returnbuildingType,
  returnhousekeeperType,
  returnpropertyFixedYear,
  showRoomsStres,
} from '@/core/utils/newHomeDictionaries';
import type { NewHouseDetailRecord } from '@/services/newHomeRecords';
import { InfoRows } from '../InfoRows';
import { heating, housekeeperFee, measured } from './rules';

/**
 * Third entry of the rows for the developer, the two addresses and the fee; InfoRows gets it, the
 * other rows leave it out.
 */
const LONG = 10;

/** Every fact of a project. */
export default function NewHouseDetailInfo({ params: { data } }: ScreenProps<{ data: NewHouseDetailRecord }>) {
  // Gaps are filled in different ways. `??` replaces only null and undefined, so a planned count
  // of 0 is shown as 0, whereas `measured` turns a 0 into 暂无数据. The two area names are joined
  // first, so one alone is enough and `||` steps in only when both are empty. A missing
  // `isAllowReport` reads as 否.
  return (
    <Page title="详细信息" scroll style={styles.page}>
      <TitledCard title="基础信息" style={styles.card}>
        <InfoRows
          rows={[
            ['开  发  商    ', data.developers ?? '暂无数据', LONG],
            ['参考均价    ', measured(data.salePrice, '元/m²')],
            ['楼盘状态    ', returnBuildstatus(data.status)],
            ['楼盘户型    ', showRoomsStres(data.roomModelTotal)],
            ['交房时间    ', splitStrings(data.makingRoomTime)],
            ['开盘时间    ', splitStrings(data.startSaleTime)],
            ['楼盘等级    ', splitStrings(data.newHouseLevel)],
            ['楼盘地址    ', data.newHouseAddress, LONG],
            ['区域位置    ', `${data.countryAreaName ?? ''}${data.tradeAreaName ?? ''}` || '暂无数据'],
            ['售楼处地址', data.saleAddress ?? '暂无数据', LONG],
            ['是否支持报备', data.isAllowReport ? '是' : '否'],
          ]}
        />
      </TitledCard>
      <TitledCard title="规划信息" style={styles.card}>
        <InfoRows
          rows={[
            ['建筑类型', returnbuildingType(data.newHouseType)],
            ['产权年限', returnpropertyFixedYear(data.propertyFixedYear)],
            ['容  积  率', measured(data.plotRatio, '%')],
            ['绿  化  率', measured(data.afforestationRate, '%')],
            ['规划户数', data.planningNumber ?? '暂无数据'],
            ['规划车位', data.planningParkingSpace ?? '暂无数据'],
          ]}
        />
      </TitledCard>
      <TitledCard title="配套信息" style={styles.card}>
        <InfoRows
          rows={[
            ['物业类型', returnhousekeeperType(data.housekeeperType)],
            ['物业公司', data.housekeeperCompany ?? '暂无数据'],
            ['物  业  费', housekeeperFee(data), LONG],
            ['供暖方式', heating(data.heatingType)],
            ['水电燃气', data.waterElectricity ? '民电 民水' : '商电 商水'],
          ]}
        />
      </TitledCard>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleSize(16), padding: scaleSize(16) },
  card: { borderRadius: scaleSize(16) },
});
