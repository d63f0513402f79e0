import { useEffect, useMemo, useState } from 'react';
import { initSpeech, onVoicesChanged, type VoiceStatus, voiceStatus } from './speech';

/** What reads a language on this device. Updates when the available voices change. */
export function useVoiceStatus(lang: string | undefined): VoiceStatus | undefined {
  const [changes, setChanges] = useState(0);
  useEffect(() => {
    if (!lang) return;
    const stop = onVoicesChanged(() => setChanges((n) => n + 1));
    initSpeech();
    return stop;
  }, [lang]);
  // `changes` is only a trigger: any change of the voices can change the status.
  return useMemo(() => (lang ? voiceStatus(lang) : undefined), [lang, changes]);
}
