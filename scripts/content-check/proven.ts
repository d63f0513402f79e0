import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { ContentLocale, Exercise } from '../../app/content/dsl';
import { codeSpans } from './code-text';
import { type Edition, exercisesOf, lessonsOf } from './edition';
import type { Finding } from './finding';
import type { Proofs } from './proof';
import { type Job, runJobs, sayError } from './python-jobs';
import { exerciseTexts } from './texts';

/** The file of each course in `proofs/`, by the course's id. */
export const courseProofs: ReadonlyMap<string, Proofs> = new Map(
  await Promise.all(
    readdirSync(join(import.meta.dirname, 'proofs')).map(async (file) => {
      const id = basename(file, '.ts');
      const { proofs }: { proofs: Proofs } = await import(`./proofs/${id}.ts`);
      return [id, proofs] as const;
    }),
  ),
);

export function proofOf({ id }: Edition, lesson: number, exercise: number): string | undefined {
  return courseProofs.get(id)?.[`${lesson}/${exercise}`];
}

/** Programs of our own work out the right answers of exercises that no code of theirs gives. */
export async function checkProofs(editions: Edition[]): Promise<Finding[]> {
  const jobs = editions.flatMap((edition) =>
    exercisesOf(edition).flatMap(({ place, exercise }) => {
      const proof = proofOf(edition, place.lesson, place.exercise);
      return proof ? [{ edition, place, ...proofJob(exercise, proof, edition.locale) }] : [];
    }),
  );
  const [model] = editions;
  const id = model?.id ?? '';
  const findings = Object.keys(courseProofs.get(id) ?? {})
    .filter((place) => {
      const [lesson = -1, exercise = -1] = place.split('/').map(Number);
      return !model || !lessonsOf(model)[lesson]?.lesson.exercises[exercise];
    })
    .map((place) => ({
      course: id,
      text: `proofs/${id}.ts has a program for ${place}, which is no exercise`,
    }));
  return [...findings, ...(await runJobs(jobs))];
}

function proofJob(exercise: Exercise, proof: string, locale: ContentLocale): Job {
  const texts = exerciseTexts(exercise);
  const names = {
    snippet: texts.find(({ name }) => name === 'snippet')?.text ?? '',
    text: exercise.type === 'gap' ? exercise.text : '___',
    spans: codeSpans(exercise.prompt),
    figures: numbersIn(exercise.prompt, locale),
    given: givenTexts(exercise),
    // Sorted, so that their order doesn't tell the answer.
    parts: texts.flatMap(({ kind, text }) => (kind === 'part' ? [text] : [])).sort(),
  };
  const right = rightLines(exercise);
  return {
    programs: [{ mode: 'run', code: proof, names }],
    judge: ([result]) => {
      const shown = result?.error ? sayError(result) : (result?.output ?? '').trim();
      return shown === right.join('\n')
        ? []
        : [`the answer is «${shown}», not «${right.join(' ')}»`];
    },
  };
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
