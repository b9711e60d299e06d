/*
 * Loads the number of unread invitations on mount and again whenever the refresh event fires, and
 * shows it as a badge over a link to the invitation list. The badge is left out while the number
 * is zero or has not arrived.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { UnreadBadge } from '@/component/shared/details/UnreadBadge';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { customerApi } from '@/services/customerService';

/** Leads to the invitations to work for a customer together, and counts the new ones. */
export function InvitationsButton({ isShown }: { isShown: boolean }) {
  const { data: customerPartnerNotReadNum, reload } = useLoad(customerApi.getNotReadNum, []);
  useEvent('refreshInviteCustomerNotReadNumListener', reload);
  // This return must stay below the hooks, because React needs them to run in the same order on
  // each render. It also means that the number is loaded and kept up to date while the button is
  // hidden.
  if (!isShown) return null;
  return (
    <Pressable
      style={styles.button}
      onPress={() => NavigationService.goPage({}, 'CustomerInviteList')}
      accessibilityRole="button"
    >
      <View>
        <Text style={styles.text}>合作邀请</Text>
        {Boolean(customerPartnerNotReadNum) && (
          <UnreadBadge value={customerPartnerNotReadNum ?? 0} containerStyle={styles.badge} />
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { justifyContent: 'center', paddingLeft: scaleSize(4), paddingRight: scaleSize(20) },
  text: { fontSize: setSpText(26), color: TEXT_COLOR.THEME },
  badge: { position: 'absolute', top: -scaleSize(22), right: -scaleSize(30) },
});
