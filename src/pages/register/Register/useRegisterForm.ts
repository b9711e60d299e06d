import { useRef, useState } from 'react';
import type { PersonalInformation } from '@/services/registerService';

/** A talent sells through new media, an agent joins a store. */
export type RegisterRole = 'sage' | 'agent';

interface SageDetails {
  cityName: string;
  brandId: string;
  brandName: string;
  /** The store's registration code. */
  invitationCode: string;
  phone: string;
  verifyCode: string;
}

export interface StoreDetails {
  groupId: string;
  companyId: string;
  storeId: string;
  region: string;
  storeName: string;
  storeAddress: string;
  storeOwner: string;
}

export interface PersonalForm extends PersonalInformation {
  region: string;
  code: string;
  groupId: string;
  companyId: string;
  storeId: string;
  reason?: string;
  /** Off: an application that is being checked can only be read. */
  isEditForm: boolean;
}

export interface RegisterForm {
  role: RegisterRole;
  sageDetails: SageDetails;
  storeDetails?: StoreDetails;
  /** There once the phone has been proven. */
  personalInformation?: PersonalForm;
}

interface Groups {
  sageDetails: SageDetails;
  personalInformation: PersonalForm;
}

export type ChangeField = <G extends keyof Groups, K extends keyof Groups[G]>(
  group: G,
  key: K,
  value: Groups[G][K],
) => void;

const EMPTY: RegisterForm = {
  role: 'agent',
  sageDetails: { cityName: '', brandId: '', brandName: '', invitationCode: '', phone: '', verifyCode: '' },
};

/** The entries of all pages. A change can be read at once through `read`, so that several in a row all stay. */
export function useRegisterForm() {
  const [form, setForm] = useState(EMPTY);
  const latest = useRef(form);

  const change = (part: Partial<RegisterForm>) => {
    latest.current = { ...latest.current, ...part };
    setForm(latest.current);
  };
  const onChangeField: ChangeField = (group, key, value) =>
    change({ [group]: { ...latest.current[group], [key]: value } });

  return { form, read: () => latest.current, change, onChangeField };
}
