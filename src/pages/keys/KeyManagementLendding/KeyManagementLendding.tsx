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
  const [isChooseMore, setChoosing] = useState(false);
  const { selectArray, setSelectArray, selectItemFun } = useKeyChoice();
  const { askOne, saveSelected } = useBorrowing({
    verb,
    transferId: userId,
    setSelectArray,
    reload: lists[tabIndex].refresh,
    close: closeScreen,
  });
  useEffect(() => () => events.emit('refreshKeyManagement'), []);

  const switchTab = (index: number) => {
    if (isChooseMore) return;
    setTabIndex(index);
    setSelectArray([]);
  };

  return (
    <Page
      midView={<HeaderTabs tabs={keyKinds} index={tabIndex} onChange={switchTab} />}
      showLeftIcon={!isChooseMore}
      leftTitle="取消"
      backClick={isChooseMore ? () => setChoosing(false) : closeScreen}
      rightTitle={isChooseMore ? undefined : '多选'}
      rightClick={() => setChoosing(true)}
      hideUnderLine
      footer={isChooseMore && <ChosenKeys chosen={selectArray} onChange={setSelectArray} />}
      mainButton={
        isChooseMore
          ? { text: `${verb}${selectArray.length}/${MOST_KEYS}`, onPress: () => saveSelected(selectArray) }
          : undefined
      }
    >
      <SearchBar
        text={keywords[tabIndex] ?? ''}
        onChange={(text) => setKeywords(keywords.with(tabIndex, text || null))}
        onSubmit={lists[tabIndex].refresh}
      />
      <SwipePager
        index={tabIndex}
        onChange={switchTab}
        isFixed={isChooseMore}
        pages={keyKinds.map(({ title, unit }, index) => ({
          key: title,
          content: (
            <KeyList
              list={lists[index]}
              unit={unit}
              keyword={keywords[index]}
              showsLoan={Boolean(userId)}
              chosen={isChooseMore ? selectArray : undefined}
              onChoose={selectItemFun}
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
