/*
 * Shows an account's name and portrait with four totals below. The totals come apart from the
 * account and may arrive later, so they are optional while the account is not.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { AccountOverview, BoundAccount } from '@/services/shortVideoRecords';
import { AccountPortrait } from '../parts/AccountPortrait';
import { TitledFigures } from '../parts/TitledFigures';

interface Props {
  account: BoundAccount;
  overview?: Partial<AccountOverview>;
}

/** Whose account it is, and its totals. */
export function AccountHead({ account, overview }: Props) {
  // Without an overview the value stays undefined, which is not the same as zero. Once the
  // overview is there, a total it lacks counts as 0: with only fansNum 12 known, fans read 12 and
  // the others 0.
  const figure = (value?: number | string) => overview && (value ?? 0);
  // The fourth figure is the same field, proportion, for each account. Only its title depends on
  // the type.
  return (
    <>
      <View style={styles.head}>
        <Text style={styles.name} numberOfLines={2}>
          {account.name}
        </Text>
        <AccountPortrait account={account} size={120} />
      </View>
      <TitledFigures
        figures={[
          { title: '视频', value: figure(overview?.videoNum) },
          { title: '粉丝', value: figure(overview?.fansNum) },
          { title: '获赞', value: figure(overview?.starsNum) },
          { title: account.accountType === 'dy' ? '获粉比' : '关注', value: figure(overview?.proportion) },
        ]}
        style={styles.overview}
      />
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(16),
    paddingVertical: scaleSize(12),
  },
  name: {
    flex: 1,
    fontSize: TEXT_FONTSIZE.TEXT_22_SIZE,
    lineHeight: TEXT_FONTSIZE.TEXT_22_SIZE * 1.35,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  overview: { paddingVertical: scaleSize(16) },
});
