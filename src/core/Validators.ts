export const Validators = {
  checkout_mobliePhone: (phone?: string | null) => /^1[3-9]\d{9}$/.test(phone ?? ''),

  /** With or without area code and extension: 0512-65551234-801. */
  checkout_ZUOJI: (phone?: string | null) => /^(0\d{2,3}-?)?[2-9]\d{6,7}(-\d{1,6})?$/.test(phone ?? ''),

  NumberRegular: (amount?: string | number | null) => /^\d+(\.\d{1,2})?$/.test(String(amount ?? '')),
};
