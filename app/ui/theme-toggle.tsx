import { Moon, Sun } from 'lucide-react';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { IconButton } from './button';
import { currentTheme, toggleThemeAnimated } from './theme-motion';

export function ThemeToggle({ className }: { className?: string }) {
  const { t } = useI18n();
  useAppStore((s) => s.settings.theme); // draws again when it changes
  const dark = currentTheme() === 'dark';
  const Icon = dark ? Sun : Moon;
  return (
    <IconButton
      className={className}
      label={t(dark ? 'settings.toLight' : 'settings.toDark')}
      onClick={(event) => {
        const { left, top, width, height } = event.currentTarget.getBoundingClientRect();
        toggleThemeAnimated(left + width / 2, top + height / 2);
      }}
    >
      <Icon size={22} strokeWidth={2} aria-hidden="true" />
    </IconButton>
  );
}
