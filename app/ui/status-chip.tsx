import type { StudioCourseCard } from '../core/engine/studio/course-card';
import { statusOf } from '../core/engine/studio/status';
import { useI18n } from '../core/text';
import { Chip } from './chip';

const looks = { ok: 'ok', bad: 'bad', warn: 'plain', soft: 'plain' } as const;

/** The state of an author's course, such as draft, in review or published. */
export function StatusChip({ c }: { c: StudioCourseCard }) {
  const { t } = useI18n<'studio'>();
  const { key, tone } = statusOf(c);
  return <Chip tone={looks[tone]}>{t(key)}</Chip>;
}
