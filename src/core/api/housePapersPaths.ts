/**
 * The papers of a house. Where houses for sale and for rent differ, the path is followed by "trade" or "rent"; the id of
 * the house comes last.
 */
export const housePapersPaths = {
  HOUSE_PAPERS: '/appapi/housePapers',
  HOUSE_PAPERS_SURVEY_INFO: '/appapi/housePapers/surveyInfo/state',

  WRITTEN_ENTRUST: '/appapi/housePapers/writtenEntrust',
  WRITTEN_ENTRUST_HOUSE: '/appapi/housePapers/writtenEntrust/house',
  WRITTEN_ENTRUST_SIGNATORIES: '/appapi/housePapers/writtenEntrust/signatories',
  WRITTEN_ENTRUST_ONLINE: '/appapi/housePapers/writtenEntrust/online',
  WRITTEN_ENTRUST_ONLINE_AGAIN: '/appapi/housePapers/writtenEntrust/online/again',

  KEY_ENTRUST: '/appapi/housePapers/keyEntrust',
  KEY_ENTRUST_MARK_LOG: '/appapi/housePapers/keyEntrust/log',
  /** Followed by the id of the person who uploads. */
  KEY_ENTRUST_UPLOADER: '/appapi/housePapers/keyEntrust/uploader',
  KEY_ENTRUST_ESTATE_STORES: '/appapi/housePapers/keyEntrust/estateStores',
  KEY_ENTRUST_STORES: '/appapi/housePapers/keyEntrust/stores',

  VIP_ENTRUST: '/appapi/housePapers/vipEntrust',
  VIP_ENTRUST_MARK_LOG: '/appapi/housePapers/vipEntrust/log',
  DEED_TAX: '/appapi/housePapers/deedTax',
  DEED_TAX_MARK_LOG: '/appapi/housePapers/deedTax/log',
  IDENTIFICATION: '/appapi/housePapers/identification',
  IDENTIFICATION_MARK_LOG: '/appapi/housePapers/identification/log',
  HOUSE_CONTRACT: '/appapi/housePapers/contract',
  HOUSE_CONTRACT_MARK_LOG: '/appapi/housePapers/contract/log',
  PROPERTY_CERTIFICATE: '/appapi/housePapers/propertyCertificate',
  PROPERTY_CERTIFICATE_MARK_LOG: '/appapi/housePapers/propertyCertificate/log',
  CERTIFICATE_AND_IDENTITY: '/appapi/housePapers/certificateAndIdentity',

  SURVEY_INFO: '/appapi/housePapers/surveyInfo',
  /** These two are followed by the task's id. */
  PREOWNED_TRADE_HOUSE_SURVEY_INFO_EXAMINE: '/appapi/housePapers/surveyInfo/examine/trade',
  RENT_HOUSE_SURVEY_INFO_EXAMINE: '/appapi/housePapers/surveyInfo/examine/rent',
  /** These two are followed by the id of the survey information. */
  PREOWNED_HOUSE_SURVEY_INFO_EXAMINE_DETAIL: '/appapi/housePapers/surveyInfo/examineDetail/trade',
  RENT_HOUSE_SURVEY_INFO_EXAMINE_DETAIL: '/appapi/housePapers/surveyInfo/examineDetail/rent',

  UPLOAD_HOUSE_VIDEO: '/appapi/housePapers/video',
  UPLOAD_DY_HOUSE_VIDEO: '/appapi/housePapers/video/douyin',
};

/** On the aggregation host. */
export const housePapersBffPaths = {};
