import { type Route, route } from '../route';
import { hideBody, hideCourse } from '../studio/courses';
import { settlePools } from '../studio/pools';
import { adBody, adChangesBody, changeAd, createAd, deleteAd, listAds } from './ads';
import {
  acceptBody,
  applicationsQuery,
  approveAuthor,
  listApplications,
  refuseBody,
  rejectAuthor,
} from './author-applications';
import { payoutBody, recordPayout, showAuthorsMoney } from './author-payouts';
import { contentQuery, showContent } from './content';
import { changeLead, leadChangesBody, leadsQuery, listLeads } from './leads';
import {
  changeOffer,
  createOffer,
  deleteOffer,
  listOffers,
  newOfferBody,
  offerChangesBody,
} from './offers';
import { showOverview } from './overview';
import {
  approvalBody,
  approveReferral,
  listDevices,
  listReferrals,
  referralsQuery,
  rejectReferral,
} from './protection';
import {
  auditQuery,
  changeCertificate,
  listAudit,
  listCertificates,
  listClientErrors,
  listPayments,
  pageQuery,
  revokedBody,
  searchQuery,
} from './records';
import {
  addStaff,
  changeSchool,
  createSchool,
  listSchools,
  schoolBody,
  schoolChangesBody,
  staffBody,
} from './schools';
import { saveSettings, settingsBody, showSettings } from './settings';
import {
  approveBody,
  approveCourse,
  listForReview,
  rejectBody,
  rejectCourse,
  reviewQuery,
  showForReview,
} from './studio-review';
import { showUser } from './user-card';
import {
  changeAccount,
  deleteAccount,
  giveUserPassword,
  listUsers,
  userChangeBody,
  usersQuery,
} from './users';

export const adminRoutes: Route[] = [
  route('GET /api/admin/stats', 'admin', showOverview),
  route('GET /api/admin/content', 'admin', showContent, { query: contentQuery }),

  route('GET /api/admin/users', 'admin', listUsers, { query: usersQuery }),
  route('GET /api/admin/users/:id', 'admin', showUser),
  route('PATCH /api/admin/users/:id', 'admin', changeAccount, { body: userChangeBody }),
  route('DELETE /api/admin/users/:id', 'admin', deleteAccount),
  route('POST /api/admin/users/:id/password', 'admin', giveUserPassword),

  route('GET /api/admin/schools', 'admin', listSchools),
  route('POST /api/admin/schools', 'admin', createSchool, { body: schoolBody }),
  route('PATCH /api/admin/schools/:id', 'admin', changeSchool, { body: schoolChangesBody }),
  route('POST /api/admin/teachers', 'admin', addStaff, { body: staffBody }),

  route('GET /api/admin/referrals', 'admin', listReferrals, { query: referralsQuery }),
  route('POST /api/admin/referrals/:id/approve', 'admin', approveReferral, { body: approvalBody }),
  route('POST /api/admin/referrals/:id/reject', 'admin', rejectReferral),
  route('GET /api/admin/devices', 'admin', listDevices),

  route('GET /api/admin/leads', 'admin', listLeads, { query: leadsQuery }),
  route('PATCH /api/admin/leads/:id', 'admin', changeLead, { body: leadChangesBody }),
  route('GET /api/admin/offers', 'admin', listOffers),
  route('POST /api/admin/offers', 'admin', createOffer, { body: newOfferBody }),
  route('PATCH /api/admin/offers/:id', 'admin', changeOffer, { body: offerChangesBody }),
  route('DELETE /api/admin/offers/:id', 'admin', deleteOffer),
  route('GET /api/admin/ads', 'admin', listAds),
  route('POST /api/admin/ads', 'admin', createAd, { body: adBody }),
  route('PATCH /api/admin/ads/:id', 'admin', changeAd, { body: adChangesBody }),
  route('DELETE /api/admin/ads/:id', 'admin', deleteAd),

  route('GET /api/admin/studio', 'admin', listForReview, { query: reviewQuery }),
  route('GET /api/admin/studio/:id', 'admin', showForReview),
  route('POST /api/admin/studio/:id/approve', 'admin', approveCourse, { body: approveBody }),
  route('POST /api/admin/studio/:id/reject', 'admin', rejectCourse, { body: rejectBody }),
  route('POST /api/admin/studio/:id/hide', 'admin', hideCourse, { body: hideBody }),
  route('GET /api/admin/studio-earnings', 'admin', showAuthorsMoney),
  route('POST /api/admin/studio-settle', 'admin', settlePools),
  route('POST /api/admin/studio-payouts', 'admin', recordPayout, { body: payoutBody }),
  route('GET /api/admin/authors', 'admin', listApplications, { query: applicationsQuery }),
  route('POST /api/admin/authors/:id/approve', 'admin', approveAuthor, { body: acceptBody }),
  route('POST /api/admin/authors/:id/reject', 'admin', rejectAuthor, { body: refuseBody }),

  route('GET /api/admin/payments', 'admin', listPayments, { query: pageQuery }),
  route('GET /api/admin/certificates', 'admin', listCertificates, { query: searchQuery }),
  route('PATCH /api/admin/certificates/:id', 'admin', changeCertificate, { body: revokedBody }),
  route('GET /api/admin/audit', 'admin', listAudit, { query: auditQuery }),
  route('GET /api/admin/client-errors', 'admin', listClientErrors),

  route('GET /api/admin/settings', 'admin', showSettings),
  route('PUT /api/admin/settings', 'admin', saveSettings, { body: settingsBody }),
];
