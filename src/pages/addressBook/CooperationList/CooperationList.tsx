/*
 * Shows teams that unfold in place, filled by one request for the departments and their channels.
 * The people are not taken from that reply: `Members` is mounted only beneath an open row and asks
 * for them then. The screen remembers the open department and `Channels` the open channel, so
 * opening one row closes its neighbour on the same level.
 */
import Handshake from 'lucide-react-native/icons/handshake';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { contactsApi, type StationDepartment } from '@/services/contactsService';
import { FoldingRow } from './FoldingRow';
import { Members } from './Members';

/**
 * Compared with the department's name as the reply gives it, so the text has to match exactly. A
 * department of any other name opens straight to its people.
 */
const CHANNELS = '渠道部';

/** The teams that sell new homes: departments that open to their people, one of them to its channels first. */
export default function CooperationList() {
  // The head and the list read the same load, so the total in the head stays blank until the reply
  // is there.
  const station = useLoad(() => contactsApi.getContactFunctionList(), []);
  // The id of the open department, or undefined when all are folded. One id rather than a flag for
  // each row makes them exclude each other: with '3' open, a press on '5' sets '5', and a second
  // press on '5' sets undefined.
  const [open, setOpen] = useState<string>();

  return (
    <Page title="其他团队">
      <View style={styles.head}>
        <SoftIcon icon={Handshake} tone="blue" />
        <Text style={styles.title}>{`PQ新房(${station.data?.totalNum ?? ''}人)`}</Text>
      </View>
      <LoadedRecord load={station} skeleton="message">
        {({ organizationList }) =>
          organizationList?.length ? (
            <ScrollView bounces={false} contentContainerStyle={styles.tree} showsVerticalScrollIndicator={false}>
              {organizationList.map((department) => (
                <Department
                  key={department.deptId}
                  department={department}
                  isOpen={isSameId(open, department.deptId)}
                  onPress={() => setOpen(isSameId(open, department.deptId) ? undefined : department.deptId)}
                />
              ))}
            </ScrollView>
          ) : (
            <EmptyStates Type="emptyData" _Flex />
          )
        }
      </LoadedRecord>
    </Page>
  );
}

interface Props {
  department: StationDepartment;
  isOpen: boolean;
  onPress: () => void;
}

/**
 * The two conditions exclude each other, so an open department shows either its people or its
 * channels. A missing head count is drawn as 0, and missing channels become an empty list, because
 * `Channels` maps over them without a check.
 */
function Department({ department: { deptId, deptName, deptPeopleNum = 0, channel }, isOpen, onPress }: Props) {
  return (
    <>
      <FoldingRow name={deptName} count={deptPeopleNum} isOpen={isOpen} onPress={onPress} />
      {isOpen && deptName !== CHANNELS && <Members deptId={deptId} channelType={null} />}
      {isOpen && deptName === CHANNELS && <Channels deptId={deptId} channel={channel ?? []} />}
    </>
  );
}

function Channels({ deptId, channel }: Required<Pick<StationDepartment, 'deptId' | 'channel'>>) {
  // Lives only as long as the department is open: folding it unmounts `Channels`, and on the next
  // opening its rows start from this initial value again.
  const [open, setOpen] = useState<number>();
  return channel.map(({ channelName, channelPeopleNum = 0, channelType }) => {
    // Channels are told apart by their type: with 2 open, a press on 3 moves the opening there,
    // and a press on 2 folds it.
    const isOpen = open === channelType;
    return (
      <View key={channelType}>
        <FoldingRow
          isWithin
          name={channelName}
          count={channelPeopleNum}
          isOpen={isOpen}
          onPress={() => setOpen(isOpen ? undefined : channelType)}
        />
        {isOpen && <Members deptId={deptId} channelType={channelType} />}
      </View>
    );
  });
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    height: scaleSize(128),
    paddingHorizontal: scaleSize(32),
    marginBottom: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  tree: { paddingBottom: scaleSize(40) },
});
