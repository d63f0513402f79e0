import { ArrowRight, CircleCheck, Send, TriangleAlert } from 'lucide-react';
import { studioApi } from '../../core/api/studio-api';
import type { StudioIssue } from '../../core/engine/studio/issues';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { errorCode } from '../../ui/form/form-errors';
import panel from '../panel.module.css';
import styles from './checklist.module.css';
import type { PublishProps } from './publish-props';

const mostLines = 30;

type ChecklistProps = Pick<
  PublishProps,
  'id' | 'card' | 'changeCard' | 'meta' | 'issues' | 'flush' | 'jump' | 'onPublished'
>;

/** What is still missing, with a link to each place, and the button that publishes the course. */
export function Checklist({ issues, jump, ...course }: ChecklistProps) {
  const { t } = useI18n<'studio'>();
  const isReady = issues.length === 0;
  const Icon = isReady ? CircleCheck : TriangleAlert;
  return (
    <section className={`${panel.panel} ${styles.checklist}`} data-ready={isReady}>
      <h2>
        <Icon size={24} aria-hidden="true" />
        {isReady ? t('studio.ready') : t('studio.checklist', { n: issues.length })}
      </h2>
      {!isReady && (
        <ul>
          {issues.slice(0, mostLines).map((issue, i) => (
            <li key={i}>
              <button type="button" onClick={() => jump(issue)}>
                <IssueText issue={issue} />
                <ArrowRight size={20} aria-hidden="true" />
              </button>
            </li>
          ))}
        </ul>
      )}
      <PublishButton {...course} isReady={isReady} />
    </section>
  );
}

function IssueText({ issue: { code, lang, n = 0, unit, lesson, ex } }: { issue: StudioIssue }) {
  const { t } = useI18n<'studio'>();
  if (code === 'trMissing') {
    return <span>{t('studio.issue.trMissing', { l: t(`langs.in_${lang ?? 'ru'}`), n })}</span>;
  }
  const place = [
    unit !== undefined &&
      t('studio.where', { u: unit + 1, l: lesson === undefined ? '–' : lesson + 1 }),
    ex !== undefined && t('studio.whereEx', { n: ex + 1 }),
  ].filter(Boolean);
  return (
    <span>
      {lang && `${t(`langs.name_${lang}`)}: `}
      {t(`studio.issue.${code}`)}
      {place.length > 0 && <small>{place.join(', ')}</small>}
    </span>
  );
}

interface PublishButtonProps extends Omit<ChecklistProps, 'issues' | 'jump'> {
  isReady: boolean;
}

function PublishButton({
  id,
  card,
  changeCard,
  meta,
  flush,
  onPublished,
  isReady,
}: PublishButtonProps) {
  const { t } = useI18n<'studio'>();
  const { busy, run } = useOneRequest();
  const { toast } = useAppStore.getState();
  const isSchool = meta.visibility === 'school';
  const isInReview = card.state === 'review';
  const needsReview = !isSchool && !card.approvedPublic && !isInReview;

  const publish = () =>
    run(
      async () => {
        // A failed save has shown its own message.
        if (!(await flush())) return undefined;
        const { state } = await studioApi.submit(id);
        // The editor's head shows the new state in every tab.
        const isPublished = state === 'approved';
        changeCard({
          state,
          live: card.live || isPublished,
          approvedPublic: card.approvedPublic || (isPublished && !isSchool),
        });
        if (isPublished) onPublished();
        return state;
      },
      (state) => {
        if (!state) return;
        toast(t(state === 'review' ? 'studio.sentReview' : 'studio.published'), 'success');
      },
      (error) => toast(t(refusal(error)), 'error'),
    );

  return (
    <div className={styles.publish}>
      <Button
        size="lg"
        block
        icon={<Send size={20} aria-hidden="true" />}
        loading={busy}
        disabled={!isReady || isInReview}
        onClick={publish}
      >
        {t(
          isInReview
            ? 'studio.inReview'
            : isSchool
              ? 'studio.publishSchool'
              : needsReview
                ? 'studio.sendReview'
                : 'studio.publishChanges',
        )}
      </Button>
      {needsReview && <p>{t('studio.recheck')}</p>}
      {card.live && card.state === 'draft' && <p>{t('studio.unpublishedEdits')}</p>}
    </div>
  );
}

function refusal(error: unknown) {
  const code = errorCode(error);
  if (code === 'studioIssues') return 'studio.fixIssues';
  return code === 'studioOff' ? 'studio.off' : 'errors.generic';
}
