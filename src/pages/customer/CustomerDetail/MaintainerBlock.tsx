/*
 * Lists the colleagues who serve a customer: the maintainer, read from the record's own fields,
 * and the first partner, if there is one. Both go through the same Colleague row, which opens the
 * business card when pressed and dials from its button. Only the maintainer is given status tags.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Text } from '@/component/PQComponent/Text';
import { Avatar } from '@/component/shared/contact/Avatar';
import { callNumber } from '@/component/shared/contact/callNumber';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import type { CustomerDetailRecord } from '@/services/customerRecords';

/**
 * Compared strictly with the record's status, so a missing status is not mistaken for 0 and brings
 * no tag.
 */
const WAITING = 0;
const RESIGNED = 2;

/** Who works for the customer. */
export function MaintainerBlock({ detail }: { detail: CustomerDetailRecord }) {
  // A missing or null list becomes [], which leaves partner undefined and drops the second row.
  // Further partners are not shown here.
  const [partner] = detail.customPartner ?? [];
  // isValid must be exactly false to earn its tag; undefined does not count. With isValid false
  // and status 2 the tags are ['无效', false, '离职'], and Colleague skips the false.
  const { isValid, status } = detail;
  return (
    <View style={styles.block}>
      <Colleague
        part="维护人"
        id={detail.maintainId}
        name={detail.name}
        photo={detail.onePhotoId}
        group={detail.groupName}
        rate={detail.maintainerRate}
        tel={detail.tel}
        tags={[isValid === false && '无效', status === WAITING && '待入职', status === RESIGNED && '离职']}
      />
      {partner && (
        <Colleague
          part="合作人"
          id={partner.id}
          name={partner.name}
          photo={partner.img}
          group={partner.groupName}
          rate={partner.customPartnerRate}
          tel={partner.tel}
        />
      )}
    </View>
  );
}

interface ColleagueProps {
  part: string;
  id?: string;
  name: string;
  photo?: string;
  group: string;
  /** His share of what the customer brings, in per cent. */
  rate?: number;
  tel: string;
  /**
   * The texts double as React keys, so two equal tags in one row would clash.
   */
  tags?: (string | false)[];
}

/**
 * The call button is disabled on the row whose id matches the stored Id. Boolean(rate) hides a
 * rate of 0 as well as a missing one; a bare rate && would put the number 0 outside a Text, which
 * React Native rejects.
 */
const Colleague = ({ part, id = '', name, photo, group, rate, tel, tags = [] }: ColleagueProps) => (
  <PressableCard holdsButton style={styles.row} onPress={() => NavigationService.goPage({ Id: id }, 'BusinessCard')}>
    <View style={styles.photo}>
      <Avatar onePhotoId={photo} style={styles.picture} />
      <Text style={styles.role}>{part}</Text>
    </View>
    <View style={styles.texts}>
      <View style={styles.first}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        {tags.map(
          (tag) =>
            tag && (
              <Text key={tag} style={styles.tag}>
                {tag}
              </Text>
            ),
        )}
      </View>
      <Text style={styles.text} numberOfLines={1}>
        {group}
      </Text>
      {Boolean(rate) && <Text style={styles.text}>{`分成比例：${rate}%`}</Text>}
    </View>
    <Button
      text="打电话"
      type="primary"
      size="small"
      disabled={isSameId(id, AppStorage.get('Id'))}
      onPress={() => callNumber(tel)}
    />
  </PressableCard>
);

/**
 * Must stay above the styles, which read it as the module loads. Half of it as the radius makes
 * the picture round.
 */
const PHOTO = scaleSize(88);

const styles = StyleSheet.create({
  block: { paddingHorizontal: scaleSize(32), paddingVertical: scaleSize(12), backgroundColor: '#FFFFFF' },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24), paddingVertical: scaleSize(16) },
  photo: { alignItems: 'center' },
  picture: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  role: {
    marginTop: -scaleSize(14),
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(2),
    borderRadius: scaleSize(14),
    overflow: 'hidden',
    fontSize: setSpText(20),
    color: '#FFFFFF',
    backgroundColor: TEXT_COLOR.THEME,
  },
  texts: { flex: 1, gap: scaleSize(6) },
  first: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10) },
  name: { flexShrink: 1, fontSize: setSpText(30), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  tag: {
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(2),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: setSpText(20),
    color: TEXT_COLOR.T_666,
    backgroundColor: BACKGROUND_COLOR.BG_F5F5F5,
  },
  text: { fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
});
