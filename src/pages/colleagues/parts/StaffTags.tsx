/*
 * Draws employment and account state as two joined halves, the left one filled and the right one
 * outlined. Each half is worked out on its own, so one can be known while the other is not. An
 * unknown half stays as an empty box, which keeps the tag in shape.
 */
import { LinearGradient } from 'expo-linear-gradient';
import UserRoundCheck from 'lucide-react-native/icons/user-round-check';
import UserRoundX from 'lucide-react-native/icons/user-round-x';
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { RosterMember } from '@/services/rosterService';

/**
 * The keys are the values of status; as const keeps them and the colour pairs literal, so the
 * gradient gets exactly two colours.
 */
const jobs = {
  1: { text: '在职', Icon: UserRoundCheck, colors: ['#00C89B', '#009A78'] },
  2: { text: '离职', Icon: UserRoundX, colors: ['#FF6B5B', '#FF3B30'] },
} as const;

const accounts = { open: { text: '解封', color: '#009A78' }, sealed: { text: '封号', color: '#FF3B30' } };

/** Whether somebody works here and whether he can sign in, as one tag of two halves. */
export function StaffTags({ status, disabled }: Pick<RosterMember, 'status' | 'disabled'>) {
  // Comparing with 1 and 2 also narrows the type to the keys of jobs. Another value gives
  // undefined and so the grey half.
  const job = status === 1 || status === 2 ? jobs[status] : undefined;
  // false is an answer too and means open, so a plain truth test would not do. Where disabled is
  // no boolean, neither word is shown.
  const account = typeof disabled === 'boolean' ? accounts[disabled ? 'sealed' : 'open'] : undefined;
  return (
    <View style={styles.tags}>
      {job ? (
        <LinearGradient colors={job.colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.job}>
          <job.Icon size={scaleSize(22)} color="#FFFFFF" strokeWidth={2.5} />
          <Text style={[styles.text, styles.onColor]}>{job.text}</Text>
        </LinearGradient>
      ) : (
        <View style={[styles.job, styles.noJob]} />
      )}
      <View style={[styles.account, account && { borderColor: account.color }]}>
        {account && <Text style={[styles.text, { color: account.color }]}>{account.text}</Text>}
      </View>
    </View>
  );
}

/**
 * Shared by both halves, so that their edges meet in one line.
 */
const HEIGHT = scaleSize(36);
/**
 * Rounds only the outer corners: the left ones of job and the right ones of account.
 */
const ROUND = scaleSize(6);

/**
 * minWidth keeps a half visible without text. The account has no left border, as the job half
 * already closes that side.
 */
const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexShrink: 0 },
  job: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(4),
    minWidth: scaleSize(64),
    height: HEIGHT,
    paddingHorizontal: scaleSize(8),
    borderTopLeftRadius: ROUND,
    borderBottomLeftRadius: ROUND,
  },
  noJob: { backgroundColor: '#F5F5F5' },
  account: {
    justifyContent: 'center',
    minWidth: scaleSize(64),
    height: HEIGHT,
    paddingHorizontal: scaleSize(8),
    borderWidth: pixelRatio(1),
    borderLeftWidth: 0,
    borderColor: '#DDDDDD',
    borderTopRightRadius: ROUND,
    borderBottomRightRadius: ROUND,
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE },
  onColor: { color: '#FFFFFF' },
});
