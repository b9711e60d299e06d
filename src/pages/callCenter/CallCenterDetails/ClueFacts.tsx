/*
 * Draws what is known about one clue, as stacked blocks of label and value rows in a scroll view,
 * once for a house and once for a customer. The facts are read straight from the clue, and a
 * missing one shows a placeholder. The phone number has two sources: the masked one in the clue
 * and the full one in the phone prop, which wins as soon as it is there. Edit links hand the same
 * clue object to one shared edit screen, with an editType and a parameter name that differ from
 * block to block.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { FactList, FactRow } from '@/component/shared/details/FactRow';
import { MoreLink } from '@/component/shared/details/MoreLink';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CustomerClue, HouseClue } from '@/services/callCenterRecords';

interface Phone {
  /** Once the user has asked for it. */
  full?: string;
  /**
   * Started by the button in PhoneRow. Its result is not read here: the number appears when the
   * parent passes `full` back in.
   */
  onShow: () => Promise<void>;
}

/**
 * Also replaces an empty string, because it is applied with `||`. The text '0' is not empty and
 * stays as it is.
 */
const NOTHING = '暂无数据';

/**
 * The label is the React key as well, so it must be unique within one list of facts.
 */
type Fact = readonly [label: string, value: string | undefined];

interface BlockProps {
  title: string;
  /**
   * Without it the block has no edit link.
   */
  onEdit?: () => void;
  children: ReactNode;
}

const Block = ({ title, onEdit, children }: BlockProps) => (
  <TitledCard title={title} beside={onEdit && <MoreLink text="编辑" onPress={onEdit} />} style={styles.block}>
    <View style={styles.lines}>
      <FactList>{children}</FactList>
    </View>
  </TitledCard>
);

/**
 * Gives bare rows without a wrapper, so they can sit next to a PhoneRow in the FactList that Block
 * puts around its children.
 */
const Facts = ({ facts }: { facts: readonly Fact[] }) =>
  facts.map(([label, value]) => <FactRow key={label} label={label} value={value || NOTHING} />);

/** Short facts, two on a line. */
const Columns = ({ left, right }: { left: readonly Fact[]; right: readonly Fact[] }) => (
  <View style={styles.columns}>
    <View style={[styles.lines, styles.left]}>
      <FactList>
        <Facts facts={left} />
      </FactList>
    </View>
    <View style={[styles.lines, styles.right]}>
      <FactList>
        <Facts facts={right} />
      </FactList>
    </View>
  </View>
);

/** Masked until the user asks for all of it, which the log tells. */
function PhoneRow({ masked, phone: { full, onShow } }: { masked?: string; phone: Phone }) {
  const [, run] = useBusy();
  return (
    <FactRow label="联系电话：" value={full || masked || NOTHING}>
      {!full && (
        <Pressable onPress={() => run(onShow)} hitSlop={12} accessibilityRole="button">
          <Text style={styles.show}>查看</Text>
        </Pressable>
      )}
    </FactRow>
  );
}

/**
 * Missing parts are dropped before joining, so no stray dashes appear: name 'A', no building, cell
 * '2' and door '301' give 'A-2-301'. With no part at all the result is '', which Facts turns into
 * the placeholder.
 */
const addressOf = ({ name, building, cell, doorPlate }: HouseClue) =>
  [name, building, cell, doorPlate].filter(Boolean).join('-');

/**
 * Both edit links pass the whole clue, under houseBasicInfos or houseOwnerInfos to match the
 * editType. Keep each pair together when changing one.
 */
export const HouseFacts = ({ clue, phone }: { clue: HouseClue; phone: Phone }) => (
  <ScrollView>
    <Block title={clue.name || '-'}>
      <Facts
        facts={[
          ['房源编号：', clue.houseCode],
          ['房源状态：', clue.houseStatusName],
          ['房源联系状态：', clue.houseLinkStatusName],
          ['我的联系状态：', clue.userStatusName],
        ]}
      />
    </Block>
    <Block
      title="基础信息"
      onEdit={() => NavigationService.goPage({ editType: 'house', houseBasicInfos: clue }, 'EditHouseClueInfos')}
    >
      <Facts facts={[['房源地址：', addressOf(clue)]]} />
      <Columns
        left={[
          ['楼层：', clue.floor],
          ['用途：', clue.usageCh],
          ['装修情况：', clue.decorateCh],
          ['户型：', clue.doorModel],
        ]}
        right={[
          ['总楼层：', clue.totalFloor],
          ['朝向：', clue.towardCh],
          ['面积(㎡)：', clue.area],
          ['售价(万)：', clue.salePrice],
        ]}
      />
      {/* A list of its own: so long a label would move all other values aside. */}
      <FactList>
        <Facts facts={[['租价（元/月)：', clue.rentPrice]]} />
      </FactList>
      <Facts facts={[['备注：', clue.remark]]} />
    </Block>
    <Block
      title="业主信息"
      onEdit={() => NavigationService.goPage({ editType: 'owner', houseOwnerInfos: clue }, 'EditHouseClueInfos')}
    >
      <Facts
        facts={[
          ['姓名：', clue.ownerName],
          ['性别：', clue.genderName],
        ]}
      />
      <PhoneRow masked={clue.mobile} phone={phone} />
    </Block>
  </ScrollView>
);

/**
 * The type and trade area lists are joined with commas, so ['A', 'B'] reads 'A,B'. A missing list
 * and an empty one both end as the placeholder, as undefined and '' are equally falsy.
 */
export const CustomerFacts = ({ clue, phone }: { clue: CustomerClue; phone: Phone }) => (
  <ScrollView>
    <Block title="客源名称">
      <Facts
        facts={[
          ['客源编号：', clue.customerNo],
          ['客源状态：', clue.customerStatusStr],
          ['客源联系状态：', clue.contactStatusStr],
          ['我的联系状态：', clue.myContactStatusStr],
        ]}
      />
    </Block>
    <Block
      title="基础信息"
      onEdit={() => NavigationService.goPage({ editType: 'customer', customerBasicInfos: clue }, 'EditHouseClueInfos')}
    >
      <Facts
        facts={[
          ['类型：', clue.typeStrList?.join()],
          ['商圈：', clue.tradeNameList?.join()],
          ['备注：', clue.remark],
        ]}
      />
    </Block>
    <Block
      title="业主信息"
      onEdit={() =>
        NavigationService.goPage({ editType: 'customerOwner', customerOwnerInfos: clue }, 'EditHouseClueInfos')
      }
    >
      <Facts
        facts={[
          ['姓名：', clue.name],
          ['性别：', clue.gender],
        ]}
      />
      <PhoneRow masked={clue.phone} phone={phone} />
    </Block>
  </ScrollView>
);

/**
 * The columns split the width that remains after the gap 4 to 3, so the left one gets four
 * sevenths of it.
 */
const styles = StyleSheet.create({
  block: { marginTop: scaleSize(16) },
  lines: { gap: scaleSize(8) },
  columns: { flexDirection: 'row', gap: scaleSize(20) },
  left: { flex: 4 },
  right: { flex: 3 },
  show: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.THEME },
});
