/*
 * Shows a certified person's name, identity number and portrait on one card, with a stamp laid
 * over it. Nothing can be edited here, and the record comes complete from the caller. The number
 * goes through `numberChange` before it is shown. The portrait uses `onePhotoId` and falls back to
 * `photoId` when that is missing or empty.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { ReviewStamp } from '@/component/shared/details/ReviewStamp';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { numberChange } from '@/core/utils/text';
import type { PersonRecord } from '@/services/personalCenterService';

/** The identity card of somebody who is certified. */
export const CertifiedPage = ({ person }: { person: PersonRecord }) => (
  <Page title="实名认证">
    <View style={styles.card}>
      <Text style={styles.title}>身份实名认证</Text>
      <View style={styles.content}>
        <View style={styles.facts}>
          <Fact label="姓名" value={person.userName} />
          <Fact label="身份证" value={numberChange(person.identityNum)} />
        </View>
        <Avatar onePhotoId={person.onePhotoId || person.photoId} style={styles.portrait} />
      </View>
      <ReviewStamp text="已认证" style={styles.stamp} />
    </View>
  </Page>
);

/**
 * A label with its value below. It may stand after `CertifiedPage` because it is looked up only at
 * rendering, when the module has finished loading. A missing value leaves the line empty under its
 * label.
 */
const Fact = ({ label, value }: { label: string; value?: string }) => (
  <View>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

/**
 * The stamp is positioned absolutely, so it takes no room from the facts and the portrait; its
 * offsets count from the card's right and bottom edges.
 */
const styles = StyleSheet.create({
  card: {
    margin: scaleSize(24),
    padding: scaleSize(36),
    borderRadius: scaleSize(24),
    overflow: 'hidden',
    backgroundColor: '#D6E6FC',
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  content: { flexDirection: 'row', marginTop: scaleSize(32) },
  facts: { flex: 1, gap: scaleSize(28) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
  value: { marginTop: scaleSize(6), fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TITLE },
  portrait: { width: scaleSize(168), height: scaleSize(210), borderRadius: scaleSize(12) },
  stamp: { position: 'absolute', right: scaleSize(132), bottom: scaleSize(20), opacity: 0.8 },
});
