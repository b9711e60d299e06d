export const houseAuditPaths = {
  POST_HOUSE_TIP_OFF_EXAMINE_LIST: '/houseAudit/tipOff/list',
  POST_HOUSE_TIP_OFF_EXAMINE_DETAIL: '/houseAudit/tipOff/detail',
  /** These two take both outcomes. */
  POST_HOUSE_TIP_OFF_EXAMINE_TRADE_REJECT: '/houseAudit/tipOff/trade/decision',
  POST_HOUSE_TIP_OFF_EXAMINE_RENT_REJECT: '/houseAudit/tipOff/rent/decision',
  /** Followed by the person's id. */
  GET_USER_DETAIL_CARD: '/houseAudit/userCard',
  POST_SURVEY_EXAMINE_LIST: '/houseAudit/survey/list',
  /** These two are read, and followed by the upload's id. */
  POST_SURVEY_EXAMINE_PRE_DETAIL: '/houseAudit/survey/trade',
  POST_SURVEY_EXAMINE_RENT_DETAIL: '/houseAudit/survey/rent',
  POST_SURVEY_AUDIT: '/houseAudit/survey/decision',
};

/** On the aggregation host. */
export const houseAuditBffPaths = {};
