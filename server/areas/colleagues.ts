import { DEFAULT_API } from '@/core/api';
import type { QualificationRecord } from '@/services/qualificationService';
import { type Area, type Call, fail } from '../area';
import { textEntered } from '../entered';
import { fileAt } from '../fileAddress';
import { need } from '../rights';
import type { Account } from '../world/people';
import { licenceOf, submitLicence } from '../world/qualifications';

const LONGEST = 20;
const MATCHED = 3;

function qualificationOf(person: Account, call: Pick<Call, 'world' | 'origin'>): QualificationRecord {
  const licence = licenceOf(call.world, person);
  const record = { ...licence, qualificationUrl: `${call.origin}/h5/practiceArchive` };
  if (!licence.status) return record;
  if (licence.status !== MATCHED) return { ...record, id: person.id };
  return {
    ...record,
    id: person.id,
    certification: fileAt(call, `licence-${Number(person.userCode)}`),
    qualificationSizeVo: { width: 1280, height: 960 },
  };
}

/** The organisation, the pages of its people, and the roster of their stores. */
export const colleaguesArea: Area = ({ get, post, world }) => {
  post(DEFAULT_API.QUALIFICATION_DETAIL, (call): QualificationRecord => qualificationOf(call.user, call));
  get(
    DEFAULT_API.QUALIFICATION_DETAIL,
    (call): QualificationRecord => qualificationOf(world.accountById(call.id) ?? fail('该人员不存在'), call),
  );
  post<{ code: string; id?: string }>(DEFAULT_API.SUBMIT_QUALIFICATION, ({ user, body }) => {
    need(user, 'qualification', 'qualificationModal');
    const code = textEntered(body.code).trim();
    if (!code || code.length > LONGEST) fail('请输入正确的从业编号');
    submitLicence(world, user, code);
  });
};
