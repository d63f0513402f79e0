import { useEffect, useMemo, useState } from 'react';
import { initSpeech, onVoicesChanged, type VoiceStatus, voiceStatus } from './speech';

/** Who reads a language on this device. It can change while the page is open. */
export function useVoiceStatus(lang: string | undefined): VoiceStatus | undefined {
  const [changes, setChanges] = useState(0);
  useEffect(() => {
    if (!lang) return;
    const stop = onVoicesChanged(() => setChanges((n) => n + 1));
    initSpeech();
    return stop;
  }, [lang]);
  // Each change may mean another answer.
  return useMemo(() => (lang ? voiceStatus(lang) : undefined), [lang, changes]);
}
