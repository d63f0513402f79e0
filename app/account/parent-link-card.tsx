import { Copy, Link2 } from 'lucide-react';
import { useEffect, useState } from 'react';
import { copyText } from '../core/bridge';
import { serverApi } from '../core/server-api';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { Button } from '../ui/button';
import styles from './parent-link-card.module.css';

/** A page that shows parents how the learner is doing. Whoever has the link can read it. */
export function ParentLinkCard() {
  const { t } = useI18n();
  const isOnServer = useAppStore((state) => state.session?.mode === 'server');
  if (!isOnServer) return null;
  return (
    <section className={styles.card}>
      <header>
        <Link2 size={24} aria-hidden="true" />
        <div>
          <h2>{t('parent.title')}</h2>
          <p>{t('parent.text')}</p>
        </div>
      </header>
      <ParentLink />
    </section>
  );
}

const revoke = async () => {
  await serverApi.revokeParentLink();
  return { url: null };
};

function ParentLink() {
  const { t } = useI18n();
  // Undefined until the server has told.
  const [url, setUrl] = useState<string | null>();
  const [failed, setFailed] = useState(false);
  const [busy, setBusy] = useState(false);

  // A card that took "not reached" for "no link" would offer to make one, and a new link ends the
  // one that the parents have.
  const ask = () => {
    setFailed(false);
    serverApi.parentLink().then(
      (answer) => setUrl(answer.url),
      () => setFailed(true),
    );
  };
  useEffect(ask, []);

  const change = async (call: () => Promise<{ url: string | null }>) => {
    setBusy(true);
    try {
      setUrl((await call()).url);
    } catch {
      useAppStore.getState().toast(t('errors.generic'), 'error');
    }
    setBusy(false);
  };

  const copy = async (link: string) => {
    const isCopied = await copyText(link);
    useAppStore
      .getState()
      .toast(isCopied ? t('common.copied') : link, isCopied ? 'success' : 'info');
  };

  if (failed) {
    return (
      <Button variant="secondary" size="sm" onClick={ask}>
        {t('common.retry')}
      </Button>
    );
  }
  if (url === undefined) return null;
  if (url === null) {
    return (
      <Button
        variant="secondary"
        disabled={busy}
        onClick={() => change(serverApi.createParentLink)}
      >
        {t('parent.create')}
      </Button>
    );
  }
  return (
    <>
      <input
        className={styles.link}
        aria-label={t('parent.title')}
        value={url}
        readOnly
        onFocus={(event) => event.currentTarget.select()}
      />
      <div className={styles.actions}>
        <Button
          variant="secondary"
          size="sm"
          icon={<Copy size={18} aria-hidden="true" />}
          disabled={busy}
          onClick={() => copy(url)}
        >
          {t('common.copy')}
        </Button>
        <Button
          variant="secondary"
          size="sm"
          disabled={busy}
          onClick={() => change(serverApi.createParentLink)}
        >
          {t('parent.renew')}
        </Button>
        <Button variant="ghost" size="sm" disabled={busy} onClick={() => change(revoke)}>
          {t('parent.revoke')}
        </Button>
      </div>
    </>
  );
}
