import { Check } from 'lucide-react';
import type { StudioCourseMeta } from '../../core/engine/studio/course-card';
import { studioColors, studioIcons } from '../../core/engine/studio/course-doc';
import { useI18n } from '../../core/text';
import { accentColorVars } from '../../ui/art/icons';
import { StudioTile } from '../../ui/studio-tile';
import styles from './look-field.module.css';

type Look = Pick<StudioCourseMeta, 'color' | 'icon'>;

interface LookFieldProps extends Look {
  onChange: (changed: Partial<Look>) => void;
}

/** The colour and the icon by which learners find the course again. */
export function LookField({ color, icon, onChange }: LookFieldProps) {
  const { t } = useI18n<'studio'>();
  return (
    <fieldset className={styles.look}>
      <legend>{t('studio.fLook')}</legend>
      <div className={styles.row}>
        {studioColors.map((each) => (
          <button
            key={each}
            type="button"
            className={styles.color}
            style={accentColorVars(each)}
            aria-label={each}
            aria-pressed={each === color}
            onClick={() => onChange({ color: each })}
          >
            {each === color && <Check size={20} strokeWidth={3} aria-hidden="true" />}
          </button>
        ))}
      </div>
      <div className={styles.row}>
        {studioIcons.map((each) => (
          <button
            key={each}
            type="button"
            className={styles.icon}
            aria-label={each}
            aria-pressed={each === icon}
            onClick={() => onChange({ icon: each })}
          >
            <StudioTile icon={each} color={color} size="sm" />
          </button>
        ))}
      </div>
    </fieldset>
  );
}
