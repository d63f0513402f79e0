import { Trophy } from 'lucide-react';
import { catalogEntry } from '../../core/catalog/catalog';
import { useFetched } from '../../core/fetched';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { EmptyState } from '../../ui/empty-state';
import { durationText, formatNumber } from '../../ui/format';
import page from '../../ui/page.module.css';
import { ScreenHead } from '../../ui/screen-head';
import { PageSpinner } from '../../ui/spinner';
import { RankingRow } from '../ranking-row';
import { useReloadAfter } from '../use-reload-after';
import { loadBoard } from './arena-side';
import styles from './board-screen.module.css';
import { BotNote } from './bot-note';

/** Everybody who has played a course's tournament today. */
export default function BoardScreen({ courseId }: { courseId: string }) {
  const { t, L, locale } = useI18n<'game'>();
  const now = useAppStore((state) => state.now);
  const { data, error, retry } = useFetched(`${courseId} ${locale}`, () => loadBoard(courseId));
  useReloadAfter(data?.endsAt, retry);
  const title = catalogEntry(courseId)?.title;
  const ends = data && t('arena.tourney.ends', { t: durationText(data.endsAt - now, locale) });
  return (
    <div className={page.page}>
      <ScreenHead
        title={t('arena.tourney.full')}
        note={title && [L(title), ends].filter(Boolean).join('\u00a0· ')}
        back="/arena"
      />
      {error ? (
        <EmptyState title={t('arena.online')} mood="sad" />
      ) : data ? (
        <ol className={`${page.card} ${styles.board}`}>
          {data.rows.map((row) => (
            <RankingRow key={row.id} place={row.place} Podium={Trophy} row={row}>
              {formatNumber(row.score)}
            </RankingRow>
          ))}
        </ol>
      ) : (
        <PageSpinner />
      )}
      {data?.me && data.me.place > data.rows.length && (
        <p className={styles.place}>{t('arena.tourney.place', { n: data.me.place })}</p>
      )}
      <BotNote />
    </div>
  );
}
