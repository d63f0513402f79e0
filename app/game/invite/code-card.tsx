import { Copy, Send, Share2 } from 'lucide-react';
import { copyText, openLink } from '../../core/device/actions';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { withoutProtocol } from '../../ui/format';
import page from '../../ui/page.module.css';
import look from '../../ui/telegram-look.module.css';
import { passOn } from '../pass-on';
import styles from './code-card.module.css';

interface CodeCardProps {
  /** Empty when the learner has none; then there is nothing to send. */
  code: string;
  link: string;
}

/** The learner's code and link, and the ways to send them. */
export function CodeCard({ code, link }: CodeCardProps) {
  const { t } = useI18n<'game'>();
  const text = t('ref.shareText', { code });
  const copy = async () => {
    if (await copyText(code)) useAppStore.getState().toast(t('common.copied'), 'success');
  };
  const sendByTelegram = () => {
    const [url, message] = [link, text].map(encodeURIComponent);
    openLink(`https://t.me/share/url?url=${url}&text=${message}`);
  };
  return (
    <section className={`${page.card} ${styles.card}`}>
      <div className={styles.code}>
        <h2>{t('ref.code')}</h2>
        <Button
          variant="secondary"
          size="sm"
          icon={<Copy size={18} aria-hidden="true" />}
          disabled={!code}
          onClick={copy}
        >
          {t('common.copy')}
        </Button>
        <p>{code || '—'}</p>
      </div>
      {link && (
        <div className={styles.link}>
          <h2>{t('ref.link')}</h2>
          <p>{withoutProtocol(link)}</p>
        </div>
      )}
      <div className={styles.ways}>
        <Button
          variant="plain"
          className={look.telegram}
          icon={<Send size={20} aria-hidden="true" />}
          disabled={!link}
          onClick={sendByTelegram}
        >
          Telegram
        </Button>
        <Button
          variant="secondary"
          icon={<Share2 size={20} aria-hidden="true" />}
          disabled={!link}
          onClick={() => passOn(text, link)}
        >
          {t('common.share')}
        </Button>
      </div>
    </section>
  );
}
