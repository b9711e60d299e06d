/** How a photographer's order stands; `core/utils` has the names and colours. */
export const SURVEY_STATUS = {
  booked: 0,
  shooting: 10,
  shot: 20,
  awaitingVr: 21,
  vrInReview: 22,
  vrRejected: 25,
  done: 30,
  /** By somebody. */
  cancelled: 40,
  /** By the platform. */
  withdrawn: 50,
} as const;

export type SurveyStatus = (typeof SURVEY_STATUS)[keyof typeof SURVEY_STATUS];

/** What a photographer reports; the order then stands otherwise. */
export const SURVEY_STEP = { start: 20, end: 30, makeVr: 35 } as const;

export type SurveyStep = (typeof SURVEY_STEP)[keyof typeof SURVEY_STEP];

/** The name is said by `showGiveUpReason`. */
export const GIVE_UP = {
  ownerAway: 0,
  ownerSilent: 1,
  sold: 2,
  other: 3,
  byAdministrator: 4,
  notUploaded: 5,
  reported: 6,
  invalid: 7,
  inDataBank: 8,
  deleted: 9,
  notShotAfterChange: 10,
} as const;

export type GiveUpType = (typeof GIVE_UP)[keyof typeof GIVE_UP];
