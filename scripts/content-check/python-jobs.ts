import { type Edition, findingIn } from './edition';
import type { Finding, Place } from './finding';
import { type PythonProgram, type PythonResult, runPython } from './run-python';

/** Python programs for a lesson or an exercise, and what faults their results show. */
export interface Job {
  programs: Omit<PythonProgram, 'id'>[];
  judge: (results: PythonResult[]) => string[];
}

export interface PlacedJob extends Job {
  edition: Edition;
  place: Place;
}

/** Runs all programs in one process, and once more on another day and with other random numbers. */
export async function runJobs(jobs: PlacedJob[]): Promise<Finding[]> {
  const programs = jobs.flatMap((job, j) =>
    job.programs.map((program, p) => ({ ...program, id: `${j}/${p}` })),
  );
  const rounds = await Promise.all([runPython(programs, 0), runPython(programs, 1)]);
  return jobs.flatMap(({ edition, place, judge, programs: own }, j) => {
    const [first = [], again = []] = rounds.map((results) =>
      judge(own.map((_, p) => results.get(`${j}/${p}`) ?? { id: '' })),
    );
    const late = first.length > 0 ? [] : again.map((fault) => `${fault} (on another run)`);
    return [...first, ...late].map((fault) => findingIn(edition, place, fault));
  });
}

export function sayError({ error }: PythonResult): string {
  return error?.text ? `${error.name}: ${error.text}` : (error?.name ?? '');
}
