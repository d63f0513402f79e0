import { Ban, Check, Snail, TriangleAlert, Volume2 } from 'lucide-react';
import { useEffect, useState } from 'react';
import type { SpeechLang } from '../../content/dsl';
import { useI18n } from '../../core/text';
import { Chip } from '../../ui/chip';
import { FoldOut } from '../../ui/fold-out';
import page from '../../ui/page.module.css';
import { ScreenHead } from '../../ui/screen-head';
import { normalRate, slowRate, useSpeaking } from './speak-button';
import { getVoices, initSpeech, onVoicesChanged } from './speech';
import { speechLangs, voiceSamples } from './speech-voices';
import { useVoiceStatus } from './voice-status';
import styles from './voices-screen.module.css';

const voiceModeIcons = {
  audio: Check,
  native: Check,
  bridge: Check,
  approx: TriangleAlert,
  none: Ban,
};

const tips = ['fixAndroid', 'fixWindows', 'fixIos', 'fixUz'] as const;

/** How each taught language sounds on this device, and how it could sound better. */
export default function VoicesScreen() {
  const { t } = useI18n();
  return (
    <div className={page.page}>
      <ScreenHead title={t('voices.title')} back="/settings" />
      <p className={styles.intro}>{t('voices.intro')}</p>
      {!('speechSynthesis' in globalThis) && (
        <p className={styles.warning} role="note">
          <TriangleAlert size={20} aria-hidden="true" />
          {t('voices.noTts')}
        </p>
      )}
      <div className={styles.langs}>
        {speechLangs.map((lang) => (
          <LangCard key={lang} lang={lang} />
        ))}
      </div>
      <section className={styles.tips}>
        <h2>{t('voices.fixTitle')}</h2>
        <ul>
          {tips.map((tip) => (
            <li key={tip}>{t(`voices.${tip}`)}</li>
          ))}
        </ul>
      </section>
      <VoiceList />
    </div>
  );
}

function LangCard({ lang }: { lang: SpeechLang }) {
  const { t } = useI18n();
  const say = useSpeaking();
  const { mode, voice } = useVoiceStatus(lang)!;
  const Icon = voiceModeIcons[mode];
  const tone = mode === 'approx' ? 'gold' : mode === 'none' ? 'bad' : 'ok';
  return (
    <section className={styles.lang} aria-labelledby={lang}>
      <div className={styles.head}>
        <h2 id={lang}>{t(`voices.lang.${lang}`)}</h2>
        <Chip tone={tone} icon={<Icon size={16} strokeWidth={2.4} aria-hidden="true" />}>
          {t(`voices.status.${mode}`)}
        </Chip>
      </div>
      <p>
        {t(`voices.statusHelp.${mode}`)}
        {voice && ` ${t('voices.voice', { name: voice })}`}
      </p>
      <ul>
        {voiceSamples[lang].map(({ text, note }) => (
          <li key={text}>
            <button
              type="button"
              className={styles.listen}
              aria-label={`${t('voices.listen')}: ${text}`}
              disabled={mode === 'none'}
              onClick={() => say(text, lang, normalRate)}
            >
              <Volume2 size={22} strokeWidth={2.2} aria-hidden="true" />
            </button>
            <span className={styles.phrase}>
              <b lang={lang.slice(0, 2)}>{text}</b>
              {note && <small>{note}</small>}
            </span>
            <button
              type="button"
              className={styles.slow}
              aria-label={`${t('voices.slow')}: ${text}`}
              disabled={mode === 'none'}
              onClick={() => say(text, lang, slowRate)}
            >
              <Snail size={20} strokeWidth={2.2} aria-hidden="true" />
              {t('voices.slow')}
            </button>
          </li>
        ))}
      </ul>
    </section>
  );
}

function VoiceList() {
  const { t } = useI18n();
  const [voices, setVoices] = useState(getVoices);
  useEffect(() => {
    initSpeech();
    return onVoicesChanged(() => setVoices(getVoices()));
  }, []);
  return (
    <FoldOut title={t('voices.list', { n: voices.length })}>
      <ul className={styles.voices}>
        {voices.map(({ name, lang, voiceURI, localService }) => (
          <li key={`${voiceURI} ${lang}`}>
            {name} · {lang}
            {!localService && ' · online'}
          </li>
        ))}
      </ul>
    </FoldOut>
  );
}
