import { Play, RotateCcw } from 'lucide-react';
import { type KeyboardEvent, useEffect, useRef, useState } from 'react';
import { platformName } from '../../core/device/page-config';
import { loadJson, saveJson, userKey } from '../../core/device/storage';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import chips from '../../ui/filter-chips.module.css';
import { SegmentedControl } from '../../ui/form/segmented';
import { ScreenHead } from '../../ui/screen-head';
import { type SandboxLang, sandboxExamples } from './examples';
import { ProgramResult } from './program-result';
import styles from './sandbox-screen.module.css';
import { useProgram } from './use-program';
import { useTypingRoom } from './use-typing-room';

const languages: { value: SandboxLang; label: string }[] = [
  { value: 'web', label: 'HTML/CSS' },
  { value: 'js', label: 'JavaScript' },
  { value: 'python', label: 'Python' },
];

const languagesHere = () =>
  languages.filter(({ value }) => value !== 'python' || platformName() !== 'android');

/** The current course's language: the course ids `python` and `web` are languages here too. */
function firstLanguage(): SandboxLang {
  const course = useAppStore.getState().profile?.course;
  return languagesHere().find(({ value }) => value === course)?.value ?? 'web';
}

/** What the learner has written in each language stays on the device. */
function useCode(lang: SandboxLang) {
  const userId = useAppStore((state) => state.session?.userId ?? '');
  const key = userKey(userId, 'sandbox');
  const load = () => loadJson<Partial<Record<string, unknown>> | null>(key, null);
  const [written, setWritten] = useState(load);
  // What another window writes is shown here, too: typing in an older text would overwrite it.
  useEffect(() => {
    const follow = (event: StorageEvent) => event.key === key && setWritten(load());
    addEventListener('storage', follow);
    return () => removeEventListener('storage', follow);
  }, [key]);
  const code = written?.[lang];
  const setCode = (text?: string) => {
    // Loaded again: another window may have saved something in another language.
    const next = { ...load(), [lang]: text };
    setWritten(next);
    saveJson(key, next);
  };
  return [typeof code === 'string' ? code : sandboxExamples[lang][0].code, setCode] as const;
}

/** An editor to try out code, and the result. */
export default function SandboxScreen() {
  const { t } = useI18n();
  const [lang, setLang] = useState(firstLanguage);
  const [code, setCode] = useCode(lang);
  const { frame, run, start } = useProgram();
  const room = useTypingRoom();
  const runButton = useRef<HTMLButtonElement>(null);

  const runCode = () => start({ lang, code });
  const replaceCode = (text?: string) => {
    setCode(text);
    start();
  };
  const onKeyDown = (event: KeyboardEvent<HTMLTextAreaElement>) => {
    if (event.key === 'Enter' && (event.ctrlKey || event.metaKey)) {
      event.preventDefault();
      runCode();
    }
    // Lets people leave the editor by keyboard, because Tab types spaces here.
    if (event.key === 'Escape') runButton.current?.focus();
    // Shift+Tab moves the focus, as everywhere.
    if (event.key === 'Tab' && !event.shiftKey) {
      event.preventDefault();
      // The only way to insert text that the browser can undo.
      document.execCommand('insertText', false, '    ');
    }
  };
  // Edited code can be run at once, even if the program before is in an endless loop.
  const isBusy = run.program?.lang === 'python' && !run.end && run.program.code === code;

  return (
    <div className={styles.screen} data-lang={lang} data-typing={room.isTight} style={room.style}>
      <ScreenHead title={t('practice.sandbox')} back="/practice" />
      <div className={styles.languages}>
        <SegmentedControl
          label={t('practice.sandbox')}
          value={lang}
          options={languagesHere()}
          onChange={(value) => {
            setLang(value);
            start();
          }}
        />
      </div>
      <div className={styles.examples}>
        <span>{t('sandbox.examples')}:</span>
        {sandboxExamples[lang].map((example) => (
          <button
            key={example.name}
            type="button"
            className={chips.chip}
            lang="ru"
            onClick={() => replaceCode(example.code)}
          >
            {example.name}
          </button>
        ))}
      </div>
      <textarea
        className={styles.editor}
        aria-label="Code"
        value={code}
        maxLength={100_000}
        spellcheck={false}
        autoCapitalize="off"
        autoComplete="off"
        autoCorrect="off"
        onChange={(event) => setCode(event.currentTarget.value)}
        onKeyDown={onKeyDown}
        onFocus={room.onFocus}
        onBlur={room.onBlur}
      />
      <ProgramResult lang={lang} run={run} frame={frame} />
      <div className={styles.buttons}>
        <Button
          ref={runButton}
          icon={<Play size={20} fill="currentColor" aria-hidden="true" />}
          loading={isBusy}
          onClick={runCode}
        >
          {t('sandbox.run')}
        </Button>
        <Button
          variant="secondary"
          aria-label={t('sandbox.reset')}
          icon={<RotateCcw size={20} aria-hidden="true" />}
          onClick={() => replaceCode()}
        >
          <span className={styles.reset}>{t('sandbox.reset')}</span>
        </Button>
        <small>Ctrl + Enter</small>
      </div>
    </div>
  );
}
