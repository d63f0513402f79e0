import type { CodeLang } from '../../content/dsl';
import { useI18n } from '../../core/text';
import { ChoiceWidget } from './choice-widget';
import styles from './exercise-view.module.css';
import type { WidgetProps } from './widget';

type ExerciseViewProps = WidgetProps & {
  /** For code that names no language of its own. */
  codeLang?: CodeLang;
};

/**
 * One exercise with the widget of its type. Orders and picks belong to one showing: give each
 * showing a `key` of its own. It fills a host that is a flex column, so that tiles can lie at the
 * bottom, near the thumb.
 */
export function ExerciseView({ codeLang: _codeLang, ...widget }: ExerciseViewProps) {
  const { t } = useI18n();
  const { ex } = widget;
  return (
    <div className={styles.exercise}>
      <p className={styles.kind}>{t('ex.choose')}</p>
      <h2 className={styles.prompt}>{ex.prompt}</h2>
      {ex.type === 'choice' && <ChoiceWidget {...widget} ex={ex} />}
    </div>
  );
}
