import type { cert as ru } from '../ru/cert';

export const cert: typeof ru = {
  authorLine: 'course by {a} · Orvix Learning platform',
  title: 'Certificates',
  empty: 'Pass a course’s final exam and your first certificate will appear here.',
  heading: 'Certificate',
  confirms: 'this is to certify that',
  completed: 'has successfully completed the online course',
  platform: 'on the Orvix Learning platform',
  score: 'Final exam: {p}%',
  hours: 'Course length: ≈ {h} h',
  levelNote:
    'The certificate confirms completion of the course, not a language level or an exam result (CEFR, HSK, SAT).',
  date: 'Date of issue',
  number: 'Number',
  verify: 'Check authenticity:',
  png: 'Download PNG',
  pdf: 'Download PDF',
  disclaimer:
    'This certificate confirms completion of an online course on the Orvix Learning platform. It is not a state-recognised educational document and does not award a qualification. Employers and other organisations may take it into account at their discretion.',
  demo: 'Demo certificate: issued without a server, so its authenticity can’t be checked.',
  partnerSchool: 'Partner school: {school}',
  issuers: 'KESTRUN SYSTEMS LLC',
  issuedBy: 'Issued by',
  revoked: 'Certificate revoked',
  kidsHeading: 'Young Learner’s Certificate',
  kidsConfirms: 'Congratulations! This certificate goes to',
  kidsBadge: 'Kids’ certificate · ages {ages}',
  kidsChip: 'Kids',
  kidsNote: 'Awarded to a learner in the children’s age group for completing the course as a game.',
};
