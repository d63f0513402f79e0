import { expect, test, vi } from 'vitest';
import type { Session } from '../../core/store';
import { createBrowser } from '../../core/store/test-page';

test('the start of a tournament keeps its id until its answer comes, whatever happens meanwhile', async () => {
  const browser = createBrowser();
  const sent: string[] = [];
  const start = async (kind: 'duel' | 'tourney', isLost = false) => {
    vi.stubGlobal('fetch', async (_: string, { body }: { body: string }) => {
      sent.push(JSON.parse(body).request);
      if (isLost) throw new TypeError('the answer was lost');
      return Response.json({});
    });
    const { startMatch } = await import('./arena-side');
    await startMatch(kind, 'python').catch(() => {});
  };
  const openPage = async () => {
    await browser.open({ api: '' });
    const { useAppStore } = await import('../../core/store');
    useAppStore.setState({ session: { token: 't', mode: 'server', userId: 'u1' } as Session });
  };
  await openPage();
  await start('tourney', true);
  await start('duel');
  await openPage();
  await start('tourney');
  await start('tourney');
  const [lost, duel, again, next] = sent;
  expect(again).toBe(lost);
  expect(new Set([lost, duel, next]).size).toBe(3);
});
