import type { Seed } from './seed';

export function seedPeople(seed: Seed) {
  seed.addPerson(120, {
    what: 'administrator',
    role: 'admin',
    login: 'admin',
    name: 'Дильшод Рахимов',
    locale: 'ru',
  });
  const learner = seed.addPerson(91, {
    what: 'learner of three months',
    name: 'Малика Юсупова',
    phone: '+998901112233',
    telegramId: '1112233',
    telegram: '@malika',
    birthDate: '2000-03-14',
    course: 'python',
    courses: '["python","english-a2"]',
    goal: 30,
    locale: 'ru',
  });
  seed.learners.push({
    user: learner,
    courses: ['python', 'english-a2'],
    diligence: 0.8,
    skill: 0.85,
  });
  seed.addPerson(60, {
    what: 'author',
    name: 'Jasur Aliyev',
    phone: '+998904445566',
    birthDate: '1988-09-02',
    locale: 'uz',
  });
}
