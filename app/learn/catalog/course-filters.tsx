import {
  type CatalogEntry,
  cefrLevels,
  courseCategories,
  languageTracks,
} from '../../content/catalog-row';
import type { LocalizedText } from '../../content/dsl';
import { useI18n } from '../../core/text';
import { FilterRow } from '../../ui/filter-chips';
import styles from './course-filters.module.css';
import type { CourseFilter } from './listed-courses';

interface CourseFiltersProps {
  /** The whole list, not only the courses that pass the filter. */
  courses: readonly CatalogEntry[];
  filter: CourseFilter;
  onChange: (filter: CourseFilter) => void;
}

/** A row of chips for each filter that has at least two choices. */
export function CourseFilters({ courses, filter, onChange }: CourseFiltersProps) {
  const { t, L } = useI18n();
  const options = (
    rows: readonly { id: string; title: LocalizedText }[],
    idOf: (entry: CatalogEntry) => string | undefined,
  ) => {
    const values = new Set(courses.map(idOf));
    return rows
      .filter(({ id }) => values.has(id))
      .map(({ id, title }) => ({ value: id, label: L(title) }));
  };
  const levels = new Set(courses.map(({ level }) => level?.cefr));

  const rows = [
    {
      name: 'section' as const,
      choices: options(courseCategories, ({ category }) => category),
    },
    ...(filter.section === 'languages'
      ? [
          { name: 'language' as const, choices: options(languageTracks, ({ track }) => track) },
          {
            name: 'level' as const,
            choices: cefrLevels
              .filter((id) => levels.has(id))
              .map((id) => ({ value: id, label: id })),
          },
        ]
      : []),
  ].filter(({ choices }) => choices.length > 1);

  const choose = (name: 'section' | 'language' | 'level', id: string) => {
    const leaves = name === 'section' && id !== 'languages';
    onChange({ ...filter, ...(leaves && { language: 'all', level: 'all' }), [name]: id });
  };
  if (rows.length === 0) return null;
  return (
    <div className={styles.filters}>
      {rows.map(({ name, choices }) => (
        <FilterRow
          key={name}
          label={t(`filter.${name}`)}
          value={filter[name]}
          onChange={(id) => choose(name, id)}
          options={[{ value: 'all', label: t('common.all') }, ...choices]}
        />
      ))}
    </div>
  );
}
