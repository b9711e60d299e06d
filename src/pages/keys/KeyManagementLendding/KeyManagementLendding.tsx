import { useEffect, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, Text, type TextInput, View } from 'react-native';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { Page } from '@/component/shared/page/Page';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { KEY_STATUS } from '@/core/keyStatus';
import { scaleSize, setSpText } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import type { KeyOwner } from '@/services/keyService';
import { ChosenKeys } from '../parts/ChosenKeys';
import { KeyAction } from '../parts/KeyAction';
import { KeyList } from '../parts/KeyList';
import { keyKinds } from '../parts/keyKinds';
import { MOST_KEYS, useKeyChoice } from '../parts/useKeyChoice';
import { useKeyLists } from '../parts/useKeyLists';
import { useBorrowing } from './useBorrowing';

/** The keys that a scanned code offers: those in a store, or those a colleague holds. */
export default function KeyManagementLendding({ params }: ScreenProps<KeyOwner>) {
  const { closeScreen } = useScreen();
  const { userId } = params;
  const verb = userId ? '转借' : '领用';
  const [tabIndex, setTabIndex] = useState(0);
  const [keywords, setKeywords] = useState<(string | null)[]>([null, null]);
  const lists = useKeyLists(
    tabIndex,
    keywords.map((keyword) => ({
      ...params,
      keyword,
      keyStatus: userId ? KEY_STATUS.borrowed : KEY_STATUS.returned,
    })),
    true,
  );
  const [isChoosing, setChoosing] = useState(false);
  const { chosen, setChosen, toggle } = useKeyChoice();
  const { askOne, askChosen } = useBorrowing({
    verb,
    transferId: userId,
    setChosen,
    reload: lists[tabIndex].refresh,
    close: closeScreen,
  });
  useEffect(() => () => events.emit('refreshKeyManagement'), []);

  const showTab = (index: number) => {
    if (isChoosing) return;
    setTabIndex(index);
    setChosen([]);
  };

  return (
    <Page
      midView={<HeaderTabs tabs={keyKinds} index={tabIndex} onChange={showTab} />}
      showLeftIcon={!isChoosing}
      leftTitle="取消"
      backClick={isChoosing ? () => setChoosing(false) : closeScreen}
      rightTitle={isChoosing ? undefined : '多选'}
      rightClick={() => setChoosing(true)}
      hideUnderLine
      footer={isChoosing && <ChosenKeys chosen={chosen} onChange={setChosen} />}
      mainButton={
        isChoosing ? { text: `${verb}${chosen.length}/${MOST_KEYS}`, onPress: () => askChosen(chosen) } : undefined
      }
    >
      <SearchBar
        text={keywords[tabIndex] ?? ''}
        onChange={(text) => setKeywords(keywords.with(tabIndex, text || null))}
        onSubmit={lists[tabIndex].refresh}
      />
      <SwipePager
        index={tabIndex}
        onChange={showTab}
        isFixed={isChoosing}
        pages={keyKinds.map(({ title, unit }, index) => ({
          key: title,
          content: (
            <KeyList
              list={lists[index]}
              unit={unit}
              keyword={keywords[index]}
              showsLoan={Boolean(userId)}
              chosen={isChoosing ? chosen : undefined}
              onChoose={toggle}
              actions={(key) => <KeyAction text={verb} onPress={() => askOne(key)} />}
            />
          ),
        }))}
      />
    </Page>
  );
}

interface SearchBarProps {
  text: string;
  onChange: (text: string) => void;
  onSubmit: () => void;
}

function SearchBar({ text, onChange, onSubmit }: SearchBarProps) {
  const input = useRef<TextInput>(null);
  const leave = () => {
    input.current?.blur();
    Keyboard.dismiss();
  };
  return (
    <View style={styles.search}>
      <SearchInput
        ref={input}
        value={text}
        onChangeText={onChange}
        onSubmit={onSubmit}
        placeholder="输入小区名称/房源编号搜索"
      />
      <Pressable style={styles.cancel} onPress={leave} accessibilityRole="button">
        <Text style={styles.cancelText}>取消</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(100),
    paddingLeft: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  cancel: { height: '100%', justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  cancelText: { fontSize: setSpText(28), color: TEXT_COLOR.TITLE },
});
