import { useI18n } from '../../core/text';
import { ButtonLink } from '../../ui/button';
import { EmptyState } from '../../ui/empty-state';
import page from '../../ui/page.module.css';
import { PageSpinner } from '../../ui/spinner';
import { CertificateView } from './certificate-view';
import { useCertificates } from './use-certificates';

export default function CertificateScreen({ id }: { id: string }) {
  const { t } = useI18n<'game'>();
  const certificates = useCertificates();
  const certificate = certificates?.find((one) => one.id === id);
  if (certificate) return <CertificateView certificate={certificate} />;
  return (
    <div className={page.page}>
      {certificates ? (
        <EmptyState
          page
          title={t('errors.notFound')}
          action={<ButtonLink href="#/certificates">{t('cert.title')}</ButtonLink>}
        />
      ) : (
        <PageSpinner />
      )}
    </div>
  );
}
