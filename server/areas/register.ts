/*
 * Lets people without a session apply to join as an agent or a talent. A code sent to the phone
 * proves it, and that proof then opens the application held under the number, for reading as well
 * as for sending it in. Sending checks the proof, the entries, the identity and the workplace in
 * turn, and only then stores the application and asks to join. The remaining routes serve the
 * form: cities, stores by their code, brands and picture uploads.
 */
import dayjs from 'dayjs';
import { DEFAULT_API, NO_TOKEN_API } from '@/core/api';
import { CERTIFICATE_PICTURES, isApplicationComplete, needsIdentityCard } from '@/core/registration';
import { birthdayOn, verifyIDCard } from '@/core/utils/idCard';
import { Validators } from '@/core/Validators';
import type { PersonalInformation, RegisterApplication } from '@/services/registerService';
import { type Area, fail, pageOf } from '../area';
import { type FieldsOf, fieldsEntered, picturesEntered } from '../entered';
import { APPLICATION_STATUS, type Application } from '../world/applications';
import { refuseColleaguesNumber } from '../world/identityProofs';
import { worksHere } from '../world/people';
import { regionOf, regions } from '../world/regions';
import { askToJoin, workplaceFor } from '../world/staffChanges';
import { ownsStoreOf } from '../world/staffRights';
import { brands, stores } from '../world/stores';

type PhoneCode = { phone: string; code: string };

/**
 * Handed to each route of this area, as its callers have no session yet.
 */
const open = { open: true };

type Certificates = Pick<RegisterApplication, 'attachmentUrlList' | 'eduAttachmentUrlList'>;

/** The phone, its code and the certificates are read apart. */
const applicationFields: FieldsOf<Omit<RegisterApplication, 'cellPhone' | 'code' | keyof Certificates>> = {
  region: 'text',
  companyId: 'text',
  storeId: 'text',
  groupId: 'text',
  brandId: 'text',
  brandName: 'name',
  name: 'name',
  clanType: 'code',
  maritalStatus: 'code',
  accountType: 'code',
  provinceId: 'text',
  cityId: 'text',
  countryId: 'text',
  accountLocation: 'text',
  address: 'text',
  certificateType: 'code',
  certificateNumber: 'text',
  age: 'code',
  birthday: 'text',
  type: 'code',
  school: 'name',
  major: 'name',
  isGraduate: 'code',
  graduateDate: 'text',
};

/**
 * Touches strings alone; numbers and missing entries pass through as they are.
 */
const trimmed = <Entries extends object>(entries: Entries) =>
  Object.fromEntries(
    Object.entries(entries).map(([field, entry]) => [field, typeof entry === 'string' ? entry.trim() : entry]),
  ) as Entries;

/** Some count their years from birth, others by the calendar. */
function refuseImpossibleAge(entries: PersonalInformation) {
  const { age, birthday, certificateNumber } = entries;
  const years = dayjs().year() - dayjs(birthday).year();
  // Someone born in 1990 may give 33, 34 or 35 in 2024. The negated comparison also refuses an age
  // or birthday that can't be read: the difference is NaN then, and no comparison with NaN is
  // true.
  if (!(Math.abs(years - Number(age)) <= 1)) fail('年龄与出生日期不符');
  if (needsIdentityCard(entries) && birthdayOn(certificateNumber) !== birthday) fail('出生日期与身份证号码不符');
}

/** Applicants have no session: a code sent to their phone opens what belongs to it. */
export const registerArea: Area = ({ get, post, world }) => {
  const { applications, people } = world;

  const refuseColleague = (phone?: string) => {
    // Those who have left don't count, so a former colleague can register again with his old
    // number.
    const colleague = people.find((person) => person.phone === phone && person.employment !== 'gone');
    if (colleague) fail('该手机号已有账号，请直接登录');
  };

  const sendCode = (phone: string) => {
    if (!Validators.checkout_mobliePhone(phone)) fail('请输入正确的手机号码');
    applications.sendCode(phone);
  };

  // Returns the application held under the proven phone, or undefined for a newcomer; both check
  // routes build their answer on that difference.
  const provePhone = ({ phone, code }: PhoneCode) => {
    if (!applications.provePhone(phone, code)) fail('验证码错误或已过期');
    return applications.ofPhone.get(phone);
  };

  /** By their addresses; who was refused keeps those that were good. */
  const certificatesOf = (sent: Certificates, held?: Application) => {
    // Pictures come back as ids and are kept as addresses, id "7" as "/img/7". The two lists are
    // read apart, each against the same list of the held application.
    const read = (key: 'attachmentUrlList' | 'eduAttachmentUrlList') =>
      picturesEntered(world, sent[key], { before: held?.[key], most: CERTIFICATE_PICTURES }).map((id) => `/img/${id}`);
    return { attachmentUrlList: read('attachmentUrlList'), eduAttachmentUrlList: read('eduAttachmentUrlList') };
  };

  // The proof of the phone comes first, because the held application is looked up by that number
  // next. One that is being checked can't be replaced; one in another state can. Every check
  // precedes hold, so a refusal leaves the held application as it was.
  const apply = (role: Application['role'], { cellPhone = '', code, ...sent }: RegisterApplication) => {
    if (!applications.isProven(cellPhone, code)) fail('手机号验证已过期，请重新验证');
    const held = applications.ofPhone.get(cellPhone);
    if (held?.status === APPLICATION_STATUS.checking) fail('您的申请正在审核中');
    // Certificates are read with the held application at hand, so that pictures sent earlier can
    // be recognised.
    const entries = { ...trimmed(fieldsEntered(applicationFields, sent)), ...certificatesOf(sent, held) };
    if (!isApplicationComplete(entries)) fail('请完善个人信息');
    if (needsIdentityCard(entries) && !verifyIDCard(entries.certificateNumber)) fail('请输入正确的身份证号码');
    refuseColleaguesNumber(world, entries.certificateNumber ?? '', cellPhone);
    refuseImpossibleAge(entries);
    // Refuses a store or group that there isn't, before anything is stored.
    workplaceFor({ ...entries, role });
    askToJoin(world, applications.hold(role, { ...entries, cellPhone, code }));
  };

  post(
    NO_TOKEN_API.GET_CITY_LIST,
    () => regions.map(({ region, cityName }) => ({ cityName, abbreviated: region })),
    open,
  );

  get(
    DEFAULT_API.QUERY_STORE_INFO_ACCORDIN_TO_INVITATION_CODE,
    ({ id }) => {
      // The code typed is put in capitals before it is compared, so "ab12" finds the store with
      // code "AB12".
      const store = stores.find(({ code }) => code === id.toUpperCase()) ?? fail('门店注册码不存在');
      const { provinceName, cityName } = regionOf(store.region);
      const heads = people.filter((person) => worksHere(person) && ownsStoreOf(person, { storeId: store.id }));
      return {
        groupId: `${store.id}-1`,
        companyId: store.companyId,
        storeId: store.id,
        storeName: store.name,
        provinceName,
        cityName: `${cityName}市`,
        countryName: store.districtName,
        address: store.address,
        principleList: heads.map(({ name }) => ({ username: name })),
      };
    },
    open,
  );

  post<PhoneCode>(
    DEFAULT_API.SEND_AGENT_REGISTER_PHONE_VERIFY_CODE,
    ({ body }) => {
      refuseColleague(body.phone);
      sendCode(body.phone);
    },
    open,
  );

  // Null tells the form that nothing is held under this phone yet.
  post<PhoneCode>(DEFAULT_API.CHECK_AGENT_REGISTER_PHONE_VERIFY_CODE, ({ body }) => provePhone(body)?.id ?? null, open);

  // An agent of the network may become a talent as well.
  post<PhoneCode>(DEFAULT_API.SEND_ENABLING_REGISTER_PHONE_VERIFY_CODE, ({ body }) => sendCode(body.phone), open);

  post<PhoneCode>(
    DEFAULT_API.CHECK_ENABLING_REGISTER_PHONE_VERIFY_CODE,
    ({ body }) => {
      const held = provePhone(body);
      return held ? { userId: held.id, status: held.status } : {};
    },
    open,
  );

  get(
    DEFAULT_API.GET_INDUCTION_USER_INFOS,
    ({ id, origin }) => {
      const held = applications.byId(id);
      // Knowing the id isn't enough: the phone of that application must still count as proven.
      if (!held || !applications.hasProof(held.cellPhone)) return fail('手机号验证已过期，请重新验证');
      // Takes out the id, the role and the sending time, so the reply holds just what the form can
      // show and send again.
      const { id: _id, role: _role, sentOn: _sentOn, ...entries } = held;
      // Makes "/img/7" absolute with the origin of the request; an address that is absolute
      // already stays the same.
      const whole = (address: string) => new URL(address, origin).href;
      return {
        ...entries,
        attachmentUrlList: entries.attachmentUrlList?.map(whole),
        eduAttachmentUrlList: entries.eduAttachmentUrlList?.map(whole),
      };
    },
    open,
  );

  post(DEFAULT_API.GET_ENABLING_REGISTER_BRAND_LIST, ({ body }) => pageOf(brands, body), open);

  post<RegisterApplication>(
    DEFAULT_API.POST_REGISTER_VOCATIONAL_WORK_ROLE,
    ({ body }) => {
      // Asked again here because the phone may have become a colleague's since its code was sent.
      // Talents skip this check.
      refuseColleague(body.cellPhone);
      apply('agent', body);
    },
    open,
  );

  post<RegisterApplication>(DEFAULT_API.POST_REGISTER_ENABLING_ROLE, ({ body }) => apply('talent', body), open);

  post(
    DEFAULT_API.UPLOAD_IMAGE_NO_TOKEN,
    ({ files: [file], origin }) => ({ path: `${origin}/img/${world.upload(file ?? fail('请选择图片'))}` }),
    open,
  );
};
