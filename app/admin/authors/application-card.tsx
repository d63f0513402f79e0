import { Check, ExternalLink } from 'lucide-react';
import { openLink } from '../../core/device/actions';
import type { AuthorApplicationRow } from '../../core/engine/studio/market';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { Chip } from '../../ui/chip';
import { formatDate, formatMoney, phoneInputMask } from '../../ui/format';
import styles from './application-card.module.css';

const tones = { pending: 'gold', approved: 'ok', rejected: 'bad' } as const;

interface ApplicationCardProps {
  item: AuthorApplicationRow;
  busy: boolean;
  onApprove: () => void;
  onReject: () => void;
}

/** What the applicant says, what they have done here since, and the buttons that decide. */
export function ApplicationCard({ item, busy, onApprove, onReject }: ApplicationCardProps) {
  const { t, locale } = useI18n<'staff' | 'studio'>();
  const { name, phone, status, at, info, note } = item;
  const facts = [
    phone && phoneInputMask(phone),
    at && formatDate(at, locale, { day: 'numeric', month: 'short', year: 'numeric' }),
    info?.city,
  ];
  return (
    <article className={styles.card}>
      <header className={styles.head}>
        <h2>{name}</h2>
        <Chip tone={tones[status]}>{t(`author.st_${status}`)}</Chip>
        <p>{facts.filter(Boolean).join('\u00a0· ')}</p>
      </header>
      <div className={styles.decision}>
        {status !== 'approved' && (
          <Button
            size="sm"
            icon={<Check size={18} strokeWidth={2.4} aria-hidden="true" />}
            disabled={busy}
            onClick={onApprove}
          >
            {t('author.admApprove')}
          </Button>
        )}
        {status !== 'rejected' && (
          <Button size="sm" variant="secondary" disabled={busy} onClick={onReject}>
            {t(status === 'approved' ? 'author.admRevoke' : 'author.admReject')}
          </Button>
        )}
      </div>
      {info && <Application item={item} info={info} />}
      {note && <p className={styles.note}>{note}</p>}
    </article>
  );
}

interface ApplicationProps {
  item: AuthorApplicationRow;
  info: NonNullable<AuthorApplicationRow['info']>;
}

function Application({ item: { courses, published, earned }, info }: ApplicationProps) {
  const { t, locale } = useI18n<'staff' | 'studio'>();
  const { spec, experience, bio, tax, sample } = info;
  const sum = formatMoney(earned, locale);
  return (
    <div className={styles.application}>
      <p>
        <b>{spec}</b>
        {experience && ` · ${experience}`}
      </p>
      <p className={styles.bio}>{bio}</p>
      <div className={styles.more}>
        <Chip>{t(`author.tax_${tax}`)}</Chip>
        {sample?.trim() && (
          <button type="button" onClick={() => openLink(linkTo(sample))}>
            {t('author.admSample')}
            <ExternalLink size={16} aria-hidden="true" />
          </button>
        )}
        <span>{t('author.admStats', { c: courses, p: published, sum })}</span>
      </div>
    </div>
  );
}

/** Adds a missing `https://`: without it the browser would look for a page of this site. */
function linkTo(sample: string): string {
  const address = sample.trim();
  return /^(https?|mailto|tel|tg):/i.test(address) ? address : `https://${address}`;
}
