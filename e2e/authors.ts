import { type APIRequestContext, expect, type Page } from '@playwright/test';
import type { StudioChanges, StudioCourseDetail } from '../app/core/engine/studio/course-card';
import type { StudioUnit } from '../app/core/engine/studio/course-doc';
import type { AdminStudioDetail } from '../app/core/engine/studio/market';
import { openServer } from '../server/data/server';
import { newAdmin } from './admins';
import { newAccount, password, signIn } from './people';

/** Makes an approved author. Returns functions that call the server as this author. */
export async function newAuthor(request: APIRequestContext, folder = process.env.TEST_DATA!) {
  const { phone, onServer } = await newAccount(request);
  const { profile } = await onServer();
  const server = openServer({ data: folder });
  server.db.run(
    `INSERT INTO authors (userId, status, spec, bio, experience, sample, city, tax, appliedAt)
     VALUES (?, 'approved', 'Photography', '', '', '', '', 'self', ?)`,
    profile.id,
    Date.now(),
  );
  await server.db.close();

  const data = { login: phone, password, kind: 'school' };
  const { token } = await (await request.post('/api/auth/login', { data })).json();
  const headers = { Authorization: `Bearer ${token}` };
  return {
    phone,
    async newCourse(title = 'Фото телефоном'): Promise<string> {
      const answer = await request.post('/api/studio/courses', {
        headers,
        data: {
          ...{ title, description: 'Свет и кадр', category: 'design', locale: 'ru' },
          ...{ visibility: 'public', price: 0 },
        },
      });
      expect(answer.ok(), await answer.text()).toBe(true);
      return (await answer.json()).id;
    },
    async saveCourse(id: string, changes: StudioChanges) {
      const answer = await request.put(`/api/studio/courses/${id}`, { headers, data: changes });
      expect(answer.ok(), await answer.text()).toBe(true);
    },
    /** Sends the course for review. */
    async sendCourse(id: string) {
      const answer = await request.post(`/api/studio/courses/${id}/submit`, { headers });
      expect(answer.ok(), await answer.text()).toBe(true);
    },
    async courseOnServer(id: string): Promise<StudioCourseDetail> {
      return (await request.get(`/api/studio/courses/${id}`, { headers })).json();
    },
  };
}

/** Approves the course, as an administrator would. */
export async function approveCourse(request: APIRequestContext, id: string) {
  const data = { login: await newAdmin(), password, kind: 'school' };
  const { token } = await (await request.post('/api/auth/login', { data })).json();
  const headers = { Authorization: `Bearer ${token}` };
  const address = `/api/admin/studio/${id}`;
  const { course }: AdminStudioDetail = await (await request.get(address, { headers })).json();
  const { submittedAt } = course;
  const answer = await request.post(`${address}/approve`, { headers, data: { submittedAt } });
  expect(answer.ok(), await answer.text()).toBe(true);
}

/** A course that is offered to learners. */
export async function newOffer(request: APIRequestContext, title: string, units: StudioUnit[]) {
  const author = await newAuthor(request);
  const id = await author.newCourse(title);
  const { meta } = await author.courseOnServer(id);
  const description = 'Свет, кадр и фон: хорошие снимки телефоном.';
  await author.saveCourse(id, { meta: { ...meta, description }, doc: { units } });
  await author.sendCourse(id);
  await approveCourse(request, id);
  return { ...author, id };
}

export async function openEditor(page: Page, phone: string, courseId: string) {
  await signIn(page, phone);
  await page.goto(`/#/studio/${courseId}`);
  await expect(page.getByLabel('Название урока')).toBeVisible();
}
