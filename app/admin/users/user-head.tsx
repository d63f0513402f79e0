import { Ban, Smartphone, TriangleAlert } from 'lucide-react';
import type { AdminUserDetail, AdminUserRow } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { Chip } from '../../ui/chip';
import { formatDate, phoneInputMask } from '../../ui/format';
import styles from './user-card.module.css';

interface UserHeadProps {
  user: AdminUserRow;
  detail: AdminUserDetail | undefined;
}

export function UserHead({ user, detail }: UserHeadProps) {
  const { t, locale } = useI18n<'staff'>();
  const contact = user.phone ? phoneInputMask(user.phone) : user.login;
  return (
    <header className={styles.head}>
      <h2 tabIndex={-1} data-autofocus>
        {user.name}
      </h2>
      <p>
        {contact && `${contact} · `}
        ID <code>{user.id}</code>
        {` · ${t('admin.registered')}: ${formatDate(user.createdAt, locale)}`}
        {` · ${t('admin.referrals')}: ${user.referrals}`}
      </p>
      {detail && (
        <p>
          {[
            detail.user.className,
            detail.user.teacher,
            `${t('admin.sessions')}: ${detail.user.sessions}`,
            detail.user.locale?.toUpperCase(),
          ]
            .filter(Boolean)
            .join(' · ')}
        </p>
      )}
      <Problems user={user} detail={detail} />
    </header>
  );
}

/** Warnings about the account; none if it is in order. */
function Problems({ user, detail }: UserHeadProps) {
  const { t } = useI18n<'staff'>();
  const linked = detail?.fraud?.linked.length ?? 0;
  const isUnconfirmed = user.phone && detail?.fraud?.phoneVerified === false;
  const isUnreachable = !user.phone && !user.login;
  const warning = <TriangleAlert className={styles.warning} size={18} aria-hidden="true" />;
  return (
    <div className={styles.chips}>
      {user.blocked && (
        <Chip tone="bad" icon={<Ban size={18} aria-hidden="true" />}>
          {t('admin.blocked')}
        </Chip>
      )}
      {linked > 0 && (
        <Chip tone="bad" icon={<Smartphone size={18} aria-hidden="true" />}>
          {t('fraud.linked', { n: linked })}
        </Chip>
      )}
      {isUnreachable && <Chip icon={warning}>{t('fraud.noPhone')}</Chip>}
      {isUnconfirmed && <Chip icon={warning}>{t('fraud.notVerified')}</Chip>}
    </div>
  );
}
