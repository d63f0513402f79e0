import { Moon, Sun } from 'lucide-react';
import { useI18n } from '../core/text';
import { IconButton } from './button';
import { toggleThemeAnimated } from './theme-motion';
import styles from './theme-toggle.module.css';

/** The styles choose the icon: the theme may change by itself, and before any script has run. */
export function ThemeToggle({ className }: { className?: string }) {
  const { t } = useI18n();
  return (
    <IconButton
      className={className}
      label={undefined}
      onClick={(event) => {
        const { left, top, width, height } = event.currentTarget.getBoundingClientRect();
        toggleThemeAnimated(left + width / 2, top + height / 2);
      }}
    >
      <Sun className={styles.sun} size={22} strokeWidth={2} role="img">
        <title>{t('settings.toLight')}</title>
      </Sun>
      <Moon className={styles.moon} size={22} strokeWidth={2} role="img">
        <title>{t('settings.toDark')}</title>
      </Moon>
    </IconButton>
  );
}
