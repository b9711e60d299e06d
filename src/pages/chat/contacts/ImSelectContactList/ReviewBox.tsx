import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PQModalBox } from '@/component/PQComponent';
import { deviceHeight, pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ImGroupMember } from '@/im/messageTypes';
import type { ContactUser } from '@/services/imService';
import { MemberSelectRow } from '../MemberSelectRow';
import { memberOf } from '../people';

interface Props {
  fixedMembers: ImGroupMember[];
  selectedList: ContactUser[];
  onConfirm: (users: ContactUser[]) => void;
  onClose: () => void;
}

/** Everybody who will be in the group; the choice changes only when it is confirmed. */
export const ReviewBox = ({ isOpen, ...choice }: Props & { isOpen: boolean }) => (
  <PQModalBox
    coverScreen
    isOpen={isOpen}
    onClosed={choice.onClose}
    position="bottom"
    entry="bottom"
    animationDuration={200}
    style={styles.box}
    contentView={<Choice {...choice} />}
  />
);

function Choice({ fixedMembers, selectedList, onConfirm, onClose }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [shown] = useState(selectedList);
  const [selectedTempList, setSelectedTempList] = useState(selectedList);
  const toggle = (user: ContactUser) =>
    setSelectedTempList((list) => (list.includes(user) ? list.filter((other) => other !== user) : [...list, user]));

  return (
    <>
      <View style={styles.titleRow}>
        <Pressable onPress={onClose} style={styles.answer} accessibilityRole="button">
          <Text style={styles.cancel}>取消</Text>
        </Pressable>
        <Text style={styles.title}>{`已选择（${selectedTempList.length + fixedMembers.length}）`}</Text>
        <Pressable onPress={() => onConfirm(selectedTempList)} style={styles.answer} accessibilityRole="button">
          <Text style={styles.confirm}>确认</Text>
        </Pressable>
      </View>
      <ScrollView contentContainerStyle={{ paddingBottom: Math.max(bottom, scaleSize(24)) }}>
        {fixedMembers.map((member) => (
          <MemberSelectRow key={member.account} item={{ ...member, extras: member.extras || '-' }} isSelected isFixed />
        ))}
        {shown.map((user) => (
          <MemberSelectRow
            key={user.publicId}
            item={memberOf(user)}
            isSelected={selectedTempList.includes(user)}
            reloadSelectStatus={() => toggle(user)}
          />
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    height: deviceHeight * 0.4,
    borderTopLeftRadius: scaleSize(24),
    borderTopRightRadius: scaleSize(24),
    overflow: 'hidden',
  },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(96),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  answer: { height: '100%', justifyContent: 'center', paddingHorizontal: scaleSize(32) },
  cancel: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.T_999 },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  confirm: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.THEME },
});
