/*
 * Checks which people of a house are listed, under what name and marks, and whether they can be
 * reached by chat or call. The first test covers order, papers and contact, the second the cases
 * where another name replaces the person's.
 */
import type { HouseRoleData, RolePerson } from '@/services/houseRecords';
import { personRows } from './rolePersons';

const person = (userId: string, more: Partial<RolePerson> = {}): RolePerson => ({
  userId,
  userName: `人${userId}`,
  isCompute: true,
  ...more,
});

/**
 * The viewer has id 1, so person('1') stands for the viewer, who can neither chat with nor call
 * themselves.
 */
const rows = (people: HouseRoleData, more: object = {}) =>
  personRows({ people, papers: {}, userId: '1', mayChat: true, ...more });

test('the people stand in the order of the reply, those of a paper while it counts', () => {
  const people: HouseRoleData = {
    videoUser: person('2'),
    keyOwner: person('3'),
    delegater: person('4'),
    vipDelegater: person('5'),
    discover: person('1'),
    maintainer: person('6', { isCompute: false }),
  };
  const papers = {
    keyDelegate: { hasUpload: true, examinationStatus: 0 },
    delegate: { hasUpload: true, examinationStatus: 1, examinationResult: 0 },
    vipDelegate: { hasUpload: true, examinationStatus: 1, examinationResult: 1 },
  };
  const shown = rows(people, { papers });
  // The delegater is missing because that paper was refused, the maintainer because isCompute is
  // false. The pending key paper keeps its owner in the list, marked as waiting.
  expect(shown.map(({ kind, isWaiting }) => [kind, isWaiting])).toEqual([
    ['videoUser', false],
    ['keyOwner', true],
    ['vipDelegater', false],
    ['discover', false],
  ]);
  expect(shown.map(({ canChat, canCall }) => [canChat, canCall])).toEqual([
    [true, true],
    [true, true],
    [true, true],
    [false, false],
  ]);
  // Without the right to chat a call is still possible.
  expect(rows({ discover: person('2') }, { mayChat: false })[0]).toMatchObject({ canChat: false, canCall: true });
});

test('a partner and the photographers are not shown as persons', () => {
  const assistDiscover = { agentBId: '1', assistName: '王子涵' };
  const discover = person('2', { status: 2 });
  const linked = { refId: 101 };
  // The channel 101 hides the discoverer and the mark 离职. A partner's name appears just when
  // agentBId is the viewer's id, and without that channel the partner is ignored.
  expect(rows({ discover }, linked)[0]).toMatchObject({ name: '全员联动', marks: [], canCall: false });
  expect(rows({ discover, assistDiscover }, linked)[0]).toMatchObject({ name: '王子涵', canCall: false });
  expect(rows({ discover, assistDiscover })[0]).toMatchObject({ name: '人2', marks: ['离职'] });
  const survey = person('2', { roleCode: 210, status: 0, isValid: false });
  // The department can be called but not chatted with, and unlike 离职 the mark 待入职 remains.
  expect(rows({ survey })[0]).toMatchObject({
    name: '实勘部',
    marks: ['无效', '待入职'],
    canChat: false,
    canCall: true,
  });
});
