import { externalRoute, inEachLanguage, type Route, route } from '../route';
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
} from './accounts';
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
} from './me';
import { codeBody, confirmOwnPhone, sendOwnCode } from './own-phone';
import { endParentLink, makeParentLink, readParentLink, showParentPage } from './parent-page';
import {
  enterByTelegram,
  joinBody,
  joinByTelegram,
  linkBody,
  linkTelegram,
  telegramBody,
  unlinkTelegram,
} from './telegram';
import { showTelegramReturn } from './telegram-return';

export const accountRoutes: Route[] = [
  route('POST /api/auth/login', 'anyone', logIn, { body: loginBody }),
  route('POST /api/auth/register/code', 'anyone', sendRegisterCode, { body: phoneBody }),
  route('POST /api/auth/register', 'anyone', register, { body: registerBody }),
  route('POST /api/auth/otp', 'anyone', sendResetCode, { body: phoneBody }),
  route('POST /api/auth/reset', 'anyone', resetPassword, { body: resetBody }),
  route('POST /api/auth/telegram', 'anyone', enterByTelegram, { body: telegramBody }),
  route('POST /api/auth/telegram/register', 'anyone', joinByTelegram, { body: joinBody }),
  route('POST /api/auth/logout', 'user', logOut),

  route('GET /api/me', 'user', readMe),
  route('PATCH /api/me', 'user', changeProfile, { body: profileBody }),
  route('DELETE /api/me', 'user', deleteAccount, { body: deletionBody }),
  route('POST /api/me/birthdate', 'user', setBirthDate, { body: birthDateBody }),
  route('POST /api/me/consents', 'user', acceptDocs, { body: consentBody }),
  route('POST /api/me/password', 'user', changePassword, { body: newPasswordBody }),
  route('POST /api/me/phone/code', 'user', sendOwnCode),
  route('POST /api/me/phone/verify', 'user', confirmOwnPhone, { body: codeBody }),
  route('POST /api/me/telegram', 'user', linkTelegram, { body: linkBody }),
  route('DELETE /api/me/telegram', 'user', unlinkTelegram),
  route('GET /api/me/parent-link', 'student', readParentLink),
  route('POST /api/me/parent-link', 'student', makeParentLink),
  route('DELETE /api/me/parent-link', 'student', endParentLink),

  externalRoute('GET', '/tg', showTelegramReturn),
  ...inEachLanguage('/parent/:token', showParentPage),
];
