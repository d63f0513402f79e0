import { useState } from 'react';
import { shortestPassword } from '../core/engine/profile';
import { serverApi } from '../core/server-api';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { Button } from '../ui/button';
import { FormField } from '../ui/field';
import { PasswordInput } from '../ui/password-field';
import { Sheet } from '../ui/sheet';
import { AccountName } from './account-name';
import { errorCode } from './auth-error';
import { useAuthForm } from './auth-form';
import styles from './auth-form.module.css';

export function PasswordSheet({ onClose }: { onClose: () => void }) {
  const { t } = useI18n();
  const [old, setOld] = useState('');
  const [password, setPassword] = useState('');
  const { form, busy, errors, showErrors, clearErrors, run } = useAuthForm<'password'>();

  const change = () => {
    if (password.length < shortestPassword) {
      return showErrors({ password: t('errors.shortPassword') });
    }
    showErrors({});
    return run(
      () => serverApi.changePassword({ old, password }),
      () => {
        useAppStore.getState().toast(t('settings.passwordSaved'), 'success');
        onClose();
      },
      (error) => {
        const isWrong = errorCode(error) === 'wrongCredentials';
        showErrors({ password: t(isWrong ? 'errors.wrongCredentials' : 'errors.generic') });
      },
    );
  };

  return (
    <Sheet open onClose={busy ? undefined : onClose} label={t('settings.changePassword')}>
      <form
        ref={form}
        className={styles.form}
        noValidate
        onSubmit={(event) => {
          event.preventDefault();
          void change();
        }}
      >
        <h2>{t('settings.changePassword')}</h2>
        <AccountName />
        <FormField htmlFor="old-password" label={t('settings.oldPassword')}>
          <PasswordInput
            id="old-password"
            value={old}
            onChange={setOld}
            showLabel={t('auth.show')}
            hideLabel={t('auth.hide')}
            autoFocus
          />
        </FormField>
        <FormField
          htmlFor="new-password"
          label={t('auth.newPassword')}
          hint={t('auth.passwordHint')}
          error={errors.password}
        >
          <PasswordInput
            id="new-password"
            autoComplete="new-password"
            value={password}
            onChange={(text) => {
              setPassword(text);
              clearErrors('password');
            }}
            showLabel={t('auth.show')}
            hideLabel={t('auth.hide')}
          />
        </FormField>
        <Button type="submit" size="lg" block loading={busy}>
          {t('auth.setPassword')}
        </Button>
      </form>
    </Sheet>
  );
}
