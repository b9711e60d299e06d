/*
 * Offers the actions that concern a customer as a whole: editing, marking as invalid, giving
 * feedback and, for some customers, binding a partner. Which buttons work is derived from detail
 * at each render, so they come to life when the record arrives. Most taps lead to another page,
 * with the id or the record as parameters. Action draws a button and keeps two cases apart: one
 * that can't be tapped and one that looks grey but answers with a reason.
 */
import Handshake from 'lucide-react-native/icons/handshake';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import SquarePen from 'lucide-react-native/icons/square-pen';
import UserRoundX from 'lucide-react-native/icons/user-round-x';
import { Pressable, StyleSheet, View } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { Text } from '@/component/PQComponent/Text';
import { Toast } from '@/component/PQComponent/Toast';
import { ORIGIN } from '@/core/customerOrigins';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import type { CustomerDetailRecord } from '@/services/customerRecords';

interface Props {
  params: { id: string; referer?: string };
  /** Until it is there, every button is off. */
  detail?: CustomerDetailRecord | null;
}

/**
 * Taken out of its object and called on its own, so goPage must not depend on this.
 */
const { goPage } = NavigationService;

/** What can be done with a customer as a whole. */
export function CustomerActionBar({ params, detail }: Props) {
  const { id, referer = '' } = params;
  // The empty object covers a detail that is null or undefined. The default list covers an
  // undefined customPartner, but not null.
  const { customPartner = [], maintainId } = detail ?? {};
  // Without a detail this is NaN, which is falsy like 0 and switches off 无效客源 below. The
  // conversion also lets a refId given as a string pass the strict comparisons with ORIGIN.
  const refId = Number(detail?.refId);
  // An invitation counts as open when no partner is listed and the status is 0. Once a partner is
  // listed, the status no longer matters here.
  const isPartnerAsked = !customPartner.length && isCode(detail?.bindCustomPartnerStatus, 0);

  // While an invitation is open, a tap explains why nothing can be bound now instead of opening
  // the page. The button must therefore stay tappable, which is why it gets isGrey and not isOff.
  const bindPartner = () =>
    isPartnerAsked
      ? Toast.show('该客源合作人正在处理邀请，暂时无法再次绑定合作人')
      : goPage({ customId: id, maintainId, customPartner }, 'CustomerBindPartners');

  // params is spread after referer, so a referer in it wins and the default counts when the key is
  // absent. The fourth button is left out altogether, not greyed, unless the customer is the
  // user's own and isPartner is 0.
  return (
    <View style={styles.bar}>
      <Action
        icon={SquarePen}
        text="修改信息"
        isOff={!detail || detail.noShow}
        onPress={() => detail && goPage({ id, mainData: detail }, 'EditCustomBaseInfor')}
      />
      <Action
        icon={UserRoundX}
        text="无效客源"
        isOff={!refId || refId === ORIGIN.linkage || detail?.noShow}
        onPress={() => goPage({ referer, ...params }, 'CustomerWuxiao')}
      />
      <Action
        icon={MessageSquareText}
        text="客户反馈"
        isOff={!detail?.isClickFeedBack}
        onPress={() => goPage({ id }, 'applyCustomerFeedback')}
      />
      {isCode(detail?.custom.isPartner, 0) && refId === ORIGIN.own && (
        <Action icon={Handshake} text="绑定合作人" isGrey={isPartnerAsked} onPress={bindPartner} />
      )}
    </View>
  );
}

interface ActionProps {
  icon: PictureSource;
  text: string;
  /**
   * Blocks the tap itself, and greys the button too unless isGrey says otherwise.
   */
  isOff?: boolean;
  /** Looks as if it were off, and says why when it is tapped. */
  isGrey?: boolean;
  onPress: () => void;
}

/**
 * isGrey takes its default from isOff, so isOff has to stand before it in the parameter. With
 * isOff alone the button is grey and dead; with isGrey alone it is grey but still calls onPress.
 */
function Action({ icon, text, isOff = false, isGrey = isOff, onPress }: ActionProps) {
  return (
    <Pressable
      style={({ pressed }) => [styles.action, pressed && styles.pressed]}
      disabled={isOff}
      onPress={onPress}
      accessibilityRole="button"
    >
      <Picture source={icon} style={styles.icon} color={isGrey ? TEXT_COLOR.T_CCC : TEXT_COLOR.THEME} />
      <Text style={[styles.text, isGrey && styles.greyText]}>{text}</Text>
    </Pressable>
  );
}

const ICON = scaleSize(40);

/**
 * Each action has flex 1, so three or four of them share the width equally. The left border of an
 * action serves as the line between it and its neighbour.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingVertical: scaleSize(20),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  action: {
    flex: 1,
    height: scaleSize(72),
    alignItems: 'center',
    justifyContent: 'space-between',
    // Its left edge lies under the edge of the bar for the first one.
    marginLeft: -pixelRatio(1),
    borderLeftWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  pressed: { opacity: 0.6 },
  icon: { width: ICON, height: ICON },
  text: { fontSize: setSpText(24), lineHeight: scaleSize(30), color: TEXT_COLOR.T_666 },
  greyText: { color: TEXT_COLOR.T_CCC },
});
