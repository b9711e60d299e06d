export const mapPaths = {
  /** The stores that maintain communities, and the communities of one. */
  GET_MAINTAIN_ESTATELIST: '/appapi/maintain/store/list',
  POST_MAINTENANCE_MAPLIST: '/appapi/maintain/estate/list',

  POST_MAINTAIN_USER: '/appapi/maintain/user',
  POST_PREOWNED_MAINTAIN_SPECIFY: '/appapi/maintain/trade/specify',
  POST_RENT_MAINTAIN_SPECIFY: '/appapi/maintain/rent/specify',
  POST_IS_APPLYAUTH: '/appapi/maintain/apply/isAuto',
  POST_PREOWNED_APPLYAUTH: '/appapi/maintain/trade/apply',
  POST_RENT_APPLYAUTH: '/appapi/maintain/rent/apply',
  POST_MAINTAIN_AUDIT_LIST: '/appapi/maintain/audit/list',
  POST_MAINTAIN_AUDIT: '/appapi/maintain/audit',
};
