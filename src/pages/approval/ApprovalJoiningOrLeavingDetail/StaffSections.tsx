/*
 * Lays out the applicant's record in three cards: personal and job facts, certificates, and
 * education. Codes are turned into names by the helpers of `staffTexts`, and joined photo
 * addresses are split there before they reach a `FactGroup`.
 */
import { FactGroup } from '@/component/shared/approval/FactGroup';
import { TitledCard } from '@/component/shared/details/TitledCard';
import type { StaffCertificate, StaffEducation, StaffRecord } from '@/services/approvalRecords';
import { addressesOf, graduated, identityCard, optionText } from './staffTexts';

/**
 * A missing list of certificates or educations leaves its card with the title alone. The index
 * serves as key and, plus one, as the number in the title, so the first entry is number 1.
 */
export const StaffSections = ({ person }: { person: StaffRecord }) => (
  <>
    <TitledCard title="业务">
      <FactGroup title="个人信息" facts={personalFacts(person)} />
      <FactGroup
        title="岗位信息"
        facts={[
          ['首次加入日期：', person.entryDate || '-'],
          ['所在部门：', person.ogzStoreGroupName || '-'],
          ['当前岗位开始日期：', person.workDate],
        ]}
      />
    </TitledCard>
    <TitledCard title="证书/证件信息">
      {person.certificationDetailVOList?.map((certificate, index) => (
        <Certificate key={index} certificate={certificate} number={index + 1} />
      ))}
    </TitledCard>
    <TitledCard title="教育经历">
      {person.educationDetailVOList?.map((education, index) => (
        <Education key={index} education={education} number={index + 1} />
      ))}
    </TitledCard>
  </>
);

/**
 * Some values get a dash when empty, while others, such as the names of codes, go on as undefined.
 * `as const` keeps each row a pair of label and value instead of a loose array.
 */
const personalFacts = (person: StaffRecord) =>
  [
    ['证件类型：', identityCard(person.certificateType)],
    ['证件号码：', person.certificateNumber || '-'],
    ['手机号码：', person.cellPhone],
    ['家庭住址：', person.address || '-'],
    ['民族：', optionText('clanTypeList', person.clanType)],
    ['户口类型：', optionText('accountTypeList', person.accountType)],
    ['户口所在地：', person.accountLocation || '-'],
    ['最高学历：', optionText('typeList', person.highestEducation)],
    ['年龄：', person.age],
    ['婚姻状况：', optionText('maritalStatusList', person.maritalStatus)],
    ['出生日期：', person.birthday || '-'],
  ] as const;

/**
 * One `url` can hold several photos: "a.jpg,b.jpg" becomes two addresses, and an empty one gives
 * no photos.
 */
const Certificate = ({ certificate, number }: { certificate: StaffCertificate; number: number }) => (
  <FactGroup
    title={`证书/证件_${number}`}
    facts={[
      ['证件类型：', identityCard(certificate.type)],
      ['证件编号：', certificate.number || '-'],
      ['上传时间：', certificate.uploadDate || '-'],
    ]}
    photos={addressesOf(certificate.url)}
  />
);

/**
 * Only the first ten characters of the date are kept, so "2020-06-30 00:00:00" reads "2020-06-30";
 * a missing date becomes a dash.
 */
const Education = ({ education, number }: { education: StaffEducation; number: number }) => (
  <FactGroup
    title={`教育经历_${number}`}
    facts={[
      ['学历类型：', optionText('typeList', education.type)],
      ['是否毕业：', graduated(education.isGraduate)],
      ['学校：', education.school || '-'],
      ['专业：', education.major || '-'],
      ['毕业日期/预计毕业日期：', education.graduateDate?.slice(0, 10) || '-'],
    ]}
    photos={addressesOf(education.attachmentUrl)}
  />
);
