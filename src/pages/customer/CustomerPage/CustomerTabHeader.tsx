/*
 * Draws the three tab titles with the search icon and, where permitted, an icon for adding a
 * customer. The header keeps no tab state: it gets the index from CustomerPage and reports taps
 * through onShow. Search is opened by setting a flag in the store, which ListSearch in
 * CustomerPage watches.
 */
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { customerListActions } from '@/store/actions/customerListActions';
import { useAppDispatch } from '@/store/appStore';

/**
 * Same order as the pages in CustomerPage, since both are addressed by index.
 */
const TABS = [{ title: '我的客源' }, { title: '全员联动' }, { title: '客源池' }];
const LOOK = { size: 44, color: TEXT_COLOR.TITLE };

interface Props {
  tabIndex: number;
  onShow: (index: number) => void;
}

export function CustomerTabHeader({ tabIndex, onShow }: Props) {
  const dispatch = useAppDispatch();
  // Read from storage once per mount, so rights stored later show after the header is mounted
  // anew.
  const [rights] = useState(() => AppStorage.get('Authenticate'));
  const canAdd = tabIndex === 0 && rights?.customerAdd;
  // Given the name of a flag this action opens that layer, as the search icon does; without an
  // argument it closes.
  const { hideCustomerModal } = customerListActions;

  const add = () => {
    dispatch(hideCustomerModal());
    NavigationService.goPage({}, 'EditCustomBaseInfor');
  };

  return (
    <View style={styles.header}>
      <HeaderTabs tabs={TABS} index={tabIndex} onChange={onShow} isLarge />
      <View style={styles.icons}>
        <IconButton
          {...LOOK}
          icon={Search}
          label="搜索"
          onPress={() => dispatch(hideCustomerModal('searchModalVisible'))}
        />
        {canAdd && <IconButton {...LOOK} icon={CirclePlus} label="新增客源" onPress={add} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(96),
    paddingLeft: scaleSize(8),
    paddingRight: scaleSize(32),
  },
  icons: { flexDirection: 'row', gap: scaleSize(32) },
});
