import { expect, test, vi } from 'vitest';
import type { ArenaMatch } from '../../core/engine/game/arena-match';
import type { Session } from '../../core/store';
import { createBrowser } from '../../core/store/test-page';

test('a start or an answer keeps its id until the reply comes, whatever happens meanwhile', async () => {
  const browser = createBrowser();
  const sent: string[] = [];
  const send = async (kind: 'duel' | 'tourney', isLost = false, isAnswer = false) => {
    vi.stubGlobal('fetch', async (_: string, { body }: { body: string }) => {
      sent.push(JSON.parse(body).request);
      if (isLost) throw new TypeError('the answer was lost');
      return Response.json({});
    });
    const { sendAnswer, startMatch } = await import('./arena-side');
    const match = { matchId: 'M1', kind, course: 'python' } as ArenaMatch;
    await (isAnswer ? sendAnswer(match, 0, 1) : startMatch(kind, 'python')).catch(() => {});
  };
  const openPage = async () => {
    await browser.open({ api: '' });
    const { useAppStore } = await import('../../core/store');
    useAppStore.setState({ session: { token: 't', mode: 'server', userId: 'u1' } as Session });
  };
  await openPage();
  await send('tourney', true);
  await send('duel');
  await openPage();
  await send('tourney');
  await send('tourney', true, true);
  await send('tourney');
  await send('tourney');
  const [lost, duel, again, answer, resumed, next] = sent;
  expect([again, resumed]).toEqual([lost, answer]);
  expect(new Set([lost, duel, answer, next]).size).toBe(4);
});
