/*
 * Loads the devices of the account and lists one row for each, or an empty state when the list has
 * no entries. LoadedRecord stands between the load and the rows, so the rows are drawn from found
 * data only. A row compares its device with the id kept in AppStorage to mark the phone in the
 * user's hand.
 */
import Smartphone from 'lucide-react-native/icons/smartphone';
import { StyleSheet, Text, View } from 'react-native';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { deviceApi, type SignedInDevice } from '@/services/deviceService';

/** The phones that the account has been used on, so that its owner notices a strange one. */
export default function DeviceManage() {
  const devices = useLoad(deviceApi.getDeviceList, []);
  return (
    <Page title="登录设备管理" scroll>
      <LoadedRecord load={devices} skeleton="renderContactList">
        {(found) =>
          found.length ? (
            found.map((device) => <DeviceRow key={device.uniqueId} device={device} />)
          ) : (
            <EmptyStates Type="emptyData" />
          )
        }
      </LoadedRecord>
    </Page>
  );
}

/**
 * A device without a name is titled by its system, and the system then drops out of the second
 * line instead of standing there twice. With the name "Tablet" and the system "Android" the lines
 * are "Tablet" and "Android · 最近登录 …"; without the name they are "Android" and "最近登录 …".
 * filter(Boolean) removes the empty part, so no separator is left dangling.
 */
const DeviceRow = ({ device: { uniqueId, name, system, seenAt } }: { device: SignedInDevice }) => (
  <View style={styles.row}>
    <SoftIcon icon={Smartphone} tone="blue" />
    <View style={styles.texts}>
      <Text style={styles.name}>{name || system}</Text>
      <Text style={styles.facts}>{[name && system, `最近登录 ${seenAt}`].filter(Boolean).join(' · ')}</Text>
    </View>
    {isSameId(uniqueId, AppStorage.get('userRandomSign')) && <ColorLabel text="本机" tone="blue" />}
  </View>
);

/**
 * texts takes the width that the icon leaves, which pushes the label for the own phone to the
 * right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  texts: { flex: 1, gap: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  facts: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
