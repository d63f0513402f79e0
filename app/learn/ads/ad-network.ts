// Yandex's advertising network. Its script runs the callbacks that wait in the window's queue.

const script = 'https://yandex.ru/ads/system/context.js';
const longestWait = 8000;

type Platform = 'touch' | 'desktop';

interface AdManager {
  render: (block: Record<string, unknown>) => void;
  getPlatform?: () => Platform;
}

const page = globalThis as unknown as {
  yaContextCb?: (() => void)[];
  Ya?: { Context: { AdvManager: AdManager } };
};

function loadAdNetworkScript(onFailure: () => void) {
  page.yaContextCb ??= [];
  if (document.querySelector('script[data-ya-ads]')) return;
  const element = document.createElement('script');
  element.src = script;
  element.async = true;
  element.dataset.yaAds = '1';
  element.addEventListener('error', () => {
    // So that the next ad tries to load the script again.
    element.remove();
    onFailure();
  });
  document.head.append(element);
}

/** Shows an ad in the element `yandex_rtb_<blockId>`, which stays empty if that fails. */
export function showNetworkBlock(blockId: string) {
  loadAdNetworkScript(() => {});
  page.yaContextCb!.push(() => {
    page.Ya?.Context.AdvManager.render({ blockId, renderTo: `yandex_rtb_${blockId}` });
  });
}

interface Film {
  desktop?: string | undefined;
  touch?: string | undefined;
}

/**
 * Plays a video ad in the network's own player, then calls either `onEnd` or `onFailure`, once.
 * The returned function cancels both callbacks.
 */
export function playNetworkFilm(
  { desktop, touch }: Film,
  onEnd: (isEarned: boolean) => void,
  onFailure: () => void,
): () => void {
  let isOver = false;
  const once = (run: () => void) => {
    if (isOver) return;
    isOver = true;
    clearTimeout(timer);
    run();
  };
  const fail = () => once(onFailure);
  const timer = setTimeout(() => page.Ya || fail(), longestWait);
  loadAdNetworkScript(fail);
  page.yaContextCb!.push(() => {
    // The script came too late: the wait has timed out, or the learner has cancelled.
    if (isOver) return;
    try {
      const { AdvManager } = page.Ya!.Context;
      const isTouch = matchMedia('(pointer: coarse)').matches;
      const own = AdvManager.getPlatform?.() ?? (isTouch ? 'touch' : 'desktop');
      const blockId = (own === 'touch' ? touch : desktop) ?? touch ?? desktop;
      AdvManager.render({
        blockId,
        type: 'rewarded',
        platform: blockId === touch ? 'touch' : 'desktop',
        onRewarded: (isGranted: unknown) => once(() => onEnd(Boolean(isGranted))),
        onError: fail,
      });
    } catch {
      fail();
    }
  });
  return () => once(() => {});
}
