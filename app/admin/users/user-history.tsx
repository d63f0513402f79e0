import type { ReactNode } from 'react';
import { courseTitleOf } from '../../core/course-title';
import type { AdminUserDetail } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { Chip } from '../../ui/chip';
import { formatDate, formatMoment, formatMoney } from '../../ui/format';
import { ProgressBar } from '../../ui/progress-bar';
import styles from './user-history.module.css';
import { UserProtectionFacts } from './user-protection';

const productKinds = ['studio', 'course', 'coins'] as const;
const consentMethods = ['register', 'checkout', 'author_apply', 'update', 'guardian'] as const;
const mostOrders = 6;

/** The account's history. A part without records is left out. */
export function UserHistory({ detail }: { detail: AdminUserDetail }) {
  const { t, L, locale } = useI18n<'staff'>();
  const { courses, certificates, orders, fraud, consents = [], log } = detail;

  const productOf = ({ kind, item }: AdminUserDetail['orders'][number]) => {
    const known = productKinds.find((id) => id === kind);
    return [known ? t(`admin.kind_${known}`) : kind, item].filter(Boolean).join(' · ');
  };
  const methodOf = (method: string) => {
    const known = consentMethods.find((id) => id === method.replace('-', '_'));
    return known ? t(`legal.m_${known}`) : method;
  };

  return (
    <>
      {courses.length > 0 && (
        <Part title={t('teacher.progress')}>
          {courses.map(({ id, title: ownTitle, done, total }) => {
            const title = L(courseTitleOf(id, ownTitle));
            return (
              <li key={id} className={styles.course}>
                <span>{title}</span>
                <ProgressBar thin value={done} max={total} label={title} />
                <b>{`${done}/${total}`}</b>
              </li>
            );
          })}
        </Part>
      )}
      {certificates.length > 0 && (
        <Part title={t('profile.certificates')}>
          {certificates.map(({ id, score, revoked }) => (
            <li key={id} className={styles.line}>
              <code>{id}</code>
              <b>{`${Math.round(score * 100)}%`}</b>
              {revoked && <Chip tone="bad">{t('admin.revoked')}</Chip>}
            </li>
          ))}
        </Part>
      )}
      {orders.length > 0 && (
        <Part title={t('admin.payments')}>
          {orders.slice(0, mostOrders).map((order) => (
            <li key={order.id} className={styles.order}>
              <span>{formatDate(order.createdAt, locale, { day: 'numeric', month: 'short' })}</span>
              <span>{productOf(order)}</span>
              <b>{formatMoney(order.amount, locale)}</b>
              <Chip tone={order.status === 'paid' ? 'ok' : 'plain'}>
                {t(`admin.st_${order.status}`)}
              </Chip>
            </li>
          ))}
        </Part>
      )}
      {fraud && <UserProtectionFacts facts={fraud} hasPhone={detail.user.phone !== null} />}
      {consents.length > 0 && (
        <Part title={t('legal.journal')}>
          {consents.map(({ at, doc, version, method, ip }) => (
            <li key={`${at} ${doc}`} className={styles.entry}>
              <span>{formatMoment(at, locale, true)}</span>
              <b>{t(`legal.doc.${doc}`)}</b>
              <span>
                {[t('legal.ed', { v: version }), methodOf(method), ip && `IP ${ip}`]
                  .filter(Boolean)
                  .join(' · ')}
              </span>
            </li>
          ))}
        </Part>
      )}
      {log.length > 0 && (
        <Part title={t('admin.audit')}>
          {log.map(({ at, actor, action }) => (
            <li key={`${at} ${action}`} className={styles.entry}>
              <span>{formatMoment(at, locale)}</span>
              <b>{actor}</b>
              <code>{action}</code>
            </li>
          ))}
        </Part>
      )}
    </>
  );
}

function Part({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section className={styles.part}>
      <h3>{title}</h3>
      <ul>{children}</ul>
    </section>
  );
}
