import { isCode } from '@/core/utils/isCode';
import { type HeldApplication, type RegisterStore, registerApi } from '@/services/registerService';
import type { PersonalForm, RegisterRole, StoreDetails } from './useRegisterForm';

const CHECKING = 0;
const ACCEPTED = 1;

interface Proof {
  phone: string;
  code: string;
}

/** What the platform holds for the owner of a phone. */
interface Held {
  application?: HeldApplication;
  status?: HeldApplication['status'];
}

export async function askForHeld(role: RegisterRole, region: string, proof: Proof): Promise<Held> {
  if (role === 'agent') {
    const userId = await registerApi.checkUserVerifyCode(region, proof);
    const application = userId ? await registerApi.getInductionUserInfos(region, userId) : undefined;
    return { application, status: application?.status };
  }
  const { userId, status } = (await registerApi.checkEnablingUserVerifyCode(region, proof, true)) ?? {};
  return userId ? { application: await registerApi.getInductionUserInfos(region, userId), status } : {};
}

/** Somebody the network knows well has nothing more to tell when becoming a talent. */
export const needsNoForm = (role: RegisterRole, { status }: Held) => role !== 'agent' && isCode(status, ACCEPTED);

const isFilled = ([, value]: [string, unknown]) => value !== undefined && value !== null && value !== '';

/** The personal form as it opens: with what is held already, but always for the chosen city and store. */
export function personalFormOf(region: string, { phone, code }: Proof, held: Held, store?: StoreDetails): PersonalForm {
  return {
    code,
    cellPhone: phone,
    ...Object.fromEntries(Object.entries(held.application ?? {}).filter(isFilled)),
    region,
    groupId: store?.groupId ?? '',
    companyId: store?.companyId ?? '',
    storeId: store?.storeId ?? '',
    isEditForm: !isCode(held.status, CHECKING),
  };
}

export function storeDetailsOf(store: RegisterStore, region: string): StoreDetails {
  const { groupId, companyId, storeId, storeName, provinceName, cityName, countryName, address } = store;
  return {
    groupId,
    companyId,
    storeId,
    region,
    storeName,
    storeAddress: [provinceName, cityName, countryName, address].join(''),
    storeOwner: store.principleList?.[0]?.username ?? '',
  };
}
