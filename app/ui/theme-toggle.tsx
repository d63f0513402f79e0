import { Moon, Sun } from 'lucide-react';
import { useI18n } from '../core/text';
import { IconButton } from './button';
import { toggleThemeAnimated } from './theme-motion';
import styles from './theme-toggle.module.css';

/** CSS chooses the icon: the theme may follow the system, and the build can't know it. */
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
