import { Link2 } from 'lucide-react';
import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { call } from '../../core/api/call';
import type { ParentLink as Link } from '../../core/engine/calls';
import { useFetched } from '../../core/fetched';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { LinkToCopy } from '../../ui/link-to-copy';
import styles from './parent-link-card.module.css';

const ask = () => call('GET /api/me/parent-link');
const renew = () => call('POST /api/me/parent-link');
const revoke = () => call('DELETE /api/me/parent-link');

/** The parents may have got a link from another device since, and a new one would end it. */
const create = async () => {
  const current = await ask();
  return current.url === null ? renew() : current;
};

/** Link to a page that shows parents how the learner is doing. Anyone with the link can read it. */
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

function ParentLink() {
  const { t } = useI18n();
  const controls = useRef<HTMLDivElement>(null);
  const { data: link, error, waiting, retry, replace } = useFetched('', ask);
  const [busy, setBusy] = useState(false);

  const change = async (send: () => Promise<Link>) => {
    setBusy(true);
    // If the answer got lost, the link may have changed all the same: ask for the current one.
    const answer = await send()
      .catch(ask)
      .catch(() => undefined);
    flushSync(() => {
      if (answer) replace(answer);
      setBusy(false);
    });
    // The button that was pressed may be gone.
    if (document.activeElement === document.body) {
      controls.current?.querySelector<HTMLElement>('input, button')?.focus();
    }
    const isDone = answer && answer.url !== link?.url;
    if (!isDone) useAppStore.getState().toast(t('errors.generic'), 'error');
  };

  if (!link && !error) return null;
  return (
    <div ref={controls} className={styles.controls}>
      {!link ? (
        // There may be a link that the parents use, and creating another would end it: so without
        // an answer, only a retry is offered.
        <>
          <p>{t('errors.network')}</p>
          <Button variant="secondary" size="sm" loading={waiting} onClick={retry}>
            {t('common.retry')}
          </Button>
        </>
      ) : link.url === null ? (
        <Button variant="secondary" size="sm" disabled={busy} onClick={() => change(create)}>
          {t('parent.create')}
        </Button>
      ) : (
        <>
          <LinkToCopy label={t('parent.title')} url={link.url} disabled={busy} />
          <Button variant="secondary" size="sm" disabled={busy} onClick={() => change(renew)}>
            {t('parent.renew')}
          </Button>
          <Button variant="ghost" size="sm" disabled={busy} onClick={() => change(revoke)}>
            {t('parent.revoke')}
          </Button>
        </>
      )}
    </div>
  );
}
