import { expect, test } from 'vitest';
import { languageKit, makeVocabEntry } from '../../app/content/kit';
import { checkDrills } from './drills';
import { editionWith } from './fixture';

const kit = languageKit('en', 'zh-CN');
const entry = (text: string, note: string, meaning: string) =>
  makeVocabEntry(text, note, meaning, meaning, meaning);
const can = entry('能', 'néng', 'can, be able to');
const know = entry('会', 'huì', 'know how to, Can');
const he = entry('他', 'tā', 'he');
const she = entry('她', 'tā', 'she');
const tip = ['', '', ''] as const;

test('rows that are practised together share no translation and no sound', () => {
  const faults = checkDrills(
    editionWith('en', [
      kit.match([can, he], tip),
      kit.match([know, she], tip),
      kit.listen(he, [she], tip),
      kit.howSay(know, [can, he], tip),
      kit.whatMeans(can, [know], tip),
    ]),
  ).map(({ text }) => text);
  expect(faults).toEqual([
    '«他» and «她» are both pronounced «tā»',
    '«会» and «能» both mean «can»',
  ]);
});
