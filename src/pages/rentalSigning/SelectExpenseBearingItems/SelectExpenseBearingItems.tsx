/*
 * Shows a list of options to tick and hands the ticked keys back as one comma-joined string. The
 * choice lives in this screen until it is saved; leaving in another way calls nothing back.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { OptionRow } from '@/component/shared/forms/OptionRow';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import type { ScreenProps } from '@/core/routes';
import { toggled } from '@/core/utils/toggled';

interface Params {
  title?: string;
  listData: { key: string; name: string }[];
  /** The keys chosen so far, joined by commas. */
  value?: string;
  callBack?: (value: string) => void;
}

/** Which expenses one party of a lease bears. */
export default function SelectExpenseBearingItems({ params }: ScreenProps<Params>) {
  const { title = '', listData, value, callBack } = params;
  const { closeScreen } = useScreen();
  useWholeScreen();
  // Splitting an empty string would give one empty key, so an empty value starts as an empty list;
  // 'a,b' starts as two keys.
  const [chosen, setChosen] = useState(() => (value ? value.split(',') : []));
  const toggle = (key: string) => setChosen((keys) => toggled(keys, key));
  const save = () => {
    // With nothing ticked the caller gets an empty string.
    callBack?.(chosen.join(','));
    closeScreen();
  };

  return (
    <Page title={title} rightTitle="保存" rightClick={save}>
      <ScrollView>
        {listData.map(({ key, name }) => (
          <OptionRow key={key} text={name} isChosen={chosen.includes(key)} onPress={() => toggle(key)} />
        ))}
      </ScrollView>
    </Page>
  );
}
