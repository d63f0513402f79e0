// What the page tells apart, and the HTTP status that goes with it; all others are plain 400.
const statuses = {
  badRequest: 400,
  unauthorized: 401,
  wrongCredentials: 401,
  forbidden: 403,
  blocked: 403,
  notFound: 404,
  noExam: 404,
  phoneTaken: 409,
  telegramTaken: 409,
  telegramOnly: 409,
  telegramExpired: 400,
  loginTaken: 409,
  classNotEmpty: 409,
  birthLocked: 409,
  tooLarge: 413,
  tooMany: 429,
  tooManyAccounts: 429,
  smsLimit: 429,
  generic: 500,
  busy: 503,
  badPhone: 400,
  phoneNotSupported: 400,
  nameRequired: 400,
  shortPassword: 400,
  badLogin: 400,
  badBirthDate: 400,
  tooYoung: 400,
  guardianRequired: 400,
  codeRequired: 400,
  badCode: 400,
  adsDisabled: 403,
  unlimited: 409,
  heartsFull: 409,
  tooEarly: 409,
  adLimit: 429,
  paymentsDisabled: 403,
  notForSale: 409,
  alreadyPlayed: 409,
  outOfOrder: 409,
  vpnBlocked: 403,
  alreadyRewarded: 409,
  outdated: 409,
  badSetting: 400,
  // Pages read 403 and 404 as "the course is gone".
  studioOff: 409,
  studioLimit: 409,
  studioIssues: 409,
  studioSold: 409,
  changed: 409,
  docTooLarge: 413,
  videoTooBig: 413,
  studioQuota: 413,
  videoType: 415,
  adultsOnly: 403,
  schoolStudent: 403,
} as const;

export type RefusalCode = keyof typeof statuses;

/** Thrown by a handler; the caller gets the code as `error`, with what is told beside it. */
export class Refusal extends Error {
  readonly code: RefusalCode;
  readonly more: Record<string, unknown>;

  constructor(code: RefusalCode, more: Record<string, unknown> = {}) {
    super(code);
    this.code = code;
    this.more = more;
  }

  get status(): number {
    return statuses[this.code];
  }
}
