import { useLayoutEffect, useRef, useState } from 'react';
import type { SandboxLang } from './examples';
import { loadPythonFiles } from './python-files';

interface Program {
  lang: SandboxLang;
  code: string;
}

export interface Run {
  /** Every run has a frame of its own: after an endless loop the old one loads nothing any more. */
  id: number;
  program?: Program;
  lines: string[];
  /** A page has none. */
  end?: 'done' | 'offline';
}

/** What a frame may say. It runs foreign code, so anything may come. */
type FrameMessage = Partial<
  Record<'__ovxSandbox' | 'ready' | 'line' | 'done' | 'offline', unknown>
>;

/** Gives a frame its program and hears what it prints; the result ends that. */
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
    // Thousands of lines may come at once.
    cancelAnimationFrame(drawing);
    drawing = requestAnimationFrame(() => onNews({ lines: [...lines], end }));
  };
  const hearWindow = (event: MessageEvent) => event.source === page && hear(event);

  addEventListener('message', hearWindow);
  // What a busy program sends to the window arrives only when it is over.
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

  /** Without a program it only ends the one that runs. */
  const start = (program?: Program) => setRun(({ id }) => ({ id: id + 1, program, lines: [] }));
  return { frame, run, start };
}
