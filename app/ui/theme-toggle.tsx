import { Moon, Sun } from 'lucide-react';
import { useLayoutEffect, useState } from 'react';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { IconButton } from './button';
import { currentTheme, toggleThemeAnimated } from './theme-motion';

export function ThemeToggle({ className }: { className?: string }) {
  const { t } = useI18n();
  const theme = useAppStore((state) => state.settings.theme);
  const [dark, setDark] = useState(false);
  // With the theme `auto` the system may change it while the setting stays.
  useLayoutEffect(() => {
    const look = () => setDark(currentTheme() === 'dark');
    look();
    const scheme = matchMedia('(prefers-color-scheme: light)');
    scheme.addEventListener?.('change', look);
    return () => scheme.removeEventListener?.('change', look);
  }, [theme]);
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
