import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Breadcrumb } from '@/component/shared/organization/Breadcrumb';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { AddressBookUnit } from '@/services/personalCenterService';
import { ManagerCard } from './ManagerCard';

interface Props {
  title: string;
  /** The levels down to this page. */
  path?: string[];
  /** Whose leader stands above the list. */
  ledUnit?: AddressBookUnit;
  /** The list. */
  children: ReactNode;
}

/** A region, a store or a group; a tap on the path goes back to that level, its first one to the address book. */
export const UnitPage = ({ title, path, ledUnit, children }: Props) => (
  <Page title={title}>
    {path && (
      <Breadcrumb
        trail={path.map((route) => ({ route }))}
        onPress={(index) =>
          index === 0 && path.length > 2
            ? NavigationService.goPage({}, 'Contact')
            : NavigationService.closeScreens(path.length - 1 - index)
        }
      />
    )}
    <View style={styles.gap} />
    {ledUnit && <ManagerCard item={ledUnit} />}
    <View style={styles.list}>{children}</View>
  </Page>
);

const styles = StyleSheet.create({ gap: { height: scaleSize(16) }, list: { flex: 1, backgroundColor: '#FFFFFF' } });
