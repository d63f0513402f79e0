import { FileDown, ImageDown, RotateCcw, Share2, ShieldCheck } from 'lucide-react';
import { useLayoutEffect, useRef, useState } from 'react';
import { saveFile } from '../../core/device/actions';
import type { Certificate } from '../../core/engine/calls';
import { useFetched } from '../../core/fetched';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { withoutProtocol } from '../../ui/format';
import { OutsideLink } from '../../ui/outside-link';
import page from '../../ui/page.module.css';
import { ScreenHead } from '../../ui/screen-head';
import { Spinner } from '../../ui/spinner';
import { passOn } from '../pass-on';
import { certificateLanguage, certificateLanguages, verifyAddress } from './certificate-course';
import { canvasBlob, certificateFileName, certificatePdf } from './certificate-files';
import styles from './certificate-view.module.css';
import { height, width } from './drawing/canvas-tools';
import { renderCertificate } from './drawing/render-certificate';

export function CertificateView({ certificate }: { certificate: Certificate }) {
  const { t, locale } = useI18n<'game'>();
  const canvas = useRef<HTMLCanvasElement>(null);
  const [isDrawn, setDrawn] = useState(false);
  const [saving, setSaving] = useState<'png' | 'pdf'>();
  const drawing = useFetched(JSON.stringify([locale, certificate]), () =>
    renderCertificate(certificate, locale),
  );

  // Copies the finished drawing, so that nobody sees or saves half a certificate.
  useLayoutEffect(() => {
    if (!drawing.data) return;
    canvas.current?.getContext('2d')?.drawImage(drawing.data, 0, 0);
    setDrawn(true);
  }, [drawing.data]);

  const heading = t(certificate.ageGroup === 'kids' ? 'cert.kidsHeading' : 'cert.heading');
  const address = verifyAddress(certificate);

  const save = async (kind: 'png' | 'pdf') => {
    setSaving(kind);
    try {
      const file = await (kind === 'png' ? canvasBlob : certificatePdf)(canvas.current!);
      await saveFile(certificateFileName(certificate, kind), file);
    } finally {
      setSaving(undefined);
    }
  };

  return (
    <div className={`${page.page} ${styles.page}`}>
      <ScreenHead title={heading} back="/certificates" />
      <div className={styles.frame}>
        <canvas ref={canvas} width={width} height={height} role="img" aria-label={heading} />
        {!isDrawn &&
          (drawing.error && !drawing.waiting ? (
            <Button
              variant="secondary"
              icon={<RotateCcw size={18} aria-hidden="true" />}
              onClick={drawing.retry}
            >
              {t('common.retry')}
            </Button>
          ) : (
            <Spinner />
          ))}
      </div>
      {certificate.demo && <p className={styles.demo}>{t('cert.demo')}</p>}
      {certificateLanguage(certificate, locale) !== locale && (
        <p className={styles.note}>
          {t('langs.certOnly', {
            l: certificateLanguages(certificate)
              .map((language) => t(`langs.name_${language}`))
              .join(', '),
          })}
        </p>
      )}
      <div className={styles.actions}>
        <Button
          icon={<ImageDown size={18} aria-hidden="true" />}
          disabled={!isDrawn}
          loading={saving === 'png'}
          onClick={() => save('png')}
        >
          {t('cert.png')}
        </Button>
        <Button
          variant="secondary"
          icon={<FileDown size={18} aria-hidden="true" />}
          disabled={!isDrawn}
          loading={saving === 'pdf'}
          onClick={() => save('pdf')}
        >
          {t('cert.pdf')}
        </Button>
        {!certificate.demo && (
          <Button
            variant="secondary"
            icon={<Share2 size={18} aria-hidden="true" />}
            onClick={() => passOn(`${heading} Orvix Learning`, address)}
          >
            {t('common.share')}
          </Button>
        )}
      </div>
      {!certificate.demo && (
        <p className={styles.verify}>
          <ShieldCheck size={16} aria-hidden="true" />
          {t('cert.verify')} <OutsideLink address={address}>{withoutProtocol(address)}</OutsideLink>
        </p>
      )}
      <p className={styles.disclaimer}>{t('cert.disclaimer')}</p>
    </div>
  );
}
