import { useMemo, useRef, useState } from 'react';
import { courseCategories } from '../../content/catalog-row';
import { studioApi } from '../../core/api/studio-api';
import type { StudioCourseMeta } from '../../core/engine/studio/course-card';
import type { MarketItem } from '../../core/engine/studio/market';
import { useFetched } from '../../core/fetched';
import { useSettled } from '../../core/settled';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { EmptyState } from '../../ui/empty-state';
import { FilterRow } from '../../ui/filter-chips';
import { SearchField } from '../../ui/form/search-field';
import { NextFrame } from '../../ui/next-frame';
import page from '../../ui/page.module.css';
import { PageWait } from '../../ui/page-data';
import { PageHead } from '../../ui/page-head';
import { CourseTiles } from '../course-tile';
import { MarketCard } from './market-card';
import { inReadingOrder } from './market-order';
import styles from './market-screen.module.css';
import { NeedsServer } from './needs-server';

type Category = StudioCourseMeta['category'] | '';

/** The chip for courses in the learner's language, which can be combined with a category. */
const inMyLanguage = 'mine';
/** Rendered at once: as many as the first view can show. */
const firstCards = 9;

export default function MarketScreen() {
  const isOnServer = useAppStore(({ session }) => session?.mode === 'server');
  return isOnServer ? <Market /> : <NeedsServer />;
}

/** Authors' courses on offer. */
function Market() {
  const { t, L, locale } = useI18n();
  const isOff = useAppStore(({ serverConfig }) => serverConfig?.studio?.enabled === false);
  const [text, setText] = useState('');
  const [category, setCategory] = useState<Category>('');
  const [onlyMyLanguage, setOnlyMyLanguage] = useState(false);
  const found = useOffers(text, category);

  const choose = (id: Category | typeof inMyLanguage) => {
    if (id === inMyLanguage) setOnlyMyLanguage(!onlyMyLanguage);
    else setCategory(id);
  };
  return (
    <div className={page.page}>
      <div className={styles.head}>
        <PageHead title={t('market.title')} note={t('market.subtitle')} />
        <SearchField label={t('market.search')} value={text} onChange={setText} />
      </div>
      <FilterRow
        label={t('filter.section')}
        value={category}
        onChange={choose}
        options={[
          { value: '', label: t('common.all') },
          { value: inMyLanguage, label: t('langs.mine'), isOn: onlyMyLanguage },
          ...courseCategories.map(({ id, title }) => ({ value: id, label: L(title) })),
        ]}
      />
      {found.error ? (
        <EmptyState
          mood="sad"
          title={t('errors.generic')}
          action={
            <Button loading={found.waiting} onClick={found.retry}>
              {t('common.retry')}
            </Button>
          }
        />
      ) : found.items ? (
        <Offers items={inReadingOrder(found.items, locale, onlyMyLanguage)} />
      ) : (
        <PageWait error={undefined} waiting retry={found.retry} />
      )}
      {isOff && <p className={styles.off}>{t('market.off')}</p>}
    </div>
  );
}

function Offers({ items }: { items: MarketItem[] }) {
  const { t } = useI18n();
  if (items.length === 0) {
    return <EmptyState hero="bitbek" title={t('market.empty')} text={t('market.emptyText')} />;
  }
  const cards = items.map((item) => <MarketCard key={item.id} item={item} />);
  return (
    <CourseTiles>
      {cards.slice(0, firstCards)}
      <NextFrame>{cards.slice(firstCards)}</NextFrame>
    </CourseTiles>
  );
}

/** The server's last answer. It is asked again once the learner pauses in typing. */
function useOffers(text: string, category: Category) {
  const { locale } = useI18n();
  const q = text.trim();
  const question = useMemo(() => ({ q, category, locale }), [q, category, locale]);
  const asked = useSettled(question, text === '' ? 0 : 250);
  const { data, error, waiting, retry } = useFetched(JSON.stringify(asked), () =>
    studioApi.market(asked.q, asked.category, asked.locale),
  );
  // Until the next answer is there, the old one stays.
  const last = useRef<{ items?: MarketItem[]; error?: unknown }>({});
  if (data) last.current = { items: data.items };
  else if (error) last.current = { error };
  return { ...last.current, waiting, retry };
}
