import { Volume2 } from 'lucide-react';
import type { Settings } from '../../core/device/settings';
import { useAppStore } from '../../core/store';
import { uiLocales, useI18n } from '../../core/text';
import { Switch } from '../../ui/form/switch';
import { ListRow } from '../../ui/list-row';
import page from '../../ui/page.module.css';
import styles from './look-settings.module.css';
import { SettingsChoice } from './settings-choice';

const languages = uiLocales.map(({ id, label }) => ({ value: id, label, lang: id }));

const textSizes = ([1, 1.12, 1.25] as const).map((value) => ({
  value,
  label: (
    <span
      role="img"
      aria-label={`${Math.round(value * 100)}%`}
      className={styles.letter}
      data-scale={value}
    >
      A
    </span>
  ),
}));

/** How the app looks, sounds and feels. Children get only what they can judge themselves. */
export function LookSettings({ isChild }: { isChild: boolean }) {
  const { t, locale } = useI18n();
  const { theme, textScale, sound, haptics, motion } = useAppStore((state) => state.settings);
  const { setLocale, setSettings } = useAppStore.getState();
  const themes: { value: Settings['theme']; label: string }[] = [
    { value: 'dark', label: t('settings.dark') },
    { value: 'light', label: t('settings.light') },
    { value: 'auto', label: t('settings.auto') },
  ];
  return (
    <section className={page.card}>
      <SettingsChoice
        label={t('settings.language')}
        value={locale}
        options={languages}
        onChange={setLocale}
      />
      <SettingsChoice
        label={t('settings.theme')}
        value={theme}
        options={themes}
        onChange={(theme) => setSettings({ theme })}
      />
      <SettingsChoice
        label={t('settings.textSize')}
        value={textScale}
        options={textSizes}
        onChange={(textScale) => setSettings({ textScale })}
      />
      <ListRow label={t('settings.sound')}>
        <Switch
          label={t('settings.sound')}
          checked={sound}
          onChange={(sound) => setSettings({ sound })}
        />
      </ListRow>
      {!isChild && (
        <ListRow to="/voices" label={t('settings.voices')} hint={t('settings.voicesHint')}>
          <Volume2 size={24} aria-hidden="true" />
        </ListRow>
      )}
      {!isChild && (
        <ListRow label={t('settings.haptics')}>
          <Switch
            label={t('settings.haptics')}
            checked={haptics}
            onChange={(haptics) => setSettings({ haptics })}
          />
        </ListRow>
      )}
      {!isChild && (
        <ListRow
          label={t('settings.motion')}
          hint={t(motion === 'reduced' ? 'settings.motionReduced' : 'settings.motionFull')}
        >
          <Switch
            label={t('settings.motion')}
            checked={motion === 'full'}
            onChange={(isFull) => setSettings({ motion: isFull ? 'full' : 'reduced' })}
          />
        </ListRow>
      )}
    </section>
  );
}
