/*
 * Confirms a received payment and offers two ways on: back to the contract, or back to the screen
 * below to collect more. The way to the contract depends on the navigation stack, which is
 * searched for the screen that opened the collection. The two buttons get opposite line values, so
 * their emphasis changes with whether anything is still owed.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { CodePage } from '@/component/shared/codes/CodePage';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { BrandLine } from '../BrandLine';

interface Params {
  /** What came in, in 元. */
  amount: number;
  /** Nothing is owed any more. */
  isAllPaid: boolean;
  contractId: string;
  /** A rental. */
  type: boolean;
  HouseId?: string;
}

const contractPages = ['LContractDetail', 'CustomerDealDetailTradeRent'];

/** The screen from which the fee was collected: a contract, or a list of them. */
function openerOfCollection() {
  const { routes = [] } = NavigationService.navigation?.getState() ?? {};
  // Takes the route just below the topmost ContractAgencyFee: with a list, LContractDetail,
  // ContractAgencyFee and this screen on the stack, index 2 leads to LContractDetail at 1. If the
  // screen is absent or lowest, the index is negative and the result undefined.
  return routes[routes.findLastIndex(({ name }) => name === 'ContractAgencyFee') - 1]?.name;
}

/** A payment has come; below lies the screen that asks for the next one. */
export default function ContractPaySuccess({ params }: ScreenProps<Params>) {
  const { amount, isAllPaid, contractId, type: isRental, HouseId } = params;
  const { closeScreen } = useScreen();

  const showContract = () => {
    const opener = openerOfCollection();
    // A contract page already on the stack is gone back to by name, without new params. From a
    // list there is no such page, so one is described from this screen's params below.
    if (contractPages.includes(opener)) return NavigationService.goPage({}, opener);
    const contract = { id: contractId, contractType: isRental ? '租赁' : '', HouseId };
    NavigationService.redirectPage(contract, 'LContractDetail', opener);
  };

  return (
    <CodePage title="收款码">
      <BrandLine name="Pelqo找房" />
      <CircleCheck size={scaleSize(144)} color={TEXT_COLOR.T_3CB298} strokeWidth={1.5} />
      <Text style={styles.text}>+{amount} 收款成功</Text>
      <View style={styles.buttons}>
        <Button type="primary" line={!isAllPaid} text="返回合同详情" onPress={showContract} style={styles.button} />
        <Button type="primary" line={isAllPaid} text="继续收款" onPress={closeScreen} style={styles.button} />
      </View>
    </CodePage>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  buttons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    gap: scaleSize(24),
    marginTop: scaleSize(48),
    marginHorizontal: scaleSize(32),
  },
  button: { flex: 1, width: 'auto' },
});
