import { School } from 'lucide-react';
import { courseProgress } from '../../core/engine/progress/course-progress';
import type { MarketItem } from '../../core/engine/studio/market';
import { useAuthorsOutlines } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Chip } from '../../ui/chip';
import { LangChip } from '../../ui/course-languages';
import { countText, decimalText } from '../../ui/format';
import { ProgressBar } from '../../ui/progress-bar';
import { CourseTile } from '../course-tile';

export function MarketCard({ item }: { item: MarketItem }) {
  const { t, locale } = useI18n();
  const { id, authorName, schoolName, lessonCount, hours, langs } = item;
  const record = useAppStore((state) => state.game.courses[id]);
  // The outline, and with it the progress, is known once the course was opened.
  const { done, total, complete } = courseProgress(id, record, useAuthorsOutlines());
  return (
    <CourseTile
      href={`#/x/${id}`}
      icon={item.icon}
      color={item.color}
      title={item.title}
      note={[authorName, schoolName].filter(Boolean).join(' · ')}
      text={item.description}
      facts={
        <>
          {item.visibility === 'school' && (
            <Chip icon={<School size={17} aria-hidden="true" />}>{t('market.schoolOnly')}</Chip>
          )}
          <span>{countText(locale, lessonCount, 'lesson')}</span>
          <span>{t('catalog.hours', { h: decimalText(hours, locale) })}</span>
          <LangChip langs={langs ?? [item.locale]} />
        </>
      }
      progress={
        done > 0 && (
          <ProgressBar value={done} max={total} color={complete ? 'turq' : 'course'} thin />
        )
      }
    />
  );
}
