import { ChevronRight, Trash2 } from 'lucide-react';
import { useState } from 'react';
import { hasPassword, type Profile } from '../../core/engine/account/profile';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { ListRow } from '../../ui/list-row';
import page from '../../ui/page.module.css';
import styles from './account-settings.module.css';
import { AgeGroupFacts } from './age-group-facts';
import { DeleteAccountSheet } from './delete-account-sheet';
import { NameForm } from './name-form';
import { PasswordSheet } from './password-sheet';
import { SignOutButton, sharesDevice } from './sign-out-button';
import { SyncRow } from './sync-row';
import { TelegramRow } from './telegram-row';

export function AccountSettings({ profile }: { profile: Profile }) {
  const { t } = useI18n();
  const isOnServer = useAppStore((state) => state.session?.mode === 'server');
  const [sheet, setSheet] = useState<'password' | 'delete'>();
  const closeSheet = () => setSheet(undefined);
  return (
    <section className={page.section}>
      <h2>{t('settings.account')}</h2>
      <div className={page.card}>
        <NameForm name={profile.name} />
        {isOnServer && hasPassword(profile) && (
          <ListRow label={t('settings.changePassword')} onClick={() => setSheet('password')}>
            <ChevronRight size={20} aria-hidden="true" />
          </ListRow>
        )}
        {isOnServer && profile.role === 'student' && <TelegramRow profile={profile} />}
        {isOnServer && <SyncRow />}
        {profile.ageGroup && <AgeGroupFacts group={profile.ageGroup} birth={profile.birthDate} />}
        <div className={styles.leave}>
          {!sharesDevice(profile) && <SignOutButton />}
          <Button
            variant="ghost"
            size="sm"
            icon={<Trash2 size={18} aria-hidden="true" />}
            onClick={() => setSheet('delete')}
          >
            {t('settings.deleteAccount')}
          </Button>
        </div>
      </div>
      {sheet === 'password' && <PasswordSheet onClose={closeSheet} />}
      {sheet === 'delete' && <DeleteAccountSheet profile={profile} onClose={closeSheet} />}
    </section>
  );
}
