import { dayMs } from '../../app/core/engine/days';
import { findUser } from '../../server/data/users';
import { creditSale, takeBackSale } from '../../server/studio/ledger';
import { openPool, settlePools } from '../../server/studio/pools';
import type { Seed } from './seed';
import { course, courseWriter, type Short } from './studio-courses';

/** Courses on offer in three languages and in one, what was sold, and what subscribers have learnt. */
export function seedMarket(seed: Seed) {
  const { server, clock, addPerson } = seed;
  const { db } = server;
  const author = addPerson(40, {
    what: 'author of a course in three languages',
    name: 'Нодира Хасанова',
    phone: '+998904445567',
    birthDate: '1992-11-20',
    locale: 'ru',
  });
  const add = courseWriter(seed);
  const passwords = add(
    author.id,
    27,
    {
      title: 'Надёжный пароль',
      description:
        'Какой пароль трудно подобрать, где хранить остальные и зачем нужен код при входе.',
      category: 'security',
      color: '#8E6CFF',
      icon: 'target',
      locale: 'ru',
    },
    {
      doc: course('Три привычки', passwordLessons.ru),
      tr: {
        uz: {
          title: 'Ishonchli parol',
          description:
            'Qanday parolni topish qiyin, qolganlarini qayerda saqlash va kirishda kod nima uchun kerak.',
          doc: course('Uchta odat', passwordLessons.uz),
        },
        en: {
          title: 'A password that holds',
          description: 'What is hard to guess, where to keep the rest, and why to ask for a code.',
          doc: course('Three habits', passwordLessons.en),
        },
      },
    },
  );
  passwords.publish();
  add(
    author.id,
    6,
    {
      title: 'Clear emails in English',
      description: 'A subject that says something, a first sentence that asks, and a polite end.',
      category: 'languages',
      color: '#3AA8F0',
      icon: 'languages',
      locale: 'en',
      price: 20_000,
    },
    { doc: course('From subject to signature', emailLessons) },
  ).publish();

  const photography = db.get<{ id: string }>(
    `SELECT courseId AS id FROM marketTexts WHERE title = 'Telefonda suratga olish'`,
  )!;
  const learners = ['+998901112233', '+998907770000', '+998907770002', '+998907770003'].map(
    (phone) => findUser(server, 'phone', phone)!.id,
  );
  db.run(
    `INSERT INTO payoutInfos SELECT id, 'Humo 9860 •••• •••• 0417, Jasur A.' FROM users
     WHERE name = 'Jasur Aliyev'`,
  );

  const at = (daysAgo: number) => Date.now() - daysAgo * dayMs;
  for (const [i, learnerId] of learners.entries()) {
    clock.now = at(44 - 9 * i);
    creditSale(server, { courseId: photography.id, learnerId, paid: 50_000 });
  }
  clock.now = at(33);
  takeBackSale(server, { courseId: photography.id, learnerId: learners[1]! });

  // Three months of subscriptions: one is settled, one can be settled, and one is still running.
  for (const daysAgo of [45, 34, 5]) {
    clock.now = at(daysAgo);
    for (const learnerId of learners) {
      openPool(server, { learnerId, paid: 79_000, endsAt: clock.now + 30 * dayMs });
    }
    for (const [{ id }, lessons] of [
      [photography, 3],
      [passwords, 2],
    ] as const) {
      db.run(
        `INSERT INTO authorPoolLessons
         SELECT authorPools.id, studioCourses.id, authorId, meta ->> 'title', ?
         FROM authorPools, studioCourses
           JOIN studioVersions ON courseId = studioCourses.id AND kind = 'live'
         WHERE startsAt = ? AND studioCourses.id = ?`,
        lessons,
        clock.now,
        id,
      );
    }
  }
  clock.now = at(14);
  settlePools(server);
}

const passwordLessons: Record<'ru' | 'uz' | 'en', Short[]> = {
  ru: [
    [
      'Длина',
      'Длина важнее значков: каждый новый знак во много раз увеличивает число вариантов.',
      'Длинный пароль подобрать труднее, чем короткий.',
      true,
      'Что подобрать труднее всего?',
      ['Пять случайных слов', 'Имя и год рождения', 'qwerty123'],
    ],
    [
      'Один сайт, один пароль',
      'Если сайт взломали, украденные пароли пробуют и на других сайтах.',
      'Один хороший пароль годится для всех сайтов.',
      false,
      'Где хранить много паролей?',
      ['В менеджере паролей', 'В файле на рабочем столе', 'В переписке с другом'],
    ],
    [
      'Код при входе',
      'Второй шаг при входе останавливает того, кто узнал только пароль.',
      'Код из приложения защищает, даже если пароль украден.',
      true,
      'Звонят «из банка» и просят код из SMS. Что делать?',
      ['Положить трубку', 'Назвать код', 'Назвать половину кода'],
    ],
  ],
  uz: [
    [
      'Uzunlik',
      'Uzunlik belgilardan muhimroq: har bir yangi belgi variantlar sonini ko‘p marta oshiradi.',
      'Uzun parolni topish qisqasidan qiyinroq.',
      true,
      'Qaysi birini topish eng qiyin?',
      ['Beshta tasodifiy so‘z', 'Ism va tug‘ilgan yil', 'qwerty123'],
    ],
    [
      'Bitta sayt, bitta parol',
      'Sayt buzilsa, o‘g‘irlangan parollar boshqa saytlarda ham sinab ko‘riladi.',
      'Bitta yaxshi parol hamma saytlarga yaraydi.',
      false,
      'Ko‘p parollar qayerda saqlanadi?',
      ['Parollar menejerida', 'Ish stolidagi faylda', 'Do‘st bilan yozishmada'],
    ],
    [
      'Kirishdagi kod',
      'Kirishdagi ikkinchi qadam faqat parolni bilib olgan odamni to‘xtatadi.',
      'Parol o‘g‘irlangan bo‘lsa ham, ilovadagi kod himoya qiladi.',
      true,
      '«Bankdan» qo‘ng‘iroq qilib, SMSdagi kodni so‘rashdi. Nima qilish kerak?',
      ['Go‘shakni qo‘yish', 'Kodni aytish', 'Kodning yarmini aytish'],
    ],
  ],
  en: [
    [
      'Length',
      'Length matters more than odd signs: each new character multiplies the number of guesses.',
      'A long password is harder to guess than a short one.',
      true,
      'Which of these is hardest to guess?',
      ['Five random words', 'A name and a year of birth', 'qwerty123'],
    ],
    [
      'One site, one password',
      'When a site is broken into, the stolen passwords are tried on other sites too.',
      'One good password will do for every site.',
      false,
      'Where do many passwords belong?',
      ['In a password manager', 'In a file on the desktop', 'In a chat with a friend'],
    ],
    [
      'A code at the door',
      'A second step at sign-in stops whoever has learnt nothing but the password.',
      'A code from an app protects even when the password is stolen.',
      true,
      'Somebody calls “from the bank” and asks for the code in a text message. What now?',
      ['Hang up', 'Tell them the code', 'Tell them half of the code'],
    ],
  ],
};

const emailLessons: Short[] = [
  [
    'The subject',
    'A good subject says what the email is about and what is wanted.',
    '“Question” tells a busy person what the email is about.',
    false,
    'Which subject says the most?',
    ['Friday’s meeting: can we start at 10?', 'Hello', 'Important!!!'],
  ],
  [
    'The first sentence',
    'Say first what you need. The reasons come after it.',
    'The request belongs at the end of a long email.',
    false,
    'Which opening is the clearest?',
    [
      'Could you send me the price list by Tuesday?',
      'I am writing you this email today.',
      'As you may or may not know, we are a company.',
    ],
  ],
  [
    'The end',
    '“Kind regards” and your name fit nearly every email at work.',
    '“Kind regards” can close an email to a customer.',
    true,
    'The email begins with “Dear Ms Karimova”. How does it end?',
    ['Kind regards', 'See ya', 'Hugs'],
  ],
];
