import { useState } from 'react';
import { call } from '../../core/api/call';
import { shortestPassword } from '../../core/engine/account/profile';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { Form, useForm } from '../../ui/form/form';
import { errorCode, errorText } from '../../ui/form/form-errors';
import { PasswordField } from '../../ui/form/password-field';
import { Sheet } from '../../ui/sheet';
import { AccountName } from './account-name';

export function PasswordSheet({ onClose }: { onClose: () => void }) {
  const { t } = useI18n();
  const [old, setOld] = useState('');
  const [password, setPassword] = useState('');
  const { form, busy, errors, showErrors, clearErrors, run } = useForm<'old' | 'password'>();

  const change = () => {
    if (password.length < shortestPassword) {
      return showErrors({ password: t('errors.shortPassword') });
    }
    showErrors({});
    return run(
      () => call('POST /api/me/password', { body: { old, password } }),
      () => {
        useAppStore.getState().toast(t('settings.passwordSaved'), 'success');
        onClose();
      },
      (error) => {
        const field = errorCode(error) === 'wrongCredentials' ? 'old' : 'password';
        showErrors({ [field]: errorText(t, error) });
      },
    );
  };

  return (
    <Sheet
      open
      onClose={busy ? undefined : onClose}
      closeButton
      label={t('settings.changePassword')}
    >
      <Form form={form} onSubmit={change}>
        <h2>{t('settings.changePassword')}</h2>
        <AccountName />
        <PasswordField
          id="old-password"
          label={t('settings.oldPassword')}
          error={errors.old}
          value={old}
          onChange={(text) => {
            setOld(text);
            clearErrors('old');
          }}
          autoFocus
        />
        <PasswordField
          id="new-password"
          label={t('auth.newPassword')}
          isNew
          error={errors.password}
          value={password}
          onChange={(text) => {
            setPassword(text);
            clearErrors('password');
          }}
        />
        <Button type="submit" size="lg" block loading={busy}>
          {t('auth.setPassword')}
        </Button>
      </Form>
    </Sheet>
  );
}
