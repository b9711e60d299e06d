/*
 * Shows in a bottom sheet how far the signing of one contract has come. SigningProgressPanel owns
 * the sheet and its button, while Progress inside it loads the record from the rental or the sale
 * service. Once loaded, the record is spread over the parts: Completion for the overall result,
 * Sending for who started it and when, and one Side for each party. The flag isRental runs through
 * them and picks both the service and the wording, so the two stay in step.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Info from 'lucide-react-native/icons/info';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/component/PQComponent/Button';
import { BottomSheet } from '@/component/shared/overlays/BottomSheet';
import { useLoad } from '@/core/hooks/useLoad';
import { deviceScreenHeight, scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SignatoryProgress, SignProgress } from '@/services/onlineSignRecords';
import { preOwnedOnlineSignApi, rentOnlineSignApi } from '@/services/onlineSignService';
import { LoadedPart } from '../details/LoadedCard';
import { partiesBySide, signBadge } from './signingProgress';

interface Props {
  contractId: string;
  /**
   * Missing counts as a sale. It must match the contract, because it also chooses which service is
   * asked for contractId.
   */
  isRental?: boolean;
  /**
   * The parent holds this state; the panel just reports through closeSigningProgressModal that it
   * should change.
   */
  signingProgressModalVisible: boolean;
  /**
   * Called by the button in the footer and also handed to the sheet as onClosed, so it should bear
   * being called when the panel is already closed.
   */
  closeSigningProgressModal: () => void;
  onOpened?: () => void;
}

/** Who has signed a contract that was sent to its parties; each opening asks anew. */
export function SigningProgressPanel(props: Props) {
  const { contractId, isRental = false, signingProgressModalVisible, closeSigningProgressModal, onOpened } = props;
  // Added to the footer's padding so that the button stays clear of the home indicator or
  // navigation bar.
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet
      isOpen={signingProgressModalVisible}
      onClosed={closeSigningProgressModal}
      onOpened={onOpened}
      style={[styles.sheet, { paddingBottom: bottom + scaleSize(20) }]}
      hasFooter
      footerView={<Button type="primary" text="知道了" onPress={closeSigningProgressModal} style={styles.button} />}
    >
      <Progress contractId={contractId} isRental={isRental} />
    </BottomSheet>
  );
}

/**
 * Wording by kind of contract: owner and customer name the two sides in headings and in the
 * unfinished hint, people names both at once in the finished hint.
 */
const texts = {
  sale: { owner: '出卖方', customer: '买受方', people: '买受人和出卖人' },
  rent: { owner: '出租方', customer: '承租方', people: '承租人和出租人' },
};

function Progress({ contractId, isRental }: { contractId: string; isRental: boolean }) {
  const { owner, customer } = texts[isRental ? 'rent' : 'sale'];
  // The contract and its kind are the load's dependencies, as a change of either calls for another
  // request.
  const load = useLoad(
    () =>
      isRental
        ? rentOnlineSignApi.getRentContractSignProgress(contractId)
        : preOwnedOnlineSignApi.getPreOwendContractSignProgress(contractId),
    [contractId, isRental],
  );
  return (
    <LoadedPart load={load}>
      {(progress) => {
        // The record holds one mixed list of signatories; it is split by cusType here, and a
        // missing list gives two empty sides.
        const { tenantryList, lessorList } = partiesBySide(progress.signInfoVOS);
        // Completion stands outside the ScrollView, so the result stays in view while the details
        // and a long list of people scroll beneath it.
        return (
          <>
            <Completion isComplete={Boolean(progress.contractSignStatus)} isRental={isRental} />
            <ScrollView contentContainerStyle={styles.body}>
              <Sending {...progress} />
              <Side title={`${customer}签署状态`} color={TEXT_COLOR.THEME} people={tenantryList} />
              <Side title={`${owner}签署状态`} color={TEXT_COLOR.TEXT_ORANGE_COLOR} people={lessorList} />
            </ScrollView>
          </>
        );
      }}
    </LoadedPart>
  );
}

/**
 * The result comes from contractSignStatus, not from counting signatures: 0 or a missing value
 * reads as unfinished. An unfinished rental then reads 出租方/承租方未完成签约，您的合同未生效.
 */
function Completion({ isComplete, isRental }: { isComplete: boolean; isRental: boolean }) {
  const { owner, customer, people } = texts[isRental ? 'rent' : 'sale'];
  return (
    <View style={styles.completion}>
      {isComplete ? (
        <CircleCheck size={scaleSize(72)} color={TEXT_COLOR.T_3CB298} strokeWidth={1.75} />
      ) : (
        <TriangleAlert size={scaleSize(72)} color="#F5A623" strokeWidth={1.75} />
      )}
      <Text style={styles.title}>{isComplete ? '在线签约已完成' : '在线签约未完成'}</Text>
      <Text style={styles.hint}>
        {isComplete ? `发送的${people}双方都签署完成` : `${owner}/${customer}未完成签约，您的合同未生效`}
      </Text>
    </View>
  );
}

/**
 * A missing or empty value shows as a dash, so the three lines keep their places before the
 * signing is complete.
 */
const Sending = ({ signCompleteTime, userName, signatureSendTime }: SignProgress) => (
  <View style={styles.part}>
    <View style={styles.head}>
      <Info size={scaleSize(28)} color={TEXT_COLOR.THEME} strokeWidth={2} />
      <Text style={styles.heading}>详细信息</Text>
    </View>
    <Text style={styles.fact}>{`完成时间: ${signCompleteTime || '-'}`}</Text>
    <Text style={styles.fact}>{`发起人: ${userName || '-'}`}</Text>
    <Text style={styles.fact}>{`发起时间: ${signatureSendTime || '-'}`}</Text>
  </View>
);

/**
 * The heading stays even when nobody is on this side. The colour marks the side in the small bar;
 * the badge of each person takes its colours from signBadge instead.
 */
const Side = ({ title, color, people }: { title: string; color: string; people: SignatoryProgress[] }) => (
  <View style={styles.part}>
    <View style={styles.head}>
      <View style={[styles.bar, { backgroundColor: color }]} />
      <Text style={styles.heading}>{title}</Text>
    </View>
    {people.map((person, index) => {
      const badge = signBadge(person.onLineSignStatus);
      // Keyed by position, which suffices as long as the rows keep no state of their own.
      return (
        <View key={index} style={styles.person}>
          <View style={styles.line}>
            <Text style={styles.name} numberOfLines={1}>{`${person.cusTypeDesc}: ${person.cusName}`}</Text>
            <Text style={[styles.badge, { color: badge.color, backgroundColor: badge.ground }]}>{badge.text}</Text>
          </View>
          <Text style={styles.fact}>{`完成时间: ${person.onLineSignTime || '-'}`}</Text>
        </View>
      );
    })}
  </View>
);

const EDGE = scaleSize(32);

/**
 * The sheet grows with its content up to 65% of the screen, so 520 on a screen 800 high. In a
 * person's line the name may shrink, which leaves the badge its full width, and the badge hides
 * its overflow so that its ground follows the rounded corners.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: deviceScreenHeight * 0.65 },
  button: { width: 'auto', marginHorizontal: EDGE, marginTop: scaleSize(20) },
  completion: { alignItems: 'center', gap: scaleSize(12), paddingTop: scaleSize(40), paddingHorizontal: EDGE },
  title: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  hint: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  body: { gap: EDGE, paddingHorizontal: EDGE, paddingTop: EDGE, paddingBottom: scaleSize(12) },
  part: { gap: scaleSize(12) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  bar: { width: scaleSize(6), height: scaleSize(28), borderRadius: scaleSize(3) },
  heading: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  person: {
    gap: scaleSize(8),
    padding: scaleSize(20),
    borderRadius: scaleSize(12),
    backgroundColor: '#F8F9FB',
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(16) },
  name: {
    flexShrink: 1,
    maxWidth: setSpText(28) * 20,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TITLE,
  },
  badge: {
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(4),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
  },
});
