import { useLayoutEffect, useRef, useState } from 'react';
import type { SandboxLang } from './examples';
import { loadPythonFiles } from './python-files';

interface Program {
  lang: SandboxLang;
  code: string;
}

export interface Run {
  /** Key of the frame: each run gets a new one, as a frame in an endless loop can't load again. */
  id: number;
  program?: Program;
  lines: string[];
  /** `offline`: Python couldn't be loaded. Unset while a program runs, and always for web pages. */
  end?: 'done' | 'offline';
}

/** A message from the frame. The learner's code runs there, so it can hold anything. */
type FrameMessage = Partial<
  Record<'__ovxSandbox' | 'ready' | 'line' | 'done' | 'offline', unknown>
>;

/** Gives a frame its program and reports what it prints, until the returned function is called. */
function runIn(page: Window, program: Program | undefined, onNews: (news: Partial<Run>) => void) {
  const lines: string[] = [];
  let end: Run['end'];
  let drawing = 0;
  let waiting = program;
  const { port1: port, port2 } = new MessageChannel();

  const hand = async (program: Program) => {
    const isPython = program.lang === 'python';
    const files = isPython ? await loadPythonFiles().catch(() => undefined) : undefined;
    const message = { __orvix: 'run', ...program, files };
    page.postMessage(message, '*', [port2, ...Object.values(files ?? {})]);
  };
  const hear = ({ data }: MessageEvent<FrameMessage | null>) => {
    if (!data?.__ovxSandbox) return;
    if (data.ready && waiting) {
      void hand(waiting);
      waiting = undefined;
    }
    if (typeof data.line === 'string') lines.push(data.line);
    if (data.done) end = 'done';
    if (data.offline) end = 'offline';
    // One update per redraw: thousands of lines may come at once.
    cancelAnimationFrame(drawing);
    drawing = requestAnimationFrame(() => onNews({ lines: [...lines], end }));
  };
  const hearWindow = (event: MessageEvent) => event.source === page && hear(event);

  addEventListener('message', hearWindow);
  // Output comes through the port: messages to the window would arrive only after a busy program.
  port.onmessage = hear;
  return () => {
    removeEventListener('message', hearWindow);
    port.close();
    cancelAnimationFrame(drawing);
  };
}

/** The learner's program in its frame, and what it has printed. */
export function useProgram() {
  const frame = useRef<HTMLIFrameElement>(null);
  const [run, setRun] = useState<Run>({ id: 0, lines: [] });

  useLayoutEffect(
    () =>
      runIn(frame.current!.contentWindow!, run.program, (news) =>
        setRun((now) => ({ ...now, ...news })),
      ),
    [run.id],
  );

  /** Without a program, only stops the running one. */
  const start = (program?: Program) => setRun(({ id }) => ({ id: id + 1, program, lines: [] }));
  return { frame, run, start };
}
