export const paperAuditPaths = {
  POST_CERTIFICATE_LIST: '/paperAudit/certificate/list',
  /** These six are followed by the audit's id. */
  GET_VIPENTRUSDETAIL: '/paperAudit/certificate/vip',
  GET_HOUSEPROPERTY: '/paperAudit/certificate/property',
  GET_KEYINFOENTRUST: '/paperAudit/certificate/key',
  GET_WRITTENENTRUST: '/paperAudit/certificate/written',
  GET_HOUSE_PROPERTY_AND_IDENTITY_DETAIL: '/paperAudit/certificate/propertyAndIdentity',
  GET_APPROVAL_REJECT_REASON_CONTENT: '/paperAudit/certificate/reason',
  /** Takes both outcomes. */
  POST_CERTIFICATE_REJECT: '/paperAudit/certificate/decision',
  HOUSE_CERTIFICATE_ACCUSATION_LIST: '/paperAudit/accusation/list',
  HOUSE_CERTIFICATE_ACCUSATION_AUDIT_APPROVED: '/paperAudit/accusation/decision',
};

/** On the aggregation host. */
export const paperAuditBffPaths = {};
