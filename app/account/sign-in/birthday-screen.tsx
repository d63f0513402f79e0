import { useState } from 'react';
import { call } from '../../core/api/call';
import { rememberGroup } from '../../core/device/remember-group';
import { ageGroupOf } from '../../core/engine/account/age';
import type { Profile } from '../../core/engine/account/profile';
import { dayKey } from '../../core/engine/days';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { ageGroupLabel, groupLevelKey } from '../../ui/age-group';
import { Button } from '../../ui/button';
import { FormField } from '../../ui/form/field';
import { Form, useForm } from '../../ui/form/form';
import { errorCode, errorText, errorTexts } from '../../ui/form/form-errors';
import { navigate } from '../../ui/router';
import { AuthFrame } from './auth-frame';
import { birthErrors } from './birth-check';
import { BirthDatePicker } from './birth-date-picker';
import { GuardianConsent } from './guardian-consent';
import styles from './sign-in.module.css';

async function saveBirthDate(birthDate: string, guardian: boolean, today: string) {
  const { session, profile } = useAppStore.getState();
  if (session?.mode === 'server') {
    return call('POST /api/me/birthdate', {
      body: { birthDate, guardian: guardian || undefined },
    });
  }
  const ageGroup = ageGroupOf(birthDate, today);
  return { profile: { ...profile!, birthDate, ageGroup, needsBirthDate: false } as Profile };
}

/** Asks once for the birth date, which decides how lessons explain things. */
export default function BirthdayScreen() {
  const { t, locale } = useI18n();
  const [birthDate, setBirthDate] = useState('');
  const [guardian, setGuardian] = useState(false);
  const { form, busy, errors, showErrors, clearErrors, run } = useForm<'birthDate' | 'guardian'>();
  const today = dayKey(Date.now());
  const group = birthDate && ageGroupOf(birthDate, today);

  const save = () => {
    const wrong = birthErrors(birthDate, guardian, today);
    showErrors(errorTexts(t, wrong));
    if (Object.keys(wrong).length > 0) return;
    void run(
      () => saveBirthDate(birthDate, guardian, today),
      ({ profile, groupChanged }: { profile: Profile; groupChanged?: boolean }) => {
        const { setProfile, toast } = useAppStore.getState();
        setProfile(profile);
        const changed = groupChanged && profile.ageGroup;
        toast(
          changed ? t('bd.changed', { group: ageGroupLabel(changed, locale) }) : t('bd.saved'),
          'success',
        );
        if (profile.ageGroup) rememberGroup(profile.ageGroup);
        navigate('/', { replace: true });
      },
      (error) => {
        const code = errorCode(error);
        showErrors({ [code === 'guardianRequired' ? 'guardian' : 'form']: errorText(t, error) });
        // The date was already given on another device: a sync fetches it.
        if (code === 'birthLocked') void useAppStore.getState().sync(true);
      },
    );
  };

  return (
    <AuthFrame title={t('bd.title')} text={t('bd.text')} noBack>
      <Form form={form} onSubmit={save}>
        <FormField htmlFor="bd" label={t('bd.label')} hint={t('bd.hint')} error={errors.birthDate}>
          <BirthDatePicker
            value={birthDate}
            onChange={(date) => {
              setBirthDate(date);
              setGuardian(false);
              clearErrors('birthDate', 'guardian');
            }}
            invalid={errors.birthDate !== undefined}
          />
        </FormField>
        {group && (
          <p className={styles.group} role="status">
            {t('grp.chosen', { group: ageGroupLabel(group, locale) })} — {t(groupLevelKey(group))}
          </p>
        )}
        <GuardianConsent
          birthDate={birthDate}
          checked={guardian}
          onChange={(checked) => {
            setGuardian(checked);
            clearErrors('guardian');
          }}
          error={errors.guardian}
        />
        {errors.form && <FormField error={errors.form} />}
        <Button type="submit" size="lg" block loading={busy}>
          {t('bd.save')}
        </Button>
      </Form>
    </AuthFrame>
  );
}
