import type { ChoiceExercise, ContentLocale } from '../../app/content/dsl';
import { type Edition, exercisesOf, findingIn, type PlacedExercise } from './edition';
import type { Finding } from './finding';
import { textsOf } from './texts';

const maxLongestShare = 0.35;

/** Signs by which a learner finds the right option without knowing the answer. */
export function checkGuessing(edition: Edition): Finding[] {
  const choices = exercisesOf(edition).filter(
    (placed): placed is PlacedExercise & { exercise: ChoiceExercise } =>
      placed.exercise.type === 'choice',
  );
  const longest = choices.filter(({ exercise }) => rightIsLongest(exercise));
  const careful = choices.filter(({ exercise }) => onlyRightIsCareful(exercise, edition.locale));
  const findings = careful.map(({ place }) =>
    findingIn(edition, place, 'only the right option is worded carefully'),
  );
  if (longest.length > choices.length * maxLongestShare) {
    const share = Math.round((longest.length / choices.length) * 100);
    const places = longest.map(({ place }) => `${place.lesson + 1}.${place.exercise + 1}`);
    const text = `the right option is the longest in ${longest.length} of ${choices.length} choices (${share} %, at most 35 %): ${places.join(', ')}`;
    findings.push(findingIn(edition, {}, text));
  }
  return [...findings, ...repeatedPhrases(edition)];
}

function rightIsLongest({ options, answer }: ChoiceExercise): boolean {
  const right = options[answer]?.length ?? 0;
  return options.every((option, i) => i === answer || option.length < right);
}

const carefulWords: Record<ContentLocale, RegExp> = {
  ru: /(?<!\p{L})(?:обычно|чаще всего|как правило|иногда|может быть|скорее всего|зависит)(?!\p{L})/iu,
  uz: /(?<!\p{L})(?:odatda|ko‘pincha|ba’zan|ehtimol|bog‘liq)(?!\p{L})/iu,
  en: /\b(?:usually|often|sometimes|may|might|probably|generally|depends)\b/i,
};

function onlyRightIsCareful({ options, answer }: ChoiceExercise, locale: ContentLocale): boolean {
  return options.every((option, i) => carefulWords[locale].test(option) === (i === answer));
}

const phraseWords = 5;
const mostRepeats = 3;

/** Finds phrases of five words that more than three texts of a course have in common. */
function repeatedPhrases(edition: Edition): Finding[] {
  const textsByPhrase = new Map<string, Set<string>>();
  for (const { kind, name, text } of textsOf(edition)) {
    if (kind !== 'prose' || name === 'prompt') continue;
    const words = text.toLowerCase().match(/[\p{L}\d’‘]+/gu) ?? [];
    for (let end = phraseWords; end <= words.length; end += 1) {
      const phrase = words.slice(end - phraseWords, end).join(' ');
      textsByPhrase.set(phrase, (textsByPhrase.get(phrase) ?? new Set()).add(text));
    }
  }
  const repeated = [...textsByPhrase].filter(([, texts]) => texts.size > mostRepeats);
  // A longer phrase contains several phrases of five words, all in the same texts: report only one.
  const phrases = new Map(repeated.map(([phrase, texts]) => [[...texts].join('\n'), phrase]));
  return [...phrases].map(([texts, phrase]) =>
    findingIn(edition, {}, `«${phrase}» stands in ${texts.split('\n').length} texts`),
  );
}
