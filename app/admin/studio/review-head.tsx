import type { ContentLocale } from '../../content/dsl';
import type { StudioCourseCard } from '../../core/engine/studio/course-card';
import { useI18n } from '../../core/text';
import { formatDate } from '../../ui/format';
import { StatusChip } from '../../ui/status-chip';
import { priceText } from './price-text';
import styles from './review-head.module.css';

interface ReviewHeadProps {
  course: StudioCourseCard;
  /** The title in the language that is being read. */
  title: string;
  description: string;
  lang: ContentLocale;
}

export function ReviewHead({ course, title, description, lang }: ReviewHeadProps) {
  const { t, locale } = useI18n<'staff' | 'studio'>();
  const { authorName, schoolName, visibility, price, submittedAt } = course;
  const facts = [
    authorName,
    schoolName,
    t(visibility === 'school' ? 'astudio.onlySchool' : 'astudio.publicShop'),
    priceText(price, locale),
    submittedAt && `${t('astudio.colSent')}: ${formatDate(submittedAt, locale)}`,
  ];
  return (
    <header className={styles.head}>
      <div className={styles.title}>
        <h2 tabIndex={-1} data-autofocus lang={title ? lang : undefined}>
          {title || t('studio.untitled')}
        </h2>
        <StatusChip c={course} />
      </div>
      <p className={styles.facts}>{facts.filter(Boolean).join('\u00a0· ')}</p>
      <p className={styles.description} lang={lang}>
        {description}
      </p>
    </header>
  );
}
