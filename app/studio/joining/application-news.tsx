import { CircleCheck, CircleX, Hourglass } from 'lucide-react';
import { type Profile, type Role, studioPathFor } from '../../core/engine/account/profile';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { navigate } from '../../ui/router';
import panel from '../panel.module.css';
import styles from './application-news.module.css';

interface ApplicationNewsProps {
  status: NonNullable<Profile['author']>;
  /** Why the application was rejected. */
  note: string | null;
  role: Role;
}

const looks = {
  approved: { Icon: CircleCheck, title: 'author.approved' },
  pending: { Icon: Hourglass, title: 'author.pending' },
  rejected: { Icon: CircleX, title: 'author.rejected' },
} as const;

/** Says whether the application is pending, approved or rejected. */
export function ApplicationNews({ status, note, role }: ApplicationNewsProps) {
  const { t } = useI18n<'studio'>();
  const { Icon, title } = looks[status];
  return (
    <section className={`${panel.panel} ${styles.news}`} data-status={status}>
      <h2>
        <Icon size={24} aria-hidden="true" />
        {t(title)}
      </h2>
      {status === 'rejected' && note && <p className={styles.reason}>{note}</p>}
      {status !== 'approved' && <p>{t(`author.${status}Text`)}</p>}
      {status === 'approved' && (
        <Button onClick={() => navigate(studioPathFor(role))}>{t('author.openStudio')}</Button>
      )}
    </section>
  );
}
