/*
 * Draws a card with a customer's latest follow-up notes on the detail page. It fetches nothing
 * itself: the load comes in from outside, LoadedCard takes it and hands its data to the render
 * function below. With notes, each becomes a row and the heading gets links to write another or to
 * open them all. Without notes, the heading stays bare and the body offers a button for the first
 * one.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { AppStorage } from '@/core/AppStorage';
import { DateUtils } from '@/core/DateUtils';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import type { CustomerLoads } from '../useCustomer';
import { AddRecord } from './AddRecord';
import { RecordLinks } from './RecordLinks';

/** The newest notes on the customer. */
export function FollowUpTab({ id, load }: { id: string; load: CustomerLoads['followUps'] }) {
  // Shared by the link in the heading and the button of the empty card. The button does not ask
  // writesHere, since with no notes there is no link to the whole list from which one could write
  // instead.
  const write = () => NavigationService.goPage({ id }, 'CustomerGenjin');
  const openAll = () => NavigationService.goPage({ id }, 'CustomerFollowList');
  // Taken from the load and not from the render function, because the heading is built outside it.
  // It stays false until notes have come, and Boolean keeps a length of 0 from being passed on as
  // something React would render as text.
  const hasSome = Boolean(load.data?.data?.length);
  // Who has the tab of contracts writes from the whole list.
  const writesHere = !AppStorage.get('Authenticate')?.tabbercontract;

  return (
    <LoadedCard
      title="跟进信息"
      load={load}
      beside={hasSome && <RecordLinks addText="写跟进" onAdd={writesHere ? write : undefined} onMore={openAll} />}
    >
      {({ data }) =>
        data?.length ? (
          <View>
            {data.map(({ userName, time, memo }, index) => (
              <View key={index} style={styles.row}>
                <View style={styles.first}>
                  <Text style={styles.name}>{userName}</Text>
                  <Text style={styles.time}>{DateUtils._format(time, 'YYYY-MM-DD HH:mm:ss')}</Text>
                </View>
                <Text style={styles.memo} numberOfLines={1}>
                  {memo}
                </Text>
              </View>
            ))}
          </View>
        ) : (
          <AddRecord text="添加跟进信息" onPress={write} />
        )
      }
    </LoadedCard>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: scaleSize(10),
    paddingVertical: scaleSize(22),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  first: { flexDirection: 'row', justifyContent: 'space-between' },
  name: { fontSize: setSpText(28), color: TEXT_COLOR.TITLE },
  time: { fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
  memo: { fontSize: setSpText(26), color: TEXT_COLOR.T_666 },
});
