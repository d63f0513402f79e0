import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { ContentLocale, Exercise } from '../../app/content/dsl';
import { checkAnswer } from '../../app/core/engine/learn/answers';
import { codeSpans } from './code-text';
import { type Edition, exercisesOf, findingIn, lessonsOf } from './edition';
import { type Finding, sayReason } from './finding';
import type { Proof, Proofs, ProofTexts } from './proof';
import { type PlacedJob, runJobs, sayError } from './python-jobs';
import { stopRunners } from './run-code';
import { exerciseTexts } from './texts';

/** The proofs of each course, by its id. Each file in `proofs/` has those of one course. */
export const courseProofs: ReadonlyMap<string, Proofs> = new Map(
  await Promise.all(
    readdirSync(join(import.meta.dirname, 'proofs')).map(async (file) => {
      const id = basename(file, '.ts');
      const { proofs }: { proofs: Proofs } = await import(`./proofs/${id}.ts`);
      return [id, proofs] as const;
    }),
  ),
);

/** The proof of an exercise, or of the lesson's example. */
export function proofOf({ id }: Edition, lesson: number, exercise?: number): Proof | undefined {
  return courseProofs.get(id)?.[exercise === undefined ? `${lesson}` : `${lesson}/${exercise}`];
}

/** Runs the proofs of a course and compares their results with the course's own answers. */
export async function checkProofs(
  editions: Edition[],
  proofs: Proofs = courseProofs.get(editions[0]?.id ?? '') ?? {},
): Promise<Finding[]> {
  const [model] = editions;
  const id = model?.id ?? '';
  const findings = Object.keys(proofs)
    .filter((place) => {
      const [lesson = -1, exercise] = place.split('/').map(Number);
      const proven = model && lessonsOf(model)[lesson]?.lesson;
      return !(exercise === undefined ? proven?.example : proven?.exercises[exercise]);
    })
    .map((place) => ({
      course: id,
      text: `proofs/${id}.ts has a proof for ${place}, which is no exercise`,
    }));
  const proven = editions.flatMap((edition) => provenIn(edition, proofs));
  const [inPython, ours] = await Promise.all([
    runJobs(proven.flatMap(pythonJob)),
    runFunctions(proven),
  ]);
  return [...findings, ...inPython, ...ours];
}

interface Proven {
  edition: Edition;
  place: { lesson: number; exercise?: number };
  proof: Proof;
  texts: ProofTexts;
  /** Compares what the proof printed with the course and returns the faults. */
  judge: (shown: string) => string[];
}

function provenIn(edition: Edition, proofs: Proofs): Proven[] {
  const examples = lessonsOf(edition).flatMap(({ n, lesson: { example = '' } }) => {
    const proof = proofs[n];
    const none = { text: '', prompt: '', spans: [], figures: [], given: [], parts: [] };
    const texts = { snippet: example, ...none };
    const judge = (shown: string) => brokenPromises(example, shown);
    return proof ? [{ edition, place: { lesson: n }, proof, texts, judge }] : [];
  });
  const exercises = exercisesOf(edition).flatMap(({ place, exercise }) => {
    const proof = proofs[`${place.lesson}/${place.exercise}`];
    const texts = proofTexts(exercise, edition.locale);
    const judge = (shown: string) => wrongAnswer(exercise, shown);
    return proof ? [{ edition, place, proof, texts, judge }] : [];
  });
  return [...examples, ...exercises];
}

function pythonJob({ edition, place, proof, texts, judge }: Proven): PlacedJob[] {
  if (typeof proof !== 'string') return [];
  return [
    {
      edition,
      place,
      programs: [{ mode: 'run', code: proof, names: { ...texts } }],
      judge: ([result]) => judge(result?.error ? sayError(result) : (result?.output ?? '')),
    },
  ];
}

/** Runs four proofs at a time, because some of them wait for other programs. */
async function runFunctions(proven: Proven[]): Promise<Finding[]> {
  const findings: Finding[] = [];
  const rest = proven.values();
  const work = async () => {
    for (const { edition, place, proof, texts, judge } of rest) {
      if (typeof proof === 'string') continue;
      try {
        const shown = await proof(texts);
        const faults = judge(typeof shown === 'string' ? shown : shown ? 'True' : 'False');
        findings.push(...faults.map((fault) => findingIn(edition, place, fault)));
      } catch (error) {
        findings.push(findingIn(edition, place, `the proof fails: ${sayReason(error)}`));
      }
    }
  };
  try {
    await Promise.all([work(), work(), work(), work()]);
  } finally {
    await stopRunners();
  }
  return findings;
}

function proofTexts(exercise: Exercise, locale: ContentLocale): ProofTexts {
  const texts = exerciseTexts(exercise);
  return {
    snippet: texts.find(({ name }) => name === 'snippet')?.text ?? '',
    text: exercise.type === 'gap' ? exercise.text : '___',
    prompt: exercise.prompt,
    spans: codeSpans(exercise.prompt),
    figures: numbersIn(exercise.prompt, locale),
    given: givenTexts(exercise),
    // Sorted, so that their order doesn't tell the answer.
    parts: texts.flatMap(({ kind, text }) => (kind === 'part' ? [text] : [])).sort(),
  };
}

function wrongAnswer(exercise: Exercise, shown: string): string[] {
  // The app's own answer check accepts 4800000 for 4 800 000.
  if (exercise.type === 'input' && checkAnswer(exercise, shown)) return [];
  const right = rightLines(exercise);
  const lines = shown.trim().split('\n');
  const anyOrder = exercise.type === 'multi';
  const same = (a: string[], b: string[]) => a.join('\n') === b.join('\n');
  return same(anyOrder ? lines.sort() : lines, anyOrder ? right.sort() : right)
    ? []
    : [`the answer is «${shown.trim()}», not «${right.join(' ')}»`];
}

/** Reports results that an example's comments promise but its output doesn't show in that order. */
function brokenPromises(example: string, shown: string): string[] {
  const lines = shown.split('\n').map((line) => line.trim());
  return example.split('\n').flatMap((line) => {
    const arrow = /→ *(.+)$/.exec(line)?.[1];
    const comment = /(?:^|\s)(?:\/\/|--|#) +(.+)$/.exec(line)?.[1] ?? '';
    // A comment with words explains the line. Only a value promises a result.
    const explains = /\p{L}/u.test(comment.replace(/(["']).*?\1|\b(true|false|null)\b/g, ''));
    const promised = (arrow ?? (explains ? '' : comment)).trim().replace(/^(["'])(.*)\1$/, '$2');
    if (!promised) return [];
    const found = lines.indexOf(promised);
    if (found < 0) return [`the example promises «${promised}», but shows «${lines.join(' ')}»`];
    lines.splice(0, found + 1);
    return [];
  });
}

function givenTexts(exercise: Exercise): string[] {
  if (exercise.type === 'match') return exercise.pairs.map(([left]) => left);
  return exercise.type === 'sort' ? exercise.items.map(([text]) => text) : [];
}

function rightLines(exercise: Exercise): string[] {
  switch (exercise.type) {
    case 'choice':
    case 'listen':
    case 'gap':
      return [exercise.options[exercise.answer] ?? ''];
    case 'multi':
      return exercise.answers.map((answer) => exercise.options[answer] ?? '');
    case 'tf':
      return [exercise.truth ? 'True' : 'False'];
    case 'input':
      return exercise.answers.slice(0, 1);
    case 'order':
      return exercise.items;
    case 'build':
      return exercise.tokens;
    case 'match':
      return exercise.pairs.map(([, right]) => right);
    case 'sort':
      return exercise.items.map(([, category]) => exercise.categories[category] ?? '');
  }
}

/** 1 250,5 in Russian and Uzbek is 1,250.5 in English. */
export function numbersIn(text: string, locale: ContentLocale): number[] {
  const grouped = text.replace(
    locale === 'en' ? /(?<=\d),(?=\d{3}(?!\d))/g : /(?<=\d)\s(?=\d{3}(?!\d))/g,
    '',
  );
  return (grouped.match(/\d+(?:[.,]\d+)?/g) ?? []).map((n) => Number(n.replace(',', '.')));
}
