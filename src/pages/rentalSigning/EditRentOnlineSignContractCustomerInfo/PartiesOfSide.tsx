/*
 * Lists the people on one side of a contract as cards and offers a button per group to add
 * another. The `sides` table describes the tabs and their groups, and each group names the list in
 * `Parties` that it reads and writes. The component holds no state: adding, editing and deleting
 * each send the parent a function that returns new parties with just that list replaced.
 */
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { numberToChinese } from '@/core/utils/chineseNumerals';
import type { ContractMode } from '../parts/rentDraft';
import { customerInfoField, type Parties, type PartyList } from './parties';
import { RentCustomerInfoForm } from './RentCustomerInfoForm';

interface Group {
  /**
   * Key into `Parties`; reading, adding, editing and deleting all go through it.
   */
  list: PartyList;
  /**
   * Written into each person added, and also decides how the cards are numbered.
   */
  type: 'gy' | 'dl';
  /** Followed by a number on the cards. */
  title: string;
  color: string;
  /**
   * The button with this text appends a copy of the blank person, reported with `counts` off.
   */
  addText: string;
}

const AGENT_COLOR = TEXT_COLOR.T_3CB298;
/**
 * `as const` keeps 'dl' a literal type, so the spread into a group satisfies `type`.
 */
const addAgent = { type: 'dl', color: AGENT_COLOR, addText: '添加代理人' } as const;

/**
 * The order here is the order of the tabs and of the pages behind them, since both are picked by
 * the same index.
 */
export const sides: { tab: string; groups: Group[] }[] = [
  {
    tab: '出租方信息',
    groups: [
      { list: 'lessorInfos', type: 'gy', title: '共同出租方', color: '#337DE0', addText: '添加共同出租方' },
      { ...addAgent, list: 'lessorAgentInfos', title: '出租方代理人' },
    ],
  },
  {
    tab: '承租方信息',
    groups: [
      { list: 'tenantryInfo', type: 'gy', title: '房屋承租方', color: '#FF6010', addText: '添加房屋承租方' },
      { ...addAgent, list: 'tenantryAgentInfo', title: '承租方代理人' },
    ],
  },
];

interface Props {
  groups: Group[];
  parties: Parties;
  mode: ContractMode;
  /** `counts` is off for a card that is still empty. */
  onChange: (changeOf: (parties: Parties) => Parties, counts?: boolean) => void;
}

/** Everybody on one side of a rental contract. */
export const PartiesOfSide = ({ groups, parties, mode, onChange }: Props) => (
  <>
    {groups.map(({ list, type, title, color }) =>
      parties[list].map((person, index) => {
        // The first 'gy' card gets 0 and therefore no title of its own; the second is number 1.
        // Cards of type 'dl' count from 1, so even the first has a numbered title.
        const number = type === 'gy' ? index : index + 1;
        // Both callbacks find the person by position in the parties they are given. An edit merges
        // just the changed fields, leaving the others of that person alone.
        return (
          <RentCustomerInfoForm
            key={`${list}${index}`}
            data={person}
            mode={mode}
            title={number ? `${title}${numberToChinese(number)}` : undefined}
            color={color}
            onChange={(changed) =>
              onChange((held) => ({
                ...held,
                [list]: held[list].map((each, place) => (place === index ? { ...each, ...changed } : each)),
              }))
            }
            onDelete={() => onChange((held) => ({ ...held, [list]: held[list].filter((_, place) => place !== index) }))}
          />
        );
      }),
    )}
    <View style={styles.buttons}>
      {groups.map(({ list, type, color, addText }, index) => (
        <Pressable
          key={list}
          style={[styles.button, index > 0 && styles.second]}
          onPress={() =>
            onChange((held) => ({ ...held, [list]: [...held[list], { ...customerInfoField, type }] }), false)
          }
          accessibilityRole="button"
        >
          <CirclePlus size={scaleSize(32)} color={color} strokeWidth={1.75} />
          <Text style={[styles.buttonText, { color }]}>{addText}</Text>
        </Pressable>
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: scaleSize(24),
    marginTop: scaleSize(20),
    borderRadius: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(12),
    height: scaleSize(96),
  },
  second: { borderLeftWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
});
