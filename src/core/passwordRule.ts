export const PASSWORD_HINT = '密码为8~16位的大小写、英文和数字组合';

/** 8 to 16 letters and digits, with at least one capital, one small letter and one digit. */
export const followsPasswordRule = (password: string) =>
  /^(?=.*[A-Z])(?=.*[a-z])(?=.*\d)[A-Za-z\d]{8,16}$/.test(password);
