import { Award } from 'lucide-react';
import { catalogEntry } from '../../core/catalog/catalog';
import type { Certificate } from '../../core/engine/calls';
import { useI18n } from '../../core/text';
import { IconTile } from '../../ui/art/icons';
import { ButtonLink } from '../../ui/button';
import { EmptyState } from '../../ui/empty-state';
import { formatDate } from '../../ui/format';
import page from '../../ui/page.module.css';
import { withSoftHyphens } from '../../ui/soft-hyphens';
import { PageSpinner } from '../../ui/spinner';
import { certificateLanguage, certificateTitle, issueDay } from './certificate-course';
import styles from './certificates-screen.module.css';
import { useCertificates } from './use-certificates';

export default function CertificatesScreen() {
  const { t } = useI18n<'game'>();
  const certificates = useCertificates();
  return (
    <div
      className={`${page.page} ${styles.page}`}
      data-empty={certificates?.length === 0 || undefined}
    >
      {certificates?.length !== 0 && <h1 className={styles.title}>{t('cert.title')}</h1>}
      {!certificates ? (
        <PageSpinner />
      ) : certificates.length === 0 ? (
        <EmptyState
          page
          title={t('cert.title')}
          text={t('cert.empty')}
          action={<ButtonLink href="#/learn">{t('nav.learn')}</ButtonLink>}
        />
      ) : (
        <ul className={styles.list}>
          {certificates.map((certificate) => (
            <li key={certificate.id}>
              <CertificateRow certificate={certificate} />
            </li>
          ))}
        </ul>
      )}
      <p className={styles.disclaimer}>{t('cert.disclaimer')}</p>
    </div>
  );
}

function CertificateRow({ certificate }: { certificate: Certificate }) {
  const { t, locale } = useI18n<'game'>();
  const { id, course, ageGroup, score, author, demo, revoked } = certificate;
  const entry = catalogEntry(course);
  const isKids = ageGroup === 'kids';
  const facts = [formatDate(issueDay(certificate), locale), `${Math.round(score * 100)}%`, author];
  const marks = [`№ ${id}`, demo && 'DEMO', revoked && t('cert.revoked')];
  return (
    <a className={styles.row} href={`#/certificate/${encodeURIComponent(id)}`}>
      <span className={styles.picture} data-kids={isKids || undefined}>
        <Award size={34} aria-hidden="true" />
      </span>
      <span className={styles.text}>
        <b>
          {withSoftHyphens(certificateTitle(certificate, certificateLanguage(certificate, locale)))}
          {isKids && <span className={styles.kids}>{t('cert.kidsChip')}</span>}
        </b>
        <span>{inOneLine(facts)}</span>
        <small>{inOneLine(marks)}</small>
      </span>
      {entry && <IconTile icon={entry.icon} color={entry.color} size="sm" />}
    </a>
  );
}

/** The no-break space keeps a wrapped line from beginning with the dot. */
const inOneLine = (parts: (string | false | undefined)[]) => parts.filter(Boolean).join('\u00a0· ');
