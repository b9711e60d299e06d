export const Validators = {
  checkout_mobliePhone: (phone?: string | null) => /^1[3-9]\d{9}$/.test(phone ?? ''),

  /** With or without area code and extension: 0512-65551234-801. */
  checkout_ZUOJI: (phone?: string | null) => /^(0\d{2,3}-?)?[2-9]\d{6,7}(-\d{1,6})?$/.test(phone ?? ''),

  /** These three take a text while it is typed: an amount, one that may be below nothing, a mobile number. */
  svMoney2Decimal: (text: string) => text === '' || (!/^0{2,4}$/.test(text) && /^\d+\.?\d{0,2}$/.test(text)),
  svMoney2DecimalRational: (text: string) =>
    text === '' || text === '-' || (!/^0{2,4}$/.test(text) && /^-?\d+\.?\d{0,2}$/.test(text)),
  svPhoneNumber: (text: string) => text === '' || /^1\d{0,10}$/.test(text),

  NumberRegular: (amount?: string | number | null) => /^\d+(\.\d{1,2})?$/.test(String(amount ?? '')),
};
