import { dayMs } from '../../app/core/engine/days';
import type { StudioCourseDoc, StudioExercise } from '../../app/core/engine/studio/course-doc';
import type { Seed } from './seed';
import { course, courseWriter, type Short } from './studio-courses';

/** An author with a course in every state, and a teacher with one for the school. */
export function seedAuthors(seed: Seed) {
  const { db } = seed.server;
  const idOf = (name: string) =>
    db.get<{ id: string }>('SELECT id FROM users WHERE name = ?', name)!.id;
  const author = idOf('Jasur Aliyev');
  const at = (daysAgo: number) => Date.now() - daysAgo * dayMs;
  db.run(
    `INSERT INTO authors
       (userId, status, spec, bio, experience, sample, city, tax, appliedAt, decidedAt)
     VALUES (?, 'approved', 'Suratga olish', ?, '', '', 'Buxoro', 'self', ?, ?)`,
    author,
    'O‘n yildan beri to‘y va portretlarni suratga olaman, uch yildan beri shogirdlarga o‘rgataman.',
    at(56),
    at(55),
  );

  const add = courseWriter(seed);
  add(
    author,
    50,
    {
      title: 'Telefonda suratga olish',
      description: 'Yorug‘lik, masofa va kadr: yaxshi surat uchun qimmat kamera shart emas.',
      category: 'design',
      color: '#F28C28',
      icon: 'sparkles',
      hours: 2,
      price: 50_000,
    },
    {
      doc: photography(0),
      tr: {
        ru: {
          title: 'Съёмка на телефон',
          description: 'Свет, расстояние и кадр: для хорошего снимка дорогая камера не нужна.',
          doc: photography(1),
        },
      },
    },
  ).publish();
  add(
    author,
    1,
    {
      title: 'Oila budjeti',
      description: 'Uchta odat: yozib borish, avval jamg‘arish va katta xariddan oldin kutish.',
      category: 'finance',
      color: '#1FA463',
      icon: 'wallet',
      price: 30_000,
    },
    { doc: course('Uchta odat', budget) },
  ).send();
  const chess = add(
    author,
    12,
    {
      title: 'Shaxmat: birinchi qadam',
      description: 'Taxta, figuralar va mot: birinchi o‘yingacha bo‘lgan yo‘l.',
      category: 'logic',
      icon: 'puzzle',
    },
    { doc: course('Boshlanishi', chessLessons) },
  );
  chess.send();
  db.run(
    `UPDATE studioCourses SET state = 'rejected', reviewNote = ? WHERE id = ?`,
    'Ikkinchi darsga taxta surati yoki video qo‘shilsin: figuralarning joyi matndan tushunarsiz.',
    chess.id,
  );
  add(
    author,
    0.1,
    { title: 'Portret: odamlar bilan ishlash', category: 'design', color: '#FF6FA8' },
    {
      doc: {
        units: [
          {
            title: 'Tanishuv',
            lessons: [
              {
                title: 'Birinchi besh daqiqa',
                theory: ['Kamerani darrov ko‘tarmang.'],
                exercises: [],
              },
            ],
          },
        ],
      },
    },
  );
  add(
    idOf('Елена Ким'),
    20,
    {
      title: 'Школьная газета',
      description: 'Заголовок, первый абзац и интервью: как рассказать о том, что было в школе.',
      category: 'marketing',
      color: '#3AA8F0',
      icon: 'megaphone',
      locale: 'ru',
      audience: ['teens'],
      visibility: 'school',
    },
    { doc: course('Номер за неделю', newspaper) },
  ).publish();
}

const budget: Short[] = [
  [
    'Daromad va xarajat',
    'Bir oy davomida har bir xarid yozib borilsa, pul qayerga ketayotgani ko‘rinadi.',
    'Yozib borish pul qayerga ketayotganini ko‘rsatadi.',
    true,
    'Qaysi biri daromad?',
    ['Oylik maosh', 'Ijara haqi', 'Bozorlik'],
  ],
  [
    'Avval jamg‘arma',
    'Jamg‘arma maosh kelgan kuni alohida qo‘yiladi: oy oxirida odatda hech narsa qolmaydi.',
    'Jamg‘arma uchun oy oxirini kutgan ma’qul.',
    false,
    'Pul qachon alohida qo‘yiladi?',
    ['Maosh kelgan kuni', 'Oy oxirida', 'Ortib qolganda'],
  ],
  [
    'Katta xarid',
    'Katta xariddan oldin uch kun kutiladi. Fikr o‘zgarmasa, demak, u kerak.',
    'Katta xariddan oldin kutish foydali.',
    true,
    'Xarid 1 200 000 so‘m, oyiga 300 000 so‘m yig‘iladi. Necha oy kerak?',
    ['4', '3', '5'],
  ],
];

const chessLessons: Short[] = [
  [
    'Taxta',
    'Shaxmat taxtasida 64 ta katak bor: sakkiz qator va sakkiz ustun.',
    'Taxtada 64 ta katak bor.',
    true,
    'Bir qatorda nechta katak bor?',
    ['8', '10', '12'],
  ],
  [
    'Figuralar',
    'O‘yin boshida har bir tomonda 16 ta figura turadi, ularning yarmi — piyodalar.',
    'Har bir tomonda 16 ta piyoda bor.',
    false,
    'Har bir tomonda nechta piyoda bor?',
    ['8', '16', '4'],
  ],
  [
    'Mot',
    'Shohga hujum qilinsa, bu — kisht. Undan qutulishning iloji bo‘lmasa, bu — mot.',
    'Mot bilan o‘yin tugaydi.',
    true,
    'Shohga hujum qanday ataladi?',
    ['Kisht', 'Mot', 'Pat'],
  ],
];

const newspaper: Short[] = [
  [
    'Заголовок',
    'Хороший заголовок говорит, что случилось, и помещается в одну строку.',
    'По заголовку понятно, что случилось.',
    true,
    'Какой заголовок лучше?',
    ['7 «А» выиграл олимпиаду', 'О разных событиях', 'Новости'],
  ],
  [
    'Первый абзац',
    'Первый абзац отвечает на вопросы: кто, что, где и когда. Подробности идут после.',
    'Первый абзац начинается с подробностей.',
    false,
    'На какой вопрос отвечает первый абзац?',
    ['Кто?', 'Что было сто лет назад?', 'Сколько стоит бумага?'],
  ],
  [
    'Интервью',
    'Открытый вопрос начинается со слов «как» или «почему»: на него не ответить просто «да».',
    'На открытый вопрос хватает ответа «да».',
    false,
    'Какой вопрос открытый?',
    ['Как вы стали учителем?', 'Вы любите школу?', 'Вы учитель?'],
  ],
];

/** In Uzbek with 0, in Russian with 1. */
function photography(lang: 0 | 1): StudioCourseDoc {
  const t = (...texts: [string, string]) => texts[lang];
  const lesson = (title: string, theory: string, exercises: StudioExercise[]) => ({
    title,
    theory: [theory],
    exercises,
  });
  return {
    units: [
      {
        title: t('Birinchi suratlar', 'Первые снимки'),
        lessons: [
          lesson(
            t('Yorug‘lik', 'Свет'),
            t(
              'Telefon kamerasi kichkina, shuning uchun unga ko‘p yorug‘lik kerak. Deraza yonida surat xona to‘ridagidan tiniqroq chiqadi.',
              'Камера телефона маленькая, поэтому света ей нужно много. У окна снимок выходит чётче, чем в глубине комнаты.',
            ),
            [
              {
                type: 'tf',
                prompt: t('Deraza yonida surat tiniqroq chiqadi.', 'У окна снимок выходит чётче.'),
                truth: true,
              },
              {
                type: 'choice',
                prompt: t('Yuz qachon yorug‘ chiqadi?', 'Когда лицо получается светлым?'),
                options: [
                  t('Odam derazaga qarab tursa', 'Если стоять лицом к окну'),
                  t('Odam derazaga orqa o‘girsa', 'Если стоять спиной к окну'),
                  t('Xonada deraza bo‘lmasa', 'Если в комнате нет окна'),
                ],
                answer: 0,
              },
            ],
          ),
          lesson(
            t('Masofa', 'Расстояние'),
            t(
              'Raqamli zum yaqinlashtirmaydi, u suratni faqat qirqadi. Yaqinroq borgan yaxshi.',
              'Цифровой зум не приближает, а только обрезает снимок. Лучше подойти ближе.',
            ),
            [
              {
                type: 'tf',
                prompt: t(
                  'Raqamli zum suratga yangi tafsilot qo‘shadi.',
                  'Цифровой зум добавляет снимку деталей.',
                ),
                truth: false,
              },
              {
                type: 'order',
                prompt: t('Suratga olish tartibi', 'Порядок съёмки'),
                items: [
                  t('Yaqinroq borish', 'Подойти ближе'),
                  t('Kadrni tanlash', 'Выбрать кадр'),
                  t('Tugmani bosish', 'Нажать на кнопку'),
                ],
              },
            ],
          ),
          lesson(
            t('Kadr', 'Кадр'),
            t(
              'Ikki tik va ikki yotiq chiziq kadrni to‘qqiz qismga bo‘ladi. Asosiy narsa chiziqlar kesishgan joyda turadi.',
              'Две вертикальные и две горизонтальные линии делят кадр на девять частей. Главное стоит там, где они пересекаются.',
            ),
            [
              {
                type: 'input',
                prompt: t(
                  'Chiziqlar kadrni nechta qismga bo‘ladi?',
                  'На сколько частей линии делят кадр?',
                ),
                answers: ['9', t('to‘qqiz', 'девять')],
              },
              {
                type: 'match',
                prompt: t('Nima qayerda turadi?', 'Что где стоит?'),
                pairs: [
                  [t('Ufq', 'Горизонт'), t('Yotiq chiziqda', 'На горизонтальной линии')],
                  [t('Daraxt', 'Дерево'), t('Tik chiziqda', 'На вертикальной линии')],
                ],
              },
            ],
          ),
        ],
      },
    ],
  };
}
