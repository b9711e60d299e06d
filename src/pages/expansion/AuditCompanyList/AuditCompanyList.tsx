/*
 * Lists the companies of the signed-in owner, ten a page, with a red dot and red words on those
 * not yet confirmed. A press opens the details with the row as their first data. When the owner
 * confirms there, the event refreshCompanyList renews this list, so the mark goes without his
 * doing anything.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useRenewal } from '@/component/shared/lists/useRenewal';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { companyConfirmationApi, type OwnedCompany } from '@/services/companyConfirmationService';
import { hasConfirmed } from '../parts/states';

/** The user's own companies: whether he has confirmed what was entered about each. */
export default function AuditCompanyList() {
  // Read from storage once, when the page opens, so later renders keep asking for the same owner.
  const [storeOwnerId] = useState(() => AppStorage.get('Id') ?? '');
  const list = usePagedList(
    (page) => companyConfirmationApi.getCompanyList({ page, size: 10, shopkeeper: 1, isValid: 1, storeOwnerId }),
    [storeOwnerId],
  );
  // The name must match the event that AuditCompanyDetails emits, or the row would go on reading
  // 未确认 after a confirmation.
  useRenewal(list.renew, 'refreshCompanyList');

  return (
    <Page title="公司列表">
      <PagedList
        list={list}
        skeleton="companyList"
        rowHeight={() => ROW + GAP}
        onEndReachedThreshold={0.2}
        renderItem={(company) => <CompanyRow company={company} />}
      />
    </Page>
  );
}

function CompanyRow({ company }: { company: OwnedCompany }) {
  // One answer decides the dot, the colour and the words, so they can't contradict each other.
  const isConfirmed = hasConfirmed(company);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => NavigationService.goPage({ details: company }, 'AuditCompanyDetails')}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Building2 size={scaleSize(36)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
      <Text style={styles.name} numberOfLines={1}>
        {company.name}
      </Text>
      {!isConfirmed && <View style={styles.dot} />}
      <Text style={[styles.state, !isConfirmed && styles.waiting]}>{isConfirmed ? '已确认' : '未确认'}</Text>
      <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.TEXT_X_COLOR} />
    </Pressable>
  );
}

/**
 * The list is told that a row takes ROW + GAP, which must equal what the style really takes: a
 * height of 96 and a margin of 16 above, 112 before scaling. Change the row's size through these
 * two, not in the style, or the list reckons with wrong places.
 */
const ROW = scaleSize(96);
const GAP = scaleSize(16);

/**
 * The dot's radius is half its side, 6 of 12, which makes it round. The name takes the room that
 * is left, so a long one is cut to one line and doesn't push the state out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    height: ROW,
    marginTop: GAP,
    paddingHorizontal: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  pressed: { opacity: 0.6 },
  name: { flex: 1, marginLeft: scaleSize(4), fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  dot: {
    width: scaleSize(12),
    height: scaleSize(12),
    borderRadius: scaleSize(6),
    backgroundColor: TEXT_COLOR.TEXT_E64340_COLOR,
  },
  state: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  waiting: { color: TEXT_COLOR.TEXT_E64340_COLOR },
});
