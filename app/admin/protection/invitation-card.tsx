import { Check, CircleCheck, Hourglass, type LucideIcon, X } from 'lucide-react';
import { useEffect, useState } from 'react';
import { adminUserPath } from '../../core/admin-sections';
import { call } from '../../core/api/call';
import type { ReferralCase } from '../../core/engine/admin-panel';
import type { InvitationStatus } from '../../core/engine/game/invitation';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { errorCode, toastError } from '../../ui/form/form-errors';
import { countText, formatMoment, phoneInputMask } from '../../ui/format';
import { ProtectionReasons } from '../protection-reasons';
import styles from './invitation-card.module.css';

const icons: Record<InvitationStatus, LucideIcon> = {
  review: Hourglass,
  pending: Hourglass,
  capped: Hourglass,
  rewarded: Check,
  rejected: X,
};

/** Who has invited whom, why that is in doubt, and the buttons that decide. */
export function InvitationCard({ item }: { item: ReferralCase }) {
  const { t, locale } = useI18n<'staff'>();
  const { toast } = useAppStore.getState();
  const { busy, run } = useOneRequest();
  /** Decided here, until the list is loaded again. */
  const [isDecided, setDecided] = useState(false);
  useEffect(() => setDecided(false), [item]);
  const { invitee, inviter, at, lessons, days, status, reasons, decidedBy } = item;
  const params = { id: invitee.id };
  const StatusIcon = icons[status];

  const decided = (text: string) => {
    toast(text, 'success');
    setDecided(true);
  };
  const fail = (error: unknown) => {
    const code = errorCode(error);
    // In these two cases somebody else has decided.
    if (code === 'changed') toast(t('fraud.rejected'), 'error');
    else if (code === 'alreadyRewarded') toast(t('fraud.alreadyCounted'), 'error');
    else toastError(t, error);
  };
  const approve = () =>
    run(
      () => call('POST /api/admin/referrals/:id/approve', { params, body: { status } }),
      (answer) => decided(t(answer.status === 'capped' ? 'fraud.cappedNow' : 'fraud.approved')),
      fail,
    );
  const reject = () =>
    run(
      () => call('POST /api/admin/referrals/:id/reject', { params }),
      () => decided(t('fraud.rejected')),
      fail,
    );
  const isDisabled = busy || isDecided;

  return (
    <article className={styles.card} data-decided={isDecided}>
      <div className={styles.friend}>
        <a href={`#${adminUserPath(invitee.id)}`}>{invitee.name}</a>
        <p>
          {invitee.phone && phoneInputMask(invitee.phone)}
          {invitee.verified && (
            <CircleCheck size={18} role="img" aria-label={t('fraud.verified')} />
          )}
        </p>
      </div>
      <div>
        <p>{t('fraud.invitedBy')}</p>
        <a href={`#${adminUserPath(inviter.id)}`}>{inviter.name}</a>
      </div>
      <div className={styles.facts}>
        <b>
          {t('fraud.progress', {
            n: countText(locale, lessons, 'lesson'),
            d: countText(locale, days, 'day'),
          })}
        </b>
        <p>{formatMoment(at, locale)}</p>
        <p className={styles.status} data-status={status}>
          <StatusIcon size={18} aria-hidden="true" />
          {t(`fraud.st_${status}`)}
        </p>
        {decidedBy && <p>{t('fraud.decidedBy', { n: decidedBy })}</p>}
      </div>
      <div className={styles.reasons}>
        <ProtectionReasons reasons={reasons} />
      </div>
      {status !== 'rewarded' && (
        <div className={styles.decision}>
          <Button
            size="sm"
            variant="secondary"
            icon={<Check className={styles.yes} size={18} strokeWidth={2.4} aria-hidden="true" />}
            disabled={isDisabled}
            onClick={approve}
          >
            {t('fraud.approve')}
          </Button>
          {status !== 'rejected' && (
            <Button
              size="sm"
              variant="secondary"
              icon={<X className={styles.no} size={18} strokeWidth={2.4} aria-hidden="true" />}
              disabled={isDisabled}
              onClick={reject}
            >
              {t('fraud.reject')}
            </Button>
          )}
        </div>
      )}
    </article>
  );
}
