import { useState } from 'react';
import { cleanName } from '../../core/engine/account/names';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { FormField } from '../../ui/form/field';
import styles from './name-form.module.css';

/** Works offline, too: the server gets the new name later. */
export function NameForm({ name }: { name: string }) {
  const { t } = useI18n();
  const [typed, setTyped] = useState<string>();
  const wanted = cleanName(typed ?? name);
  const canSave = wanted !== undefined && wanted !== name;

  const save = () => {
    if (!canSave) return;
    const { updateProfile, toast } = useAppStore.getState();
    void updateProfile({ name: wanted });
    setTyped(undefined);
    toast(t('toast.saved'), 'success');
  };

  return (
    <form
      className={styles.form}
      onSubmit={(event) => {
        event.preventDefault();
        save();
      }}
    >
      <FormField htmlFor="name" label={t('settings.name')} hint={t('auth.nameHint')}>
        <div className={styles.field}>
          <input
            id="name"
            name="name"
            autoComplete="name"
            autoCapitalize="words"
            maxLength={80}
            value={typed ?? name}
            onInput={(event) => setTyped(event.currentTarget.value)}
          />
          <Button type="submit" variant="secondary" disabled={!canSave}>
            {t('common.save')}
          </Button>
        </div>
      </FormField>
    </form>
  );
}
