import { useState } from 'react';
import { call } from '../../core/api/call';
import { localAccounts } from '../../core/api/local-accounts';
import { apiBase } from '../../core/device/page-config';
import { rememberGroup } from '../../core/device/remember-group';
import { removeKey } from '../../core/device/storage';
import { ageGroupOf } from '../../core/engine/account/age';
import { cleanName } from '../../core/engine/account/names';
import { normalizePhone } from '../../core/engine/account/phone';
import { withCourse } from '../../core/engine/account/profile';
import { dayKey } from '../../core/engine/days';
import { referralKey } from '../../core/intents';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { askForCode } from '../../ui/form/ask-for-code';
import { useForm } from '../../ui/form/form';
import { errorCode, errorText, errorTexts } from '../../ui/form/form-errors';
import { phoneInputMask } from '../../ui/format';
import { navigate } from '../../ui/router';
import {
  adoptServerSession,
  guestImportPayload,
  localUserId,
  startNewLocalSession,
} from './account-session';
import {
  emptyRegistration,
  fieldOfError,
  inviteCode,
  type Registration,
  registrationErrors,
} from './registration';
import { changePhone, codeRequired, codeUnderway, nextStep, rememberCode } from './sms-code';
import { rememberTyped, typedFields } from './typed-fields';

async function registerOnDevice({ name, phone, password, birthDate }: Registration) {
  const { locale } = useAppStore.getState();
  const made = await localAccounts.register(phone, name, password, locale, birthDate);
  return () => startNewLocalSession(made);
}

async function registerOnServer(fields: Registration, invite: string, withCode: boolean) {
  const { guardian, code, ...rest } = fields;
  const localId = localUserId();
  const brought = guestImportPayload();
  const answer = await call('POST /api/auth/register', {
    body: {
      ...rest,
      guardian: guardian || undefined,
      ref: inviteCode(invite) || undefined,
      consent: true,
      locale: useAppStore.getState().locale,
      import: brought,
      code: withCode ? code : undefined,
    },
  });
  return () => {
    adoptServerSession(answer, localId);
    removeKey(referralKey);
    const course = brought?.profile.course;
    if (!course || answer.profile.course === course) return;
    void useAppStore.getState().updateProfile(withCourse(answer.profile.courses, course));
  };
}

/** The registration form's state and what its buttons do. */
export function useRegistration(invite: string) {
  const { t } = useI18n();
  const [sms, setSms] = useState(() => codeUnderway('register', typedFields().phone, Date.now()));
  const [fields, setFields] = useState(() => ({
    ...emptyRegistration,
    ...typedFields(),
    ...(sms.step === 'code' && { phone: phoneInputMask(sms.sentTo) }),
  }));
  const [offersOffline, setOffersOffline] = useState(false);
  const { showErrors, clearErrors, run, ...form } = useForm<keyof Registration>();
  const verifies = useAppStore((state) => state.serverConfig?.auth?.phoneVerify === true);
  const hasServer = apiBase() !== null;
  const withSms = hasServer && (verifies || sms.required);
  const phone = normalizePhone(fields.phone) ?? fields.phone;

  const edit = (part: Partial<Registration>) => {
    setFields((before) => ({ ...before, ...part }));
    rememberTyped(part);
    clearErrors(...Object.keys(part));
  };

  const requestCode = (failed: (error: unknown) => void) =>
    run(
      () => askForCode(() => call('POST /api/auth/register/code', { body: { phone } })),
      () => {
        setSms(rememberCode('register', phone, Date.now()));
        useAppStore
          .getState()
          .toast(t('auth.codeSent', { phone: phoneInputMask(phone) }), 'success');
      },
      failed,
    );

  const refused = (error: unknown) => {
    const code = errorCode(error);
    if (code === 'codeRequired') setSms(codeRequired());
    showErrors({ [fieldOfError(code)]: errorText(t, error) });
    setOffersOffline(code === 'network');
  };

  const enter = (start: () => void) => {
    start();
    const { profile, toast } = useAppStore.getState();
    rememberGroup(ageGroupOf(fields.birthDate, dayKey(Date.now())));
    if (profile?.course) toast(t('guest.saved'), 'success');
    // The start address leads on to what the person came for, such as a course.
    navigate('/', { replace: true });
  };

  const submit = () => {
    const now = Date.now();
    const withCode = withSms && sms.step === 'code';
    const wrong = registrationErrors(fields, dayKey(now), withCode);
    showErrors(errorTexts(t, wrong));
    if (Object.keys(wrong).length > 0) return;

    const step = withSms ? nextStep(sms, phone, now) : 'submit';
    if (step === 'enterCode') setSms({ ...sms, step: 'code' });
    else if (step === 'requestCode') void requestCode(refused);
    else {
      const checked = { ...fields, phone, name: cleanName(fields.name)! };
      void run(
        () => (hasServer ? registerOnServer(checked, invite, withCode) : registerOnDevice(checked)),
        enter,
        refused,
      );
    }
  };

  return {
    ...form,
    fields,
    edit,
    submit,
    sms,
    asksForCode: withSms && sms.step === 'code',
    willAskForCode: withSms && sms.step === 'form',
    resendCode: () => requestCode((error) => showErrors({ form: errorText(t, error) })),
    changePhone: () => {
      setSms(changePhone);
      edit({ code: '' });
    },
    offersOffline,
    closeOffline: () => setOffersOffline(false),
  };
}
