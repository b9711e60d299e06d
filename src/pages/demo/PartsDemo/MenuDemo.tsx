/*
 * Puts menu rows, figures, a line ticker and a rate ring together, with two pieces of state behind
 * them. One is the chosen size; the other is a switch that drives the ring as well.
 */
import Settings from 'lucide-react-native/icons/settings';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { FigureRow } from '@/component/shared/figures/FigureRow';
import { RateRing } from '@/component/shared/figures/RateRing';
import { LineTicker } from '@/component/shared/lists/LineTicker';
import { MenuRow, SwitchRow } from '@/component/shared/menus/MenuRow';
import { surroundings } from '@/core/surroundings';

const SIZES = ['标准', '大号'];

export function MenuDemo() {
  // An index into SIZES, not the label itself.
  const [size, setSize] = useState(0);
  // Flipped by the switch row and also by pressing 客源; the ring shows 80 when on and 30 when off.
  const [isOn, setOn] = useState(false);
  // With no answer the present size stays. The ?? matters here, as index 0 is a real choice that
  // || would discard.
  const chooseSize = async () => setSize((await surroundings.choose('字号', SIZES)) ?? size);

  return (
    <View>
      <FigureRow
        figures={[
          { name: '房源', value: 12 },
          { name: '客源', value: 8, onPress: () => setOn(!isOn) },
          { name: '带看' },
        ]}
      />
      <MenuRow icon={Settings} title="字号" value={SIZES[size]} onPress={chooseSize} />
      <SwitchRow title="消息提醒" isOn={isOn} onPress={() => setOn(!isOn)} />
      <MenuRow title="状态" isLast>
        <ColorLabel text="已认证" tone="green" />
      </MenuRow>
      <LineTicker lines={['每日一课：怎样写跟进', '新盘开讲：松间府']} />
      <RateRing rate={isOn ? 80 : 30}>
        <Text>{isOn ? '80%' : '30%'}</Text>
      </RateRing>
    </View>
  );
}
