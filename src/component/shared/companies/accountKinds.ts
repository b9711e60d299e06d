/** The kinds of accounts that a company is paid on, by their numbers. */
export const accountEnum = ['支付宝', '微信', '对公账号', '对私账号'];
