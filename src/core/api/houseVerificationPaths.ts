export const houseVerificationPaths = {
  HOUSE_VERIFY_LIST: '/appapi/houseVerify/list',
  HOUSE_VERIFY_PHONEINFO: '/appapi/houseVerify/phoneInfo',
  HOUSE_VERIFY_REJECTED: '/appapi/houseVerify/rejected',
  HOUSE_VERIFY_REJECTEDREASONS: '/appapi/houseVerify/rejectedReasons',
  /** Followed by the house's id. */
  GET_OBTAIN_LIST_VERIFICATION: '/appapi/houseVerify/house',
  POST_PHONE_NUMBER: '/appapi/houseVerify/phoneNumber',
  POST_SENDSMS_VERIFICATION: '/appapi/houseVerify/sms/send',
  POST_VERIFY_VERIFICATION: '/appapi/houseVerify/sms/verify',
  POST_PRIVACY_NUMBER: '/appapi/houseVerify/privacyNumber',
  SEND_ON_LINE_WRITTEN_ENTRUST_VERIFY: '/appapi/houseVerify/writtenEntrust/online',
  HOUSE_VERIFY_WAYDATA: '/appapi/houseVerify/ways',
};

/** On the aggregation host. */
export const houseVerificationBffPaths = {};
