import {
  logIn,
  loginBody,
  logOut,
  phoneBody,
  register,
  registerBody,
  resetBody,
  resetPassword,
  sendRegisterCode,
  sendResetCode,
} from './account/accounts';
import {
  acceptDocs,
  birthDateBody,
  changePassword,
  changeProfile,
  consentBody,
  deleteAccount,
  deletionBody,
  newPasswordBody,
  profileBody,
  readMe,
  setBirthDate,
} from './account/me';
import {
  endParentLink,
  makeParentLink,
  readParentLink,
  showParentPage,
} from './account/parent-page';
import { clientErrorBody, reportClientError } from './page/client-errors';
import { readConfig, readPageConfig } from './page/config';
import { showLegalPage } from './page/legal-page';
import { sync, syncBody } from './progress/sync';
import { type Route, route } from './route';

/** Every call there is, and who may make it. */
export const routes: Route[] = [
  route('GET', '/api/config', 'anyone', readConfig),
  route('POST', '/api/client-error', 'anyone', reportClientError, clientErrorBody),

  route('POST', '/api/auth/login', 'anyone', logIn, loginBody),
  route('POST', '/api/auth/register/code', 'anyone', sendRegisterCode, phoneBody),
  route('POST', '/api/auth/register', 'anyone', register, registerBody),
  route('POST', '/api/auth/otp', 'anyone', sendResetCode, phoneBody),
  route('POST', '/api/auth/reset', 'anyone', resetPassword, resetBody),
  route('POST', '/api/auth/logout', 'user', logOut),

  route('GET', '/api/me', 'user', readMe),
  route('PATCH', '/api/me', 'user', changeProfile, profileBody),
  route('DELETE', '/api/me', 'user', deleteAccount, deletionBody),
  route('POST', '/api/me/birthdate', 'user', setBirthDate, birthDateBody),
  route('POST', '/api/me/consents', 'user', acceptDocs, consentBody),
  route('POST', '/api/me/password', 'user', changePassword, newPasswordBody),
  route('GET', '/api/me/parent-link', 'student', readParentLink),
  route('POST', '/api/me/parent-link', 'student', makeParentLink),
  route('DELETE', '/api/me/parent-link', 'student', endParentLink),

  route('POST', '/api/sync', 'user', sync, syncBody),

  route('GET', '/config.js', 'anyone', readPageConfig),
  route('GET', '/parent/:token', 'anyone', showParentPage),
  route('GET', '/legal/:doc', 'anyone', showLegalPage('ru')),
  route('GET', '/uz/legal/:doc', 'anyone', showLegalPage('uz')),
  route('GET', '/en/legal/:doc', 'anyone', showLegalPage('en')),
];
