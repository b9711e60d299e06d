/*
 * Shows the card at the top of the video home: the current account with its figures, or an
 * invitation when there is none. The load state comes from the accounts hook and goes to
 * LoadedPart, while the choice between the two views rests on shown. Unbinding is done here and
 * followed by a reload of the accounts. Switching and authorizing are handed back to the page,
 * which owns the sheets for them.
 */
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { Toast } from '@/component/PQComponent/Toast';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { FigureRow } from '@/component/shared/figures/FigureRow';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { numberFormat } from '@/core/utils/money';
import type { BoundAccount } from '@/services/shortVideoRecords';
import { shortVideoApi } from '@/services/shortVideoService';
import { useAppSelector } from '@/store/appStore';
import { AccountPortrait } from '../parts/AccountPortrait';
import { Invitation } from './Invitation';
import type { Accounts } from './useAccounts';

interface Props {
  /**
   * The list serves as the load's data, but its rows are not read here; an undefined shown is what
   * brings up the invitation.
   */
  accounts: Accounts;
  onAuthorize: () => void;
  onSwitch: () => void;
}

/** The account that is shown, or what speaks for binding one. */
export function AccountBlock({ accounts: { authAccountList, shown, status, reload }, onAuthorize, onSwitch }: Props) {
  return (
    <View style={styles.card}>
      <LoadedPart load={{ data: authAccountList, status, reload }}>
        {() =>
          shown ? (
            <ShownAccount account={shown} onSwitch={onSwitch} onUnbound={reload} />
          ) : (
            <Invitation onAuthorize={onAuthorize} />
          )
        }
      </LoadedPart>
    </View>
  );
}

interface ShownProps {
  account: BoundAccount;
  onSwitch: () => void;
  /**
   * Must return the reload's promise, since unbind waits for it before it reports success.
   */
  onUnbound: () => Promise<void>;
}

/**
 * Draws one bound account: a press on portrait or name opens its details, and the two controls
 * beside them switch or remove it.
 */
function ShownAccount({ account, onSwitch, onUnbound }: ShownProps) {
  const [, run] = useBusy();
  const { name, accountType, details } = account;
  // The 'elderly' theme enlarges the name here; the other texts of this card keep their sizes.
  const isCare = useAppSelector(({ app }) => app.appTheme === 'elderly');

  // The success toast comes last, after the account list has been fetched anew, so the message
  // does not appear over an account that is already gone. If the unbinding fails, neither the
  // reload nor the toast follows, and the caller's catch ends the error quietly.
  const unbind = async () => {
    await shortVideoApi.unBindAuth(account.id, true);
    await onUnbound();
    Toast.success('操作成功');
  };
  // Only a missing value becomes a dash: undefined gives '-', while 0 is a real count and goes
  // through numberFormat. The fourth figure does not pass through here, its proportion being shown
  // as it comes; for 'dy' accounts just its label differs.
  const figure = (value?: number) => (value === undefined ? '-' : numberFormat(value));

  return (
    <>
      <View style={styles.top}>
        <Pressable
          style={({ pressed }) => [styles.account, pressed && styles.pressed]}
          onPress={() => NavigationService.goPage({ accountDetails: account }, 'MyAccountInfo')}
          accessibilityRole="button"
        >
          <AccountPortrait account={account} size={96} />
          <Text style={[styles.name, isCare && styles.largeName]} numberOfLines={2}>
            {name || '-'}
          </Text>
        </Pressable>
        <IconButton icon={ArrowLeftRight} label="切换账号" onPress={onSwitch} />
        <Pressable hitSlop={12} onPress={() => run(() => unbind().catch(() => {}))} accessibilityRole="button">
          <Text style={styles.remove}>移除</Text>
        </Pressable>
      </View>
      <FigureRow
        figures={[
          { name: '视频', value: figure(details?.videoNum) },
          { name: '粉丝', value: figure(details?.fansNum) },
          { name: '获赞', value: figure(details?.starsNum) },
          { name: accountType === 'dy' ? '获粉比' : '关注', value: details?.proportion },
        ]}
      />
    </>
  );
}

/**
 * The account area and its name both take flex 1, so a long name wraps to two lines instead of
 * pushing the controls out of the card.
 */
const styles = StyleSheet.create({
  card: { padding: scaleSize(24), borderRadius: scaleSize(20), backgroundColor: '#FFFFFF' },
  top: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(28) },
  account: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  pressed: { opacity: 0.7 },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  largeName: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE },
  remove: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
});
