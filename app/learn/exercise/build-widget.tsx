import { useState } from 'react';
import type { BuildExercise } from '../../content/dsl';
import { useI18n } from '../../core/text';
import { SpeakButton } from '../speech/speak-button';
import { VoiceNote } from '../speech/voice-note';
import styles from './spoken-row.module.css';
import { TilePicker } from './tile-picker';
import type { WidgetProps } from './widget';

export function BuildWidget({ ex, setAnswer, status, lang }: WidgetProps<BuildExercise>) {
  const { t } = useI18n();
  const [tokens] = useState(() => [...ex.tokens, ...ex.distractors]);
  const [picked, setPicked] = useState<number[]>([]);
  return (
    <>
      {ex.say && ex.sayLang && (
        <div className={styles.row}>
          <SpeakButton
            text={ex.say}
            lang={ex.sayLang}
            size={22}
            label={t('ex.listenAgain')}
            secret
          />
          <span className={styles.caption}>{t('ex.listenAgain')}</span>
        </div>
      )}
      <TilePicker
        mono={ex.code}
        lang={lang}
        tokens={tokens}
        picked={picked}
        setPicked={(next) => {
          setPicked(next);
          setAnswer(next.length > 0 ? next.map((index) => tokens[index]!) : null);
        }}
        status={status}
      />
      {ex.say && <VoiceNote lang={ex.sayLang} />}
    </>
  );
}
