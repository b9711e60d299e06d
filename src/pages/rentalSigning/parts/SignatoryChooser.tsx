/*
 * Lets an agent choose who receives a contract, and sends it; sales and rentals share it and
 * differ in the `load` and `send` they pass in. The loaded people are arranged into groups, from
 * which the first choice is derived until somebody is toggled. Rules on who is fixed, who is
 * chosen and whether the choice can receive the contract come from signatoryGroups. After a
 * successful sending the caller takes over through `onSent`; this component itself closes the
 * screen just when the contract turns out to be outdated.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { NoticeBar } from '@/component/shared/details/NoticeBar';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { FormCard } from '@/component/shared/forms/FormCard';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { isOutdated } from '@/core/contractStatus';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { surroundings } from '@/core/surroundings';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ContractSignatory } from '@/services/onlineSignRecords';
import {
  canReceive,
  chosenAtFirst,
  isChosen,
  isFixed,
  type Signatory,
  type SignatoryGroup,
  signatoryGroups,
  toggled,
} from './signatoryGroups';

interface Props {
  contractId: string;
  isRental: boolean;
  load: (contractId: string) => Promise<ContractSignatory[]>;
  /**
   * Has to reject when sending fails: whatever resolves is reported to the user as sent.
   */
  send: (customerInfos: Signatory[]) => Promise<void>;
  /** The contract is with its parties. */
  onSent: () => void;
}

/** Who gets a contract to sign: the parties always, those who speak for them where the agent wants it. */
export function SignatoryChooser({ contractId, isRental, load, send, onSent }: Props) {
  const { closeScreen } = useScreen();
  // A missing answer is treated as an empty list. The load depends on the contract and its kind,
  // not on `load`, so a new function alone does not ask again.
  const groups = useLoad(async () => signatoryGroups((await load(contractId)) ?? [], isRental), [contractId, isRental]);
  // Undefined means that nobody has been toggled yet, which differs from an empty choice.
  const [picked, setPicked] = useState<Signatory[]>();
  // Derived at each render, so the first choice appears as soon as the people are loaded, without
  // copying them into state.
  const chosen = picked ?? chosenAtFirst(groups.data ?? []);

  // On failure the choice stays as it was, so the agent can send again without ticking anew.
  const sendToChosen = async () => {
    const endLoading = surroundings.showLoading('正在发送...');
    try {
      await send(chosen);
    } catch (error) {
      // The loading layer has to go on this path too, before the screen closes or stays open for
      // another try.
      endLoading();
      // The preview below shows what has changed.
      return isOutdated(error) ? closeScreen() : undefined;
    }
    endLoading();
    Toast.success('发送成功');
    // Comes last, since the caller may close or replace this screen.
    onSent();
  };

  // The button stays disabled until the people are loaded and canReceive accepts the choice. A
  // toggle starts from `chosen` rather than `picked`, so the first tap changes the initial choice
  // instead of starting from nothing.
  return (
    <Page
      title="选择合同签署人"
      mainButton={{ text: '发送', disabled: !groups.data || !canReceive(chosen), onPress: sendToChosen }}
    >
      <NoticeBar text="合同中填写的手机号需与Pelqo找房app客户的手机号匹配，若匹配失败需联系签约的客户使用手机号注册" />
      <LoadedRecord load={groups} skeleton="singleLine">
        {(loaded) => (
          <ScrollView contentContainerStyle={styles.groups}>
            {loaded.map((group) => (
              <FormCard key={group.title}>
                {Boolean(group.title) && <Title {...group} />}
                {group.people.map((person, index) => (
                  <Person
                    key={index}
                    person={person}
                    isFirst={index === 0 && !group.title}
                    isChosen={isChosen(chosen, person)}
                    isFixed={isFixed(person, group, isRental)}
                    onPress={() => setPicked(toggled(chosen, person))}
                  />
                ))}
              </FormCard>
            ))}
          </ScrollView>
        )}
      </LoadedRecord>
    </Page>
  );
}

/**
 * The bar before the title takes the group's own colour; groups without a title do not render
 * this.
 */
const Title = ({ title, color }: SignatoryGroup) => (
  <View style={styles.heading}>
    <View style={[styles.bar, { backgroundColor: color }]} />
    <Text style={styles.title}>{title}</Text>
  </View>
);

interface PersonProps {
  person: Signatory;
  /**
   * False for the first person below a title, so a line is drawn between the title and that
   * person. Only at the top of an untitled card is it left out.
   */
  isFirst: boolean;
  isChosen: boolean;
  /**
   * A fixed person cannot be pressed, so his mark stays as the rules set it.
   */
  isFixed: boolean;
  onPress: () => void;
}

/**
 * `mark` gathers `isChosen` and `isFixed`, which go on to ChosenMark together.
 */
const Person = ({ person, isFirst, onPress, ...mark }: PersonProps) => {
  // Number() accepts 1 as well as '1'; a missing value becomes NaN and shows as not matched. The
  // badge informs and does not itself block the press.
  const hasAccount = Number(person.exist) === 1;
  return (
    <Pressable
      style={[styles.person, !isFirst && styles.ruled]}
      onPress={onPress}
      disabled={mark.isFixed}
      accessibilityRole="checkbox"
      aria-checked={mark.isChosen}
    >
      <ChosenMark {...mark} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {person.cusName}
          </Text>
          <Text style={[styles.badge, hasAccount ? styles.found : styles.missing]}>
            {hasAccount ? '匹配手机号成功' : '匹配手机号失败'}
          </Text>
        </View>
        <View style={[styles.line, styles.apart]}>
          <Text style={styles.phone}>{person.cusTel}</Text>
          <Text style={styles.role}>{person.cusTypeDesc}</Text>
        </View>
      </View>
    </Pressable>
  );
};

/**
 * A long name is held to eleven times setSpText(30) and shrinks further if needed, so that the
 * badge beside it keeps its room.
 */
const styles = StyleSheet.create({
  groups: { gap: scaleSize(16), paddingVertical: scaleSize(16) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), height: scaleSize(88) },
  bar: { width: scaleSize(6), height: scaleSize(28), borderRadius: scaleSize(3) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  person: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20), paddingVertical: scaleSize(24) },
  ruled: { borderTopWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  texts: { flex: 1, gap: scaleSize(12) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  apart: { justifyContent: 'space-between' },
  name: {
    flexShrink: 1,
    maxWidth: setSpText(30) * 11,
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    color: TEXT_COLOR.TITLE,
  },
  badge: {
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(4),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
  },
  found: { color: '#3CB298', backgroundColor: '#D5FEF0' },
  missing: { color: '#FF3B30', backgroundColor: '#FFF1F0' },
  phone: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666, fontVariant: ['tabular-nums'] },
  role: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
