import { addDays } from '../../app/core/engine/days';
import { rand01 } from '../../app/core/engine/random';
import { platformDay } from '../../server/data/clock';
import { newId } from '../../server/data/secrets';
import type { Seed } from './seed';
import { study } from './study';

const classes = [
  {
    name: '7-А',
    age: 13,
    prefix: 'shkola.7.a',
    courses: ['python', 'english-a2'],
    pupils: [
      'Азиза Каримова',
      'Тимур Ахмедов',
      'Nodira Yusupova',
      'Jahongir Toʻrayev',
      'Мария Ким',
      'Sardor Qodirov',
      'Лола Рашидова',
      'Bekzod Ergashev',
      'Камила Исмаилова',
      'Otabek Nazarov',
      'Даниил Пак',
      'Shahzoda Murodova',
    ],
  },
  {
    name: '9-Б',
    age: 15,
    prefix: 'shkola.9.b',
    courses: ['english-a2', 'python'],
    pupils: [
      'Зарина Хакимова',
      'Islom Sobirov',
      'Артём Ли',
      'Dilnoza Rahmonova',
      'Амир Юлдашев',
      'Gulbahor Saidova',
      'Руслан Гафуров',
      'Madina Olimova',
      'Софья Цой',
      'Ulugʻbek Hamidov',
    ],
  },
];

export function seedSchool(seed: Seed) {
  const { db } = seed.server;
  const schoolId = newId(seed.server, 's');
  db.run('INSERT INTO schools (id, name) VALUES (?, ?)', schoolId, 'Школа №5');
  const staff = { schoolId, locale: 'ru' } as const;
  seed.addPerson(50, {
    what: 'owner of the school',
    role: 'owner',
    login: 'owner',
    name: 'Гульнара Саидова',
    ...staff,
  });
  seed.addPerson(50, {
    what: 'teacher',
    role: 'teacher',
    login: 'teacher',
    name: 'Елена Ким',
    ...staff,
  });

  for (const { name, age, prefix, courses, pupils } of classes) {
    const classId = newId(seed.server, 'c');
    db.run('INSERT INTO classes (id, schoolId, name) VALUES (?, ?, ?)', classId, schoolId, name);
    for (const [i, pupil] of pupils.entries()) {
      const luck = (what: string) => rand01(`${pupil} ${what}`);
      const user = seed.addPerson(40, {
        what: `pupil of ${name}`,
        login: `${prefix}.${String(i + 1).padStart(2, '0')}`,
        name: pupil,
        birthDate: addDays(platformDay(Date.now()), -Math.round(365.25 * (age + luck('birth')))),
        course: courses[0]!,
        courses: JSON.stringify(courses),
        schoolId,
        classId,
        locale: /[а-я]/i.test(pupil) ? 'ru' : 'uz',
      });
      // One of them has never come, and some haven't for a while.
      if (i === 4) continue;
      const idle = i % 5 === 3 ? 9 : 0;
      study(seed, user, {
        courses,
        diligence: 0.15 + luck('diligence') * 0.45,
        skill: 0.6 + luck('skill') * 0.4,
        idle,
      });
    }
  }
}
