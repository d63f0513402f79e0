import type { ContentLocale, Course } from '../../content/dsl';
import { examLength, fewestExamQuestions } from '../../core/engine/progress/exam';
import { gameConfig } from '../../core/engine/progress/game-config';
import type { CourseRecord } from '../../core/engine/progress/game-state';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { navigate } from '../../ui/router';
import styles from './market-course.module.css';

interface ExamCardProps {
  course: Course;
  /** The language in which this learner takes the exam. */
  lang: ContentLocale;
  record: CourseRecord | undefined;
}

/** Leads to the course's exam, or to the certificate once it is passed. */
export function ExamCard({ course, lang, record }: ExamCardProps) {
  const { t } = useI18n();
  const n = examLength(course);
  if (n < fewestExamQuestions) return null;
  const percent = (share: number) => Math.round(share * 100);
  const exam = record?.exam;
  const certificate = exam?.certId ? `/certificate/${exam.certId}` : '/certificates';
  return (
    <section className={styles.card}>
      <div>
        <h2>{t('market.examTitle')}</h2>
        <p>
          {exam
            ? t('market.examDone', { p: percent(exam.score) })
            : t('market.examText', {
                n,
                p: percent(gameConfig.passScore),
                l: t(`langs.in_${lang}`),
              })}
        </p>
      </div>
      <Button
        variant="secondary"
        block
        onClick={() => navigate(exam ? certificate : `/exam/${course.id}`)}
      >
        {t(exam ? 'cert.open' : 'exam.start')}
      </Button>
    </section>
  );
}
