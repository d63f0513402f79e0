import type {
  ChoiceExercise,
  ContentLocale,
  Exercise,
  InputExercise,
  Lesson,
} from '../../app/content/dsl';
import { checkAnswer } from '../../app/core/engine/learn/answers';
import { codeSpans } from './code-text';
import { type Edition, lessonsOf } from './edition';
import type { Finding } from './finding';
import { proofOf } from './proven';
import { type Job, type PlacedJob, runJobs, sayError } from './python-jobs';
import type { PythonResult } from './run-python';

/** Runs the Python code of examples and exercises that have no proof of their own. */
export async function checkPython(editions: Edition[]): Promise<Finding[]> {
  return runJobs(editions.flatMap(jobsOf));
}

function jobsOf(edition: Edition): PlacedJob[] {
  return lessonsOf(edition).flatMap(({ n, lesson }) => {
    const isPython = lesson.exampleLang === 'python';
    const jobs: PlacedJob[] =
      isPython && !proofOf(edition, n)
        ? [{ edition, place: { lesson: n }, ...exampleJob(lesson) }]
        : [];
    lesson.exercises.forEach((exercise, i) => {
      const lang = exercise.type === 'choice' ? exercise.lang : undefined;
      if ((lang ? lang !== 'python' : !isPython) || proofOf(edition, n, i)) return;
      const job = exerciseJob(exercise, edition.locale);
      if (job) jobs.push({ edition, place: { lesson: n, exercise: i }, ...job });
    });
    return jobs;
  });
}

/** The example must run without an error and give the results that its comments promise. */
function exampleJob({ example = '' }: Lesson): Job {
  return {
    programs: [{ mode: 'run', code: example, typed: ['12', '12', '12'] }],
    judge: ([result]) => {
      if (result?.error) return [`the example ends with ${sayError(result)}`];
      return (result?.promises ?? []).flatMap(({ text, printed, values }) => {
        const shown = printed === null ? values : [printed];
        if (shown.length === 0 || shown.some((value) => sameText(text, value))) return [];
        // After a line that prints a number or nothing, words only explain it.
        const explains = /\p{L}/u.test(text.replace(/(["']).*?\1|\b(True|False|None)\b/g, ''));
        if (explains && (printed === null || !/\p{L}/u.test(printed))) return [];
        return [`the example promises «${text}», but it is «${shown[0]?.trim()}»`];
      });
    },
  };
}

function exerciseJob(exercise: Exercise, locale: ContentLocale): Job | undefined {
  switch (exercise.type) {
    case 'choice':
      return choiceJob(exercise, locale);
    case 'input':
      return inputJob(exercise);
    case 'tf':
      return exercise.code === undefined ? undefined : unproven;
    case 'gap': {
      const right = exercise.options[exercise.answer] ?? '';
      return exercise.code ? parseJob(exercise.text.replace('___', () => right)) : undefined;
    }
    case 'build':
      return exercise.code ? parseJob(exercise.tokens.join(' ')) : undefined;
    case 'match':
      return pairsJob(exercise.pairs);
    default:
      return undefined;
  }
}

const noProof =
  "nothing shows that the answer is right: add a program to the course's file in proofs/";
const unproven: Job = { programs: [], judge: () => [noProof] };

/** What the code prints, or the value that the prompt asks for, must fit only the right option. */
function choiceJob({ prompt, code, options, answer }: ChoiceExercise, locale: ContentLocale): Job {
  const spans = promptCode(prompt);
  const right = options[answer] ?? '';
  const values: Job['programs'][number] = { mode: 'values', code: code ?? '', spans };
  return {
    programs: code === undefined ? [values] : [values, { mode: 'run', code }],
    judge: ([asked, run]) => {
      const known = spans.flatMap((span, i) => {
        const texts = asked?.values?.[i] ?? [];
        return options.some((option) => texts.includes(option)) ? [{ span, texts }] : [];
      });
      const silent = !run || (run.output === '' && !run.error);
      if (silent && known.length > 0) {
        const fits = known.some(({ texts }) => texts.includes(right));
        return fits
          ? []
          : known.map(({ span, texts }) => `${span} is «${texts[0]}», not «${right}»`);
      }
      if (!run) return [];
      const fitting = options.filter((option) => tellsResult(option, run, locale));
      if (fitting.length === 1 && fitting[0] === right) return [];
      const shown = run.error ? `ends with ${sayError(run)}` : `prints «${run.output?.trim()}»`;
      const others = fitting.filter((option) => option !== right);
      return fitting.includes(right)
        ? [`the snippet ${shown}, which «${others.join('», «')}» says too`]
        : [`the snippet ${shown}, but the right option is «${right}»`];
    },
  };
}

function inputJob(exercise: InputExercise): Job | undefined {
  const { prompt, code, answers } = exercise;
  const accepts = (text: string) => checkAnswer(exercise, text);
  if (code !== undefined) {
    return {
      programs: [{ mode: 'run', code }],
      judge: ([run]) => {
        const shown = run?.error ? run.error.name : (run?.output ?? '').trim();
        return accepts(shown) ? [] : [`the snippet gives «${shown}», which is not accepted`];
      },
    };
  }
  if (!/^\d/.test(answers[0] ?? '')) return undefined;
  const spans = promptCode(prompt);
  return {
    programs: [{ mode: 'values', code: '', spans }],
    judge: ([asked]) => {
      const values = asked?.values?.flat() ?? [];
      return values.some(accepts) ? [] : [noProof];
    },
  };
}

/** Code between backticks, and calls that stand in the sentence without them. */
function promptCode(prompt: string): string[] {
  const calls = prompt.replace(/`[^`]*`/g, '').match(/[\w.]+\((?:[^()]|\([^()]*\))*\)/g) ?? [];
  return [...codeSpans(prompt), ...calls];
}

const resultWords: Record<ContentLocale, Record<'error' | 'nothing' | 'filler', RegExp>> = {
  ru: {
    error: /ошибк/i,
    nothing: /^(ничего|пустая строка)/i,
    filler: /(?<!\p{L})(сначала|потом|затем|и)(?!\p{L})/giu,
  },
  uz: {
    error: /xato/i,
    nothing: /^(hech narsa|bo‘sh)/i,
    filler: /(?<!\p{L})(avval|keyin|so‘ng|va)(?!\p{L})/giu,
  },
  en: {
    error: /error/i,
    nothing: /^(nothing|an empty line)/i,
    filler: /\b(first|then|and)\b/gi,
  },
};

function tellsResult(option: string, result: PythonResult, locale: ContentLocale): boolean {
  const words = resultWords[locale];
  const { error, output = '' } = result;
  if (error) {
    const named = /\b[A-Z]\w+(Error|Exception|Iteration)\b/.exec(option)?.[0];
    return named ? named === error.name : words.error.test(option);
  }
  if (output.trim() === '') return words.nothing.test(option);
  // Several printed lines may stand in one option: `first 1, then 2`.
  const plain = (text: string) =>
    text
      .replace(words.filler, ' ')
      .replace(/[\s,;]+/g, ' ')
      .trim();
  return sameText(option, output) || plain(option) === plain(output);
}

function sameText(text: string, output: string): boolean {
  const plain = (value: string) => value.trim().replace(/\s+/g, ' ');
  const lines = output.trim().split('\n');
  return [' ', ', '].some((separator) => plain(text) === plain(lines.join(separator)));
}

/** If a left text is an expression, its value or type must not be another pair's right text. */
function pairsJob(pairs: [string, string][]): Job {
  const rights = pairs.map(([, right]) => right.split(' — ')[0] ?? '');
  return {
    programs: [{ mode: 'values', code: '', spans: pairs.map(([left]) => left) }],
    judge: ([asked]) =>
      pairs.flatMap(([left], i) => {
        const values = asked?.values?.[i] ?? [];
        const other = rights.find((right) => values.includes(right));
        return other === undefined || values.includes(rights[i] ?? '')
          ? []
          : [`${left} is «${other}», but is paired with «${rights[i]}»`];
      }),
  };
}

function parseJob(code: string): Job {
  return {
    programs: [{ mode: 'parse', code }],
    judge: ([result]) => (result?.error ? [`«${code}» is no Python: ${result.error.text}`] : []),
  };
}
