import { addDays, dayMs } from '../../app/core/engine/days';
import { rand01 } from '../../app/core/engine/random';
import { platformDay } from '../../server/data/clock';
import { newId } from '../../server/data/secrets';
import type { Server } from '../../server/data/server';
import type { Seed } from './seed';

/** `teacher` is an index in `teachers`. `away` is how many days ago the class was last there. */
const classes = [
  {
    name: '7-А',
    ageGroup: 'teens',
    age: 13,
    prefix: 'shkola.7.a',
    teacher: 0,
    note: 'Информатика, вторник и четверг',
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
    ageGroup: 'teens',
    age: 15,
    prefix: 'shkola.9.b',
    teacher: 1,
    note: '',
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
  {
    name: '5-В',
    ageGroup: 'kids',
    age: 10,
    prefix: 'shkola.5.v',
    teacher: 0,
    note: 'Кружок по субботам',
    away: 12,
    courses: ['kids'],
    pupils: [
      'Амина Турсунова',
      'Doston Aliyev',
      'Kamola Sharipova',
      'Матвей Лим',
      'Самир Бакиров',
      'Zuhra Tosheva',
    ],
  },
  {
    name: 'Python Junior',
    ageGroup: 'teens',
    age: 12,
    prefix: 'shkola.python.junior',
    teacher: 1,
    note: '',
    courses: ['python'],
    pupils: [],
  },
];

const teachers = [
  { login: 'teacher', name: 'Елена Ким', seenDaysAgo: 0.1 },
  { login: 'teacher2', name: 'Rustam Xolmatov', seenDaysAgo: 6 },
];

export function seedSchool(seed: Seed) {
  const { server } = seed;
  const schoolId = newId(server, 's');
  const school = { id: schoolId, name: 'Школа №5', city: 'Ташкент' };
  addRow(server, 'schools', school);
  const daysAgo = (days: number) => Date.now() - days * dayMs;
  seed.addPerson(50, {
    what: 'owner of the school',
    role: 'owner',
    login: 'owner',
    name: 'Гульнара Саидова',
    lastSeen: daysAgo(0.02),
    schoolId,
    locale: 'ru',
  });
  const staff = teachers.map(({ seenDaysAgo, ...teacher }) =>
    seed.addPerson(50, {
      what: 'teacher',
      role: 'teacher',
      lastSeen: daysAgo(seenDaysAgo),
      schoolId,
      locale: 'ru',
      ...teacher,
    }),
  );

  for (const { age, prefix, courses, pupils, teacher, away = 0, ...about } of classes) {
    const classId = newId(server, 'c');
    addRow(server, 'classes', {
      ...about,
      id: classId,
      schoolId,
      teacherId: staff[teacher]!.id,
      courses: JSON.stringify(courses),
      createdAt: daysAgo(45),
    });
    for (const [i, name] of pupils.entries()) {
      const luck = (what: string) => rand01(`${name} ${what}`);
      const pupil = {
        what: `pupil of ${about.name}`,
        login: `${prefix}.${String(i + 1).padStart(2, '0')}`,
        name,
        schoolId,
        classId,
        locale: /[а-я]/i.test(name) ? 'ru' : 'uz',
      } as const;
      // The fifth pupil of a class has never signed in. Some others haven't come for a while.
      if (i === 4) {
        seed.addPerson(40, { ...pupil, what: `${pupil.what}, still to come` });
        continue;
      }
      const user = seed.addPerson(40, {
        ...pupil,
        birthDate: addDays(platformDay(Date.now()), -Math.round(365.25 * (age + luck('birth')))),
        course: courses[0]!,
      });
      seed.learners.push({
        user,
        courses,
        diligence: 0.1 + luck('diligence') * 0.35,
        skill: 0.6 + luck('skill') * 0.4,
        idle: away || (i % 5 === 3 ? 9 : 0),
      });
    }
  }
  seed.addPerson(30, {
    what: 'pupil without a class',
    login: 'shkola.7.a.13',
    name: 'Севара Рахимова',
    ageGroup: 'teens',
    schoolId,
    locale: 'ru',
  });
}

function addRow({ db }: Server, table: 'schools' | 'classes', row: Record<string, unknown>) {
  const columns = Object.keys(row);
  db.run(
    `INSERT INTO ${table} (${columns.join()}) VALUES (${columns.map(() => '?').join()})`,
    ...Object.values(row),
  );
}
