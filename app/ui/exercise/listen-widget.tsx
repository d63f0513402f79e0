import { Snail, Volume2 } from 'lucide-react';
import { useEffect, useState } from 'react';
import type { ListenExercise } from '../../content/dsl';
import { shuffleIndices } from '../../core/shuffle';
import { useI18n } from '../../core/text';
import { normalRate, slowRate } from '../speak-button';
import { initSpeech, speak, voiceStatus } from '../speech';
import { VoiceNote } from '../voice-note';
import { useVoiceStatus } from '../voice-status';
import styles from './listen-widget.module.css';
import { OptionList } from './option-list';
import { SpokenRow } from './spoken-row';
import type { WidgetProps } from './widget';

export function ListenWidget({
  ex,
  answer,
  setAnswer,
  status,
  onSubmit,
}: WidgetProps<ListenExercise>) {
  const { t } = useI18n();
  const { say, sayLang } = ex;
  const [order] = useState(() => shuffleIndices(ex.options.length));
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
            aria-label={t('ex.listenAgain')}
            title={t('ex.listenAgain')}
            onClick={() => speak(say, sayLang, normalRate)}
          >
            <Volume2 size={36} />
          </button>
          <button
            type="button"
            aria-label={t('ex.listenSlow')}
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
      <OptionList
        options={ex.options}
        order={order}
        selected={typeof answer === 'number' ? [answer] : []}
        onPick={setAnswer}
        status={status}
        correct={[ex.answer]}
        onSubmit={onSubmit}
      />
      <VoiceNote lang={sayLang} />
    </>
  );
}
