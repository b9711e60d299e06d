/*
 * Lets testers try two things: opening a customer-service chat, and choosing a run of years in a
 * multi-select box. The button looks up the service account, then dispatches a session built from
 * it. The box holds no choice of its own; each tap passes through yearRange, and the result comes
 * back as its value.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, CheckBox } from '@/component/PQComponent';
import { config } from '@/core/config';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { imActions } from '@/im/imActions';
import { baseApi } from '@/services/baseService';
import { useAppDispatch } from '@/store/appStore';
import { yearRange } from './yearRange';

const years = [2019, 2020, 2021, 2022, 2023].map((year) => ({ label: String(year), value: year }));

export function OnlineServiceDemo() {
  const dispatch = useAppDispatch();
  const [, run] = useBusy();
  // Holds what yearRange returned last: with [2020] chosen, a tap on 2022 gives next [2020, 2022]
  // and stores [2020, 2021, 2022].
  const [chosen, setChosen] = useState<number[]>([]);

  const openChat = async () => {
    const { userId, photoId, name } = await baseApi.getOnlineServiceUserId(true);
    // Without a photoId the avatar is left undefined, so no address is built around a missing id.
    const avatar = photoId ? `${config.getDomain()?.IMG}${photoId}${config.IMAGE_SMALL}` : undefined;
    await dispatch(imActions.createImSession({ userId, avatar, name, isService: 1 }));
  };

  return (
    <View style={styles.page}>
      <Button
        type="primary"
        text="客服会话"
        onPress={() => run(() => openChat().catch(() => undefined))}
        style={styles.wide}
      />
      <CheckBox
        title="合同状态"
        multiple
        hasControlled
        listData={years}
        value={chosen}
        style={styles.years}
        handleChange={(next: number[], { value }) => setChosen(yearRange(chosen, next, value))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleSize(24), padding: scaleSize(24) },
  wide: { width: 'auto' },
  years: { padding: scaleSize(24) },
});
