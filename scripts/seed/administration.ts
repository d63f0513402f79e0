import { dayMs } from '../../app/core/engine/days';
import type { AuthorApplication } from '../../app/core/engine/studio/author';
import { approveAuthor, rejectAuthor } from '../../server/admin/author-applications';
import { recordPayout } from '../../server/admin/author-payouts';
import { changeLead } from '../../server/admin/leads';
import { changeCertificate } from '../../server/admin/records';
import { addStaff, changeSchool, createSchool, listSchools } from '../../server/admin/schools';
import { changeAccount } from '../../server/admin/users';
import { keyedHash, newId } from '../../server/data/secrets';
import { findUser, type User } from '../../server/data/users';
import { reportClientError } from '../../server/page/client-errors';
import { applyAsAuthor } from '../../server/studio/author';
import type { Seed } from './seed';

const organisations = [
  {
    name: 'Учебный центр «Зина»',
    card: { kind: 'center', contact: '+998 71 200 10 10, Зоир', city: 'Самарканд', listed: true },
    staff: { name: 'Зоир Бекмуродов', login: 'zoir', role: 'owner' },
  },
  {
    name: 'Daryo Logistika',
    card: { kind: 'company', contact: 'hr@daryo.example', city: 'Toshkent', listed: false },
    staff: { name: 'Feruza Tosheva', login: 'feruza', role: 'teacher' },
  },
] as const;

/** Schools and companies that have asked about the platform. */
const requests = [
  {
    daysAgo: 0.1,
    name: 'Наргиза Олимова',
    phone: '+998935550201',
    org: 'Школа №144',
    size: '620 учеников',
    city: 'Ташкент',
    message: 'Хотим попробовать с седьмыми классами со следующей четверти.',
  },
  { daysAgo: 3, name: 'Sherzod', phone: '+998935550202', org: 'Bilim Markazi', status: 'work' },
  { daysAgo: 9, name: 'Алексей Тен', phone: '+998935550203', org: 'Лицей', status: 'won' },
  { daysAgo: 15, name: 'Gulnoza', phone: '+998935550204', org: 'Nur', status: 'lost' },
] as const;

const errors = [
  { daysAgo: 2, times: 1, msg: 'QuotaExceededError: The quota has been exceeded.' },
  { daysAgo: 0.05, times: 4, msg: "TypeError: Cannot read properties of null (reading 'play')" },
];

const applications: {
  name: string;
  daysAgo: number;
  about: Pick<AuthorApplication, 'spec' | 'bio' | 'experience' | 'city'>;
  decision?: 'approve' | 'reject';
}[] = [
  {
    name: 'Нодира Хасанова',
    daysAgo: 39,
    about: {
      spec: 'Безопасность в интернете',
      bio: 'Веду кружок для взрослых в городской библиотеке: пароли, мошенники, настройки телефона.',
      experience: 'Четыре года',
      city: 'Ташкент',
    },
    decision: 'approve',
  },
  {
    name: 'Тимур Ибрагимов',
    daysAgo: 8,
    about: {
      spec: 'Заработок',
      bio: 'Научу зарабатывать много и быстро, подробности расскажу лично.',
      experience: '',
      city: '',
    },
    decision: 'reject',
  },
  {
    name: 'Sevara Qodirova',
    daysAgo: 2,
    about: {
      spec: 'Do‘kon uchun SMM',
      bio: 'Uchta kichik do‘konning sahifasini yuritaman.\nSurat, matn va reklama: hammasini o‘zim qilaman.',
      experience: 'Ikki yil',
      city: 'Samarqand',
    },
  },
  {
    name: 'Анна Пак',
    daysAgo: 0.2,
    about: {
      spec: 'Корейский язык с нуля',
      bio: 'Выросла в корейской семье, преподаю вечерами: чтение, счёт и разговор в магазине.',
      experience: '',
      city: 'Ташкент',
    },
  },
];

/** Adds work that waits for administrators, and some that they have done. */
export async function seedAdministration({ server, clock, addPerson }: Seed) {
  const call = {
    user: findUser(server, 'login', 'admin')!,
    ip: '203.0.113.20',
    network: '203.0.113.20',
    device: undefined,
    country: undefined,
    userAgent: '',
    languages: '',
    size: 0,
    token: '',
    authorization: '',
    origin: '',
    query: undefined,
  };
  const done: { daysAgo: number; act: () => unknown }[] = [];
  const did = (daysAgo: number, act: () => unknown) => done.push({ daysAgo, act });

  for (const [i, { name, card, staff }] of organisations.entries()) {
    did(25 - 10 * i, () => {
      createSchool(server, { ...call, params: undefined, body: { name } });
      const { id } = listSchools(server, call).items.find((school) => school.name === name)!;
      changeSchool(server, { ...call, params: { id }, body: card });
      const body = { ...staff, request: `seed-${id}`, schoolId: id };
      return addStaff(server, { ...call, params: undefined, body });
    });
  }

  for (const { daysAgo, ...request } of requests) {
    did(daysAgo, () => {
      const id = newId(server, 'l');
      const { name, phone, org } = request;
      server.db.run(
        `INSERT INTO leads (id, createdAt, kind, name, phone, org, size, city, message)
         VALUES (?, ?, 'b2b', ?, ?, ?, ?, ?, ?)`,
        id,
        clock.now,
        name,
        phone,
        org,
        ...('size' in request ? [request.size, request.city, request.message] : [null, null, null]),
      );
      if (!('status' in request)) return;
      changeLead(server, { ...call, params: { id }, body: { status: request.status } });
    });
  }

  for (const { daysAgo, times, msg } of errors) {
    did(daysAgo, () => {
      const body = {
        msg,
        stack: `${msg}\n    at play (sound.js:12:7)`,
        url: '/learn',
        ver: '1.2.0',
      };
      const userAgent = 'Mozilla/5.0 (Linux; Android 9)';
      for (let time = 0; time < times; time++) {
        const from = { ...call, user: undefined, params: undefined, userAgent };
        reportClientError(server, { ...from, body: { ...body, platform: 'web' } });
      }
    });
  }

  did(2, () => {
    const { id } = findUser(server, 'phone', '+998901112233')!;
    const body = { grantCoins: 200, request: 'seed-grant' };
    changeAccount(server, { ...call, params: { id }, body });
  });
  did(1, () => {
    const { id } = findUser(server, 'phone', '+998907770001')!;
    changeAccount(server, { ...call, params: { id }, body: { blocked: true } });
    server.db.run(
      'INSERT INTO networks (network, vpn, country, at) VALUES (?, 1, ?, ?)',
      keyedHash(server, '203.0.113.7'),
      'UZ',
      clock.now,
    );
  });
  did(0, () => {
    const { id } = server.db.get<{ id: string }>(
      `SELECT certificates.id FROM certificates JOIN users ON users.id = userId
       WHERE login = 'shkola.7.a.02'`,
    )!;
    changeCertificate(server, { ...call, params: { id }, body: { revoked: true } });
  });

  for (const [i, { name, daysAgo, about, decision }] of applications.entries()) {
    const applicant =
      server.db.get<User>('SELECT * FROM users WHERE name = ?', name) ??
      addPerson(daysAgo + 1, {
        what: 'wants to be an author',
        name,
        phone: `+99890444557${i}`,
        birthDate: '1990-04-12',
        locale: 'ru',
      });
    did(daysAgo, () => {
      const body = { ...about, sample: '', tax: 'self', accept: true } as const;
      applyAsAuthor(server, { ...call, user: applicant, params: undefined, body });
    });
    const params = { id: applicant.id };
    if (decision === 'approve') {
      did(daysAgo - 1, () => approveAuthor(server, { ...call, params, body: {} }));
    }
    if (decision === 'reject') {
      const body = { note: 'Чему научатся ученики? Опишите темы уроков и приложите пример.' };
      did(daysAgo - 1, () => rejectAuthor(server, { ...call, params, body }));
    }
  }
  did(25, () => {
    const { id } = findUser(server, 'phone', '+998904445566')!;
    const body = { request: 'seed-payout', recipientId: id, amount: 70_000, note: 'Humo' };
    recordPayout(server, { ...call, params: undefined, body });
  });

  // The administrators' log is ordered by when a row was written, so write the oldest first.
  for (const { daysAgo, act } of done.sort((a, b) => b.daysAgo - a.daysAgo)) {
    clock.now = Date.now() - daysAgo * dayMs;
    await act();
  }
}
