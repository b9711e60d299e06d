/*
 * Offers up to three ways out of the workbench, according to the rights stored for the user. The
 * list of links is filtered by right and keeps its order; a press then opens a bottom tab through
 * the callback, or the list of feedback when the link names no tab.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import MessageSquareWarning from 'lucide-react-native/icons/message-square-warning';
import UserRoundCheck from 'lucide-react-native/icons/user-round-check';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { SoftIcon, type Tone } from '@/component/shared/details/SoftIcon';
import { AppStorage } from '@/core/AppStorage';
import type { Permission } from '@/core/api/Authenticate';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Link {
  /**
   * Serves as the React key as well, so two links must not share it.
   */
  text: string;
  /**
   * Has to be truthy among the stored rights for the link to appear.
   */
  right: Permission;
  icon: typeof CalendarDays;
  tone: Tone;
  /** A bottom tab; else the feedback opens. */
  tab?: string;
}

/**
 * Order here is the order on screen. The second link has no tab on purpose of the press handler,
 * which sends it to ComplaintList.
 */
const links: Link[] = [
  {
    text: '跟进 >',
    right: 'tabberCustomerSourceFollowUp',
    icon: UserRoundCheck,
    tone: 'blue',
    tab: 'CustomerSourceFollowUpPage',
  },
  { text: '申诉 >', right: 'tabberKwbHome', icon: MessageSquareWarning, tone: 'orange' },
  {
    text: '排班 >',
    right: 'tabberAnchorScheduling',
    icon: CalendarDays,
    tone: 'green',
    tab: 'AnchorSchedulingPage',
  },
];

/** Where the user may go from here. */
export function WorkbenchLinks({ openTab }: { openTab: (name: string) => void }) {
  // Read at every render; with nothing stored the empty object hides all links.
  const rights = AppStorage.get('Authenticate') ?? {};
  const own = links.filter(({ right }) => rights[right]);
  // Without this an empty row would still take up a gap between the blocks of the page.
  if (!own.length) return null;
  return (
    <View style={styles.links}>
      {own.map(({ text, icon, tone, tab }) => (
        <Pressable
          key={text}
          style={({ pressed }) => [styles.link, pressed && styles.pressed]}
          onPress={() => (tab ? openTab(tab) : NavigationService.goPage({}, 'ComplaintList'))}
          accessibilityRole="button"
        >
          <SoftIcon icon={icon} tone={tone} size={60} />
          <Text style={styles.text}>{text}</Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Links share the width evenly but stop at 31.8%, so one or two of them stay about as wide as they
 * would be among three. Three take 95.4% at most, which leaves the rest for the gaps.
 */
const styles = StyleSheet.create({
  links: { flexDirection: 'row', gap: scaleSize(16) },
  link: {
    flex: 1,
    maxWidth: '31.8%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(16),
    height: scaleSize(108),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.7 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
