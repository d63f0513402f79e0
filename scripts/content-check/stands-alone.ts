import type { ContentLocale, Exercise } from '../../app/content/dsl';
import { type Edition, exercisesOf, findingIn } from './edition';
import type { Finding } from './finding';
import { exerciseTexts } from './texts';

/** Mistakes, exams and duels show an exercise without its lesson and with shuffled options. */
export function checkStandsAlone(edition: Edition): Finding[] {
  return exercisesOf(edition).flatMap(({ place, exercise }) =>
    referenceFaults(exercise, edition.locale).map((fault) => findingIn(edition, place, fault)),
  );
}

export function referenceFaults(exercise: Exercise, locale: ContentLocale): string[] {
  const { elsewhere, optionPlace, snippet } = references[locale];
  const faults = exerciseTexts(exercise)
    .filter(({ kind }) => kind !== 'code')
    .flatMap(({ name, text }) => {
      const found = elsewhere.exec(text)?.[0];
      const option = optionPlace.exec(text)?.[0];
      return [
        ...(found ? [`${name}: «${found}» is not there when the exercise comes back`] : []),
        ...(option ? [`${name}: «${option}» means nothing, as the options are shuffled`] : []),
      ];
    });
  const code = 'code' in exercise && exercise.code;
  // A prompt may hold the code itself: `len(word)`.
  const pointsAtCode = !code && !/[`(=]/.test(exercise.prompt) && snippet.exec(exercise.prompt);
  return pointsAtCode
    ? [...faults, `prompt: «${pointsAtCode[0]}», but the exercise has none`]
    : faults;
}

const references: Record<ContentLocale, Record<'elsewhere' | 'optionPlace' | 'snippet', RegExp>> = {
  ru: {
    elsewhere:
      /(?:пример|код|текст|таблиц|список|правил)\p{L}* (?:выше|сверху)|(?:предыдущ|прошл)\p{L}* (?:урок|задани|вопрос|пример|упражнени)\p{L}*|(?:в|из) (?:этого |этом )?урок\p{L}*|(?:в|из) теории(?= (?:урока|выше|сказано|написано|говорится|было)|[.!?;:)]|$)|(?:в|из) примере?а? (?:урока|к уроку)/iu,
    optionPlace:
      /(?:перв|втор|трет|четв[её]рт|последн)\p{L}* (?:вариант|ответ)\p{L}*|вариант\p{L}* [а-гa-d1-4](?!\p{L})|вс[её] (?:перечисленн|вариант|ответ)\p{L}*|ничего из перечисленного|оба варианта/iu,
    snippet: /(?:этот|этого|следующий) (?:код|фрагмент)\p{L}*|выведет код|код\p{L}* ниже/iu,
  },
  uz: {
    elsewhere:
      /(?:yuqori|tepa)dagi (?:misol|kod|matn|jadval|ro‘yxat|qoida|gap|savol|topshiriq|dars)\p{L}*|(?:oldingi|o‘tgan) (?:dars|savol|mashq|misol)\p{L}*|(?:shu|bu) darsda\p{L}*|darsdagi \p{L}+/iu,
    optionPlace:
      /(?:birinchi|ikkinchi|uchinchi|to‘rtinchi|oxirgi) (?:variant|javob)\p{L}*|(?:barcha|hamma) (?:variant|javob)\p{L}*|ikkala (?:variant|javob)\p{L}*/iu,
    snippet: /(?:bu|ushbu|quyidagi) kod\p{L}*|kod nima/iu,
  },
  en: {
    elsewhere:
      /\b(?:example|code|text|table|list|rule) above\b|\babove (?:example|code|text)\b|\b(?:previous|last) (?:lesson|question|exercise|example)\b|\b(?:in|from) (?:the|this) (?:lesson|theory)\b(?! of\b)/i,
    optionPlace:
      /\b(?:first|second|third|fourth|last) (?:option|answer)\b|\boption [a-d1-4]\b|\b(?:all|none) of the above\b|\bboth (?:options|answers)\b/i,
    snippet: /\b(?:this|the following) (?:code|snippet)\b|\bthe code (?:print|below)/i,
  },
};
