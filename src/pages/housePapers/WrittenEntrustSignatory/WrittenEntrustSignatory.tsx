import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { NoticeBar } from '@/component/shared/details/NoticeBar';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { FormCard } from '@/component/shared/forms/FormCard';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { surroundings } from '@/core/surroundings';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { numberToChinese } from '@/core/utils/chineseNumerals';
import { phoneNumberAnonymous } from '@/core/utils/text';
import type { OnlineEntrustment, Signatory } from '@/services/entrustRecords';
import { entrustApi } from '@/services/entrustService';
import { houseVerificationApi } from '@/services/houseVerificationService';
import { leaveEntrust } from '../parts/leaveEntrust';
import { reportUpload } from '../parts/useDocument';

interface Params {
  onlineEntrustmentData: OnlineEntrustment;
  /** From the papers of the house, or from the proof that it is on offer. */
  sourcePage: 'houseCertificate' | 'houseVerify';
}

const READING_TIME = 500;

/** The contacts come anew when the agreement could not be sent. */
const isSame = (one: Signatory, other?: Signatory) =>
  one.delegateUserName === other?.delegateUserName && one.phone === other?.phone && one.isOwner === other?.isOwner;

/** Who of the house's contacts signs the agreement; it is sent to his phone. */
export default function WrittenEntrustSignatory({ params }: ScreenProps<Params>) {
  const { onlineEntrustmentData: agreement, sourcePage } = params;
  const { houseId, houseType } = agreement;
  const { leaveAfter, isOnTop } = useScreen();
  const [choice, choose] = useState<Signatory>();
  const load = useLoad(() => entrustApi.getWrittenEntrustSignatory({ houseType, houseId }), [houseType, houseId]);
  const chosen = load.data?.find((contact) => isSame(contact, choice));
  const toggle = (contact: Signatory) => choose(isSame(contact, choice) ? undefined : contact);

  const send = async () => {
    const record = {
      ...agreement,
      delegateSignName: chosen?.delegateUserName,
      delegateSignPhone: chosen?.phone,
    };
    const isProof = sourcePage === 'houseVerify';
    const endLoading = surroundings.showLoading('正在发送...');
    try {
      if (isProof) await houseVerificationApi.sendOnLineWrittenEntrustVerify({ ...record, reason: 1 });
      else await entrustApi.sendOnLineWrittenEntrust(record);
    } catch {
      return endLoading();
    }
    endLoading();
    Toast.success('发送成功');
    if (isProof) events.emit('refreshverificationList', {});
    else {
      reportUpload(houseType === 1);
      events.emit('refreshCertificateDetail', {});
    }
    if (!isOnTop()) return;
    await new Promise<void>((resolve) =>
      leaveAfter(READING_TIME, () => {
        leaveEntrust(isProof ? 'HouseverificationList' : 'CertificateDetail');
        resolve();
      }),
    );
  };

  return (
    <Page title="确认签署人" scroll mainButton={{ text: '发送', disabled: !chosen, onPress: send }}>
      <NoticeBar text="请确认委托人接受签约手机号" />
      <LoadedRecord load={load} skeleton="singleLine">
        {(contacts) => (
          <>
            <Section
              title="业主"
              label="业主"
              colour={TEXT_COLOR.THEME}
              contacts={(contacts ?? []).filter(({ isOwner }) => isOwner)}
              chosen={chosen}
              onPress={toggle}
            />
            <Section
              title="备用联系人"
              label="备用"
              colour={TEXT_COLOR.T_3CB298}
              contacts={(contacts ?? []).filter(({ isOwner }) => !isOwner)}
              chosen={chosen}
              onPress={toggle}
            />
          </>
        )}
      </LoadedRecord>
    </Page>
  );
}

interface SectionProps {
  title: string;
  /** Followed by the contact's number. */
  label: string;
  colour: string;
  contacts: Signatory[];
  chosen?: Signatory;
  onPress: (contact: Signatory) => void;
}

function Section({ title, label, colour, contacts, chosen, onPress }: SectionProps) {
  if (!contacts.length) return null;
  return (
    <FormCard>
      <View style={styles.heading}>
        <View style={[styles.marker, { backgroundColor: colour }]} />
        <Text style={styles.title}>{title}</Text>
      </View>
      {contacts.map((contact, index) => (
        <Pressable
          key={index}
          style={styles.row}
          onPress={() => onPress(contact)}
          accessibilityRole="radio"
          aria-checked={isSame(contact, chosen)}
        >
          <ChosenMark isChosen={isSame(contact, chosen)} />
          <Text style={styles.name} numberOfLines={1}>
            {contact.delegateUserName || '业主名称'}
          </Text>
          <Text style={styles.phone}>{phoneNumberAnonymous(contact.phone) || '-'}</Text>
          <Text style={[styles.label, { color: colour }]}>{`${label}${numberToChinese(index + 1)}`}</Text>
        </Pressable>
      ))}
    </FormCard>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), height: scaleSize(88) },
  marker: { width: scaleSize(6), height: scaleSize(28), borderRadius: scaleSize(3) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: '600', color: TEXT_COLOR.TITLE },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    height: scaleSize(104),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  phone: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666, fontVariant: ['tabular-nums'] },
  label: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
});
