/*
 * Lays out a house's main facts as label and value pairs, and picks them by sale or rent, by
 * isBanked and by what the user may see. Nearly all values come from the record handed in; only
 * the right to the floor price is asked of the server. Missing values are mostly passed on as they
 * are, since Fact writes 暂无数据 for anything falsy. The code box is a sibling of the grid and is
 * opened by state kept here.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { MoreLink } from '@/component/shared/details/MoreLink';
import { floorText } from '@/component/shared/houseCards/houseItems';
import { useLoad } from '@/core/hooks/useLoad';
import { houseScoreBadge } from '@/core/houseScore';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { orientationShow, returnlevel, returnmfitment } from '@/core/utils/houseDictionaries';
import type { HouseDetailRecord } from '@/services/houseRecords';
import { houseApi } from '@/services/houseService';
import { Fact, Facts } from './Facts';
import { HouseCodeBox } from './HouseCodeBox';
import { unitPriceText } from './priceText';

interface Props {
  houseId: string;
  isForSale: boolean;
  /**
   * Also handed whole to the full page and to the rating page, so both start from the data already
   * held here.
   */
  record: HouseDetailRecord;
  maintainerName?: string;
  /** Left out where nobody is to see floor price and code. */
  onMinimumPrice?: () => void;
  isBanked?: boolean;
}

/** The facts that are asked for most; the rest has a page of its own. */
export function FactGrid({ houseId, isForSale, record, maintainerName, onMinimumPrice, isBanked }: Props) {
  // Without onMinimumPrice the load is told to wait, as its answer could not be used. Until a
  // truthy answer is there, the 底价 fact is left out.
  const { data: isHouseMinimumPrice } = useLoad(() => houseApi.getHouseUnionStatus('house_minimum_price'), [], {
    isWaiting: !onMinimumPrice,
  });
  // Set only by the 房源码 fact, which needs both onMinimumPrice and an addressLink; the box resets
  // it through onClose.
  const [showsCode, setShowsCode] = useState(false);
  // The default list lets the subway fact map over a record without stations. The joined text is
  // then empty, and Fact puts its own placeholder there.
  const { cellPrice, tradeAveragePrice, createTime, score, keyStatus, keyStoreName, subwaySiteOutDTOS = [] } = record;
  const showAll = () =>
    NavigationService.goPage({ data: record, detailKind: isForSale, maintainerName }, 'BaseHouseView');
  const rate = () => NavigationService.goPage({ houseId, mainData: record }, 'HousingRating');

  // Narrow facts take half a line, so each condition shifts those after it: a sale that isn't
  // banked has eight before 底价, which fill four lines. A missing score is written as 0分, while
  // houseScoreBadge gets the raw score. The listing time is cut to ten characters, enough for
  // yyyy-mm-dd.
  return (
    <>
      <View style={styles.top}>
        <Text style={styles.title}>房源信息</Text>
        <MoreLink onPress={showAll} />
      </View>
      <Facts>
        {isForSale && <Fact label="单价" value={unitPriceText(cellPrice)} />}
        {isForSale && <Fact label="小区均价" value={unitPriceText(tradeAveragePrice)} />}
        <Fact label="朝向" value={orientationShow(record.orientation)} />
        <Fact label="楼层" value={floorText(record)} />
        <Fact label="装修" value={returnmfitment(record.decoration)} />
        <Fact label="挂牌时间" value={createTime?.slice(0, 10)} />
        <Fact label="维护人" value={maintainerName} />
        {isBanked && isForSale && <Fact label="备件信息" value={record.backUpInfo} />}
        {isBanked && !isForSale && <Fact label="房源等级" value={returnlevel(record.level)} />}
        {isForSale && <Fact label="评分" value={`${score ?? 0}分·${houseScoreBadge(score)}`} onPress={rate} />}
        {isHouseMinimumPrice && <Fact label="底价" value="查看" onPress={onMinimumPrice} />}
        {onMinimumPrice && Boolean(record.addressLink) && (
          <Fact label="房源码" value="查看" onPress={() => setShowsCode(true)} />
        )}
        {isBanked && !isForSale && <Fact isWide label="地址" value={record.address} />}
        <Fact isWide label="钥匙信息" value={keyStatus ? `${keyStatus}，${keyStoreName ?? ''}` : '暂无信息'} />
        <Fact
          isWide
          label="地铁信息"
          value={subwaySiteOutDTOS
            .map(({ subwayLineName, subwaySiteName, distance }) => `距${subwayLineName}-${subwaySiteName}${distance}米`)
            .join('、')}
        />
      </Facts>
      <HouseCodeBox
        isOpen={showsCode}
        link={record.addressLink ?? ''}
        code={record.sufangCode}
        onClose={() => setShowsCode(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
