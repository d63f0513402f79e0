import { Snail, Volume2 } from 'lucide-react';
import { useEffect } from 'react';
import type { ListenExercise } from '../../content/dsl';
import { useI18n } from '../../core/text';
import { normalRate, slowRate } from '../speech/speak-button';
import { initSpeech, speak, voiceStatus } from '../speech/speech';
import { VoiceNote } from '../speech/voice-note';
import { useVoiceStatus } from '../speech/voice-status';
import { ChoiceWidget } from './choice-widget';
import styles from './listen-widget.module.css';
import { SpokenRow } from './spoken-row';
import type { WidgetProps } from './widget';

export function ListenWidget(props: WidgetProps<ListenExercise>) {
  const { t } = useI18n();
  const { status } = props;
  const { say, sayLang } = props.ex;
  const mode = useVoiceStatus(sayLang)?.mode ?? 'none';

  useEffect(() => {
    initSpeech();
    if (voiceStatus(sayLang).mode === 'none') return;
    const timer = setTimeout(() => speak(say, sayLang, normalRate), 350);
    return () => clearTimeout(timer);
  }, [say, sayLang]);

  return (
    <>
      <div className={styles.sound}>
        <div className={styles.players}>
          <button
            type="button"
            title={t('ex.listenAgain')}
            onClick={() => speak(say, sayLang, normalRate)}
          >
            <Volume2 size={36} />
          </button>
          <button
            type="button"
            title={t('ex.listenSlow')}
            onClick={() => speak(say, sayLang, slowRate)}
          >
            <Snail size={28} />
          </button>
        </div>
        {status === 'idle' && mode === 'none' ? (
          <p className={styles.written}>
            {t('ex.tts')} — «<b lang={sayLang.slice(0, 2)}>{say}</b>»
          </p>
        ) : (
          <SpokenRow text={say} lang={sayLang} hidden={status === 'idle'} />
        )}
      </div>
      <ChoiceWidget {...props} />
      <VoiceNote lang={sayLang} />
    </>
  );
}
