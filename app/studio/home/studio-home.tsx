import { Info, Plus } from 'lucide-react';
import { useState } from 'react';
import { studioApi } from '../../core/api/studio-api';
import { studioPathFor } from '../../core/engine/account/profile';
import type { StudioLimits, StudioMineReply } from '../../core/engine/studio/course-card';
import { useFetched } from '../../core/fetched';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { formatMoney } from '../../ui/format';
import page from '../../ui/page.module.css';
import { PageHead } from '../../ui/page-head';
import { Sheet } from '../../ui/sheet';
import { EarnRules } from '../income/earn-rules';
import { useStudioTerms } from '../income/studio-terms';
import { NotYet } from '../not-yet';
import { usePasteCheck } from '../paste-check';
import { CourseGrid } from './course-grid';
import { MoneyPanel } from './money-panel';
import { NewCourseDialog } from './new-course-dialog';
import { SchoolCourses } from './school-courses';
import styles from './studio-home.module.css';

/** The first screen of authors: what they have earned, and their courses. */
export default function StudioHome() {
  const { data, ...fetching } = useFetched('studio', () => studioApi.mine());
  return data ? <Home mine={data} /> : <NotYet {...fetching} />;
}

function Home({ mine: { courses, balance, limits } }: { mine: StudioMineReply }) {
  const { t } = useI18n<'studio'>();
  const role = useAppStore((state) => state.profile?.role);
  const [isCreating, setCreating] = useState(false);
  const root = studioPathFor(role);
  usePasteCheck();
  const create = () => setCreating(true);
  const isFull = courses.length >= limits.maxCourses;
  const mine = (
    <CourseGrid
      courses={courses}
      action={
        <Button variant="secondary" onClick={create}>
          {t('studio.newCourse')}
        </Button>
      }
    />
  );
  return (
    <div className={page.page}>
      <PageHead
        title={t('studio.title')}
        note={t('studio.subtitle')}
        back={root === '/studio' ? undefined : '/teacher'}
      >
        <Button icon={<Plus size={20} aria-hidden="true" />} disabled={isFull} onClick={create}>
          {t('studio.newCourse')}
        </Button>
      </PageHead>
      {isFull && <p className={styles.limits}>{t('studio.limitReached')}</p>}
      <MoneyPanel balance={balance} href={`#${root}/earnings`} />
      <HowItWorks limits={limits} />
      {role === 'owner' || role === 'admin' ? <SchoolCourses mine={mine} /> : mine}
      <p className={styles.limits}>
        {t('studio.limit', {
          n: courses.length,
          max: limits.maxCourses,
          used: limits.usedMb,
          quota: limits.quotaMb,
        })}
      </p>
      <NewCourseDialog open={isCreating} onClose={() => setCreating(false)} limits={limits} />
    </div>
  );
}

function HowItWorks({ limits }: { limits: StudioLimits }) {
  const { t, locale } = useI18n<'studio'>();
  const { salePct, lessonRate } = useStudioTerms(limits);
  const [isOpen, setOpen] = useState(false);
  return (
    <div className={styles.how}>
      <Info size={18} aria-hidden="true" />
      <p>
        {t('studio.howItWorks', { sale: salePct, rate: formatMoney(lessonRate, locale) })}{' '}
        {t('studio.earn.notYet')}{' '}
        <button type="button" onClick={() => setOpen(true)}>
          {t('studio.earn.title')}&nbsp;→
        </button>
      </p>
      <Sheet
        open={isOpen}
        onClose={() => setOpen(false)}
        closeButton
        wide
        label={t('studio.earn.title')}
      >
        <EarnRules terms={limits} />
      </Sheet>
    </div>
  );
}
