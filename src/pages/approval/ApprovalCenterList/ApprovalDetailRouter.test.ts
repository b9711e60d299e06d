/*
 * Numbers with a screen find its route; texts, unlisted numbers and undefined find none.
 */
import { ApprovalDetailRouter } from './ApprovalDetailRouter';

test.each([
  [41, 'CertificateSurveyInfoExamine'],
  [33, 'ApprovalCertificateReportDetail'],
  ['8', ''],
  [10, ''],
  [undefined, ''],
])('type %p opens %p', (type, route) => expect(ApprovalDetailRouter.jumpDetailPage(type)).toBe(route));
