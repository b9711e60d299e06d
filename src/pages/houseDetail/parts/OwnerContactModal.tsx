/*
 * Shows in a bottom sheet either the owner's address or a way to call him, depending on the type
 * of the owner facts. An address stands there at once, while a phone number may first have to be
 * fetched: the request runs, the number is shown and reported as seen, and the look is logged. The
 * sheet follows this through two flags in a ref, ignores attempts to close it while the request
 * runs, and tells its parent at the end whether anything was seen. A call goes through a
 * confirmation before dialOrShow gets the number.
 */
import X from 'lucide-react-native/icons/x';
import { type ReactNode, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { SlidingPanel } from '@/component/PQComponent/overlay/SlidingPanel';
import { dialOrShow } from '@/component/shared/contact/dialOrShow';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { useBusy } from '@/core/hooks/useBusy';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { OwnerAddress, OwnerContact } from '@/services/houseRecords';
import { houseApi } from '@/services/houseService';

/**
 * The type settles the shape of data, so checking it lets TypeScript spread the right fields into
 * Address or Phone.
 */
export type OwnerFacts = { type: 'address'; data: OwnerAddress } | { type: 'phone'; data: OwnerContact };

interface Props {
  isOpen: boolean;
  /**
   * Has to stay set until onClosed has run, since the contents are drawn from it and closed reads
   * its type.
   */
  owner?: OwnerFacts;
  houseId: string;
  isForSale: boolean;
  /**
   * Asks the parent to turn isOpen off; not called while a number is loading.
   */
  onClose: () => void;
  /** The sheet has gone; whether the user has seen what is counted. */
  onClosed: (hasSeen: boolean) => void;
}

/** Where the owner's home is, or how he can be called. */
export function OwnerContactModal({ isOpen, owner, houseId, isForSale, onClose, onClosed }: Props) {
  const isAddress = owner?.type === 'address';
  // A ref and not state, because nothing drawn here depends on it: a change causes no render, and
  // close and closed read the value of the moment.
  const phone = useRef({ hasSeen: false, isLoading: false }).current;
  // Serves the close button as well as onRequestClose. Without the check the sheet could go before
  // the answer to a look has come, and onClosed would report it as not seen.
  const close = () => {
    if (!phone.isLoading) onClose();
  };
  const closed = () => {
    // An address counts as seen once it was open, a phone only when a number was fetched. A number
    // that came along with the owner's data does not set the flag, so closing then reports false.
    const hasSeen = isAddress || phone.hasSeen;
    // The ref outlives a single opening, so the flag is cleared here; otherwise the next phone
    // sheet would count as seen without a look.
    phone.hasSeen = false;
    onClosed(hasSeen);
  };

  return (
    <SlidingPanel
      isOpen={isOpen}
      onClosed={closed}
      onRequestClose={close}
      backdropPressToClose={isAddress}
      position="bottom"
      entry="bottom"
      coverScreen
      style={styles.card}
    >
      <WatermarkContainer>
        {owner?.type === 'address' && <Address {...owner.data} onClose={close} />}
        {owner?.type === 'phone' && (
          <Phone
            {...owner.data}
            load={() => houseApi.getPrivacyPhone(houseId, isForSale)}
            onLoading={(isLoading) => {
              phone.isLoading = isLoading;
            }}
            onLoaded={() => houseApi.getPrivacyPhoneMarkLog(houseId, isForSale)}
            onSeen={() => {
              phone.hasSeen = true;
            }}
            onClose={close}
          />
        )}
      </WatermarkContainer>
    </SlidingPanel>
  );
}

const looks = (times: number) => `（今日您已看${times}次）`;

/**
 * The title carries the count only when there is one: with times 3 it ends in （今日您已看3次）, with 0 or
 * undefined nothing is added.
 */
const Address = ({
  estateName,
  buildingName,
  unitName,
  doorName,
  times,
  onClose,
}: OwnerAddress & { onClose: () => void }) => (
  <>
    <Title text={`房源物业地址${times ? looks(times) : ''}`} onClose={onClose} />
    <Row label="楼盘名称：" value={estateName} />
    <Row label="楼      栋：" value={buildingName} />
    <Row label="单      元：" value={unitName} />
    <Row label="门      牌：" value={doorName} />
  </>
);

interface PhoneProps extends OwnerContact {
  load: () => Promise<{ cellPhone?: string }>;
  onLoading: (isLoading: boolean) => void;
  onLoaded: () => void;
  /** A number stands there. */
  onSeen: () => void;
  onClose: () => void;
}

/** The number is fetched when somebody asks for it, since every look counts. */
function Phone({ name, cellPhone: known, times = 0, load, onLoading, onLoaded, onSeen, onClose }: PhoneProps) {
  // Undefined until an answer has come, empty after an answer without a number, else the number.
  // The row tells the three apart as ******, 暂无数据 and the number itself.
  const [fetched, setFetched] = useState<string>();
  const [isAsking, setAsking] = useState(false);
  const [isLoading, run] = useBusy();
  // An empty known number counts as missing, so it can still be asked for. As long as there is
  // none, 查看 stays in the row and the call button is disabled.
  const number = known || fetched;

  // While run is busy the call button shows a spinner. The times in the data date from before this
  // look, so after any answer the title adds one: 2 becomes 3. A number known from the start needs
  // no look, and the title then shows no count.
  const look = () =>
    run(async () => {
      // Keeps the sheet open from here on. The finally below has to take it back after success and
      // failure alike, or the user could no longer close the sheet.
      onLoading(true);
      try {
        // An answer without a body is treated like one without a number.
        const { cellPhone = '' } = (await load()) ?? {};
        setFetched(cellPhone);
        // Only an actual number counts as seen, while the log below is written for an empty answer
        // too.
        if (cellPhone) onSeen();
        // Not awaited, so loading ends without waiting for the log. A failed request jumps past
        // it.
        onLoaded();
      } catch {
        // The number stays hidden, and can be asked for again.
      } finally {
        onLoading(false);
      }
    });

  return (
    <>
      <Title text={`业主联系方式${known ? '' : looks(fetched === undefined ? times : times + 1)}`} onClose={onClose} />
      <Row label="业主信息：" value={name} />
      <Row label="手 机 号 ：" value={number || (fetched === undefined ? '******' : '暂无数据')}>
        {!number && (
          <Pressable style={styles.look} onPress={look} hitSlop={8} accessibilityRole="button">
            <Text style={styles.lookText}>查看</Text>
          </Pressable>
        )}
      </Row>
      <Pressable
        style={[styles.call, !number && styles.closed]}
        disabled={!number}
        onPress={() => setAsking(true)}
        accessibilityRole="button"
      >
        {isLoading ? <ActivityIndicator color="#FFFFFF" /> : <Text style={styles.callText}>联系业主</Text>}
      </Pressable>
      <ConfirmModal
        modalVisible={isAsking}
        type="confirm"
        content={`是否拨打：${number}`}
        onClose={() => setAsking(false)}
        rightBtnClick={() => number && void dialOrShow(number)}
      />
    </>
  );
}

const Title = ({ text, onClose }: { text: string; onClose: () => void }) => (
  <View style={styles.top}>
    <Text style={styles.title} accessibilityRole="header">
      {text}
    </Text>
    <IconButton icon={X} label="关闭" onPress={onClose} />
  </View>
);

/**
 * The value takes all the free room, so children such as the 查看 button stand at the right edge.
 */
const Row = ({ label, value, children }: { label: string; value?: string; children?: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value} numberOfLines={1}>
      {value}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    height: scaleSize(460),
    borderTopLeftRadius: scaleSize(20),
    borderTopRightRadius: scaleSize(20),
    overflow: 'hidden',
  },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(100),
    paddingHorizontal: scaleSize(32),
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scaleSize(72), paddingHorizontal: scaleSize(32) },
  label: { width: scaleSize(170), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  value: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  look: {
    paddingHorizontal: scaleSize(28),
    paddingVertical: scaleSize(8),
    borderWidth: pixelRatio(2),
    borderRadius: scaleSize(8),
    borderColor: TEXT_COLOR.THEME,
  },
  lookText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
  call: {
    height: scaleSize(88),
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 'auto',
    marginBottom: scaleSize(40),
    marginHorizontal: scaleSize(32),
    borderRadius: scaleSize(16),
    backgroundColor: TEXT_COLOR.THEME,
  },
  closed: { backgroundColor: TEXT_COLOR.TEXT_X_COLOR },
  callText: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: '#FFFFFF' },
});
